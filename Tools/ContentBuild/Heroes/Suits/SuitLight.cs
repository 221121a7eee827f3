using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The evening round a fighter: below the knees and on the far side all is darker and cooler, so that the eye goes to the face first, and then to the weapon.
/// </summary>
sealed class SuitLight(Frame frame)
{
    static readonly SKColor _ground = Tone.Hex("DCC8EA"), _far = Tone.Hex("EAE4F8");

    static readonly string[] _low =
        ["leg", "knee", "shin", "shoe", "kicked", "heelWing", "gown", "hakama", "coat", "frock", "curtain", "tailL", "tailR", "apron", "boatCloak", "cloak"],
        _limbs = ["armL", "foreL", "armRimL", "elbowRimL"];

    /// <returns>how to paint a part in this light</returns>
    public Action<SKCanvas> On(string part, Action<SKCanvas> paint)
    {
        var isFar = _limbs.Contains(part) || part.StartsWith("hand", StringComparison.Ordinal) && part.EndsWith('L');
        if (!isFar && !_low.Any(low => part.StartsWith(low, StringComparison.Ordinal))) return paint;
        return c => c.Layer(SKBlendMode.SrcOver, () =>
        {
            paint(c);
            if (isFar) c.DrawColor(_far, SKBlendMode.Modulate);
            else
                c.Wash(SKBlendMode.Modulate, new SKPoint(0, frame.Low(720)), new SKPoint(0, frame.Low(1010)), SKColors.White,
                    part.EndsWith('L') ? _ground.Times(_far) : _ground);
        });
    }
}
