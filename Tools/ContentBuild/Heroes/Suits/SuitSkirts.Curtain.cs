/*
 * Hangs a skirt of three cloths from the hips: a dark woollen one behind, a side piece and a main
 * curtain before it. The local function Silk paints both front pieces with the same velvet, lining
 * and metal border, so that they read as one fabric. The hem height is shared by all three, while
 * the factor for the points shapes only the back and the side.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class SuitSkirts
{
    /// <summary>A stage curtain that opens before one step; its end trails on the floor.</summary>
    void Curtain()
    {
        // on a small figure the points would be thorns
        var (end, deep, lining, pointed) = (Frame.Low(1092), Colour.Base.Mix(Tone.Ink, .5f), Tone.Hex("F4B45C"), Frame.IsSmall ? 0 : 1f);
        SKColor[] velvet = [Colour.Base.Mix(Colour.Shade, .3f), Colour.Base, Colour.Base.Mix(Tone.Orange, .16f)];
        Hang("curtainBack", 21, "hips", new(0, 400), new(-H, end), c => new Drapery($"{-W},400 {W},400", $"{-H - 60},720 {H + 40},650",
            $@"{-H - 130 - 120 * pointed},{end - 16} {-H * .5f},{end - 6} {H * .5f},{end - 30} {H + 40},{end - 90}
                {H + 90 + 60 * pointed},{end - 190}", 22, 5, 3, 4, 2.4f)
            .Draw(c, Shades.Of(deep), deep, Lustre.Wool), .6f);
        // With points the last corner of the hem lies at H + 286 and end - 26; on a small figure
        // the factor is 0, and it draws in to H + 256 and end - 60.
        OverHips(Hang("curtainSide", 45.9f, "hips", new(W * .6f, 396), new(H + 70, end), c => Silk(c, new Drapery($"{-W * .1f},398 {W + 9},388",
            $"{H * .46f + 44 * pointed},{650 - 10 * pointed} {H + 104},670",
            $@"{H + 80 * pointed},{end - 120 - 115 * pointed} {H + 124 + 26 * pointed},{end - 80 - 24 * pointed}
                {H + 256 + 30 * pointed},{end - 60 + 34 * pointed}", 16, 5, 2.6f, 5, 2.6f, 5)
            { Hips = .04f, Turned = true, TurnedFrom = .04f, Falls = .04f, Late = .7f }, 6), .6f, 18));
        OverHips(Hang("curtain", 46, "hips", new(-W * .4f, 396), new(-H - 80, end), c => Silk(c, new Drapery($"{-W - 9},388 0,402 {W + 8},390",
            $"{-H - 62},660 {-H * .8f},700 {-H * .12f},640", $"{-H - 230},{end - 60} {-H - 96},{end + 6} {-H * .56f},{end - 110}",
            17, 5, 2.6f, 4.4f, 3, 4) { Hips = .3f, Turned = true, Late = .6f }, 8), .7f, 18));

        // the camellias of her fan have fallen on it
        void Silk(SKCanvas c, Drapery cloth, int camellias) => cloth.Draw(c, Colour, lining, Lustre.Velvet, velvet, Metal.Base,
            print: () => StrewnCloth.Draw(c, cloth, camellias, .3f, 2.2f, i =>
            {
                // Drawn before the blossom, which therefore covers what it overlaps. The index
                // turns each pair further: for i = 2 they stand at 80 and 220.
                foreach (var turn in new[] { 20, 160 }) c.Move(0, 0, () => c.Part($"0,14! 9,26 0,42! -9,26", Metal, .4f), turn: turn + i * 30);
                SilkFan.Blossom(c);
            }));
    }
}
