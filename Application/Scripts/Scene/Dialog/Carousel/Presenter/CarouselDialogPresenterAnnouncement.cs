/*
 * Adds to the page turning a news panel whose click follows the page's link, and a result that
 * tells what was seen.
 */
namespace Pelso.Scene.Dialog.Carousel;

public sealed class CarouselDialogPresenterAnnouncement(Roles roles, List<long>? idList)
    : CarouselDialogPresenterBase(roles, roles.Model<CarouselDialogModelAnnouncement>())
{
    CarouselDialogViewPanelAnnouncement _viewPanel = null!;

    protected override CarouselDialogViewPanel CreatePanel(CarouselDialogModelPrefab prefabs, Transform parent)
    {
        _viewPanel = prefabs.CreateNewsPanel(parent);
        Bind(_viewPanel.OnClickCarousel, () =>
        {
            Result = new(IsFollowed: true);
            State.DoCloseDialog = true;
            Banner.BannerCommon.Transition(Page?.TransitionUrl);
        });
        return _viewPanel;
    }

    /// <summary>
    /// On the second page PageIndex is 1, so the first two ids are returned. Without a list the ids
    /// stay null.
    /// </summary>
    protected override CarouselDialog.DialogResult ResultOfClosing() => new(_viewPanel.IsCheckHide, idList?.Take(PageIndex + 1).ToList());
}
