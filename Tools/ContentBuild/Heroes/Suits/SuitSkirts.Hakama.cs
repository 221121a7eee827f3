/*
 * Builds wide trousers as two separate draperies, one for each leg, hung from the hips over a seat
 * in the same violet. Both legs share the hem height, the lining and the run of evening colours,
 * so they match where they meet. Pleats and Blossoms mark the cloth at places given as fractions
 * across and down, which the drapery turns into points, so the marks follow the shape of each leg.
 * Only the right leg is also bent by the shin.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

sealed partial class SuitSkirts
{
    /// <summary>Wide pleated trousers, into which the evening sinks; the wind takes the left leg along.</summary>
    void Hakama()
    {
        var end = Frame.Low(1016);
        var violet = Shades.Of(Suit.Colour.Mix(Tone.Night, .62f));
        var deep = violet.Base.Mix(Tone.Ink, .4f);
        Seat(violet);
        // From violet at one end to the suit's own colour mixed with pink at the other; both legs
        // must get the same list, or the evening would break between them.
        SKColor[] evening = [violet.Base, violet.Base.Mix(Colour.Base, .4f), Colour.Base, Colour.Base.Mix(Tone.Pink, .5f)];
        // The Bend further down addresses hakamaREnd, a name built on this one, so the two must
        // change together.
        Hang("hakamaR", 46, "hips", new(W * .5f, 400), new(H * .6f, end), c =>
        {
            var leg = new Drapery($"{-W * .5f},396 {W + 8},392", $"{-H * .6f},700 {H * .46f},690 {H + 92},640",
                $"{-H * .6f},{end - 50} {H * .1f},{end - 6} {H * .66f},{end - 34} {H + 52},{end - 22} {H + 128},{end - 70}", 12, 4, 2, 3)
                { Hips = .14f, Falls = .4f };
            leg.Draw(c, violet, deep, Lustre.Silk, evening, Metal.Base, .022f,
                () =>
                {
                    // Blossoms come first here, so pleats, knee and falling folds lie over them;
                    // on the left leg they follow the pleats.
                    Blossoms(c, leg, (.2f, .87f, 1.1f), (.42f, .78f, .8f), (.5f, .89f, 1.2f), (.72f, .86f, 1), (.9f, .88f, 1.1f), (.84f, .74f, .7f));
                    Pleats(c, leg, violet, (.16f, .3f, .3f), (.4f, .56f, .36f), (.66f, .76f, .4f));
                    // drawn tight over the knee, which is round, and from which it falls
                    using (var tight = new Ribbon([leg.At(.62f, .12f), leg.At(.8f, .32f), leg.At(.8f, .52f)], Ribbon.Widths(0, 15, 21, 0)).Outline)
                        c.Fill(tight, Colour.Base.Mix(Colour.Light, .3f).Fade(.6f));
                    foreach (var (from, to, down) in new[] { (.5f, .3f, .78f), (.66f, .6f, .86f), (.84f, .88f, .8f) })
                    {
                        // The middle leans towards the lower end, which bows the fold: from .5 to
                        // .3 across and .78 down, it lies at .38 across and .64 down. This end is
                        // a point on the cloth and hides the hem height of the same name.
                        var (top, middle, end) = (leg.At(from, .5f), leg.At(from * .4f + to * .6f, (.5f + down) / 2), leg.At(to, down));
                        c.Stroke($"{end.X},{end.Y} {middle.X},{middle.Y} {top.X},{top.Y}", 15, violet.Base.Mix(Colour.Base, .25f).Fade(.85f), .3f, .1f);
                    }
                });
        }, .5f, 20, .3f);
        // over a raised thigh it lies smooth, and from the knee it falls
        Puppet.Bend("ShinR", "hakamaREnd", RigChannel.Angle, -.23f);
        // Its 46.1 against 46 for the right leg keeps the order of the two definite where they
        // overlap.
        Hang("hakamaL", 46.1f, "hips", new(-W * .5f, 400), new(-H, end), c =>
        {
            var leg = new Drapery($"{-W - 8},392 {W * .34f},398", $"{-H - 56},660 {-H * .4f},690 {H * .1f},690",
                $"{-H - 176},{end - 70} {-H * .9f},{end + 4} {-H * .1f},{end - 16}", 13, 3, 5, 2, 4) { Hips = .14f };
            leg.Draw(c, violet, deep, Lustre.Silk, evening, Metal.Base, .022f, () =>
            {
                Pleats(c, leg, violet, (.2f, .14f, .62f), (.46f, .4f, .74f), (.74f, .66f, .56f));
                Blossoms(c, leg, (.1f, .86f, 1.25f), (.34f, .88f, 1), (.24f, .74f, .8f), (.6f, .85f, 1.2f), (.84f, .89f, .9f), (.76f, .76f, .66f));
                foreach (var (across, down, size) in new[] { (.16f, .9f, 13f), (.3f, .78f, 8), (.55f, .92f, 10), (.42f, .64f, 6), (.8f, .84f, 7) })
                    Stitch(c, leg.At(across, down).X, leg.At(across, down).Y, size);
            });
        }, .6f);
    }

    /// <summary>They are pressed at the waist, and open on their way down.</summary>
    static void Pleats(SKCanvas c, Drapery cloth, Shades tone, params (float From, float To, float Down)[] pleats)
    {
        foreach (var (from, to, down) in pleats)
        {
            // The pleat (.2, .14, .62) starts at .2 across just below the waist, passes .17 across
            // at .31 down and ends at .14 across and .62 down.
            var (top, middle, end) = (cloth.At(from, .02f), cloth.At((from + to) / 2, down / 2), cloth.At(to, down));
            Fold(c, $"{end.X},{end.Y} {middle.X},{middle.Y} {top.X},{top.Y}", tone, 12);
        }
    }

    /// <summary>The same as on the sleeves, blown into the hem.</summary>
    static void Blossoms(SKCanvas c, Drapery cloth, params (float Across, float Down, float Size)[] places)
    {
        // The place across also sets the turn, so blossoms side by side differ without a further
        // number: .1 gives 20, .9 gives 180.
        foreach (var (across, down, size) in places)
            c.Move(cloth.At(across, down).X, cloth.At(across, down).Y, () => Prints.Blossom(c, Tone.Hex("FF9CC4")), size, across * 200);
    }
}
