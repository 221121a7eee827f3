/*
 * Gives the carousel's facilitator and presenters one shared open-or-closed state.
 */
namespace Pelso.Scene.Dialog.Carousel;

public sealed class CarouselDialogModelDialogState : DialogStateModel;
