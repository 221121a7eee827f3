/*
 * Registers the two panel prefabs and creates the one a presenter asks for under the given parent.
 */
namespace Pelso.Scene.Dialog.Carousel;

public sealed class CarouselDialogModelPrefab : ResourceModel
{
    const string HelpPanelPrefabPath = "Application/Resource/UI/Common/Prefab/Dialog_Carousel/Dialog_HelpCarousel.prefab";
    const string NewsPanelPrefabPath = "Application/Resource/UI/Common/Prefab/Dialog_Carousel/Dialog_NewsCarousel.prefab";

    /// <summary>
    /// Both are registered whatever the dialog type, as this model is not told it. Doing so in the
    /// constructor puts it ahead of the facilitator's Load.
    /// </summary>
    public CarouselDialogModelPrefab() => Resources.Add<Engine.Templates.Template>([HelpPanelPrefabPath, NewsPanelPrefabPath]);

    public CarouselDialogViewPanel CreateHelpPanel(Transform parent) => Resources.Create<CarouselDialogViewPanel>(HelpPanelPrefabPath, parent);

    public CarouselDialogViewPanelAnnouncement CreateNewsPanel(Transform parent) =>
        Resources.Create<CarouselDialogViewPanelAnnouncement>(NewsPanelPrefabPath, parent);
}
