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

    bool _isFixed;

    public override async Task SetUp(GashaIngameScene.SceneArgs args, GashaIngameCardSpriteModel sprites, CancellationToken token)
    {
        var cards = args.IsReturnTutorial && DomainModelManager.GetTmpTutorialGashaResult() is [_, ..] kept
            ? kept.ConvertAll(static card => new APIGasha.ResultCardInfo(card, !card.HasCard))
            : (await APITutorialGasha.Request(token)).TutorialTmpCardInfoList;
        args.Datas = GashaRollData.Of(DomainModelManager.GetTutorialGashaModel(), cards);
        args.IsNeedSynthesis = args.Datas.Exists(static data => !data.IsNew);
        await base.SetUp(args, sprites, token);
        Timeline.VaroBruiseOff();
        ShowRedraw(true);
        _profileButton.Object.SetActive(true);
        GashaCommon.PlayBGM();
    }

    protected override Task ResultView()
    {
        ShowCorners();
        Taps.Bind(_profileButton.OnClickAsObservable().Merge(Taps.BackKey()), () => TorixProfileDialog.Open(Object.Token));
        Taps.Bind(RollButton, NextRoll, DialogButtonSEType.Confirm);
        Taps.Bind(NormalButton, Accept, DialogButtonSEType.Confirm);
        return Task.CompletedTask;
    }

    void ShowRedraw(bool isOffered)
    {
        RollButton.Object.SetActive(isOffered);
        _tutorialText.SetActive(isOffered);
    }

    async Task NextRoll()
    {
        if (await GashaCommon.AskTutorialDraw(Object.Token)) GashaIngameScene.ToNextScene(new());
    }

    /// <summary>Further copies are merged and looked at first; then the same button leads on.</summary>
    async Task Accept()
    {
        if (!_isFixed) await APITutorialGashaFix.Request(Object.Token);
        _isFixed = true;
        ShowRedraw(false);
        await (IsSynthesisPending ? Synthesis(Object.Token) : Explanation().Play(Object.Token));
    }

    static Guide Explanation() => new Guide().FilterOn().Wait(1)
        .Enter(LinkPosition.PositionB, 121, Joy).Tap()
        .Say(122, Fun)
        .Motion(Dash).Wait(1).Leave()
        .Downloaded(ResourceManager.TutorialDownloadProgress.ResearchDeck)
        .Do(static () => Home.SceneEntrance.Enter(SceneGroupType.Research)).FilterOff();
}
