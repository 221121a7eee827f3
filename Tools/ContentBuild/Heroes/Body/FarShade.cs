using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>One shade that runs over all clothes on the right of a body, from the armpit to the boot.</summary>
sealed class FarShade(Frame frame)
{
    static readonly SKColor Color = Tone.Hex("C6AEDC");

    /// <summary>Whether a part belongs to trunk and legs.</summary>
    public static bool Covers(string part, float depth) =>
        depth is >= 16 and < 60 && !new[] { "arm", "elbow", "stripes" }.Any(limb => part.StartsWith(limb, StringComparison.Ordinal));

    /// <summary>Darkens what is painted already, and leaves what is clear.</summary>
    public void Draw(SKCanvas c)
    {
        var (leg, r) = (frame.Leg(1), frame.Build.Leg * .16f);
        using var side = Curve.Closed($@"{frame.Chest * .7f},150! {frame.Chest * .46f},250 {frame.Waist * .26f},{Frame.WaistY} {frame.Hip * .4f},{Frame.HipY}
            {leg[1].X},{leg[1].Y} {leg[2].X + r * 1.6f},{leg[2].Y} {leg[3].X + r},{leg[3].Y} {leg[4].X + r * .5f},{leg[4].Y + 120}! 700,1240! 700,150!");
        using var paint = new SKPaint { Color = Color, IsAntialias = true, BlendMode = SKBlendMode.Modulate };
        c.DrawPath(side, paint);
    }
}
