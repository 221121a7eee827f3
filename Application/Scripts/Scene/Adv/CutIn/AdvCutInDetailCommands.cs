/*
 * Changes details of a cut-in: its target, its motion, its twinkles, and the alpha and twist of
 * its distortion picture. The abstract classes save the earlier value and restore it on a step
 * back, while their sealed classes supply the change itself. The two value commands hand a getter
 * and a setter to AdvValueCommand instead. Fades and twists report their end through
 * finishCallBack; restoring them jumps straight to the saved end value.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public sealed class AdvCommandCutInChange(AdvScenarioData row) :
    AdvValueCommand<AdvCutin, string>(row, row.arg2, static cutIn => cutIn.TargetName, static (cutIn, target) => cutIn.ChangeObj(target));

/// <summary>
/// The value read is the last state played on either animator, since the cut-in keeps one name for
/// both.
/// </summary>
public sealed class AdvCommandCutInAnim(AdvScenarioData row) : AdvValueCommand<AdvCutin, string>(row, row.arg2, static cutIn => cutIn.PlayAnimName, Play)
{
    static void Play(AdvCutin cutIn, string state)
    {
        // True for the targets "Item" and "Distortion", as ChangeObj activates the item object for
        // both; "Square" uses the image animator.
        if (cutIn.IsTargetAnimItem) cutIn.CutInItemAnim(state);
        else cutIn.CutInImageAnim(state);
    }
}

public abstract class AdvTwinkleCommand(AdvScenarioData row, bool isOn) : AdvItemCommand<AdvCutin>(row)
{
    readonly string _particleName = row.arg2;
    bool _wasOn;

    /// <summary>
    /// Switching particles calls no finishCallBack, so the pace must not wait for one.
    /// </summary>
    protected override AdvPace Pace => AdvPace.Immediate;

    /// <summary>
    /// An unknown particle name reads as off, and switching it does nothing either way.
    /// </summary>
    protected override void SaveBeforeState() => _wasOn = Item.IsParticlePlaying(_particleName);

    protected override void DoCommand() => Switch(isOn);

    protected override void BackCommand() => Switch(_wasOn);

    void Switch(bool twinkles)
    {
        if (twinkles) Item.CutInParticlePlay(_particleName);
        else Item.CutInPartcleStop(_particleName);
    }
}

public sealed class AdvCommandCutInEffect(AdvScenarioData row) : AdvTwinkleCommand(row, true);

public sealed class AdvCommandCutInEffectOff(AdvScenarioData row) : AdvTwinkleCommand(row, false);

public abstract class AdvShaderFadeCommand(AdvScenarioData row) : AdvItemCommand<AdvCutin>(row)
{
    protected readonly float _fadeTime = row.arg2.Float(.5f);
    bool _wasOut;

    /// <summary>
    /// Tells where the latest fade leads, not how far it has come, so a step back lands on alpha 0
    /// or 1 and not between.
    /// </summary>
    protected override void SaveBeforeState() => _wasOut = Item.IsShaderFadedOut;

    protected override void BackCommand()
    {
        if (_wasOut) Item.ShaderStopFadeOut();
        else Item.ShaderStopFadeIn();
    }
}

public sealed class AdvCommandCutInFadeIn(AdvScenarioData row) : AdvShaderFadeCommand(row)
{
    protected override void DoCommand() => Item.ShaderFadeIn(_fadeTime, finishCallBack);
}

public sealed class AdvCommandCutInFadeOut(AdvScenarioData row) : AdvShaderFadeCommand(row)
{
    protected override void DoCommand() => Item.ShaderFadeOut(_fadeTime, finishCallBack);
}

public abstract class AdvDistortionCommand(AdvScenarioData row) : AdvItemCommand<AdvCutin>(row)
{
    float OldStremgth { get; set; }

    /// <summary>
    /// Holds the strength the latest twist ends with, even if that twist is still running.
    /// </summary>
    protected override void SaveBeforeState() => OldStremgth = Item.Strength;

    protected override void BackCommand() => Item.DistortionStop(OldStremgth);
}

public sealed class AdvCommandCutInDistortion(AdvScenarioData row) : AdvDistortionCommand(row)
{
    readonly float _fadeTime = row.arg2.Float(1), _strength = row.arg3.Float();

    protected override void DoCommand() => Item.DistortionPlay(_fadeTime, _strength, finishCallBack);
}

public sealed class AdvCommandCutInDistortionInit(AdvScenarioData row) : AdvDistortionCommand(row)
{
    protected override AdvPace Pace => AdvPace.Immediate;

    protected override void DoCommand() => Item.DistortionInit();
}
