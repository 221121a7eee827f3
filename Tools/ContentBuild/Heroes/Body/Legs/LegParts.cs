using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Everything below the waist.</summary>
sealed class LegParts(Puppet puppet, Frame frame, HeroLook look, Costume wear, Trunk trunk)
{
    readonly Shades _skin = Shades.Skin(look.Skin), _cloth = Shades.Of(wear.BottomColor).Crisp;
    readonly Legs _legs = new(puppet, frame);

    /// <summary>How far down the leg shorts reach.</summary>
    public const float Shorts = .27f;

    /// <summary>The same for what even the shortest skirt hides.</summary>
    const float Skirt = .1f;

    /// <summary>The shade of bare legs is as warm as that of arms, although the sky shines into it.</summary>
    static readonly SKColor Ember = new(0xFF, 0xFC, 0xEE);

    /// <summary>Where a knitted cuff begins.</summary>
    const float Ribbed = .84f;

    /// <summary>How thick a sock is.</summary>
    const float Sock = 1.6f;

    /// <summary>Whether the shoe lies over the leg, and not the trousers' hem over the shoe.</summary>
    bool Shod => !wear.HasTrousers || wear.Bottom is BottomKind.Slim or BottomKind.Joggers || Tucked;

    bool Tucked => wear.Bottom == BottomKind.Cargo && wear.Shoes == ShoeKind.Boot;

    public void Add()
    {
        if (!wear.Skirted)
        {
            var seat = puppet.Part("pelvis", 19, _legs.Seat(), Pelvis, 9);
            trunk.Round(seat, 6, carried: _legs.SeatShare);
            foreach (var (side, name) in Frame.Sides) _legs.Fill(seat, side, name);
        }
        foreach (var (side, name) in Frame.Sides)
        {
            var knee = wear.HasTrousers ? _legs.Cut(side, wear.Bottom, Tucked) : _legs.Close(side, AtKnee(side) == _skin ? 0 : Sock);
            _legs.Add(side, name, 23, Legs.Knee(knee), AtKnee(side), c => Leg(c, side), bare: IsBare(side), isTurned: false,
                sewnOn: OnKnee(side));
            var shoes = new Shoes(wear, wear.Socks?.Times(Legs.Receding(AtKnee(side), IsBare(side))), !Shod);
            puppet.Parameter("Sole" + name, 0, 1, steps: true);
            // a foot that is kicked up behind shows its other side
            foreach (var kicked in new[] { false, true })
                puppet.Part((kicked ? "kicked" : "shoe") + name, 23 + side * frame.Stance.Near + (Shod ? .5f : -1), _legs.Foot(name), c => Lit(c, side, () =>
                    c.Move(frame.AnkleJoint(side).X, frame.Ankle, () => shoes.Draw(c, kicked || PointsAside(side)), frame.Foot,
                        mirror: side < 0 != kicked)), 24).In("Sole" + name, kicked ? 1 : 0);
        }
        if (wear.Skirted) new SkirtParts(puppet, frame, wear).Add();
        if (wear.Bottom != BottomKind.Overall) return;
        trunk.Round(puppet.Part("bib", 44, trunk.Hold, Bib, 40), 12);
        // a raised arm pulls the shirt with it, and never the straps
        foreach (var (side, name) in Frame.Sides) trunk.Round(puppet.Part("bibStrap" + name, 53, trunk.Hold, c => Strap(c, side), 40), 12, _ => side * 44);
    }

    /// <summary>The further foot of a stride turns its toes to us, or both would point away from each other. Below a leg that goes far out it can't.</summary>
    bool PointsAside(int side)
    {
        const float far = 30;
        return frame.PointsOutwards(side) && (side == frame.Free || side != frame.Stance.Further || frame.Stance.On(side).Raised > far);
    }

    /// <summary>Of an odd pair, one is longer.</summary>
    float SockTop(int side) => side > 0 && wear.Has(Trim.OddSocks) ? wear.SockTop - 222 : wear.SockTop;

