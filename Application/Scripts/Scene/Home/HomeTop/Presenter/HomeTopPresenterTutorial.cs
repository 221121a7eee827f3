/*
 * Plays one guided conversation over the home screen, chosen by the player's progress. Prepare
 * hides the copied controls and builds the chain of steps; nothing of it runs until Start hands it
 * to ButtonFlow. The steps show, point at and hide copies through HomeTopTutorialView, and each
 * chain ends by leaving the screen, either for another scene or by a restart.
 */
using Pelso.Scene.Dialog;
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.ResourceManager;
using static Pelso.SystemManager.TutorialManagerContoller;

namespace Pelso.Scene.Home.HomeTop;

/// <summary>The guide's three visits to the home screen: after the first story, after the first run, and on the first free day.</summary>
public sealed class HomeTopPresenterTutorial(Roles roles) : PresenterBase(roles)
{
    readonly HomeTopTutorialView _tutorialView = roles.View<HomeTopTutorialView>();
    /// <summary>
    /// Empty until Prepare puts the chosen chain here, so Prepare must come before Start.
    /// </summary>
    Guide _tutorialFlowFunc = new();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _tutorialView.Init();
        TutorialInit();
        return Task.CompletedTask;
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        // Start returns without waiting for the conversation, which lasts as long as the player
        // takes.
        ButtonFlow.Start(StartFlow);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Any progress other than the first two values ends in the login bonus chain.
    /// </summary>
    void TutorialInit() => _tutorialFlowFunc = DomainModelManager.GetUserStatusModel().MainTutorialProgress switch
    {
        CMainTutorialProgress.HomeTop1 => SceneNextFromMainStoryADV(),
        CMainTutorialProgress.HomeTop2 => SceneNextFromResearchResult(),
        _ => SceneNextFromLoginBonus(),
    };

    Task StartFlow() => _tutorialFlowFunc.Play(Token);

    /// <summary>
    /// The finger has to come before Press, because SetDisplayFinger is also what lets the gacha
    /// copy take taps. Request and download stand before the scene change, so the gacha scene is
    /// entered only after both.
    /// </summary>
    Guide SceneNextFromMainStoryADV() => new Guide().FilterOn()
        .Enter(LinkPosition.PositionB, 108).Motion(Idol).Tap()
        .Do(_tutorialView.RightView.PlayAnimStory).Say(109, Fun)
        .Do(_tutorialView.RightView.Hidden).Say(110)
        .Say(111, Joy).Say(112, Fun).Say(113).Say(114, Joy).Say(115, Fun)
        .Line(116, Idol).Do(_tutorialView.RightBtmView.PlayAnimGacha).Do(_tutorialView.RightBtmView.DisplayFingerGacha)
        .Press(_tutorialView.RightBtmView.OnClickGachaButton).Do(SoundManager.PlaySeConfirm)
        .Motion(Dash).Leave()
        .Then(APITutorialMain.Request).Downloaded(TutorialDownloadProgress.GashaTop)
        .Do(static () => SceneEntrance.Enter(SceneGroupType.Gasha)).FilterOff();

    /// <summary>
    /// No copy is pressed here: the research button is only shown while she speaks of it. The
    /// filter is taken off before the dialog opens, and the restart stays last because nothing can
    /// follow it.
    /// </summary>
    Guide SceneNextFromResearchResult() => new Guide().FilterOn()
        .Enter(LinkPosition.PositionB, 146, entering: Fun).Do(_tutorialView.RightView.PlayAnimResearch).Tap()
        .Do(_tutorialView.RightView.Hidden).Say(147, Joy)
        .Say(148, Fun)
        .Motion(Dash).Leave().FilterOff()
        .Then(static token => NormalDialog.Tell(2, 2, BotButton.Pink(NormalDialog.Button(3)), token))
        .Then(APITutorialMain.Request).Downloaded(TutorialDownloadProgress.TitleTop)
        .Then(static _ => BootManager.RebootApplication());

    /// <summary>
    /// DisplayFinger enables the mission button, so it too must precede Press. Unlike the other two
    /// chains, this one sends no request and downloads nothing.
    /// </summary>
    Guide SceneNextFromLoginBonus() => new Guide().FilterOn()
        .Enter(LinkPosition.PositionC, "").Say(150, Fun).Say(151).Say(152)
        .Do(_tutorialView.LeftTopView.PlayAnim).Do(_tutorialView.LeftTopView.DisplayFinger)
        .Press(_tutorialView.LeftTopView.OnClickMissionButton).Do(SoundManager.PlaySeConfirm)
        .Line("", Dash).Leave().Do(_tutorialView.LeftTopView.Hidden)
        .Do(static () => SceneEntrance.Enter(SceneGroupType.Mission)).FilterOff();
}
