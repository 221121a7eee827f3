using OskorUI.ColorManagement;
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using Pelso.Scene.Gasha;
using Pelso.Scene.Gasha.GashaIngame;
using Pelso.ServerData;

namespace Pelso.Scene;

/// <summary>Stages a draw: the door, then each card. Taps jump ahead, and a skip passes over what is neither new nor rare.</summary>
public sealed partial class GashaTimelineController : Component
{
    /// <summary>A tapped R or SR stops this short of its last pose.</summary>
    const double ShortOfEnd = .1;

    /// <summary>When the door has opened, which is work enough for a frame.</summary>
    const double AheadOfNext = 1.3;

    const int VoiceSheetLetters = 17;

    [Field] Director _rare3StartDirector = null!, _rare3WaitDirector = null!, _rare3EndDirector = null!;
    [Field] Director _rare4CallDirector = null!, _rare4StartDirector = null!, _rare4WaitDirector = null!, _rare4EndDirector = null!;
    [Field] SceneObject _rare3Obj = null!, _rare3NewObj = null!, _rare3WhiteOut = null!, _rare3Star2 = null!, _rare3Star3 = null!, _rare3Star4 = null!;
    [Field] SceneObject _rare4Obj = null!, _rare4NewObj = null!, _rare4WhiteOut = null!, _rare4Star2 = null!, _rare4Star3 = null!, _rare4Star4 = null!;
    [Field] OskorImage _rare3CardImage = null!, _rare4CardImage = null!, _rare3World = null!, _rare4World = null!, _rare4Sign = null!;
    [Field] OskorImage _callGuest = null!, _rare4Window = null!, _rare4Beyond = null!, _rare4Hero = null!;
    [Field] Text _rare3NickName = null!, _rare3CharaName = null!, _rare4NickName = null!, _rare4CharaName = null!, _cardSerif = null!;
    [Field] GashaPoster _rare4Poster = null!;
    [Field] OskorColorSetController _rare3Ground = null!;
    [Field] OskorButton _timeLineTapArea = null!;
    [Field(Optional = true)] GashaTimeLineCameraSet[] _timeLineCameraSets = [];
    [Field] SceneObject _filter = null!;

    List<GashaRollData> _rollData = [];
    List<CardModel> _replayCardModels = [];
    List<DGashaVoice> _voices = [];
    GashaIngameCardSpriteModel _cardSpriteModel = null!;
    GashaEffectType _effectType;
    GashaCardLayout? _left;
    Action? _tap;
    bool _isWait, _isSkip;

    /// <summary>Sets that of the first card, while the phone rings.</summary>
    Task? _firstScene;

    /// <summary>The best card of a draw: R, SR, a featured SSR, another SSR.</summary>
    public enum GashaEffectType { Rare2Only, Rare3Below, Rare4PicUp, Rare4 }

    /// <summary>Of the card that is being revealed.</summary>
    public CCardRarity Rarity { get; private set; }

    GashaCardLayout Rare3 => new(
        _rare3Obj, _rare3StartDirector, _rare3WaitDirector, _rare3EndDirector, _rare3CardImage, _rare3NickName, _rare3CharaName, _rare3NewObj, _rare3WhiteOut);

    GashaCardLayout Rare4 => new(
        _rare4Obj, _rare4StartDirector, _rare4WaitDirector, _rare4EndDirector, _rare4CardImage, _rare4NickName, _rare4CharaName, _rare4NewObj, _rare4WhiteOut);

    public void Init(List<GashaRollData> rollData)
    {
        (_rollData, _effectType) = (rollData, GashaOmens.BestOf(rollData));
        SetCameras();
    }

    public void Init(List<CardModel> cards)
    {
        _replayCardModels = cards;
        SetCameras();
    }

    public void SetCardSpriteModel(GashaIngameCardSpriteModel model) => _cardSpriteModel = model;
    public void SetTimeLineTapAreaButton(OskorButton button) => _timeLineTapArea = button;
    public void TimeLineSkip() => _isSkip = true;

    /// <summary>For a result that is shown without its draw.</summary>
    public void SkipGashaTimeline()
    {
        _intorObj.SetActive(false);
        _filter.SetActive(false);
        _timeLineTapArea.Object.SetActive(false);
    }

