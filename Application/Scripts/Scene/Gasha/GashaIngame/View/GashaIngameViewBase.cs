/*
 * Runs a draw from loading to result, leaving the price, the points and the next draw to the
 * derived view. The arguments and the sprite model must be set before SetUp, whose SetCards fills
 * one slot per card and readies the timeline. GashaProcess then plays the effect, unless the
 * player returns to the tutorial, and deals the row. The panel's motion calls PanelAnimEvent by
 * itself, apart from that task. Synthesis follows only on a tap, and _isSynthesis tells whether it
 * is still due.
 */
using Pelso.Engine.Animation;
using Pelso.Scene.Dialog.CardEvolution;
using Pelso.SystemManager.HttpRequest.Card;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>What every draw goes through: the effect, the row of cards, and the merging of further copies.</summary>
public abstract class GashaIngameViewBase : ViewBase
{
    [Field] SceneObject _resultBg = null!, _panel = null!, _synthesisObj = null!, _noticeText = null!;
    [Field] Animator _panelAnim = null!, _resultRightTopAnim = null!, _resultLeftBottomAnim = null!, _resultRightBottomAnim = null!;
    [Field] Animator _gashaSkipSlideAnim = null!;
    [Field] GashaIngamePanelAnim _animEvent = null!;
    [Field] GashaCardRow _row = null!;
    [Field] OskorButton _gashaEffectSkipButton = null!, _eventButton = null!;
    [Field] protected GashaSingleCard _single = null!;
    [Field] protected OskorButton _normalButton = null!, _rollButton = null!, _stepButton = null!;
    [Field] CardEvolutionDialogReleaseAnimationView _evolutionAnimView = null!;
    [Field] protected GashaTimelineController _timelineController = null!;

    readonly Cancellation _backKeyTimelineSkip = new();
    protected readonly List<GashaLinkItem> _targetLinkItem = [];
    protected GashaIngameScene.SceneArgs _args = null!;
    protected GashaIngameCardSpriteModel _cardSpriteModel = null!;
    /// <summary>
    /// True while further copies wait to be merged; the derived view reads it at each tap to choose
    /// what the main button does.
    /// </summary>
    protected bool _isSynthesis;

    protected TapGuard Taps { get; } = new();

    public void SetSceneArgs(GashaIngameScene.SceneArgs args) => _args = args;
    public void SetCardSpriteModel(GashaIngameCardSpriteModel model) => _timelineController.SetCardSpriteModel(_cardSpriteModel = model);

    public virtual void Init()
    {
        _eventButton.Object.SetActive(false);
        _stepButton.Object.SetActive(false);
        _animEvent.SetAction(PanelAnimEvent);
        _gashaEffectSkipButton.Clicked += GashaEffectSkipButtonAct;
        _rollButton.Clicked += RollButtonAct;
    }

    public abstract Task SetUp(CancellationToken token);

    public async Task GashaProcess()
    {
        if (!_args.IsReturnTutorial) await EffectPlay(Object.Token);
        await ResultView(Object.Token);
    }

    /// <summary>Loads all that the effect and the result will show.</summary>
    protected async Task SetCards(List<GashaRollData> datas, bool isNeedSynthesis, CancellationToken token)
    {
        _synthesisObj.SetActive(_isSynthesis = isNeedSynthesis);
        _targetLinkItem.AddRange(datas.Select(_ => _row.Add()));
        // Slots and cards are paired by position, so the slots must keep the order of the draw.
        // They load side by side.
        await Task.WhenAll(_targetLinkItem.Zip(datas, (slot, data) => slot.Init(data, Object.Token)));
        // GashaProcess plays no effect in this case, so the timeline needs neither pictures nor an
        // omen, and the result ground is shown at once.
        if (_args.IsReturnTutorial)
        {
            _timelineController.SkipGashaTimeline();
            ShowResultGround();
            return;
        }
        await _cardSpriteModel.CardSpriteLoad(datas, token);
        // Exactly one card takes the large single view in place of the panel. Its sprite must have
        // been loaded by the line above.
        if (datas is [{ CardModel: var only }])
        {
            _panel.SetActive(false);
            _single.Show(only, _cardSpriteModel.GetCardSprite(only.CardId), _row);
        }
        await _cardSpriteModel.MessageIconLoad(datas, token);
        _timelineController.Init(datas);
        await _timelineController.SetUpRandomEffect(token);
    }

    /// <summary>The cards are in. Whatever takes a tap is wired in the frame in which it appears.</summary>
    protected virtual void PanelAnimEvent() => Show(_resultRightBottomAnim);

    protected abstract Task NextRoll();

    protected void ShowCorners()
    {
        Show(_resultRightTopAnim);
        Show(_resultLeftBottomAnim);
    }

    protected virtual async Task Synthesis()
    {
        var token = Object.Token;
        var merged = (await APICardSynthesis.Request(token)).ResultCardInfoList;
        // Cleared only once the reply is here: if the request throws, the main button still stands
        // for merging.
        _synthesisObj.SetActive(_isSynthesis = false);
        // One card after another, as Mark may have to wait for the picture of an item.
        foreach (var card in merged) await _row.Mark(card, token);
        // Only an SSR that had no evolution before this merge gets the large animation: from 0 to
        // 2 it plays, from 1 to 2 it does not. They play in turn, after all places are marked.
        foreach (var card in merged.Where(static card => card.BeforeEvolution == 0 && card.CardModel.Rarity == CCardRarity.SSR))
        {
            await Frames.Delay(1, token);
            _evolutionAnimView.Object.SetActive(true);
            await _evolutionAnimView.PlayAnimInGashaResult(card.CardModel, token);
            _evolutionAnimView.Object.SetActive(false);
        }
        _noticeText.SetActive(true);
    }

    static void Show(Animator group)
    {
        group.Object.SetActive(true);
        group.Play("In");
    }

    void RollButtonAct() => Taps.Start(NextRoll, DialogButtonSEType.Confirm);

    async Task EffectPlay(CancellationToken token)
    {
        GashaCommon.PlayEffectBGM();
        Show(_gashaSkipSlideAnim);
        // The back key skips under this token, which EndSkip cancels, so the key is given up when
        // the effect ends and not only when the view goes.
        _backKeyTimelineSkip.CreateCancellationTokenSource(token);
        BackActionManager.SetBackKeyAction(GashaEffectSkipButtonAct, _backKeyTimelineSkip.Token);
        await _timelineController.GashaTimeLineStart(token);
        // After a skip this is the second call, so both steps of EndSkip must bear being repeated.
        EndSkip();
        ShowResultGround();
        GashaCommon.PlayBGM();
    }

    void GashaEffectSkipButtonAct()
    {
        // Both ways to skip are taken away first, so that a second tap cannot reach the timeline.
        EndSkip();
        SoundManager.PlaySeTap();
        _timelineController.TimeLineSkip();
    }

    void EndSkip()
    {
        _backKeyTimelineSkip.TaskCancel();
        _gashaEffectSkipButton.Object.SetActive(false);
    }

    void ShowResultGround()
    {
        _timelineController.Object.SetActive(false);
        _resultBg.SetActive(true);
    }

    Task ResultView(CancellationToken token)
    {
        _panelAnim.Play("In");
        // The row is staged before it is dealt, because Deal asks the grid whether treasures stand
        // apart and lays crown and lights by their places.
        _row.Stage();
        return _row.Deal(token);
    }
}
