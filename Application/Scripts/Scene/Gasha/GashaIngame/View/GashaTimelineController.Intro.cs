using Pelso.Engine.Animation;
using Pelso.Scene.Gasha.GashaIngame;
using Pelso.ServerData;

namespace Pelso.Scene;

/// <summary>The call at the counter, the way down the corridor, and the door.</summary>
public sealed partial class GashaTimelineController
{
    /// <summary>The frames to which taps jump in the two endings.</summary>
    static readonly int[] Stops = [374, 480, 760], MessageStops = [374, 480, 561, 850];

    [Field] Director _intorStartDirector = null!, _intorWaitDirector = null!, _intorEndDirector = null!, _intorMessageEndDirector = null!;
    [Field] SceneObject _intorObj = null!, _whiteDoorLight = null!, _goldDoorLight = null!, _rainbowDoorLight = null!;
    [Field] SceneObject _varoIconBruise1 = null!, _varoIconBruise2 = null!;
    [Field] OskorImage _charaIcon = null!;
    [Field] Text _charaNameTextEx = null!, _charaMessageTextEx = null!;

    public void VaroBruiseOff()
    {
        _varoIconBruise1.SetActive(false);
        _varoIconBruise2.SetActive(false);
    }

    async Task IntorTimeLine(CancellationToken token)
    {
        var omen = GashaOmens.Of(_rollData, Dice.Shared.Next(1, 100));
        SetUpRandomEffect(omen, await Rows<DGashaMessage>(token));
        var (ending, stops) = omen == GashaOmen.MessageRainbow ? (_intorMessageEndDirector, MessageStops) : (_intorEndDirector, Stops);
        _intorObj.SetActive(true);
        await Phase(_intorStartDirector, null, () => _isSkip, token);
        if (_isWait && !_isSkip) await Phase(_intorWaitDirector, TapConfrimWait, () => _isSkip, token);
        if (!_isSkip) await Phase(ending, () => EndTapWait(ending, stops), () => _isSkip, token);
        _intorObj.SetActive(false);
    }

    void SetUpRandomEffect(GashaOmen omen, List<DGashaMessage> messages)
    {
        _whiteDoorLight.SetActive(omen == GashaOmen.White);
        _goldDoorLight.SetActive(omen == GashaOmen.Gold);
        _rainbowDoorLight.SetActive(omen >= GashaOmen.Rainbow);
        if (omen == GashaOmen.NightRainbow)
            foreach (var picture in _intorObj.GetComponentsInChildren<GashaNightPicture>(true)) picture.Darken();
        if (omen != GashaOmen.MessageRainbow) return;
        var sender = _rollData.First(static card => card.IsPickUpSSR).CardModel.CharaModel;
        _charaIcon.Sprite = _cardSpriteModel.GetMessageIcon();
        _charaNameTextEx.Value = sender.CharaName;
        _charaMessageTextEx.Value = messages.Find(row => row.CharaId == sender.CharaId) is { } message ? StringManager.GetString(message.Text) : "";
    }

    void TapConfrimWait()
    {
        if (!_isWait || _isSkip) return;
        SoundManager.PlaySeConfirm();
        _isWait = false;
    }

    static void EndTapWait(Director ending, int[] stops)
    {
        var next = stops.Select(frame => frame / (double)ending.Timeline!.FrameRate).FirstOrDefault(time => time > ending.Time);
        if (next == 0) return;
        ending.Time = next;
        SoundManager.PlaySeTap();
    }
}
