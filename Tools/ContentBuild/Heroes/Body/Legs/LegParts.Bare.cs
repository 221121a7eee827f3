using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class LegParts
{
    /// <summary>How far down the leg shorts reach.</summary>
    public const float Shorts = .27f;

    /// <summary>The same for what even the shortest skirt hides.</summary>
    const float Skirt = .1f;

    /// <summary>The shade of bare legs is as warm as that of arms, although the sky shines into it.</summary>
    static readonly SKColor Ember = new(0xFF, 0xFC, 0xEE);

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
        var isLow = from > .25f;
        // its border goes round the leg, and so lies lower in the middle
        Legs.Cloth(c, sock, side, tone, isLow ? from + .024f : from, 1, () => Rings(c, sock, from), () =>
        {
            BareLeg.Shade(c, sock, side, frame.Stance.On(side), tone, hung, gleam: .26f);
            Bent(c, sock, tone, side, 7, .93f, 1, .945f, .2f, .935f, -.5f);
            Bent(c, sock, tone, side, 7, .965f, -1, .975f, -.2f, .965f, .5f);
        });
        if (!isLow) return;
        using var band = LegTrims.Tube(sock, from, MathF.Min(1, from + .025f), _ => 1.03f);
        c.Part(band, Shades.Of(socks.Mix(Tone.Ink, .08f)), 1.6f, 0);
    }

    /// <summary>White socks that are a pair have two rings in the hero's own colour below their border.</summary>
    void Rings(SKCanvas c, Ribbon sock, float from)
    {
        if (wear.Motif == Motif.Curtain) new LegEmbroidery(sock, 1).Spots(c, Tone.Gold, .36f, .8f);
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

    /// <summary>The shadow of skirt or shorts on all that comes out below them.</summary>
    SKPath Overhung(int side)
    {
        const float deep = 24, wide = 300;
        if (!wear.Skirted) return LegTrims.Tube(_legs.Close(side), .1f, Shorts + .02f, _ => 1.1f);
        var hem = SkirtParts.Hem(frame, wear) + deep;
        return Curve.Closed($"{-wide},300! {wide},300! {wide},{hem - 20}! 0,{hem + 6} {-wide},{hem - 20}!");
    }

    /// <summary>A fold by places on the leg; across it, 1 is the inner edge and -1 the outer one.</summary>
    void Bent(SKCanvas c, Ribbon leg, Shades tone, int side, float width, float t0, float u0, float t1, float u1, float t2, float u2)
    {
        var (a, b, e) = (leg.Point(t0, u0 * side), leg.Point(t1, u1 * side), leg.Point(t2, u2 * side));
        c.Fold(tone, Cloth.Cotton, width * frame.Build.Leg / 42, $"{a.X},{a.Y} {b.X},{b.Y} {e.X},{e.Y}");
    }
}
