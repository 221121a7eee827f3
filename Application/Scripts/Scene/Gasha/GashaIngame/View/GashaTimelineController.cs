using Pelso.Engine.Animation;
using Pelso.Scene.Gasha.GashaIngame;
using Pelso.ServerData;

namespace Pelso.Scene;

/// <summary>Stages a draw: the door, then each card. Taps jump ahead, and a skip passes over what is neither new nor rare.</summary>
public sealed partial class GashaTimelineController : Component
{
    /// <summary>A tapped R or SR stops this short of its last pose.</summary>
    const double ShortOfEnd = .1;
    const int VoiceSheetLetters = 17;

    [Field] GashaCardLayout _rare3Obj = null!, _rare4Obj = null!;
    [Field] Text _cardSerif = null!;
    [Field] OskorButton _timeLineTapArea = null!;
    [Field] SceneObject _filter = null!;

    List<GashaRollData> _rollData = [];
    GashaIngameCardSpriteModel _cardSpriteModel = null!;
    Action? _tap;
    bool _isWait, _isSkip;

    /// <summary>Of the card that is being revealed.</summary>
    public CCardRarity Rarity { get; private set; }

    public void Init(List<GashaRollData> rollData) => _rollData = rollData;
    public void Init(List<CardModel> cards) => _rollData = cards.ConvertAll(static card => new GashaRollData(card, false, false));
    public void SetCardSpriteModel(GashaIngameCardSpriteModel model) => _cardSpriteModel = model;
    public void SetTimeLineTapAreaButton(OskorButton button) => _timeLineTapArea = button;
    public void TimeLineSkip() => _isSkip = true;

    public Task GashaTimeLineStart(CancellationToken token) => Run(false, token);

    /// <summary>Without the door; no card is passed over, and each waits for its tap.</summary>
    public Task ReplayTimeLine(CancellationToken token) => Run(true, token);

    public void TapWaitSignal()
    {
        _timeLineTapArea.Object.SetActive(true);
        _tap ??= TapConfrimWait;
    }

    async Task Run(bool isReplay, CancellationToken token)
    {
        using var taps = _timeLineTapArea.OnClickAsObservable().Subscribe(_ => _tap?.Invoke());
        var voices = await Rows<DGashaVoice>(token);
        if (!isReplay) await IntorTimeLine(token);
        _filter.SetActive(false);
        foreach (var card in _rollData)
        {
            Rarity = card.CardModel.Rarity;
            var isNotable = card.IsSSR || card.IsNew && Rarity != CCardRarity.R;
            if (_isSkip && !isNotable && !isReplay) continue;
            if (card.IsSSR) Speak(voices.Find(row => row.CardId == card.CardModel.CardId));
            await Reveal(card, () => _isSkip && !isNotable, isReplay, token);
        }
        _filter.SetActive(true);
        _timeLineTapArea.Object.SetActive(false);
    }

    async Task Reveal(GashaRollData card, Func<bool> isPassed, bool waitsForTap, CancellationToken token)
    {
        var layout = card.IsSSR ? _rare4Obj : _rare3Obj;
        layout.Show(card.CardModel, card.IsNew, _cardSpriteModel.GetCardSprite(card.CardModel.CardId));
        await Phase(layout.StartDirector, TapWaitCard, isPassed, token, card.IsSSR ? 0 : ShortOfEnd);
        await Phase(layout.WaitDirector, TapWaitCard, () => isPassed() && !waitsForTap, token);
        await Phase(layout.EndDirector, null, isPassed, token);
        layout.Object.SetActive(false);
    }

    /// <summary>Plays a timeline until it ends, is passed over, or a tap ends the wait; a tap leaves its last pose.</summary>
    async Task Phase(Director director, Action? tap, Func<bool> isPassed, CancellationToken token, double shortOfEnd = 0)
    {
        (_isWait, _tap) = (true, tap);
        director.Play();
        await Frames.While(() => director.IsPlaying && _isWait && !isPassed(), token);
        _tap = null;
        if (!_isWait && director.AtEnd != TimelineEnd.Loop)
        {
            director.Time = director.Duration - shortOfEnd;
            await Frames.Next(FramePhase.LateUpdate, token);
        }
        director.Stop();
    }

    void TapWaitCard() => _isWait = false;

    void Speak(DGashaVoice? voice)
    {
        _cardSerif.Value = voice == null ? "" : StringManager.GetString(voice.TextID);
        if (voice is { CueName: { Length: >= VoiceSheetLetters } cue })
            SoundManager.Play(SoundManager.PlayType.Voice, $"Voice/{cue[..VoiceSheetLetters]}", cue);
    }

    async Task<List<TRow>> Rows<TRow>(CancellationToken token) where TRow : class =>
        [.. (await ResourceManager.Load<DirectionDataAsset<TRow>>(DirectionDataAsset<TRow>.AssetPath, token, Object.Token))!.GetDirectionDataList()];
}
