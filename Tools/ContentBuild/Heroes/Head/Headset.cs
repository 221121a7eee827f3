/*
 * Draws a call-taker's headset to suit one hero's hair and hangs it on the puppet. Add first puts
 * down the hair behind the band as a part of its own, then hands Bow and Cup to Headphones.Add,
 * which makes the nodes that carry them. Bow and Crown take their curve from Band, so hair and
 * band stay aligned when that curve changes.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The headphones of somebody who takes calls, with an aerial and a mouthpiece.</summary>
sealed class Headset(HeroLook look)
{
    public void Add(Puppet puppet)
    {
        // Depth 150.9 keeps this just under the bow, which Headphones.Add puts at 151: the strands
        // begin on the middle line of the band and need it to hide their roots.
        puppet.Part("crownBehind", 150.9f, puppet.On("hairFront"), Crown, 40);
        Headphones.Add(puppet, Bow, Cup);
    }

    static Ribbon Band => new(Curve.Points("-121,-2 -122,-57 -110,-110 -65,-149 0,-163 65,-149 110,-110 122,-57 121,-2"), Ribbon.Widths(3, 7, 7, 7, 7, 3));

    void Bow(SKCanvas c)
    {
        var shell = Shades.Of(Tone.Dusk);
        // The aerial comes first because the hinge, a disc of 15 around x 132, has to cover its
        // foot between 122 and 142.
        using var aerial = Curve.Poly(122, -20, 156, -132, 170, -128, 142, -18);
        c.Part(aerial, shell, 1.8f, .3f);
        using var signal = Curve.Poly(167, -166, 180, -142, 163, -116, 149, -139);
        c.Part(signal, Shades.Of(Tone.Pink), 1.8f, .3f);
        var band = Band;
        using var bow = band.Outline;
        Headphones.Press(c, band, look);
        c.Part(bow, shell, 1.8f, .4f);
        // Both edges lie at .55 at either end, so the streak runs out in points; halfway, at t =
        // .34, the second one reaches -.05.
        using var shine = band.Slice(.16f, .52f, _ => .55f, t => .55f - .6f * MathF.Sin((t - .16f) / .36f * MathF.PI));
        c.Fill(shine, Tone.Lilac.Thin(.8f));
        using var hinge = Geo.Disc(132, -22, 15);
        c.Part(hinge, shell, 1.8f, .4f);
        using var pin = Geo.Disc(132, -22, 5);
        c.Fill(pin, Tone.HoloCyan);
        using var boom = new Ribbon(Curve.Points("-121,-4 -120,40 -106,76 -74,92"), _ => 2.6f).Outline;
        c.Part(boom, shell, 1.4f, 0);
        using var mouthpiece = Curve.Oval(-69, 92, 8, 5.5f);
        c.Part(mouthpiece, Shades.Of(Tone.Pink), 1.6f, 0);
    }

    /// <summary>Behind the band lies its shadow, and the hair comes from a whorl out of sight, in a few broad strands that run on under it.</summary>
    void Crown(SKCanvas c)
    {
        var band = Band;
        var (whorl, tone) = (new SKPoint(46, -206), Shades.Hair(look.Hair.Color));
        using var behind = band.Slice(.04f, .96f, _ => 0, _ => -30);
        c.Inside(new HairPainter(look.Hair, look.Skin, look.Rim).Cut.Scalp, () =>
        {
            c.Fill(behind, new SKPoint(-40, 0), new SKPoint(110, 0), tone.Base.Mix(tone.Light, .2f), tone.Base.Mix(tone.Shade, .6f));
            foreach (var (t, wide) in new[] { (.27f, 5f), (.38f, 8), (.56f, 10), (.7f, 7) })
            {
                var root = band.Point(t, 0);
                var middle = Curve.Mix(root, whorl, .5f);
                using var strand = new Ribbon([root, middle + middle.Unit().Times(9), whorl], s => wide / 2 * (1 - s)).Outline;
                c.Fill(strand, tone.Shade.Thin(.7f));
            }
            using var shadow = band.Slice(.04f, .96f, _ => 0, _ => -2.2f);
            c.Fill(shadow, tone.Shade);
        });
    }

    static void Cup(SKCanvas c, int side)
    {
        // The canvas is already moved to the ear, and side mirrors x: the outer edge at 27 becomes
        // -27 on the other side.
        using var cup = Curve.Closed($@"{side * -18},-38 {side * 10},-42 {side * 24},-28 {side * 27},0
            {side * 24},30 {side * 10},43 {side * -18},39 {side * -24},0");
        // a soft pad lies between it and the ear, and the shell is polished
        using var pad = cup.Moved(side * -8, 3);
        c.Part(pad, Shades.Of(Tone.Lilac.Mix(Tone.Dusk, .45f)), 2.2f, .8f);
        c.Part(cup, Shades.Of(Tone.Dusk.Mix(Tone.Lilac, .16f)), 2.2f, .8f);
        c.Stroke($"{side * -13},-31 {side * 8},-35 {side * 18},-25 {side * 21},-4", 4.4f, Tone.Lilac, .3f, .1f);
        using var light = Curve.Poly(side * 3, -25, side * 14, 0, side * 3, 25, side * -8, 0);
        c.Part(light, Shades.Of(Tone.HoloCyan), 1.5f, 0);
    }
}
