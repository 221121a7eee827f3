/*
 * Builds pelvis, legs, shoes, skirt and bib as parts of the puppet, as the costume's kind of
 * bottom asks for. Add decides which parts there are; the other methods paint them when the puppet
 * calls back, except Skirt, which also adds a node that swings. The outlines of the legs come from
 * Legs, as ribbons on which a point is given by how far down the leg and how far across it lies.
 * Within a part the order of painting decides what covers what, from skin to socks to shorts.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Everything below the waist.</summary>
sealed class LegParts(Puppet puppet, Frame frame, HeroLook look, Costume wear, Trunk trunk)
{
    readonly Shades _skin = Shades.Skin(look.Skin), _cloth = Shades.Of(wear.BottomColor), _shoe = Shades.Of(wear.ShoeColor);
    readonly Legs _legs = new(puppet, frame);

    /// <summary>
    /// An overall has the same legs as trousers; only its bib is added apart.
    /// </summary>
    bool Trousers => wear.Bottom is BottomKind.Trousers or BottomKind.Overall;

    public void Add()
    {
        // A skirt has its own waistband and takes the place of pelvis and belt.
        if (wear.Bottom != BottomKind.Skirt) puppet.Part("pelvis", 19, puppet.On("hips"), Pelvis);
        foreach (var (side, name) in Frame.Sides)
        {
            _legs.Add(side, name, 23, _legs.Knee(Trousers, Trousers ? 2 : 0), (Trousers ? _cloth : _skin).Line, c => Leg(c, side));
            // The right shoe has the lower depth, so it lies behind the left one where the feet
            // cross.
            puppet.Part("shoe" + name, side < 0 ? 23 : 21, puppet.On("foot" + name), c => Shoe(c, side));
        }
        if (wear.Bottom == BottomKind.Skirt) Skirt();
        // The bib lies before the pelvis, 44 against 19, and reaches down to 466, so it hides the
        // buckle at 438 to 457.
        if (wear.Bottom == BottomKind.Overall) trunk.Round(puppet.Part("bib", 44, trunk.Hold, Bib, 40), 12);
    }

    void Leg(SKCanvas c, int side)
    {
        // Trousers cover the whole leg, so knee and socks are left out.
        if (Trousers)
        {
            var trouser = _legs.Loose(side, 2);
            Legs.Cloth(c, trouser, side, _cloth, 0, 1);
            Creases(c, trouser, side);
            return;
        }
        var leg = _legs.Close(side);
        Legs.Cloth(c, leg, side, _skin, 0, 1);
        // The middle point lies a little further down the leg than the two at its sides, which
        // bends the crease of the knee downwards.
        var (left, middle, right) = (leg.Point(.5f, .42f), leg.Point(.525f, 0), leg.Point(.5f, -.42f));
        using var knee = Ribbon.Stroke($"{left.X},{left.Y} {middle.X},{middle.Y} {right.X},{right.Y}", 3, .5f);
        c.Fill(knee, _skin.Line.Thin(.35f));
        if (wear.Socks is { } socks)
        {
            // Turns the height of the sock's edge into a share of the leg, which runs from 478 to
            // 1084: 781 gives 303 / 606 = .5. The upper limit of .95 leaves a strip of sock
            // however low its top is.
            var from = Math.Clamp((wear.SockTop - 478) / (1084 - 478), 0, .95f);
            var sock = _legs.Close(side, 1.6f);
            Legs.Cloth(c, sock, side, Shades.Of(socks), from, 1);
            using var band = sock.Slice(from, MathF.Min(1, from + .025f), _ => -1.05f, _ => 1.05f);
            // A sock that begins in the upper fifth of the leg, above a height of about 599, gets
            // no band. The band is 1.05 wide to either side, so it stands out a little beyond the
            // sock.
            if (from > .2f) c.Part(band, Shades.Of(socks.Mix(Tone.Ink, .12f)), 1.6f, 0);
        }
        // Painted last, so that the shorts cover the upper end of a long sock.
        if (wear.Bottom == BottomKind.Shorts) Legs.Cloth(c, _legs.Loose(side, 6), side, _cloth, 0, .26f);
    }

    void Creases(SKCanvas c, Ribbon leg, int side)
    {
        // Each entry has the place down the leg, where the fold starts and ends across it, and its
        // width; -1 and 1 are the edges. The second starts at -1 and ends at .1, so its middle
        // lies at -.45 and slightly lower. Only the first is mirrored with the side.
        foreach (var (t, from, to, width) in new[] { (.1f, .9f * side, -.3f * side, 6f), (.48f, -1, .1f, 9), (.53f, 1, .1f, 7), (.93f, -1, .3f, 7),
            (.965f, 1, -.3f, 6) })
        {
            var (a, b, e) = (leg.Point(t, from), leg.Point(t + .012f, (from + to) / 2), leg.Point(t + .004f, to));
            using var fold = Ribbon.Stroke($"{a.X},{a.Y} {b.X},{b.Y} {e.X},{e.Y}", width, .2f, .02f);
            c.Fill(fold, _cloth.Shade.Mix(_cloth.Line, .25f).Thin(.9f));
        }
    }

    /// <summary>
    /// Drawn round the ankle as a right shoe with its toe towards positive x, and mirrored for the
    /// left. All numbers inside grow by 1.2: a sole that ends at 44 + 9 = 53 lies 63.6 below the
    /// ankle.
    /// </summary>
    void Shoe(SKCanvas c, int side) => c.Move(side * frame.Hip * .46f, frame.Ankle, () =>
    {
        var sole = Shades.Of(Tone.Paper);
        switch (wear.Shoes)
        {
            case ShoeKind.Boot:
                using (var shaft = Curve.Closed($"-19,-62! 19,-62! 20,-10 27,22 29,46! -19,46! -20,4"))
                    c.Part(shaft, _shoe, 2.3f);
                using (var cuff = Curve.Closed($"-22,-68! 22,-68! 22,-50! -22,-50!"))
                    c.Part(cuff, Shades.Of(wear.ShoeColor.Mix(Tone.White, .25f)), 2, .5f);
                Sole(Shades.Of(Tone.Night), 7);
                break;
            case ShoeKind.Loafer:
                using (var upper = Curve.Closed($"-15,-2 2,6 15,-2 22,18 29,46! -18,46! -20,18"))
                    c.Part(upper, _shoe, 2.3f);
                using (var strap = Ribbon.Stroke($"-18,18 4,26 24,20", 5, .5f, .8f))
                    c.Fill(strap, _shoe.Line.Thin(.6f));
                Sole(Shades.Of(Tone.Night), 6);
                break;
            // Any other kind becomes a laced shoe. Its pale sole also serves for tongue and cap.
            default:
                using (var upper = Curve.Closed($"-19,-16! 18,-16! 21,4 28,24 31,46! -20,46! -21,6"))
                    c.Part(upper, _shoe, 2.3f);
                using (var tongue = Curve.Closed($"-6,-20! 14,-20! 15,8 5,14 -5,8"))
                    c.Part(tongue, sole, 1.8f, .4f);
                foreach (var y in new[] { 2f, 10, 18 })
                {
                    using var lace = Ribbon.Stroke($"-7,{y} 5,{y + 3} 17,{y}", 3.2f, .5f, .7f);
                    c.Fill(lace, Tone.White);
                }
                using (var cap = Curve.Closed($"-4,46! -3,34 12,30 27,33 31,46!"))
                    c.Part(cap, sole, 1.8f, .4f);
                Sole(sole, 9);
                break;
        }

        // It begins at 44 while the uppers end at 46, so the two overlap without a gap; for that
        // it has to be drawn after them.
        void Sole(Shades tone, float height)
        {
            using var path = Curve.Closed($"-21,44! 31,44! 33,{44 + height}! -21,{44 + height}!");
            c.Part(path, tone, 2, .3f);
        }
    }, 1.2f, mirror: side < 0);

    void Pelvis(SKCanvas c)
    {
        // Pelvis and belt share this height and the width found there, so that the belt ends at
        // the outline.
        const float y = 436;
        var x = trunk.Width(y, 2);
        using var shape = _legs.Pelvis(y, x);
        c.Part(shape, _cloth, 2.1f, 0);
        using var fly = Ribbon.Stroke($"2,452 3,500 0,530", 2, .3f);
        c.Fill(fly, _cloth.Line.Thin(.6f));
        Belt(c, x, y);
    }

    void Belt(SKCanvas c, float x, float y)
    {
        using var belt = new Ribbon(Curve.Points($"{-x},{y + 5} 0,{y + 12} {x},{y + 5}"), _ => 7.5f).Outline;
        c.Part(belt, Shades.Of(wear.BottomColor.Mix(Tone.Ink, .45f)), 1.8f, .4f);
        using var buckle = Curve.Closed($"-12,{y + 2}! 12,{y + 2}! 12,{y + 21}! -12,{y + 21}!");
        c.Part(buckle, Shades.Of(wear.Metal), 1.6f, .5f);
    }

    /// <summary>Pleats, and a hem that swings.</summary>
    void Skirt()
    {
        // Height and half width of the waistband belong together: at 466 it has to go round the
        // hips, at 400 and 374 only round the waist. The node, the outline and the pleats all
        // start from this pair.
        var (y, x) = wear.Top.Kind switch
        {
            TopKind.Hoodie => (466f, frame.Hip + 8),
            TopKind.Wrap => (400f, frame.Waist + 14),
            _ => (374f, frame.Waist + 10),
        };
        var (flare, hem) = (frame.Hip + 54, frame.Low(680));
        puppet.Node("skirt", "hips", 0, y, new RigSpring(new(0, hem), 80, 9, .8f, .5f, .8f));
        // The top edge stays with the hips and the hem follows the swinging node, whose pivot lies
        // at the same height y.
        var hold = puppet.Along(p => p.Y, (y, "hips"), (hem, "skirt"));
        puppet.Part("skirt", 44, hold, c =>
        {
            using var shape =
                Curve.Both($"0,{y + 7} {x},{y}! {x + (flare - x) * .62f},{y + (hem - y) * .42f} {flare},{hem - 6}! {flare * .5f},{hem + 5} 0,{hem + 8}");
            c.Part(shape, _cloth, 2.2f);
            c.Inside(shape, () => Pleats(c, x, y, flare, hem));
            using var band = new Ribbon(Curve.Points($"{-x},{y + 5} 0,{y + 12} {x},{y + 5}"), _ => 8).Outline;
            c.Part(band, Shades.Of(wear.BottomColor.Mix(Tone.Ink, .3f)), 2, .4f);
        }, 44);
    }

    void Pleats(SKCanvas c, float x, float y, float flare, float hem)
    {
        // Nine pleats fan out from the waistband to the hem. The divisors keep the outermost
        // inside the outline: with x = 90 and flare = 180 it goes from 80 to about 171. The shade
        // lies to the right of its line on both halves, as the light comes from the left. What
        // reaches past the hem is cut by the clip in Skirt.
        for (var i = -4; i <= 4; i++)
        {
            var (top, low) = (i * x / 4.5f, i * flare / 4.2f);
            using var fold = Curve.Closed($"{top},{y + 10}! {low - 2},{hem + 12}! {low + 14},{hem + 12}! {top + 3},{y + 34}!");
            c.Fill(fold, _cloth.Shade.Thin(.85f));
            using var line = Ribbon.Stroke($"{top},{y + 8} {(top + low) / 2},{(y + hem) / 2} {low},{hem + 8}", 2.6f, .6f);
            c.Fill(line, _cloth.Line.Thin(.75f));
        }
        using var trim = Ribbon.Stroke($"{-flare - 4},{hem - 22} {-flare * .5f},{hem - 12} 0,{hem - 9} {flare * .5f},{hem - 12} {flare + 4},{hem - 22}", 6, .5f,
            .9f);
        c.Fill(trim, wear.Top.Accent.Mix(_cloth.Base, .15f));
    }

    void Bib(SKCanvas c)
    {
        var (w, h) = (frame.Waist + 9, frame.Hip + 6);
        // The straps come first, so that the bib covers their ends at 282; the buttons at 284 are
        // set over that place afterwards.
        foreach (var side in new[] { -1, 1 })
        {
            using var strap = new Ribbon(Curve.Points($"{side * 46},{frame.Slope(46) - 4} {side * 44},216 {side * 42},282"), _ => 10).Outline;
            c.Part(strap, _cloth, 2, .5f);
        }
        using var bib = Curve.Both($"0,276 53,270! 55,336 {w},378 {h + 2},468! {h - 20},476 0,482");
        // The lower edge of the outline lies at 468 and below, so this cut leaves it out, and the
        // bib passes into the trousers without a line.
        c.Above(466, () => c.Part(bib, _cloth, 2.2f, .6f));
        using var pocket = Curve.Both($"0,306! 31,306! 29,348 0,358");
        c.Part(pocket, _cloth, 1.8f, .5f);
        // Each pen starts 10 above the pocket's edge at 306 and is painted over the pocket.
        foreach (var (x, color) in new[] { (11f, Tone.Pink), (20f, Tone.Yellow) })
        {
            using var pen = new Ribbon(Curve.Points($"{x},296 {x + 2},316 {x},332"), _ => 2.8f).Outline;
            c.Part(pen, Shades.Of(color), 1.2f, 0);
        }
        foreach (var side in new[] { -1, 1 })
        {
            using var button = Geo.Disc(side * 42, 284, 6.5f);
            c.Part(button, Shades.Of(wear.Metal), 1.6f, .3f);
        }
        using var seam = Ribbon.Stroke($"{-w},386 0,396 {w},386", 3, .5f, .6f);
        c.Fill(seam, _cloth.Line);
    }
}
