/*
 * Starts, replaces and ends the screen effect held by PostEffectCtrl. Whatever the effect, its
 * numbers travel in one Vector4, whose slots mean something different for each name.
 * SaveBeforeState packs the running effect into such a vector and Start unpacks it, so doing and
 * undoing take the same path. Ending an effect is a start with an empty name.
 */
using System.Numerics;
using Pelso.PostEffects;
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Changes the one effect that lies over the picture; undone, the one before is back with its values.</summary>
public abstract class AdvPostEffectCommand(AdvScenarioData row, string name, Vector4 values, AdvPostEffectTarget target) : AdvCommandBase(row)
{
    readonly AdvPostEffectTarget _postEffectTarget = target;
    string _postEffectName = "";
    Vector4 _valuesOrigin;
    AdvPostEffectTarget _postEffectTargetOrigin;

    AdvPostEffectCtrl Effects => advView.PostEffectCtrl;

    protected override void SaveBeforeState()
    {
        (_postEffectName, _postEffectTargetOrigin) = (Effects.PostEffectName, Effects.AdvPostEffectTarget);
        // The order of the slots must match the unpacking in Start. The last case serves
        // GaussianBlur, and also an empty name, for which Start never reads the values.
        _valuesOrigin = _postEffectName switch
        {
            "HSV" => new(Effects.Hue, Effects.Saturation, Effects.Value, 0),
            "Sepia" => new(Effects.DarkValue, Effects.SepiaStrength, 0, 0),
            "Blur" => new(Effects.SamplingCount, Effects.BlurSize, 0, 0),
            _ => new(Effects.Direction, Effects.Dispersion, Effects.SamplingTexelAmount, Effects.TexelInterval),
        };
    }

    protected override void DoCommand() => Start(name, values, _postEffectTarget);

    protected override void BackCommand() => Start(_postEffectName, _valuesOrigin, _postEffectTargetOrigin);

    void Start(string effect, Vector4 with, AdvPostEffectTarget under)
    {
        // The old effect is stopped before the name is looked at, so an empty name leaves none
        // running. The values are set before PostEffectStart.
        Effects.PostEffectStop();
        switch (effect)
        {
            case "": return;
            case "HSV": Effects.SetHSVValue(with.X, with.Y, with.Z); break;
            case "Sepia": Effects.SetSepiaValue(with.X, with.Y); break;
            case "Blur": Effects.SetBlurValue((int)with.X, with.Y); break;
            case "GaussianBlur": Effects.SetGaussianBlurValue(with.X, with.Y, (int)with.Z, with.W); break;
        }
        Effects.PostEffectStart(effect, under);
    }
}

public sealed class AdvCommandPostEffect(AdvScenarioData row) : AdvPostEffectCommand(row, row.arg1, ValuesOf(row), row.arg7 switch
{
    "Character" => AdvPostEffectTarget.CharaUnder,
    "Effect01" => AdvPostEffectTarget.Effect01,
    _ => AdvPostEffectTarget.BackOnly,
})
{
    static Vector4 ValuesOf(AdvScenarioData row)
    {
        // These stand in for columns that give no number: a Sepia row with only arg2 set to 0.3
        // yields 0.3 and 0.1. HSV takes 1, 1, 1 and ignores the fourth value.
        var usual = row.arg1 switch { "Sepia" => new(.15f, .1f, 0, 0), "Blur" => new(4, 1, 0, 0), _ => new Vector4(1, 1, 1, 2) };
        return new(row.arg2.Float(usual.X), row.arg3.Float(usual.Y), row.arg4.Float(usual.Z), row.arg5.Float(usual.W));
    }
}

public sealed class AdvCommandPostEffectOff(AdvScenarioData row) : AdvPostEffectCommand(row, "", default, default);