    /// <summary>After <see cref="SetUpRandomEffect"/>.</summary>
    public Task GashaTimeLineStart(CancellationToken token) => Run(async () =>
    {
        await IntorTimeLine(token);
        await CardViewTimeLine(token);
    }, token);

    /// <summary>Without the door; no card is passed over, and each waits for its tap.</summary>
    public Task ReplayTimeLine(CancellationToken token) => Run(async () =>
    {
        foreach (var card in _replayCardModels.Select(static card => new GashaRollData(card, false, false)))
            await Reveal(card, () => _isSkip && !card.IsSSR, true, token);
    }, token);

    public void TapWaitSignal()
    {
        _timeLineTapArea.Object.SetActive(true);
        _tap ??= TapConfrimWait;
    }

    public void SetCardRarity(CCardRarity rarity)
    {
        Rarity = rarity;
        _rare3Ground.SetApplyingColorSetName(rarity.ToString());
        foreach (var (mark, of) in (ReadOnlySpan<(SceneObject, CCardRarity)>)
        [
            (_rare3Star2, CCardRarity.R), (_rare3Star3, CCardRarity.SR), (_rare3Star4, CCardRarity.SSR),
            (_rare4Star2, CCardRarity.R), (_rare4Star3, CCardRarity.SR), (_rare4Star4, CCardRarity.SSR),
        ]) mark.SetActive(of == rarity);
    }

    void SetCameras()
    {
        foreach (var set in _timeLineCameraSets) set.SetCamera();
    }

    async Task Run(Func<Task> stages, CancellationToken token)
    {
        using var taps = _timeLineTapArea.OnClickAsObservable().Subscribe(_ => _tap?.Invoke());
        _voices = await Rows<DGashaVoice>(token);
        _filter.SetActive(false);
        await stages();
        LeaveLast();
        _filter.SetActive(true);
        _timeLineTapArea.Object.SetActive(false);
    }

    async Task CardViewTimeLine(CancellationToken token)
    {
        foreach (var card in _rollData)
        {
            var isNotable = card.IsSSR || card.IsNew && card.CardModel.Rarity != CCardRarity.R;
            if (isNotable || !_isSkip) await Reveal(card, () => _isSkip && !isNotable, false, token);
        }
    }

    async Task Reveal(GashaRollData card, Func<bool> isPassed, bool waitsForTap, CancellationToken token)
    {
        var layout = card.IsSSR ? Rare4 : Rare3;
        var hero = card.CardModel.CharaModel.Chara;
        if (card.IsSSR) await (_firstScene ?? SetScene(hero, token));
        else _rare3World.Sprite = await Picture(PelsoPathGetter.GetQuarvelEffectWorldTexturePath(hero), token);
        _firstScene = null;
        // From here on its timeline plays in the same frame, or one would see how the card before it ended.
        await Frames.Next(token);
        LeaveLast();
        SetCardRarity(card.CardModel.Rarity);
        layout.Show(card, _cardSpriteModel.GetCardSprite(card.CardModel.CardId));
        if (card.IsSSR)
        {
            var late = SetWindow(hero, token);
            await Phase(_rare4CallDirector, TapWaitCard, isPassed, token, next: [layout.Start]);
            await late;
            // The letters have been seen before and made room since; they grow out of nothing, which the timeline does not foresee.
            Drawn.Prepare(_rare4Star4);
            if (_rare4CardImage.Sprite is { } picture) Pixels.Prepare(picture.Texture);
            Speak(_voices.Find(row => row.CardId == card.CardModel.CardId));
        }
        await Phase(layout.Start, TapWaitCard, isPassed, token, card.IsSSR ? 0 : ShortOfEnd, [layout.Wait]);
        await Phase(layout.Wait, TapWaitCard, () => isPassed() && !waitsForTap, token);
        await Phase(layout.End, null, isPassed, token);
        _left = layout;
    }

    /// <summary>Not before the pictures of the next card are there, or there would be nothing to see in between.</summary>
    void LeaveLast()
    {
        LeaveDoor();
        _left?.Hide();
    }

