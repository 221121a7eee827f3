using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How trousers are sewn, by which one tells one pair from another.</summary>
/// <param name="stripe">of track trousers</param>
/// <param name="knees">of the same</param>
sealed class TrouserSeams(Ribbon leg, int side, Shades cloth, SKColor stripe, SKColor knees)
{
    public void Draw(SKCanvas c, BottomKind kind)
    {
        switch (kind)
        {
            case BottomKind.Joggers: Stripe(c); return;
            case BottomKind.Overall: Stitches(c); break;
        }
        Band(c, .1f, .97f, -.74f, .05f, cloth.Line.Thin(.45f));
    }

    /// <summary>A bright stripe keeps its colour in the shade, which is that of the cloth beside it.</summary>
    public void DrawOver(SKCanvas c, BottomKind kind)
    {
        if (kind != BottomKind.Joggers) return;
        Band(c, 0, .955f, -1.1f, .44f, stripe.Thin(.8f));
        foreach (var at in new[] { -.98f, -.82f }) Band(c, .02f, .955f, at, .06f, knees);
        Knees(c);
    }

    /// <param name="at">across the leg, from the outer edge at -1 to the inner one at 1</param>
    void Band(SKCanvas c, float from, float to, float at, float wide, SKColor color)
    {
        using var band = leg.Slice(from, to, _ => at * side, _ => (at + wide) * side);
        c.Fill(band, color);
    }

    void Stripe(SKCanvas c)
    {
        Band(c, 0, .955f, -1.1f, .44f, stripe);
        Band(c, 0, .955f, -.66f, .08f, cloth.Line.Thin(.5f));
    }

    /// <summary>Stronger cloth covers them, for whoever falls as often as he runs. It is too stiff for the folds of the rest.</summary>
    void Knees(SKCanvas c)
    {
        var on = new LegPlanes(leg, side);
        on.Paint(["130,40! 0,39.4 -130,43.6! -130,56! 0,61.4 130,60!"], panel =>
        {
            c.Line(panel, stripe, 8);
            c.Fill(panel, knees);
            c.Inside(panel, () => on.Paint(["140,52! 20,54.6 -40,53 -130,50! -130,70! 140,70!"], below => c.Shade(below, Shades.Of(knees))));
        });
    }

    void Stitches(SKCanvas c)
    {
        const float length = .013f;
        for (var t = .1f; t < .9f; t += length * 1.8f) Band(c, t, t + length, -.64f, .05f, Tone.Gold);
    }
}