    /// <summary>The same as a place on the leg.</summary>
    float SockFrom(int side) => Math.Clamp((SockTop(side) - 478) / (1084 - 478), 0, .95f);

    /// <summary>Whether skin is seen above the sock.</summary>
    bool IsBare(int side) => !wear.HasTrousers && SockTop(side) > 600;

    Shades AtKnee(int side) => wear.HasTrousers ? _cloth : wear.Socks is { } socks && SockTop(side) < 750 ? Shades.Of(socks) : _skin;

    /// <summary>What lies on a knee in one piece, however that is bent.</summary>
    Action<SKCanvas>? OnKnee(int side)
    {
        var worn = wear.HasTrousers ? new TrouserMotifs(_legs.Cut(side, wear.Bottom, Tucked), side, wear).OnKnee
            : new LegTrims(look, wear).OnKnee(_legs.Close(side, 2), side);
        if (AtKnee(side) == _skin) return c => Lit(c, side, () =>
        {
            var leg = _legs.Close(side);
            c.Above(wear.Socks == null ? frame.Ankle : leg.Point(SockFrom(side), 0).Y, () => Knee(c, leg, wear.Socks == null || SockFrom(side) > .56f));
            worn?.Invoke(c);
        }, FarLeg.Skin);
        return worn == null ? null : c => Lit(c, side, () => worn(c));
    }

    void Leg(SKCanvas c, int side)
    {
        if (wear.HasTrousers) Lit(c, side, () => Trouser(c, _legs.Cut(side, wear.Bottom, Tucked), side));
        else Bare(c, side);
        Lit(c, side, () => new LegTrims(look, wear).Draw(c, wear.HasTrousers ? _legs.Cut(side, wear.Bottom, Tucked) : _legs.Close(side, 2), side),
            wear.HasTrousers ? null : FarLeg.Wool);
    }

    /// <param name="dusk">what becomes of white on the far leg, if it comes out of the shadow of a hem</param>
    void Lit(SKCanvas c, int side, Action paint, SKColor? dusk = null)
    {
        if (side == frame.Stance.Near) paint();
        else if (dusk is { } white) FarLeg.Draw(c, paint, white);
        else FarLeg.DrawTrousers(c, frame, side, paint, FarLeg.Cloth);
    }

    void Bare(SKCanvas c, int side)
    {
        var leg = _legs.Close(side);
        using var hung = Overhung(side);
        if (wear.Bottom == BottomKind.Shorts) Opening(c, side);
        Lit(c, side, () => Legs.Cloth(c, leg, side, _skin, wear.Bottom == BottomKind.Shorts ? Shorts - .02f : Skirt, 1, shade: () =>
            BareLeg.Shade(c, leg, side, frame.Stance.On(side), _skin with { Shade = _skin.Shade.Times(Ember) }, hung)), FarLeg.Skin);
        if (wear.Socks is { } socks) Lit(c, side, () => Stocking(c, socks, side, hung), FarLeg.Wool);
        if (wear.Bottom == BottomKind.Shorts) Lit(c, side, () => Short(c, side));
    }

    void Stocking(SKCanvas c, SKColor socks, int side, SKPath hung)
    {
        var from = SockFrom(side);
        var sock = _legs.Close(side, Sock);
        var tone = Shades.Of(socks);
        Legs.Cloth(c, sock, side, tone, from, 1, () => Rings(c, sock, from), () =>
        {
            BareLeg.Shade(c, sock, side, frame.Stance.On(side), tone, hung, gleam: .26f);
            Bent(c, sock, tone, side, 7, .93f, 1, .945f, .2f, .935f, -.5f);
            Bent(c, sock, tone, side, 7, .965f, -1, .975f, -.2f, .965f, .5f);
        });
        using var band = sock.Slice(from, MathF.Min(1, from + .025f), _ => -1.05f, _ => 1.05f);
        if (from > .25f) c.Part(band, Shades.Of(socks.Mix(Tone.Ink, .12f)), 1.6f, 0);
    }

