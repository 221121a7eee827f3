/*
 * Dresses the hips in two layers, a woollen petticoat and over it a shorter white bell, and lets
 * both swing back as the figure leans. The bell has one shape but two finishes: a large figure
 * gets a run of colour with small stars, a small one the panes and spots of WingHem. The layers
 * must be hung before the loop at the end bends them by name.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

sealed partial class SuitSkirts
{
    /// <summary>A flower of light cloth, wide open over a red petticoat; its hem is a butterfly's wing.</summary>
    void Petals()
    {
        // on a small figure it is brown, as in the film before it
        var under = Frame.IsSmall ? Panel : Shades.Of(Look.Accent);
        // Its hem reaches 30 to 40 lower than the bell's, 694 against 660 for instance, and that
        // strip is what shows of it.
        OverHips(Hang("petticoat", 46, "hips", new(0, 398), new(0, 660), c => new Drapery($"{-W},398 {W},398", $"{-H - 38},540 0,570 {H + 38},540",
            $"{-H - 148},640 {-H * .5f},694 {H * .5f},698 {H + 144},648", 15, 4, 2, 5, 2).Draw(c, under, under.Shade, Lustre.Wool), .4f));
        OverHips(Hang("bell", 46.1f, "hips", new(0, 398), new(0, 630), c =>
        {
            var bell = new Drapery($"{-W - 5},392 0,402 {W + 5},392",
                $"{-H - 40},500 0,530 {H + 40},500", $"{-H - 152},600 {-H * .6f},660 {H * .4f},668 {H + 150},608", 18, 5, 2, 6, 3);
            if (Frame.IsSmall)
            {
                bell.Draw(c, Shades.Of(Tone.White), Colour.Shade, Lustre.Silk, null, Panel.Base, .06f, () => WingHem(c, bell));
                return;
            }
            // Three equal whites hold the upper cloth white, and the colour comes in only over the
            // last two steps.
            SKColor[] wing = [Tone.White, Tone.White, Tone.White, Tone.White.Mix(Colour.Base, .2f), Colour.Base];
            bell.Draw(c, Shades.Of(Tone.White), Colour.Shade, Lustre.Silk, wing, Panel.Base, .06f, () =>
            {
                foreach (var across in new[] { .1f, .3f, .5f, .7f, .9f })
                {
                    using var petal = Geo.Star(bell.At(across, .82f).X, bell.At(across, .82f).Y, 15, 4, .6f);
                    c.Fill(petal, Glow);
                }
            });
        }, .4f));
        // as she leaps, it stays behind
        foreach (var layer in new[] { "petticoat", "bell" }) Puppet.Bend("Lean", layer, RigChannel.Angle, (0, 0), (34, 18));
    }

    /// <summary>Amber panes between dark veins, over a border with white spots.</summary>
    void WingHem(SKCanvas c, Drapery cloth)
    {
        const int panes = 5;
        const float top = .52f, border = .86f;
        // The border runs past the hem to 1.1, so that no white is left along the edge.
        using (var dark = cloth.Piece(border, 1.1f, static _ => 0, static _ => 1)) c.Fill(dark, Panel.Base);
        for (var i = 0; i < panes; i++)
        {
            // Pane 1 of 5 spans .2 to .4 with its middle at .3. Without the cast, i / panes would
            // divide whole numbers and give 0 for every left edge.
            var (left, middle, right) = ((float)i / panes, (i + .5f) / panes, (i + 1f) / panes);
            using var pane = Curve.Closed($"{At(left, border)}! {At(left, top + .14f)} {At(middle, top)} {At(right, top + .14f)} {At(right, border)}!");
            c.Fill(pane, Colour.Light, Colour.Base, Colour.Base);
            c.Line(pane, Panel.Base, 7);
            c.Trace($"{At(middle, top)}! {At(middle, border)}!", Panel.Base, 5);
            foreach (var across in new[] { left + .05f, right - .05f })
            {
                // Set .05 in from both sides of a pane, the spots stand .1 apart along the whole
                // hem, also from one pane to the next.
                var spot = cloth.At(across, .93f);
                c.Spot(spot.X, spot.Y, 8, 7, Tone.White, 1);
            }
        }

        // The comma parts X from Y in an outline, so a culture that writes decimals with a comma
        // would spoil the points.
        string At(float across, float down) => FormattableString.Invariant($"{cloth.At(across, down).X},{cloth.At(across, down).Y}");
    }
}
