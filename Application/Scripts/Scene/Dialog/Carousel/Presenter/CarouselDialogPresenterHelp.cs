/*
 * Shows help pages; a tutorial with three of them can be closed only at index 2, other help on any
 * page.
 */
namespace Pelso.Scene.Dialog.Carousel;

public sealed class CarouselDialogPresenterHelp(Roles roles, bool isTutorial) : CarouselDialogPresenterBase(roles, roles.Model<CarouselDialogModelHelp>())
{
    protected override bool CanClose => !isTutorial || IsLastPage;

    protected override CarouselDialogViewPanel CreatePanel(CarouselDialogModelPrefab prefabs, Transform parent) => prefabs.CreateHelpPanel(parent);
}
