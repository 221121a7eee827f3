/*
 * Wires the buttons, banners and badges of the home screen to the models. The three view methods
 * bind each button to the screen or dialog it opens, and SetMainBanner starts the endless turn of
 * the banners. The badge methods copy the present state of _modelBadge to the views, so they must
 * be called again after it changes; the restart badge of research is watched instead.
 */
using Pelso.Scene.Banner;
using Pelso.Scene.Dialog.Announcement;
using Pelso.Scene.Dialog.PresentBox;

namespace Pelso.Scene.Home.HomeTop;

public sealed partial class HomeTopPresenterMain
{
    const DialogButtonSEType Confirm = DialogButtonSEType.Confirm;

    /// <summary>
    /// Holds the token of the running banner cycle. TurnBanners makes a new source for each cycle,
    /// tied to the presenter's Token.
    /// </summary>
    readonly Cancellation _bannerCycle = new();

    public void UpdatePresentBadge(bool hasPresent)
    {
        // The model must change first, since SetLeftButtonBadges reads its value from there.
        _modelBadge.RefreshPresentBox(hasPresent);
        SetLeftButtonBadges();
    }

    void SetLeftView()
    {
        var (view, status) = (_mainView.LeftMainView, DomainModelManager.GetUserStatusModel());
        view.SetRank(status.UserRank);
        _settingHint.SetRank(status.UserRank);
        view.SetRankExp(status.GetCurrentUserRankInfo());
        view.SetActiveVoiceButton(HomeTopCommon.IsShowVoiceButton);
        Bind(view.OnClickMissionButton, static () => SceneEntrance.Enter(SceneGroupType.Mission), Confirm);
        Bind(view.OnClickPresentButton, () => PresentBoxDialog.OpenPresent(UpdatePresentBadge, Token), Confirm);
        Bind(view.OnClickShopButton, ShopManager.Display, Confirm);
        // The dialog may hand back an action, which runs only after it has closed; with none,
        // nothing follows.
        Bind(view.OnClickNoticeButton, async () => (await AnnouncementDialog.Open(Token)).NextAction?.Invoke(), Confirm);
        Bind(view.OnClickVoiceButton, () => LimitedVoiceDialog.Open(Token), Confirm);
    }

    void SetRightView()
    {
        // The lock is read once, here; the look of the button and what a press does both go by
        // this value until the view is set again.
        var (view, canBattle) = (_mainView.RightMainView, BattleLock.IsUnlocked);
        view.SetBattleActive(canBattle);
        BindGated(view.StoryButton, static () => Enter(SceneGroupType.Story));
        BindGated(view.ResearchButton, BeginResearch);
        // The button stays bound while battles are locked, so that a press can tell the player so.
        BindGated(view.BattleButton, () => canBattle ? Enter(SceneGroupType.StandardBattle) : BattleLock.Tell(Token));
        BindGated(view.EventBanner.BannerButton, () =>
        {
            // Read at the moment of the press; without an event banner the press leads nowhere.
            if (_modelBanner.EventBannerModel is { } banner) BannerCommon.Transition(banner.TransitionURL);
            return Task.CompletedTask;
        });
        // This badge can change while the screen is open, so its value is observed and each change
        // is passed to the view.
        Watch(Observable.EveryValueChanged(_modelBadge, static badges => badges.NeedResearchRestartBadge), view.SetActiveResearchRestartBadge);
    }

    void SetBottomView()
    {
        var view = _mainView.BottomMainView;
        Bind(view.OnClickTorixButton, static () => SceneEntrance.Enter(SceneGroupType.Torix), Confirm);
        Bind(view.OnClickGachaButton, static () => SceneEntrance.Enter(SceneGroupType.Gasha), Confirm);
        Bind(view.OnClickDearnessButton, static () => SceneEntrance.Enter(SceneGroupType.Dearness), Confirm);
    }

    /// <summary>
    /// Lets the press motion finish before the flow starts, as the flow may leave the screen or
    /// open a dialog.
    /// </summary>
    void BindGated(OskorButton button, Func<Task> flow) => Bind(button.OnClickAsObservable(), async () =>
    {
        await button.WaitPressMotion(Token);
        await flow();
    }, Confirm);

    /// <summary>
    /// Wraps a plain call as a finished task, to fit the Func&lt;Task&gt; that BindGated expects.
    /// </summary>
    static Task Enter(SceneGroupType group)
    {
        SceneEntrance.Enter(group);
        return Task.CompletedTask;
    }

