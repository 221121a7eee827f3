/*
 * Plays the way from the counter to the door and prepares what it shows. SetUpRandomEffect comes
 * first: it rolls the omen, lights the door, loads the day or night pictures and, for a message,
 * fills in the sender. IntorTimeLine then runs the start, an optional wait for a tap, and one of
 * two endings, chosen by _isMassage. Taps either end the wait through EndWait or move the ending
 * on through JumpAhead, and _isSkip cuts all of it short. LeaveDoor hides the door and gives its
 * pictures back.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using Pelso.Scene.Gasha;
using Pelso.Scene.Gasha.GashaIngame;
using Pelso.ServerData;

namespace Pelso.Scene;

/// <summary>The call at the counter, the way down the corridor, and the door.</summary>
public sealed partial class GashaTimelineController
{
    [Field] Director _intorStartDirector = null!, _intorWaitDirector = null!, _intorEndDirector = null!, _intorMessageEndDirector = null!;
    [Field] SceneObject _intorObj = null!, _whiteDoorLight = null!, _goldDoorLight = null!, _rainbowDoorLight = null!;
    [Field] OskorColorSetController _intorColorSet = null!;
    [Field] OskorImage _bgBlur = null!, _bgCounter = null!, _bgCounterPen = null!, _bgDoorOpen = null!, _bgDoorPivot = null!, _bgDoorWide = null!;
    [Field] OskorImage _bgDoorPan01 = null!, _bgDoorPan02 = null!;

    /// <summary>Who comes up to the pane, lays a hand on it, stands in the door, leaps, and dives; the last is the shadow in the door.</summary>
    [Field] OskorImage[] _guests = null!;
    [Field] SceneObject _varoIconBruise1 = null!, _varoIconBruise2 = null!;
    [Field] OskorImage _charaIcon = null!;
    [Field] Text _charaNameTextEx = null!, _charaMessageTextEx = null!;

    readonly ResourceSet _doorPictures = new();
    bool _isMassage;

    (OskorImage Image, string Name)[] Scenery =>
    [
        (_bgBlur, "CounterBlur"), (_bgCounter, "Counter"), (_bgCounterPen, "CounterPen"), (_bgDoorOpen, "DoorOpen"), (_bgDoorPivot, "DoorPivot"),
        (_bgDoorWide, "DoorWide"), (_bgDoorPan01, "DoorPan01"), (_bgDoorPan02, "DoorPan02"),
    ];

    public void VaroBruiseOn() => ShowBruises(true);
    public void VaroBruiseOff() => ShowBruises(false);

    /// <summary>Chooses the omen before the draw begins, so that only the pictures of the day or those of the night need loading.</summary>
    public async Task SetUpRandomEffect(CancellationToken token)
    {
        // The upper bound is exclusive, so the roll runs from 1 to 99, as GashaOmens.Of expects.
        var omen = GashaOmens.Of(_effectType, Dice.Shared.Next(1, 100));
        _whiteDoorLight.SetActive(omen == GashaOmen.White);
        _goldDoorLight.SetActive(omen == GashaOmen.Gold);
        // Relies on the order of GashaOmen: Rainbow, NightRainbow and MessageRainbow all count. A
        // new omen must be placed with that in mind.
        _rainbowDoorLight.SetActive(omen >= GashaOmen.Rainbow);
        await LoadScenery(omen == GashaOmen.NightRainbow, token);
        if (!(_isMassage = omen == GashaOmen.MessageRainbow)) return;
        // Only the rank of a pick-up SSR leads to a message, so First finds a card as long as
        // _effectType was taken from these same cards.
        var sender = _rollData.First(static card => card.IsPickUpSSR).CardModel.CharaModel;
        var message = (await Rows<DGashaMessage>(token)).Find(row => row.CharaId == sender.CharaId);
        (_charaIcon.Sprite, _charaNameTextEx.Value) = (_cardSpriteModel.GetMessageIcon(), sender.CharaName);
        _charaMessageTextEx.Value = message == null ? "" : StringManager.GetString(message.Text);
    }

    /// <summary>For a wait that a plain tap ends.</summary>
    public void TapWait() => EndWait(DialogButtonSEType.Tap);

    Task LoadScenery(bool isNight, CancellationToken token)
    {
        _intorColorSet.applyingColorSetIndex = isNight ? 1 : 0;
        // Frees the pictures even if the object goes before LeaveDoor is reached.
        Object.Token.Register(_doorPictures.Dispose);
        // "Counter" is loaded as Door/Counter.png by day and as Door/CounterNight.png by night, so
        // each name needs both files.
        foreach (var (image, name) in Scenery)
            _doorPictures.Add<Sprite>($"{GashaCommon.Pictures}Door/{name}{(isNight ? "Night" : "")}.png", picture => image.Sprite = picture);
        // The first pick-up SSR comes to the door, or else the first card of the highest rarity.
        // An empty draw would fail here.
        var guest = (_rollData.Find(static card => card.IsPickUpSSR) ?? _rollData.MaxBy(static card => card.CardModel.Rarity))!.CardModel.CharaModel.Chara;
        // The position in _guests is the step that picks the picture, so the order of that array
        // matters.
        foreach (var (step, image) in _guests.Index()) _doorPictures.Add<Sprite>(GuestPath(guest, step), picture => image.Sprite = picture);
        return _doorPictures.TaskAllLoad(token);
    }

    /// <summary>
    /// Steps 0 and 1 have files of their own, hero 12 at step 1 being Guest_0012_1.png. Steps 2 and
    /// 5, the figure in the door and its shadow, share the leaving picture.
    /// </summary>
    static string GuestPath(CChara hero, int step) => step switch
    {
        0 or 1 => $"{GashaCommon.Pictures}IconGasha/Guest_{(int)hero:D4}_{step}.png",
        3 => PelsoPathGetter.GetRaisedTexturePath(hero),
        4 => PelsoPathGetter.GetBurstingTexturePath(hero),
        _ => PelsoPathGetter.GetLeavingTexturePath(hero),
    };

    async Task IntorTimeLine(CancellationToken token)
    {
        _intorObj.SetActive(true);
        // They come second, and may have had no room yet.
        foreach (var image in new[] { _bgDoorPan01, _bgDoorPivot }) Pixels.Prepare(image.Sprite!.Texture);
        await Phase(_intorStartDirector, null, () => _isSkip, token);
        var first = _rollData[0];
        // Started but not awaited here, so the first SSR's scene can load while the player is
        // still on the way to the door.
        if (first.IsSSR) _firstScene = SetScene(first.CardModel.CharaModel.Chara, token);
        if (_isWait && !_isSkip) await Phase(_intorWaitDirector, TapConfrimWait, () => _isSkip, token);
        // The way is so short that none of its pictures may keep it waiting.
        foreach (var image in (OskorImage[])[_bgDoorPan01, _bgDoorPan02, _bgDoorOpen, _bgDoorPivot, .. _guests])
            if (image.Sprite is { } picture) Pixels.Prepare(picture.Texture);
        if (_isSkip) return;
        var (way, tap) = _isMassage ? (_intorMessageEndDirector, (Action)MessageEndTapWait) : (_intorEndDirector, EndTapWait);
        await Phase(way, tap, () => _isSkip, token, next: first.IsSSR ? [_rare4CallDirector, _rare4StartDirector] : [_rare3StartDirector]);
    }

    void LeaveDoor()
    {
        // The hidden door marks the work as done, so a repeated call does nothing.
        if (!_intorObj.ActiveSelf) return;
        _intorObj.SetActive(false);
        // The images let go of their sprites before the set that owns them is disposed.
        foreach (var image in Scenery.Select(static part => part.Image).Concat(_guests)) image.Sprite = null;
        _doorPictures.Dispose();
    }

    void ShowBruises(bool isShown)
    {
        _varoIconBruise1.SetActive(isShown);
        _varoIconBruise2.SetActive(isShown);
    }

    void TapConfrimWait() => EndWait(DialogButtonSEType.Confirm);

    void EndWait(DialogButtonSEType sound)
    {
        // Only the tap that really ends a wait makes a sound; later ones, or any after a skip, do
        // nothing.
        if (!_isWait || _isSkip) return;
        SoundManager.PlaySe(sound);
        _isWait = false;
    }

    /// <summary>
    /// Frames at which a tap may land: from frame 400 it goes to 480, and from 760 on it does
    /// nothing.
    /// </summary>
    void EndTapWait() => JumpAhead(_intorEndDirector, GetIntorEndDirectorTime, 374, 480, 760);
    void MessageEndTapWait() => JumpAhead(_intorMessageEndDirector, GetIntorMessageEndDirectorTime, 374, 480, 561, 850);
    /// <summary>
    /// Turns a frame into seconds; at 60 frames a second, 480 would be 8.
    /// </summary>
    double GetIntorEndDirectorTime(double frame) => frame / _intorEndDirector.Timeline!.FrameRate;
    double GetIntorMessageEndDirectorTime(double frame) => frame / _intorMessageEndDirector.Timeline!.FrameRate;

    static void JumpAhead(Director ending, Func<double, double> timeOf, params double[] stopFrames)
    {
        // The stops must rise, as the first one later than now is taken. Standing exactly on a
        // stop leads to the next. No match gives 0, so 0 itself cannot serve as a stop.
        var next = stopFrames.Select(timeOf).FirstOrDefault(time => time > ending.Time);
        if (next == 0) return;
        ending.Time = next;
        SoundManager.PlaySeTap();
    }
}
