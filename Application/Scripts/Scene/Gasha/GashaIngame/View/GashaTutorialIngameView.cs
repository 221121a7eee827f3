/*
 * Shows a provisional draw and lets the player either draw again or keep it. SetUp requests new
 * cards, while FirstSetUp prefers those already stored; both end in Show, which hands the cards to
 * the base view. After the panel's animation the normal button leads to Proceed, which merges
 * copies or ends the draw. Both ways pass through Fix, which settles the draw on the server and
 * takes the redraw button away, before a guide leads on to the research scene.
 */
using Pelso.Scene.Gasha.GashaTop;
using Pelso.SystemManager.HttpRequest.Gasha;
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.SystemManager.GuideMotion;
using static Pelso.SystemManager.TutorialManagerContoller;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>The first ten cards, which can be drawn anew until the player keeps them.</summary>
public sealed class GashaTutorialIngameView : GashaIngameViewBase
{
    [Field] OskorButton _profileButton = null!;
    [Field] SceneObject _tutorialText = null!;

    readonly Cancellation _backKeyTokenSource = new();
    /// <summary>
    /// Set once the request has returned, so a request that throws is sent again at the next tap,
    /// and a draw already fixed is not sent twice.
    /// </summary>
    bool _isFixed;

    public override void Init()
    {
        base.Init();
        ShowRedraw(true);
        _profileButton.Object.SetActive(true);
        _profileButton.Clicked += TorixProfile;
    }

    public override async Task SetUp(CancellationToken token) => await Show((await APITutorialGasha.Request(token)).TutorialTmpCardInfoList, token);

    /// <summary>After a restart the cards that have waited are shown again.</summary>
    public Task FirstSetUp(CancellationToken token) => DomainModelManager.GetTmpTutorialGashaResult() is [_, ..] kept
        ? Show(kept.Select(static card => new APIGasha.ResultCardInfo(card, !card.HasCard)), token)
        : SetUp(token);

    protected override void PanelAnimEvent()
    {
        base.PanelAnimEvent();
        ShowCorners();
        _normalButton.Clicked += Proceed;
        _backKeyTokenSource.CreateCancellationTokenSource(Object.Token);
        TapGuard.OnBackKey(TorixProfile, _backKeyTokenSource.Token);
    }

    protected override async Task NextRoll()
    {
        // A yes enters the scene afresh with empty arguments; a no leaves the cards as they are.
        if (await GashaCommon.AskTutorialDraw(Object.Token)) GashaIngameScene.ToNextScene(new());
    }

    protected override async Task Synthesis()
    {
        // The cards must be fixed before they are merged, since until then they are provisional
        // and could still be redrawn.
        await Fix();
        await base.Synthesis();
    }

    async Task Show(IEnumerable<APIGasha.ResultCardInfo> cards, CancellationToken token)
    {
        var datas = GashaRollData.Of(DomainModelManager.GetTutorialGashaModel(), cards);
        // One card that is not new makes the flag true: nine new cards and one copy give true, ten
        // new cards give false.
        await SetCards(datas, datas.Exists(static data => !data.IsNew), token);
        _timelineController.VaroBruiseOff();
        GashaCommon.PlayBGM();
    }

    void ShowRedraw(bool isOffered)
    {
        _rollButton.Object.SetActive(isOffered);
        _tutorialText.SetActive(isOffered);
    }

    /// <summary>Further copies are merged and looked at first; then the same button leads on.</summary>
    void Proceed()
    {
        if (_isSynthesis) SynthesisAct();
        else GashaEndAct();
    }

    void TorixProfile() => Taps.Start(() => TorixProfileDialog.Open(Object.Token));
    void SynthesisAct() => Taps.Start(Synthesis, DialogButtonSEType.Confirm);
    void GashaEndAct() => Taps.Start(GashaConfirmRequest, DialogButtonSEType.Confirm);

    async Task GashaConfirmRequest()
    {
        await Fix();
        // The back key stays bound until the draw is fixed, and is released before the guide takes
        // over.
        _backKeyTokenSource.TaskCancel();
        await Explanation().Play(Object.Token);
    }

    async Task Fix()
    {
        if (!_isFixed) await APITutorialGashaFix.Request(Object.Token);
        _isFixed = true;
        ShowRedraw(false);
    }

    static Guide Explanation() => new Guide().FilterOn().Wait(1)
        .Enter(LinkPosition.PositionB, 121, Joy).Tap()
        .Say(122, Fun)
        .Motion(Dash).Wait(1).Leave()
        .Downloaded(ResourceManager.TutorialDownloadProgress.ResearchDeck)
        .Do(static () => Home.SceneEntrance.Enter(SceneGroupType.Research)).FilterOff();
}