    /// <summary>White socks that are a pair have two rings in the hero's own colour below their border.</summary>
    void Rings(SKCanvas c, Ribbon sock, float from)
    {
        if (wear.Motif == Motif.Curtain) new LegEmbroidery(sock, 1).Spots(c, Tone.Gold, .36f);
        if (wear.Socks != Tone.Paper || wear.Has(Trim.OddSocks)) return;
        foreach (var at in new[] { .042f, .072f })
        {
            using var ring = LegTrims.Tube(sock, from + at, from + at + .017f, _ => 1.04f);
            c.Fill(ring, look.Accent);
        }
    }

    /// <summary>A kneecap is a soft plane with a shadow under it.</summary>
    /// <param name="isWhole">no sock begins on it</param>
    void Knee(SKCanvas c, Ribbon leg, bool isWhole)
    {
        var (cap, half) = (leg.Point(.497f, 0), Legs.Knee(leg));
        c.Spot(cap.X, cap.Y, half * .95f, half * 1.1f, _skin.Shade.Mix(Tone.Pink, .25f).Thin(.55f), .1f);
        if (!isWhole) return;
        var (left, low, right) = (leg.Point(.524f, -.6f), leg.Point(.543f, 0), leg.Point(.524f, .6f));
        c.Stroke($"{left.X},{left.Y} {low.X},{low.Y} {right.X},{right.Y}", 3.8f, _skin.Shade.Mix(_skin.Line, .45f));
        // the thigh's muscles end over it on both sides, the inner one lower
        foreach (var (side, high) in new[] { (-1, .452f), (1, .466f) })
        {
            var (from, over, to) = (leg.Point(high - .034f, side * .34f), leg.Point(high, side * .5f), leg.Point(high + .03f, side * .46f));
            c.Stroke($"{from.X},{from.Y} {over.X},{over.Y} {to.X},{to.Y}", 3.4f, _skin.Shade.Mix(_skin.Line, .2f), .6f);
        }
    }

    /// <summary>They stand off the leg, so that one sees into them. Places lie on them as for <see cref="LegPlanes"/>.</summary>
    void Short(SKCanvas c, int side)
    {
        var leg = _legs.Loose(side, 12);
        var on = new LegPlanes(leg);
        on.Paint(["-200,-1! 200,-1! 200,27! 101,27! 60,25.8 0,25.2 -60,25.8 -101,27! -200,27!"], front => c.Inside(front, () =>
            Legs.Cloth(c, leg, side, _cloth, 0, Shorts + .01f, () => new TrouserMotifs(leg, side, wear).Draw(c),
                shade: () => new TrouserFolds(leg, side, frame.Stance.On(side)).Draw(c, _cloth, Shorts, rests: false))));
        // boxers' are of satin, along which light runs in bands
        if (wear.Shoes == ShoeKind.Boxing)
            foreach (var (at, half, strong) in new[] { (-48, 7, .8f), (-24, 2.5f, .9f), (22, 5, .5f) })
                on.Paint([FormattableString.Invariant($"{at},3! {at + half},12 {at + half * .7f},23! {at - half},23! {at - half},12")],
                    light => c.Soft(light, _cloth.Lit(30).Thin(strong), 1.6f));
        on.Paint(["-101,24.4! -60,23.2 0,22.6 60,23.2 101,24.4! 101,27! 60,25.8 0,25.2 -60,25.8 -101,27!"],
            hem =>
            {
                c.Part(hem, Shades.Of(wear.Motif == Motif.Pockets ? wear.Patch : wear.BottomColor.Mix(Tone.White, .12f)), 1.6f, 0);
                if (wear.Motif == Motif.Pockets) c.Inside(hem, () => on.Paint(Checks, check => c.Fill(check, Tone.White)));
            });
    }

    /// <summary>Two rows round the hem, as on the flag at a finish.</summary>
    static string[] Checks => [.. Enumerable.Range(-8, 16).Select(static i =>
    {
        var (left, high) = (i * 13, i % 2 == 0 ? 22.2f : 24.7f);
        return FormattableString.Invariant($"{left},{high}! {left + 13},{high}! {left + 13},{high + 2.5f}! {left},{high + 2.5f}!");
    })];

