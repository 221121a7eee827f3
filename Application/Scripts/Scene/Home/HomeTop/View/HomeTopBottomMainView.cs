/*
 * Offers the three buttons of the lower panel as streams of taps and lets the presenter switch
 * their badges; the sliding comes from the base class.
 */
namespace Pelso.Scene.Home.HomeTop;

public sealed class HomeTopBottomMainView : HomeTopMainViewBase
{
    [Field] OskorButton _gachaButton = null!, _torixButton = null!, _dearnessButton = null!;
    [Field] SceneObject _gachaButtonBadge = null!, _torixButtonBadge = null!, _dearnessButtonBadge = null!;
    /// <summary>
    /// One balloon for the whole panel, not one for each button.
    /// </summary>
    [Field] HomeTopBalloonCampaignView _campaignView = null!;

    public Observable<Unit> OnClickGachaButton => _gachaButton.OnClickAsObservable();
    public Observable<Unit> OnClickTorixButton => _torixButton.OnClickAsObservable();
    public Observable<Unit> OnClickDearnessButton => _dearnessButton.OnClickAsObservable();
    public HomeTopBalloonCampaignView CampaignView => _campaignView;

    /// <summary>
    /// A badge is an object apart from its button, so switching it leaves the button itself as it
    /// is.
    /// </summary>
    public void SetActiveGashaButtonBadge(bool isActive) => _gachaButtonBadge.SetActive(isActive);
    public void SetActiveTorixButtonBadge(bool isActive) => _torixButtonBadge.SetActive(isActive);
    public void SetActiveDearnessButtonBadge(bool isActive) => _dearnessButtonBadge.SetActive(isActive);
}
