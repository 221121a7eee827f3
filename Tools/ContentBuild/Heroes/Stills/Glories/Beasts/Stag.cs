namespace Pelso.ContentBuild.Heroes;

/// <summary>A stag in so much light that one sees only its shape. It looks to the left, and its back is sixty units high.</summary>
static class Stag
{
    public static void Draw(SKCanvas c, SKColor high, SKColor low)
    {
        c.Glow(-10, -70, 120, high.Fade(.7f));
        foreach (var way in new FormattableString[] { $"-28,-44 -33,-22 -31,0", $"-18,-40 -17,-20 -20,0", $"24,-44 34,-24 29,0", $"34,-46 42,-26 40,0" })
        {
            using var leg = Ribbon.Stroke(way, 9, 0, .42f);
            c.Fill(leg, low);
        }
        using var body = Curve.Closed($"""
            -40,-44 -40,-60 -44,-76 -52,-80 -68,-76! -71,-82! -58,-93 -50,-100! -46,-108! -38,-99! -30,-90
            -26,-70 -14,-63 14,-62 34,-63 44,-54! 48,-44! 42,-46 38,-34 20,-34 -4,-30 -28,-32
            """);
        c.Fill(body, new SKPoint(0, -110), new SKPoint(0, -30), high, high.Mix(low, .3f), low);
        foreach (var way in new FormattableString[] { $"-46,-100 -58,-116 -56,-136 -46,-150", $"-57,-120 -68,-126 -72,-138", $"-56,-134 -66,-142 -67,-152",
            $"-42,-100 -34,-118 -22,-128 -18,-146", $"-33,-118 -34,-132 -28,-142", $"-22,-128 -10,-132 -4,-142" })
            c.Stroke(way, 4.4f, high, .1f, .2f);
    }
}
