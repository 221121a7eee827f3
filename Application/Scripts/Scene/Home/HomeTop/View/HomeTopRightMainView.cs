/*
 * Holds the story, battle and research buttons with their badges, campaign balloons and the event
 * banner. Unlike the left and lower panels it gives out the buttons themselves, so a caller can
 * change their state as well as listen to them. The presenter sets everything shown here.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Home.HomeTop;

public sealed class HomeTopRightMainView : HomeTopMainViewBase
{
    [Field] OskorButton _storyButton = null!, _battleButton = null!, _researchButton = null!;
    [Field] EventBannerView _eventBanner = null!;
    [Field] UIShiny[] _uiShinies = [];
    [Field] SceneObject _storyButtonBadges = null!, _battleButtonBadges = null!, _researchButtonBadges = null!, _researchRestartBadge = null!;
    [Field] HomeTopBalloonCampaignView _campaignViewBattle = null!, _campaignViewResarch = null!;
    [Field] OskorColorSetController _oskorColorSetControllerBottonBattle = null!;

    public OskorButton StoryButton => _storyButton;
    public OskorButton BattleButton => _battleButton;
    public OskorButton ResearchButton => _researchButton;
    public EventBannerView EventBanner => _eventBanner;
    public HomeTopBalloonCampaignView BattleCampaignView => _campaignViewBattle;
    public HomeTopBalloonCampaignView ResarchCampaignView => _campaignViewResarch;

    /// <summary>
    /// The shines run one after another, so the task lasts for the sum of them, not for the
    /// longest.
    /// </summary>
    public Task PlayStickerAnimation(CancellationToken cancellationToken) => UIShiny.PlayInTurn(_uiShinies, cancellationToken);
    public void SetActiveStoryButtonBadge(bool isActive) => _storyButtonBadges.SetActive(isActive);
    public void SetActiveBattleButtonBadge(bool isActive) => _battleButtonBadges.SetActive(isActive);
    public void SetActiveResearchButtonBadge(bool isActive) => _researchButtonBadges.SetActive(isActive);
    /// <summary>
    /// Separate from the research badge above; switching one leaves the other as it was.
    /// </summary>
    public void SetActiveResearchRestartBadge(bool isActive) => _researchRestartBadge.SetActive(isActive);
    /// <summary>
    /// Colour set 0 is for an open battle, 1 for a closed one. Only the colours change: the button
    /// goes on taking taps, and a caller who wants none must see to it through BattleButton.
    /// </summary>
    public void SetBattleActive(bool enable) => _oskorColorSetControllerBottonBattle.applyingColorSetIndex = enable ? 0 : 1;
}