    /// <summary>The inside of a leg of the shorts, behind the thigh that comes out of it.</summary>
    void Opening(SKCanvas c, int side) => new LegPlanes(_legs.Loose(side, 12)).Paint(["-101,27! -60,25.8 0,25.2 60,25.8 101,27! 84,28.2 0,29 -84,28.2"],
        inside => c.Part(inside, _cloth with { Base = _cloth.Shade.Mix(_cloth.Line, .5f) }, 1.6f, 0));

    void Trouser(SKCanvas c, Ribbon leg, int side)
    {
        // where it rests on the shoe, or is gathered
        const float ankle = 1, boot = .86f;
        var ends = wear.Bottom == BottomKind.Joggers ? Ribbed + .03f : Shod && wear.Shoes == ShoeKind.Boot ? boot : ankle;
        using var end = LegTrims.Tube(leg, .9f, 1, _ => 1.05f);
        c.Fill(end, _cloth.Base.Mix(_cloth.Shade, .5f));
        var (motif, seams) = (new TrouserMotifs(leg, side, wear), new TrouserSeams(leg, side, _cloth, look.Accent, wear.Jacket?.Color ?? _cloth.Shade));
        Legs.Cloth(c, leg, side, _cloth, 0, 1, () =>
        {
            seams.Draw(c, wear.Bottom);
            motif.Draw(c);
        }, () =>
        {
            new TrouserFolds(leg, side, frame.Stance.On(side)) { Broader = wear.Motif == Motif.Turnups ? .3f : 0 }.Draw(c, _cloth, ends);
            seams.DrawOver(c, wear.Bottom);
        });
        if (wear.Bottom is BottomKind.Cargo or BottomKind.Overall) ThighPocket(c, leg, side);
        motif.DrawOver(c);
        if (wear.Motif == Motif.Turnups) return;
        if (wear.Bottom == BottomKind.Joggers)
        {
            Ribbing(c, leg);
            return;
        }
        var (from, tone) = wear.Bottom switch
        {
            BottomKind.Overall => (.925f, Shades.Of(wear.BottomColor.Mix(Tone.White, .45f))),
            _ => (.98f, _cloth),
        };
        using var cuff = LegTrims.Tube(leg, from, 1, _ => 1.04f);
        c.Part(cuff, tone, 1.8f, .4f);
    }

    /// <summary>A knitted cuff gathers the leg above the shoe.</summary>
    void Ribbing(SKCanvas c, Ribbon leg)
    {
        const float to = .95f;
        var wool = Shades.Of(wear.Patch);
        using var cuff = LegTrims.Tube(leg, Ribbed, to, t => .98f + .32f * t);
        c.Part(cuff, wool, 2, .4f);
        c.Inside(cuff, () =>
        {
            for (var u = -1.2f; u < 1.3f; u += .26f)
            {
                using var rib = leg.Slice(Ribbed, 1, _ => u, _ => u + .09f);
                c.Fill(rib, wool.Line.Thin(.5f));
            }
        });
    }

    /// <summary>The shadow of skirt or shorts on all that comes out below them.</summary>
    SKPath Overhung(int side)
    {
        const float deep = 24, wide = 300;
        if (!wear.Skirted) return LegTrims.Tube(_legs.Close(side), .1f, Shorts + .02f, _ => 1.1f);
        var hem = SkirtParts.Hem(frame, wear) + deep;
        return Curve.Closed($"{-wide},300! {wide},300! {wide},{hem - 20}! 0,{hem + 6} {-wide},{hem - 20}!");
    }

