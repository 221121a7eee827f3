using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public sealed class AdvCommandCutInChange(AdvScenarioData row) :
    AdvValueCommand<AdvCutin, string>(row, row.arg2, static cutIn => cutIn.TargetName, static (cutIn, target) => cutIn.ChangeObj(target));

public sealed class AdvCommandCutInAnim(AdvScenarioData row) :
    AdvValueCommand<AdvCutin, string>(row, row.arg2, static cutIn => cutIn.PlayAnimName, static (cutIn, state) => cutIn.CutInAnim(state));

public abstract class AdvTwinkleCommand(AdvScenarioData row, string name, bool isOn) :
    AdvValueCommand<AdvCutin, bool>(row, isOn, cutIn => cutIn.Twinkle(name)?.ActiveSelf == true, (cutIn, twinkles) => cutIn.Twinkle(name)?.SetActive(twinkles));

public sealed class AdvCommandCutInEffect(AdvScenarioData row) : AdvTwinkleCommand(row, row.arg2, true);

public sealed class AdvCommandCutInEffectOff(AdvScenarioData row) : AdvTwinkleCommand(row, row.arg2, false);

public abstract class AdvShaderFadeCommand(AdvScenarioData row, float alpha) : AdvItemCommand<AdvCutin>(row)
{
    readonly float _fadeTime = row.arg2.Float(.5f);
    float _origin;

    protected override void SaveBeforeState() => _origin = Item.Alpha;

    protected override void DoCommand() => Item.ShaderFade(alpha, _fadeTime, finishCallBack);

    protected override void BackCommand() => Item.ShaderFade(_origin, 0);
}

public sealed class AdvCommandCutInFadeIn(AdvScenarioData row) : AdvShaderFadeCommand(row, 1);

public sealed class AdvCommandCutInFadeOut(AdvScenarioData row) : AdvShaderFadeCommand(row, 0);

public class AdvCommandCutInDistortion(AdvScenarioData row) : AdvItemCommand<AdvCutin>(row)
{
    readonly float _fadeTime = row.arg2.Float(1), _strength = row.arg3.Float();
    float _origin;

    protected override void SaveBeforeState() => _origin = Item.Strength;

    protected override void DoCommand() => Item.DistortionPlay(_fadeTime, _strength, finishCallBack);

    protected override void BackCommand() => Item.DistortionPlay(0, _origin);
}

public sealed class AdvCommandCutInDistortionInit(AdvScenarioData row) : AdvCommandCutInDistortion(row with { arg2 = "0", arg3 = "0" });
