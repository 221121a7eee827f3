/*
 * Fills the banner from the model in three steps: button and picture, strip, balloon. The model
 * decides whether there is a banner at all. Whether the event is on is a second question, asked
 * here through IsOpen, so a banner can be shown for an event that is not open.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Home;

/// <summary>The event's banner, with a strip that says it is on and a balloon that says for how long.</summary>
public sealed class EventBannerView : Component
{
    [Field] OskorButton _bannerButton = null!;
    [Field] OskorImage _bannerImage = null!;
    [Field] OskorColorSetController _bannerColorSetController = null!;
    [Field] Text _bannerInfoText = null!, _bannerBalloonInfoText = null!;
    [Field] SceneObject _bannerBalloon = null!, _bannerBalloonInfo = null!, _bannerBalloonInfoEnd = null!;

    public OskorButton BannerButton => _bannerButton;

    /// <summary>
    /// Gives the largest unit that reaches one, rounded down: 1 day 23 hours gives day 1, 5 hours
    /// 59 minutes gives hour 5, and 30 seconds gives minute 0.
    /// </summary>
    public static (string Key, int Number) Term(TimeSpan left) =>
        left.Days >= 1 ? ("EventTerm_Day", left.Days) : left.Hours >= 1 ? ("EventTerm_Hr", left.Hours) : ("EventTerm_Min", left.Minutes);

    public void Show(EventBannerModelBase model)
    {
        SetEventBanner(model.IsShowEventBanner, model.GetEventBanner());
        SetEventBannerInfo(model.EventBannerEventModel);
        SetEventBannerBalloon(model.EventBannerEventModel);
    }

    void SetEventBanner(bool isShown, Sprite? sprite)
    {
        _bannerButton.Object.SetActive(isShown);
        if (isShown) _bannerImage.Sprite = sprite;
    }

    void SetEventBannerInfo(IEventModel? shown)
    {
        // The pattern also fails on null, so the strip appears only for an open class event, never
        // for one of another category.
        var isOn = shown is { EventCategory: CEventCategory.Class } && shown.IsOpen(HttpRequestManager.LastRequestDate);
        _bannerColorSetController.SetApplyingColorSetName(isOn ? "Info" : "Info_None");
        if (isOn) _bannerInfoText.Value = "クラスイベント開催中！";
    }

    void SetEventBannerBalloon(IEventModel? shown)
    {
        _bannerBalloon.SetActive(shown != null);
        if (shown == null) return;
        var now = HttpRequestManager.LastRequestDate;
        _bannerBalloonInfo.SetActive(shown.IsOpen(now));
        // While the balloon is shown, just one of its two halves is on: the time left or the end
        // notice.
        _bannerBalloonInfoEnd.SetActive(!shown.IsOpen(now));
        if (!shown.IsOpen(now)) return;
        // Reached only for an open event, so the time left is not asked for otherwise.
        var (key, number) = Term(shown.GetRemainingTime(now));
        _bannerBalloonInfoText.Value = StringCategory.UIHome.Text(key, number);
    }
}