    /// <summary>The shadow of shirt and jacket on the seat. It ends where the thighs begin, as those go their own way.</summary>
    void UnderHem(SKCanvas c)
    {
        const float wide = 300, thighs = 474;
        var shirt = MathF.Min(TorsoParts.Hem(wear) + 16, thighs);
        // a short jacket throws its own, which swings with it
        var jacket = wear.Jacket is { } open && JacketParts.IsLong(open) ? thighs : shirt;
        var front = JacketParts.Front(jacket) - 15;
        using var shade = Curve.Closed($"{-wide},300! {wide},300! {wide},{jacket - 6}! {front},{jacket + 4}! {front - 8},{shirt + 8}! 0,{shirt + 9} "
            + $"{8 - front},{shirt + 8}! {-front},{jacket + 4}! {-wide},{jacket - 6}!");
        c.Shade(shade, _cloth);
    }

    /// <summary>It sits on the outside, goes round the thigh with the cloth below, and lies in the same shadow.</summary>
    void ThighPocket(SKCanvas c, Ribbon leg, int side)
    {
        var (on, far) = (new LegPlanes(leg, side), side > 0 && !frame.Stance.On(side).IsFlat);
        foreach (var (depth, tone, shape) in new[] { (5f, _cloth, "103,24! 60,25 18,24! 20,31 24,37.4! 44,39 78,38.8 104,37! 106,30"),
            (3, Shades.Of(wear.Bottom == BottomKind.Overall ? wear.Top.Color : wear.Patch), "105,22.6! 60,23.6 14,22.6! 16,26.4! 60,28 106,26.8!") })
            on.Paint([shape], cloth =>
            {
                c.Throw(cloth, 1, depth);
                c.Part(cloth, tone, 2, .4f);
                if (far) c.Inside(cloth, () => on.Paint(["140,18! 62,18! 54,26 62,32 56,42! 140,42!"], shade => c.Shade(shade, tone)));
            });
        var button = leg.Point(.262f, -.6f * side);
        using var round = Geo.Disc(button.X, button.Y, 3.6f);
        c.Part(round, Shades.Brass, 1.2f, 0);
    }

    /// <summary>A fold by places on the leg; across it, 1 is the inner edge and -1 the outer one.</summary>
    void Bent(SKCanvas c, Ribbon leg, Shades tone, int side, float width, float t0, float u0, float t1, float u1, float t2, float u2)
    {
        var (a, b, e) = (leg.Point(t0, u0 * side), leg.Point(t1, u1 * side), leg.Point(t2, u2 * side));
        c.Fold(tone, Cloth.Cotton, width * frame.Build.Leg / 42, $"{a.X},{a.Y} {b.X},{b.Y} {e.X},{e.Y}");
    }

    void Pelvis(SKCanvas c)
    {
        const float y = 436;
        var x = trunk.Width(y, 2) - (wear.Bottom == BottomKind.Overall ? 2 : 0);
        using var shape = _legs.Pelvis(y, x);
        c.Above(Frame.Crotch - 24, () => c.Part(shape, _cloth, 2.1f, 0));
        // seen between the legs as soon as one is raised, and drawn out between spread ones
        c.Below(Frame.Crotch - 24, () => c.Part(shape, _cloth, .7f, 0));
        c.Inside(shape, () =>
        {
            if (wear.Bottom == BottomKind.Joggers) Stripe(13, .83f, -40, 1.4f, look.Accent);
            if (wear.Motif == Motif.Braid)
            {
                Stripe(17, .78f, -40, 1.4f, wear.Jacket!.Accent);
                Stripe(10, .87f, 6, .92f, _cloth.Base);
            }
            UnderHem(c);
        });
        c.Stroke($"2,452 3,486 0,{Frame.Crotch - 7}", 2, _cloth.Line.Thin(.6f), .3f);
        foreach (var side in new[] { -1, 1 })
            c.Stroke($"{side * x * .56f},{y + 12} {side * x * .7f},{y + 32} {side * (frame.Hip - 4)},{y + 48}", 2.4f, _cloth.Line.Thin(.8f), .5f, .5f);
        if (wear.Bottom != BottomKind.Overall) Belt(c, x, y);

        // it begins at the belt, and goes on down the thigh
        void Stripe(float inside, float within, float outside, float without, SKColor color)
        {
            foreach (var side in new[] { -1, 1 })
            {
                using var stripe = Curve.Poly(side * (x - inside), y, side * (x - outside), y, side * frame.Hip * without, 530, side * frame.Hip * within, 530);
                c.Fill(stripe, color);
            }
        }
    }

