using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

sealed partial class SuitSkirts
{
    /// <summary>A flower of light cloth, wide open over a red petticoat; its hem is a butterfly's wing.</summary>
    void Petals()
    {
        var under = Shades.Of(Look.Accent);
        OverHips(Hang("petticoat", 46, "hips", new(0, 398), new(0, 660), c => new Drapery($"{-W},398 {W},398", $"{-H - 38},540 0,570 {H + 38},540",
            $"{-H - 148},640 {-H * .5f},694 {H * .5f},698 {H + 144},648", 15, 4, 2, 5, 2).Draw(c, under, under.Shade, Lustre.Wool), .4f));
        OverHips(Hang("bell", 46.1f, "hips", new(0, 398), new(0, 630), c =>
        {
            var bell = new Drapery($"{-W - 5},392 0,402 {W + 5},392",
                $"{-H - 40},500 0,530 {H + 40},500", $"{-H - 152},600 {-H * .6f},660 {H * .4f},668 {H + 150},608", 18, 5, 2, 6, 3);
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
}
