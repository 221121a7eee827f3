using Pelso.Scene.Dialog.CardEvolution;
using Pelso.SystemManager.HttpRequest.Card;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>What every draw goes through: the effect, the row of cards, and the merging of further copies.</summary>
public abstract class GashaIngameViewBase : ViewBase
{
    [Field] SceneObject _resultBg = null!, _synthesisObj = null!, _noticeText = null!;
    [Field] SceneObject _resultRightTop = null!, _resultLeftBottom = null!, _resultRightBottom = null!;
    [Field] GashaIngamePanelAnim _animEvent = null!;
    [Field] GashaCardRow _row = null!;
    [Field] OskorButton _normalButton = null!, _rollButton = null!, _gashaEffectSkipButton = null!;
    [Field] CardEvolutionDialogReleaseAnimationView _evolutionAnimView = null!;
    [Field] GashaTimelineController _timelineController = null!;

    protected GashaIngameScene.SceneArgs Args { get; private set; } = null!;
    protected TapGuard Taps { get; private set; } = null!;
    protected GashaCardRow Row => _row;
    protected OskorButton NormalButton => _normalButton;
    protected OskorButton RollButton => _rollButton;
    protected GashaTimelineController Timeline => _timelineController;
    protected bool IsSynthesisPending { get; private set; }

    public virtual async Task SetUp(GashaIngameScene.SceneArgs args, GashaIngameCardSpriteModel sprites, CancellationToken token)
    {
        (Args, Taps) = (args, new(Object.Token) { IsLocked = true });
        _synthesisObj.SetActive(IsSynthesisPending = args.IsNeedSynthesis);
        await sprites.CardSpriteLoad(args.Datas, token);
        await sprites.MessageIconLoad(args.Datas, token);
        await Task.WhenAll(args.Datas.Select(data => _row.Add(data.CardModel, data.IsNew, Object.Token)));
        _timelineController.SetCardSpriteModel(sprites);
        _timelineController.Init(args.Datas);
        if (args.IsReturnTutorial) ShowResultGround();
    }

    public async Task GashaProcess()
    {
        if (!Args.IsReturnTutorial) await EffectPlay(Object.Token);
        await Task.WhenAll(_animEvent.PlayIn(Object.Token), _row.Deal(Object.Token));
        _resultRightBottom.SetActive(true);
        await ResultView();
        Taps.IsLocked = false;
    }

    /// <summary>The cards are in; the buttons take taps when this has ended.</summary>
    protected abstract Task ResultView();

    protected void ShowCorners()
    {
        _resultRightTop.SetActive(true);
        _resultLeftBottom.SetActive(true);
    }

    protected async Task Synthesis(CancellationToken token)
    {
        var merged = (await APICardSynthesis.Request(token)).ResultCardInfoList;
        _synthesisObj.SetActive(IsSynthesisPending = false);
        foreach (var card in merged) await _row.Mark(card, token);
        foreach (var card in merged.Where(static card => card.BeforeEvolution == 0 && card.CardModel.Rarity == CCardRarity.SSR))
        {
            await Frames.Delay(1, token);
            _evolutionAnimView.Object.SetActive(true);
            await _evolutionAnimView.PlayAnimInGashaResult(card.CardModel, token);
            _evolutionAnimView.Object.SetActive(false);
        }
        _noticeText.SetActive(true);
    }

    async Task EffectPlay(CancellationToken token)
    {
        GashaCommon.PlayEffectBGM();
        using var effect = CancellationTokenSource.CreateLinkedTokenSource(token);
        _gashaEffectSkipButton.Object.SetActive(true);
        _gashaEffectSkipButton.OnClickAsObservable().Merge(new TapGuard(effect.Token).BackKey()).Take(1).Bind(() =>
        {
            _timelineController.TimeLineSkip();
            _gashaEffectSkipButton.Object.SetActive(false);
        }, effect.Token);
        try { await _timelineController.GashaTimeLineStart(token); }
        finally { effect.Cancel(); }
        _gashaEffectSkipButton.Object.SetActive(false);
        ShowResultGround();
        GashaCommon.PlayBGM();
    }

    void ShowResultGround()
    {
        _timelineController.Object.SetActive(false);
        _resultBg.SetActive(true);
    }
}
