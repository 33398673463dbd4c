// Gesture Handler: moves two fingers over whatever the app has attached gestures to, when a journey asks for it.
// Left out: recognising them, so none ever wins over another; and the library's older components.
module.exports = (phone) => {
  const { views, now } = phone;
  const STATE = { undetermined: 0, began: 2, active: 4, end: 5 };
  const IN_WORKLETS = 1;
  const IN_THE_APP = 4;
  /** By their tags. */
  const gestures = new Map();

  function play(handlerTag, { viewTag, actionType }) {
    const view = views.get(viewTag);
    if (!view?.box || ![IN_WORKLETS, IN_THE_APP].includes(actionType)) return false;
    const x = view.box.width / 2;
    const y = view.box.height / 2;
    const tell = (event, details) => {
      const [absoluteX, absoluteY] = [view.page.x + x, view.page.y + y];
      const place = { x, y, absoluteX, absoluteY, focalX: x, focalY: y, anchorX: x, anchorY: y };
      const still = { translationX: 0, translationY: 0, velocityX: 0, velocityY: 0, scale: 1, rotation: 0 };
      const payload = {
        ...{ handlerTag, target: viewTag, numberOfPointers: 1, pointerType: 0, pointerInside: true },
        ...{ duration: now(), velocity: 0, ...place, ...still, ...details },
      };
      if (actionType === IN_WORKLETS) phone.reanimated.onEvent(event, viewTag, payload);
      else phone.emit(event, payload);
    };
    const moved = {
      translationX: 30,
      translationY: 30,
      velocityX: 100,
      velocityY: 100,
      scale: 1.5,
      rotation: 0.1,
    };
    tell('onGestureHandlerStateChange', { oldState: STATE.undetermined, state: STATE.began });
    tell('onGestureHandlerStateChange', { oldState: STATE.began, state: STATE.active });
    tell('onGestureHandlerEvent', { state: STATE.active, ...moved });
    tell('onGestureHandlerStateChange', { oldState: STATE.active, state: STATE.end, ...moved });
    return true;
  }

  phone.moveFingers = () => [...gestures].filter((gesture) => play(...gesture)).length > 0;
  return {
    modules: {
      RNGestureHandlerModule: {
        install: () => true,
        createGestureHandler: (name, tag) => void gestures.set(tag, { name }),
        attachGestureHandler: (tag, viewTag, actionType) =>
          void Object.assign(gestures.get(tag) ?? {}, { viewTag, actionType }),
        dropGestureHandler: (tag) => void gestures.delete(tag),
      },
    },
  };
};
