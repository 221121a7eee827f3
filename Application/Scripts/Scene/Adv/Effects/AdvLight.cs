namespace Pelso.Scene.Adv;

/// <summary>Beams and sparks in a colour of the script's choice.</summary>
public sealed class AdvLight : AdvEffect
{
    [Field] OskorImage[] _imageColorChangeTargets = [];

    public SKColor ParticleColor { get; private set; } = SKColors.White;

    public void SetColor(SKColor color)
    {
        SetParticleColor(color);
        SetLightImageColor(color);
    }

    public void LightEffectPlay(Action? finishCallback) => Start("In", false, finishCallback);

    void SetParticleColor(SKColor color) => advParticleSystem?.ColorChange(ParticleColor = color);

    /// <summary>The beams keep their own opacity.</summary>
    void SetLightImageColor(SKColor color)
    {
        foreach (var beam in _imageColorChangeTargets) beam.Color = color.WithAlpha(beam.Color.Alpha);
    }
}