    async Task SetScene(CChara hero, CancellationToken token)
    {
        await _rare4Poster.Show(hero, token);
        _callGuest.Sprite = await Picture(PelsoPathGetter.GetStrikeTexturePath(hero), token);
        _rare4World.Sprite = await Picture(PelsoPathGetter.GetQuarvelEffectOpenWorldTexturePath(hero), token);
        if (_rare4World.Sprite is { } world) Pixels.Prepare(world.Texture);
        _rare4Beyond.Sprite = await Picture($"{GashaCommon.Pictures}IconGasha/Beyond_{(int)hero:D4}.png", token);
        _rare4Sign.Sprite = await Picture(PelsoPathGetter.GetQuarvelEffectTorixMarkTexturePath(hero), token);
        // light runs over the letters as soon as all stand there
        Pixels.Prepare((await Picture($"{PelsoPathGetter.ResourceBasePath}Movies/Art/RankSsr.png", token))!.Texture);
    }

    /// <summary>Not before the door's pictures are gone, as there would be too many at once.</summary>
    async Task SetWindow(CChara hero, CancellationToken token)
    {
        await _rare4Poster.ShowWeapon(hero, token);
        _rare4Window.Sprite = await Picture($"{GashaCommon.Pictures}IconGasha/Window_{(int)hero:D4}.png", token);
        Pixels.Prepare(_rare4Window.Sprite!.Texture);
        _rare4Hero.Sprite = await Picture(PelsoPathGetter.GetCallingTexturePath(hero), token);
        Pixels.Prepare(_rare4Hero.Sprite!.Texture);
        var motion = (await Picture($"{GashaCommon.Pictures}IconGasha/Motion_{(int)hero:D4}.png", token))!.Texture;
        _rare4Beyond.Material!.SetTexture("_Motion", motion);
        // What only a material samples is not made ready with the image that wears it.
        Pixels.Prepare(motion);
    }

    Task<Sprite?> Picture(string path, CancellationToken token) => ResourceManager.Load<Sprite>(path, token, Object.Token);

    /// <summary>Plays a timeline until it ends, is passed over, or a tap ends the wait. What is cut short is left in its last pose.</summary>
    /// <param name="next">their first pictures are large, and made ready before they are due</param>
    async Task Phase(Director director, Action? tap, Func<bool> isPassed, CancellationToken token, double shortOfEnd = 0, Director[]? next = null)
    {
        (_isWait, _tap) = (true, tap);
        director.Play();
        if (next != null)
        {
            await Frames.While(() => GoesOn() && director.Time < director.Duration - AheadOfNext, token);
            Foresee().Forget("preparing the next card");
        }
        await Frames.While(GoesOn, token);
        _tap = null;
        if (director.IsPlaying && director.AtEnd != TimelineEnd.Loop && (!_isWait || shortOfEnd > 0))
        {
            director.Time = director.Duration - shortOfEnd;
            await Frames.Next(FramePhase.LateUpdate, token);
        }
        director.Stop();

        async Task Foresee()
        {
            foreach (var coming in next) await coming.Foresee(token);
        }

        bool GoesOn() => director.IsPlaying && _isWait && !isPassed();
    }

    void TapWaitCard() => _isWait = false;

    void Speak(DGashaVoice? voice)
    {
        _cardSerif.Value = voice == null ? "" : InTwoRows(StringManager.GetString(voice.TextID));
        if (voice is { CueName: { Length: >= VoiceSheetLetters } cue })
            SoundManager.Play(SoundManager.PlayType.Voice, $"Voice/{cue[..VoiceSheetLetters]}", cue);
    }

    /// <summary>The last sentence has a row to itself.</summary>
    static string InTwoRows(string line) => line.LastIndexOf(' ') is > 0 and var end ? $"{line[..end]}\n{line[(end + 1)..]}" : line;

    async Task<List<TRow>> Rows<TRow>(CancellationToken token) where TRow : class =>
        [.. (await ResourceManager.Load<DirectionDataAsset<TRow>>(DirectionDataAsset<TRow>.AssetPath, token, Object.Token))!.GetDirectionDataList()];
}