    void Belt(SKCanvas c, float x, float y)
    {
        using var belt = new Ribbon(Curve.Points($"{10 - x},{y + 6} 0,{y + 12} {x - 10},{y + 6}"), _ => 7.5f).Outline;
        c.Part(belt, Shades.Of(wear.BottomColor.Mix(Tone.Ink, .45f)), 1.8f, .4f);
        using var buckle = Curve.Closed($"-12,{y + 2}! 12,{y + 2}! 12,{y + 21}! -12,{y + 21}!");
        c.Part(buckle, Shades.Brass, 1.6f, .5f);
    }

    void Bib(SKCanvas c)
    {
        var (w, h) = (frame.Waist + 7, frame.Hip + 1);
        using var bib = Curve.Both($"0,276 53,270! 55,326 {w + 2},362 {w + 9},396 {h - 1},440 {h},468! {h - 20},476 0,482");
        c.Above(446, () => c.Part(bib, _cloth, 2.2f, 0));
        c.Above(388, () => c.Part(bib, _cloth, 2.2f, .6f));
        c.Inside(bib, () =>
        {
            // drawn in where the body bends, over the hip that bears the weight
            using var far = Curve.Closed($"{w + 20},262! 46,262! 40,320 {w * .5f},366 {w * .62f},400 {w * .84f},440 {h + 20},446!");
            c.Shade(far, _cloth);
            c.Fold(_cloth, Cloth.Cotton, 13, $"{-w - 2},374 {-w * .5f},392 {w * .1f},386");
            c.Fold(_cloth, Cloth.Cotton, 11, $"{-w - 2},398 {-w * .66f},412 {-w * .2f},416");
            c.Fold(_cloth, Cloth.Cotton, 10, $"{w},372 {w * .4f},382 {w * .05f},362");
        });
        using var pocket = Curve.Both($"0,306! 31,306! 29,348 0,358");
        c.Part(pocket, _cloth, 1.8f, .5f);
        foreach (var (x, color) in new[] { (11f, Tone.Pink), (20f, Tone.Yellow) })
        {
            using var pen = new Ribbon(Curve.Points($"{x},296 {x + 2},316 {x},332"), _ => 2.8f).Outline;
            c.Part(pen, Shades.Of(color), 1.2f, 0);
        }
        Waistband(c, w + 9);
    }

    /// <summary>Sewn with yellow thread, and closed with buttons over both hips.</summary>
    void Waistband(SKCanvas c, float half)
    {
        var band = new Ribbon(Curve.Points($"{-half},392 {-half * .5f},401 0,404 {half * .5f},401 {half},392"), _ => 9);
        using var cloth = band.Outline;
        c.Throw(cloth, 0, 5);
        c.Part(cloth, _cloth, 1.8f, .4f);
        foreach (var edge in new[] { -.6f, .45f })
            for (var t = .05f; t < .94f; t += .05f)
            {
                using var stitch = band.Slice(t, t + .03f, _ => edge, _ => edge + .18f);
                c.Fill(stitch, wear.Top.Color);
            }
        foreach (var t in new[] { .1f, .9f })
        {
            using var button = Geo.Disc(band.Point(t, 0).X, band.Point(t, 0).Y, 5.4f);
            c.Part(button, Shades.Brass, 1.5f, .3f);
        }
    }

    void Strap(SKCanvas c, int side)
    {
        using var strap = new Ribbon(Curve.Points($"{side * 42},{frame.Slope(46) - 24} {side * 43},216 {side * 42},292"), Ribbon.Widths(6.5f, 10, 10)).Outline;
        trunk.OverShoulder(c, strap, _cloth, () => c.Part(strap, _cloth, 2, .5f));
        using var button = Geo.Disc(side * 42, 282, 6.5f);
        c.Part(button, Shades.Brass, 1.6f, .3f);
    }
}
