namespace Pelso.Engine.Rigs;

/// <summary>Lets a figure end softly at a height, for which a cut would take long where the picture is turned.</summary>
/// <param name="Whole">where nothing is missing yet, y down</param>
/// <param name="Gone">where nothing is left</param>
public readonly record struct RigFade(float Whole, float Gone)
{
    public byte At(float height) => (byte)(255 * Math.Clamp((height - Gone) / (Whole - Gone), 0, 1));
}
