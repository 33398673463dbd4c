/**
 * Every screen and sheet off the road from search to listing. In the browser they form one script of their own; one and
 * not many, because the bundler moves code that two such scripts share back into the first. Each is required only when
 * it is first opened.
 */
export * from '../areas/account/late';
export * from '../areas/dev-tools/late';
export * from '../areas/leads/late';
export * from '../areas/listing/late';
export * from '../areas/mortgages/late';
export * from '../areas/my-home/late';
export * from '../areas/prices/late';
export * from '../areas/privacy/late';
export * from '../areas/saved/late';
export * from '../areas/search/late';
export * from '../areas/sign-in/late';
export * from '../areas/system/late';
export * from '../areas/valuation/late';
export * from '../areas/web/late';
