/*
 * Brings Live2D models on and off the stage, and changes their scale, their order and single
 * parts. Entering and leaving share a base that notes the model's state and bearing before the
 * command and puts both back on undo. The parts commands hold no item: they reach the model
 * through the file name found under their label.
 */
using Pelso.Live2D;
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Brings a model on or takes it off; undone, it is back with its pose, face and eyes.</summary>
public abstract class AdvLive2DStageCommand(AdvScenarioData row) : AdvItemCommand<AdvLive2dChr>(row)
{
    protected AdvLive2dChr.Bearing bearingOrigin;

    protected override void SaveBeforeState()
    {
        // Ends a running fade first, so that it cannot go on changing the model once its state has
        // been noted.
        Item.FadeStop();
        base.SaveBeforeState();
        bearingOrigin = Item.Present;
    }

    protected override void BackCommand()
    {
        base.BackCommand();
        Item.Present = bearingOrigin;
    }

    protected AdvLive2dChr CreateCharacter(string name) => AdvLive2dChr.Create(MasterData.CharaDatas[name], advView.ParentChr, name);
}

/// <summary>Somebody who is on the stage already only changes places.</summary>
public sealed class AdvCommandLive2DCharacter(AdvScenarioData row) : AdvLive2DStageCommand(row)
{
    readonly string _layer = row.arg3, _eyeBlink = row.arg4;
    readonly float _fadeTime = row.arg6.Float();

    bool IsEyeBlink => _eyeBlink != "Off";

    protected override AdvLive2dChr Create() => CreateCharacter(label);

    protected override void DoCommand()
    {
        // Has to be read before Appear: a model already in view moves without a fade, a new one
        // takes _fadeTime.
        var fadeTime = Item.IsView ? 0 : _fadeTime;
        Item.TweenEnd();
        Item.SetParent(advView.ParentChr.Transform);
        Item.SetPosition(GetLayerData(_layer));
        Item.Appear();
        Item.SetEyeBlink(IsEyeBlink);
        Item.FadeIn(fadeTime, finishCallBack);
    }
}

public sealed class AdvCommandLive2DCharacterOff(AdvScenarioData row) : AdvLive2DStageCommand(row)
{
    readonly float _fadeTime = row.arg6.Float();

    /// <summary>
    /// With "On" in arg2 the story holds until the fade is over, and Finished moves it on; if
    /// commandNoWait is set, it goes on in the next frame instead.
    /// </summary>
    protected override AdvPace Pace => Row.arg2 != "On" ? AdvPace.UnlessNoWait : commandNoWait ? AdvPace.NextFrame : AdvPace.Hold;

    protected override void DoCommand()
    {
        Item.EmotionOff();
        Item.FadeOut(_fadeTime, finishCallBack);
    }

    protected override void Finished()
    {
        // The model is removed only here, after the fade, since it must stay visible until then.
        Item.Vanish();
        Item.TweenEnd();
        // Just Hold needs this push; under another pace it would be one step too many.
        if (Pace == AdvPace.Hold) NextFrameCommand();
    }
}

public sealed class AdvCommandLive2DCharacterScale(AdvScenarioData row) : AdvItemCommand<AdvLive2dChr>(row)
{
    readonly int _setting = row.arg2.Int();
    int _settingOrigin;

    protected override AdvPace Pace => AdvPace.Immediate;

    protected override void DoCommand()
    {
        // Must be noted before Live2dScale replaces it.
        _settingOrigin = Item.ScaleSettingId;
        Item.Live2dScale(_setting);
    }

    protected override void BackCommand()
    {
        Item.Live2dScale(_settingOrigin);
        Before.Restore();
    }
}

/// <summary>
/// Asks for the highest index there can be, to come after the siblings.
/// </summary>
public sealed class AdvCommandCharacterLayer(AdvScenarioData row) :
    AdvValueCommand<AdvItemBase, int>(row, int.MaxValue, static item => item.GetSiblingIndex(), static (item, index) => item.SetSiblingIndex(index));

/// <summary>Fades a part of a model in or out, whether it is on the stage or not.</summary>
public abstract class AdvPartsCommand(AdvScenarioData row, string partsName, float value) : AdvCommandBase(row)
{
    protected const string Mask = "ParamMask";

    readonly float _fadeTime = row.arg6.Float();

    protected override void DoCommand() => Set(value, _fadeTime);

    /// <summary>
    /// Nothing is noted beforehand: undo sets the opposite at once, 0 after a part was switched on
    /// and 1 after it was switched off.
    /// </summary>
    protected override void BackCommand() => Set(1 - value, 0);

    void Set(float wanted, float seconds) => Live2dController.SetPartsValue(MasterData.CharaDatas[label].fileName, 0, partsName, wanted, seconds);
}

public sealed class AdvCommandLive2DMask(AdvScenarioData row) : AdvPartsCommand(row, Mask, 1);

public sealed class AdvCommandLive2DMaskOff(AdvScenarioData row) : AdvPartsCommand(row, Mask, 0);

public sealed class AdvCommandLive2DPartsOn(AdvScenarioData row) : AdvPartsCommand(row, row.arg2, 1);

public sealed class AdvCommandLive2DPartsOff(AdvScenarioData row) : AdvPartsCommand(row, row.arg2, 0);
