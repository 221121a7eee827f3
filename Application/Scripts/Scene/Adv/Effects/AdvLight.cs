namespace Pelso.Scene.Adv;

/// <summary>Beams and sparks in a colour of the script's choice.</summary>
public sealed class AdvLight : AdvEffect
{
    [Field] OskorImage[] _imageColorChangeTargets = [];

    /// <summary>The beams keep their own opacity.</summary>
    public SKColor LightColor
    {
        get;
        set
        {
            field = value;
            advParticleSystem?.ColorChange(value);
            foreach (var beam in _imageColorChangeTargets) beam.Color = value.WithAlpha(beam.Color.Alpha);
        }
    } = SKColors.White;
}