    async Task BeginResearch()
    {
        // At the limit the player gets a dialog with the count held and the maximum, and research
        // is not entered.
        if (ChaostoneLimit.IsReached) HomeTopCommon.OpenDialogChaostoneMax(ChaostoneLimit.Count, CChaostone.ChaostoneMaxPossession, Token);
        else await SceneEntrance.EnterResearch(Token);
    }

    void SetMainBanner()
    {
        // With no banners the index is -1, so nothing below may touch CurrentMainBanner.
        if (!_modelBanner.IsShowMainBanner) return;
        var view = _mainView.MainBannerView;
        view.LeftArrowObj.SetActive(_modelBanner.IsShowMainBannerArrow);
        view.RightArrowObj.SetActive(_modelBanner.IsShowMainBannerArrow);
        // Bound without a button sound, because the action plays its own; otherwise two would
        // sound at once.
        Bind(view.OnClickBanner, () =>
        {
            SoundManager.PlaySeTabClick();
            BannerCommon.Transition(_modelBanner.CurrentMainBanner.TransitionURL);
        }, DialogButtonSEType.None);
        // Joined delegates run in order: the index moves first, then TurnBanners starts a new
        // cycle from it.
        Bind(view.OnClickLeftArrow, _modelBanner.SetPrevMainBanner + (Action)TurnBanners);
        Bind(view.OnClickRightArrow, _modelBanner.SetNextMainBanner + (Action)TurnBanners);
        TurnBanners();
    }

    /// <summary>From the current banner on, each stays until its words have run through.</summary>
    void TurnBanners()
    {
        _bannerCycle.CreateCancellationTokenSource(Token);
        Turn(_mainView.MainBannerView, _bannerCycle.Token).Forget("banners");

        async Task Turn(HomeTopMainBannerView view, CancellationToken token)
        {
            // Ends only by an exception, as a rule from the token. The index moves after each full
            // run of the words; with a single banner it stays at 0 and the words run again.
            for (; ; _modelBanner.SetNextMainBanner())
            {
                view.BannerImage.Sprite = _modelBanner.GetMainBanner(_modelBanner.CurrentMainBanner);
                view.SetMainBannerText(_modelBanner.CurrentMainBanner.BannerString);
                await view.PlayMainBannerTextAnimation(token);
                // Should the animation return quietly on cancellation, this still stops the old
                // cycle before it moves the index that the new one uses.
                token.ThrowIfCancellationRequested();
            }
        }
    }

    void SetRightButtonBadges()
    {
        var right = _mainView.RightMainView;
        right.SetActiveStoryButtonBadge(_modelBadge.NeedStoryBadge);
        right.SetActiveBattleButtonBadge(_modelBadge.NeedBattleBadge);
        right.SetActiveResearchButtonBadge(_modelBadge.NeedResearchBadge);
    }

    void SetBottomButtonBadges()
    {
        var bottom = _mainView.BottomMainView;
        bottom.SetActiveGashaButtonBadge(_modelBadge.NeedGashaBadge);
        bottom.SetActiveTorixButtonBadge(_modelBadge.NeedTorixBadge);
        bottom.SetActiveDearnessButtonBadge(_modelBadge.NeedDearnessBadge);
    }

    /// <summary>
    /// Kept apart from the other badge methods because UpdatePresentBadge calls it alone when the
    /// present box changes.
    /// </summary>
    void SetLeftButtonBadges()
    {
        var view = _mainView.LeftMainView;
        view.SetActiveMissionButtonBadge(_modelBadge.NeedMissionBadge);
        view.SetActivePresentButtonBadge(_modelBadge.NeedPresentBadge);
        view.SetActiveShopButtonBadge(_modelBadge.NeedShopBadge);
        view.SetActiveNoticeButtonBadge(_modelBadge.NeedNoticeBadge);
    }

    void SetCampaignBalloon()
    {
        // Each balloon gets the type of its own button; a swapped pair would show one button's
        // campaign beside another.
        _mainView.RightMainView.BattleCampaignView.Show(CCampaignSpeechBalloonViewType.BattleButton);
        _mainView.RightMainView.ResarchCampaignView.Show(CCampaignSpeechBalloonViewType.ResearchButton);
        _mainView.BottomMainView.CampaignView.Show(CCampaignSpeechBalloonViewType.TorixButton);
    }
}
