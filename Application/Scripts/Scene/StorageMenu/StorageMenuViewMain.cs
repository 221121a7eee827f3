/*
 * Holds the side menu's parts and shows, hides and updates them for the presenter. In makes the
 * object active, plays the opening animations and then starts the shine on the stickers; Out goes
 * the other way and hides the object last. SceneButtons pairs the buttons with the scene groups
 * they lead to, and serves both the binding of taps and the disabling of the button for the
 * present place. Badges, balloons and the battle colour are set from outside before In.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;
using Pelso.Scene.Home;

namespace Pelso.Scene.StorageMenu;

/// <summary>Closed, it is hidden as a whole: it costs nothing, and its backdrop lets taps through.</summary>
public sealed class StorageMenuViewMain : ViewBase
{
    /// <summary>
    /// Played together by In and Out; with an empty array both go on without waiting.
    /// </summary>
    [Field] Animator[] _animators = [];
    [Field] UIShiny[] _uiShinies = [];
    [Field] OskorButton _homeButton = null!, _closeButton = null!, _storyButton = null!, _battleButton = null!, _researchButton = null!;
    [Field] OskorButton _gashaButton = null!, _torixButton = null!, _dearnessButton = null!, _exchangeButton = null!, _homeSettingButton = null!;
    [Field] OskorButton _missionButton = null!, _systemButton = null!, _itemButton = null!, _linkageButton = null!, _friendButton = null!;
    [Field] OskorButton _helpButton = null!, _profileButton = null!, _contactButton = null!, _honorButton = null!, _otherButton = null!;
    [Field] OskorButton _albumButton = null!, _titleBackButton = null!, _filterButton = null!;
    [Field] EventBannerView _eventBanner = null!;
    [Field] SceneObject _storyButtonBadge = null!, _battleButtonBadge = null!, _researchButtonBadge = null!, _researchRestartBadge = null!;
    [Field] SceneObject _gachaButtonBadge = null!, _torixButtonBadge = null!, _dearnessButtonBadge = null!;
    [Field] StorageMenuCampainBalloonView _balloonBattle = null!, _balloonResearch = null!, _balloonTorix = null!;
    /// <summary>
    /// Colour set 0 is for an unlocked battle and 1 for a locked one; see SetBattleActive.
    /// </summary>
    [Field] OskorColorSetController _battleBtnColorSet = null!;

    public OskorButton HomeButton => _homeButton;
    public OskorButton StoryButton => _storyButton;
    public OskorButton BattleButton => _battleButton;
    public OskorButton ResearchButton => _researchButton;
    public OskorButton GashaButton => _gashaButton;
    public OskorButton TorixButton => _torixButton;
    public OskorButton DearnessButton => _dearnessButton;
    public OskorButton ExchangeButton => _exchangeButton;
    public OskorButton MissionButton => _missionButton;
    public OskorButton ItemButton => _itemButton;
    public OskorButton AlbumButton => _albumButton;
    public OskorButton TitleBackButton => _titleBackButton;
    public OskorButton HonorButton => _honorButton;
    public OskorButton ProfileButton => _profileButton;
    public OskorButton FriendButton => _friendButton;
    public OskorButton CloseButton => _closeButton;
    public OskorButton FilterButton => _filterButton;
    public OskorButton HomeSettingButton => _homeSettingButton;
    public OskorButton SystemButton => _systemButton;
    public OskorButton LinkageButton => _linkageButton;
    public OskorButton HelpButton => _helpButton;
    public OskorButton ContactButton => _contactButton;
    public OskorButton OtherButton => _otherButton;
    /// <summary>
    /// Belongs to the banner's own view, so it has no field here.
    /// </summary>
    public OskorButton BannerButton => _eventBanner.BannerButton;
    public EventBannerView EventBanner => _eventBanner;

    /// <summary>
    /// The one list of buttons that lead to a scene group. A pair added here gets its tap handler
    /// in the presenter's Prepare and its disabling in OnChangeScene. The array is built anew at
    /// each access.
    /// </summary>
    public (OskorButton Button, SceneGroupType Group)[] SceneButtons =>
    [
        (HomeButton, SceneGroupType.Home), (StoryButton, SceneGroupType.Story), (BattleButton, SceneGroupType.StandardBattle),
        (ResearchButton, SceneGroupType.Research), (GashaButton, SceneGroupType.Gasha), (TorixButton, SceneGroupType.Torix),
        (DearnessButton, SceneGroupType.Dearness), (ExchangeButton, SceneGroupType.Exchange), (MissionButton, SceneGroupType.Mission),
        (ItemButton, SceneGroupType.Item), (AlbumButton, SceneGroupType.Album), (TitleBackButton, SceneGroupType.Title),
        (HonorButton, SceneGroupType.Honor), (ProfileButton, SceneGroupType.PlayerProfile), (FriendButton, SceneGroupType.Friend),
    ];

    /// <summary>No button leads to where the player is already.</summary>
    public void OnChangeScene(SceneType nextSceneType)
    {
        // Hidden at the top of the home scene itself; in another scene of the Home group the
        // button stays visible but is disabled below.
        _homeButton.Object.SetActive(nextSceneType != SceneType.HomeTop);
        // Scene types from DebugBoot upwards are not looked up and give null. Null differs from
        // every group, so all the buttons can then be tapped.
        SceneGroupType? here = nextSceneType < SceneType.DebugBoot ? PelsoSceneUtility.GetSceneGroupType(nextSceneType) : null;
        // On a move to a scene of the Story group, for example, the story button is disabled and
        // the other fourteen are enabled, including the one disabled before.
        foreach (var (button, group) in SceneButtons) button.Interactable = group != here;
        // The Event group has no entry in SceneButtons, so the banner is handled by itself.
        BannerButton.Interactable = here != SceneGroupType.Event;
    }

    public async Task In(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Comes before the animations, which would otherwise play on a hidden menu.
        Object.SetActive(true);
        // All animators run at the same time, and the slowest decides when the shine starts. A
        // cancelled animation ends the method here, without a shine.
        await Task.WhenAll(Array.ConvertAll(_animators, animator => animator.In(cancellationToken)));
        StartStickerAnimation(cancellationToken);
    }

    public async Task Out(CancellationToken cancellationToken)
    {
        await Task.WhenAll(Array.ConvertAll(_animators, animator => animator.Out(cancellationToken)));
        StopStickerAnimation();
        // Comes last, so that the closing animations can be seen.
        Object.SetActive(false);
    }

    /// <summary>
    /// Not awaited: the shine goes on while the menu is open, and In can finish. It ends by the
    /// token or by StopStickerAnimation.
    /// </summary>
    public void StartStickerAnimation(CancellationToken cancellationToken) => UIShiny.PlayInTurn(_uiShinies, cancellationToken).Forget("shine");
    public void StopStickerAnimation() => Array.ForEach(_uiShinies, static shine => shine.Stop());

    public void SetActiveResearchRestartBadge(bool isActive) => _researchRestartBadge.SetActive(isActive);
    public void SetBattleActive(bool isUnlocked) => _battleBtnColorSet.applyingColorSetIndex = isUnlocked ? 0 : 1;

    /// <summary>
    /// Sets six badges from the state at this moment. The restart badge of the research button is
    /// not among them; the presenter's watch drives it through SetActiveResearchRestartBadge.
    /// </summary>
    public void SetBadges(BadgeModel badges)
    {
        _storyButtonBadge.SetActive(badges.NeedStoryBadge);
        _battleButtonBadge.SetActive(badges.NeedBattleBadge);
        _researchButtonBadge.SetActive(badges.NeedResearchBadge);
        _gachaButtonBadge.SetActive(badges.NeedGashaBadge);
        _torixButtonBadge.SetActive(badges.NeedTorixBadge);
        _dearnessButtonBadge.SetActive(badges.NeedDearnessBadge);
    }

    public void SetCampaignBattle() => _balloonBattle.Show(CCampaignSpeechBalloonViewType.BattleButton);
    public void SetCampaignResearch() => _balloonResearch.Show(CCampaignSpeechBalloonViewType.ResearchButton);
    public void SetCampaignTorix() => _balloonTorix.Show(CCampaignSpeechBalloonViewType.TorixButton);
}
