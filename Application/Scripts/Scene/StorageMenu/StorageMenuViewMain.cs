using OskorUI.ColorManagement;
using Pelso.Engine.Animation;
using Pelso.Scene.Home;

namespace Pelso.Scene.StorageMenu;

/// <summary>Closed, it is hidden as a whole: it costs nothing, and its backdrop lets taps through.</summary>
public sealed class StorageMenuViewMain : ViewBase
{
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
    [Field] HomeTopBalloonCampaignView _balloonBattle = null!, _balloonResearch = null!, _balloonTorix = null!;
    [Field] OskorColorSetController _battleBtnColorSet = null!;

    public OskorButton CloseButton => _closeButton;
    public OskorButton FilterButton => _filterButton;
    public OskorButton HomeSettingButton => _homeSettingButton;
    public OskorButton SystemButton => _systemButton;
    public OskorButton LinkageButton => _linkageButton;
    public OskorButton HelpButton => _helpButton;
    public OskorButton ContactButton => _contactButton;
    public OskorButton OtherButton => _otherButton;
    public OskorButton BannerButton => _eventBanner.BannerButton;
    public EventBannerView EventBanner => _eventBanner;

    public (OskorButton Button, SceneGroupType Group)[] SceneButtons =>
    [
        (_homeButton, SceneGroupType.Home), (_storyButton, SceneGroupType.Story), (_battleButton, SceneGroupType.StandardBattle),
        (_researchButton, SceneGroupType.Research), (_gashaButton, SceneGroupType.Gasha), (_torixButton, SceneGroupType.Torix),
        (_dearnessButton, SceneGroupType.Dearness), (_exchangeButton, SceneGroupType.Exchange), (_missionButton, SceneGroupType.Mission),
        (_itemButton, SceneGroupType.Item), (_albumButton, SceneGroupType.Album), (_titleBackButton, SceneGroupType.Title),
        (_honorButton, SceneGroupType.Honor), (_profileButton, SceneGroupType.PlayerProfile), (_friendButton, SceneGroupType.Friend),
    ];

    /// <summary>No button leads to where the player is already.</summary>
    public void OnChangeScene(SceneType nextSceneType)
    {
        _homeButton.Object.SetActive(nextSceneType != SceneType.HomeTop);
        SceneGroupType? here = nextSceneType < SceneType.DebugBoot ? PelsoSceneUtility.GetSceneGroupType(nextSceneType) : null;
        foreach (var (button, group) in SceneButtons) button.Interactable = group != here;
        BannerButton.Interactable = here != SceneGroupType.Event;
    }

    public async Task In(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        Object.SetActive(true);
        await Task.WhenAll(Array.ConvertAll(_animators, animator => animator.In(cancellationToken)));
        StartStickerAnimation(cancellationToken);
    }

    public async Task Out(CancellationToken cancellationToken)
    {
        await Task.WhenAll(Array.ConvertAll(_animators, animator => animator.Out(cancellationToken)));
        StopStickerAnimation();
        Object.SetActive(false);
    }

    public void StartStickerAnimation(CancellationToken cancellationToken) => UIShiny.PlayInTurn(_uiShinies, cancellationToken).Forget("shine");
    public void StopStickerAnimation() => Array.ForEach(_uiShinies, static shine => shine.Stop());

    public void SetActiveResearchRestartBadge(bool isActive) => _researchRestartBadge.SetActive(isActive);
    public void SetBattleActive(bool isUnlocked) => _battleBtnColorSet.applyingColorSetIndex = isUnlocked ? 0 : 1;

    public void SetBadges(BadgeModel badges)
    {
        _storyButtonBadge.SetActive(badges.NeedStoryBadge);
        _battleButtonBadge.SetActive(badges.NeedBattleBadge);
        _researchButtonBadge.SetActive(badges.NeedResearchBadge);
        _gachaButtonBadge.SetActive(badges.NeedGashaBadge);
        _torixButtonBadge.SetActive(badges.NeedTorixBadge);
        _dearnessButtonBadge.SetActive(badges.NeedDearnessBadge);
    }

    public void SetCampaigns()
    {
        Show(_balloonBattle, CCampaignSpeechBalloonViewType.BattleButton);
        Show(_balloonResearch, CCampaignSpeechBalloonViewType.ResearchButton);
        Show(_balloonTorix, CCampaignSpeechBalloonViewType.TorixButton);

        static void Show(HomeTopBalloonCampaignView view, CCampaignSpeechBalloonViewType type) =>
            view.Show(HomeTopBalloonCampaignView.OpenOf(type).FirstOrDefault());
    }
}
