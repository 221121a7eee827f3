/*
 * Draws what a suit wears at its waist. Add makes the belt part, in which Draw picks one look by
 * Suit.Waist, then hangs the pouch of a girdle or the loose ends of a ribbon or cord on it as
 * further parts. Band and High shape the wider looks and hand them to Around, which clips them to
 * the body's outline; that is why such shapes run well past W on both sides. The middle of the
 * body is x = 0, and y grows downwards.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What holds the suit together at the waist; some have the stone in it.</summary>
sealed class SuitWaists(SuitKit kit) : SuitPiece(kit)
{
    /// <summary>
    /// Half the width of the waist, as shapes run from -W to W.
    /// </summary>
    float W => Frame.Waist;

    /// <summary>Some wear it over a coat.</summary>
    float Ease => Suit.Waist != SuitWaist.Girdle
        && Suit.Below is SuitBelow.LabCoat or SuitBelow.RidingCoat or SuitBelow.Sailcloth or SuitBelow.Joggers or SuitBelow.Baggy ? 7 : 3;

    public override void Add()
    {
        // Without this return, Draw's default case would give a suit with no waist piece a dark
        // belt.
        if (Suit.Waist == SuitWaist.None) return;
        Trunk.Round(Puppet.Part("belt", 48, Trunk.Hold, c =>
        {
            Draw(c);
            // The stone comes after Draw, so it lies on the finished belt. On a ribbon it sits at
            // W * .5, where Ends ties the knot; on a sash or obi it sits 18 higher than elsewhere.
            if (Suit.Worn == StonePlace.Belt)
                Jewel(c, Suit.Waist == SuitWaist.Ribbon ? W * .5f : 0, Suit.Waist is SuitWaist.Sash or SuitWaist.Obi ? 378 : 396, .76f);
        }, 30), 12);
        if (Suit.Waist == SuitWaist.Girdle) Tools();
        // in bed tassels would be in the way
        if (Suit.Waist is SuitWaist.Ribbon or SuitWaist.Cord && Suit.Below != SuitBelow.Nightgown) Ends();
    }

    void Draw(SKCanvas c)
    {
        var dark = Shades.Of(Tone.Night.Mix(Colour.Base, .2f));
        switch (Suit.Waist)
        {
            case SuitWaist.Ribbon: Band(c, 14, 388, 388, Colour); break;
            case SuitWaist.Tape: Measure(c); break;
            case SuitWaist.Sash: Sash(c); break;
            case SuitWaist.Vine: Vine(c); break;
            case SuitWaist.Chain: Chain(c); break;
            case SuitWaist.Plate:
                // between a jacket and the fist before it, a dark one would look like a loose block
                Band(c, 13, 384, 384, Suit.Below == SuitBelow.Baggy ? Cloth : dark);
                // Add puts a stone worn at the belt in this same place, (0, 396), so the heart
                // gives way to it.
                if (Suit.Worn != StonePlace.Belt) Heart(c);
                break;
            case SuitWaist.Cord:
                var way = $"{-W - 34},374 {-W - 8},382 0,398 {W + 8},382 {W + 34},374";
                using (var cord = new Ribbon(Curve.Points(way), _ => 7).Outline) Around(c, cord, Metal, () => c.Part(cord, Metal, 2.5f, .6f));
                break;
            case SuitWaist.Crossed:
                // One band falls from 374 to 416 and the other climbs from 412 to 380, so they
                // cross close to x = 0, where the clasp, drawn last, covers the crossing.
                Band(c, 7.5f, 374, 416, dark);
                Band(c, 7.5f, 412, 380, Colour);
                Clasp(c);
                break;
            case SuitWaist.Buckled:
                Band(c, 15, 384, 384, dark);
                Buckle(c);
                break;
            case SuitWaist.Obi: High(c, Boots, Cotton, () => Woven(c)); break;
            case SuitWaist.Girdle: High(c, Panel, Leather, () => Strapped(c), 22); break;
            default: Band(c, 11, 384, 392, dark); break;
        }
    }

    void Measure(SKCanvas c) => Band(c, 12, 380, 402, Tape, tape =>
    {
        // Marks stand in the middle of 30 equal steps, so none falls on an end of the tape. They
        // start at -.9 of its half width; every fifth, counted from i = 0, reaches .5 and the
        // others -.2.
        for (var i = 0; i < 30; i++)
        {
            var (top, end) = (tape.Point((i + .5f) / 30, -.9f), tape.Point((i + .5f) / 30, i % 5 == 0 ? .5f : -.2f));
            c.Trace($"{top.X},{top.Y}! {end.X},{end.Y}!", Tone.Dusk, 2);
        }
    });

    void Sash(SKCanvas c)
    {
        using var sash = Curve.Closed($@"{-W - 60},328! {-W - 4},342 0,353 {W + 4},342 {W + 60},328! {W + 70},394! {W + 9},408 0,424 {-W - 9},408
            {-W - 70},394!");
        Around(c, sash, Boots, () => Sew(c, sash, Boots, Metal.Base, 3, () =>
        {
            foreach (var y in new[] { 364, 388 }) Fold(c, $"{W + 30},{y - 7} 0,{y + 10} {-W - 30},{y - 9}", Boots, 10);
        }));
    }

    void Vine(SKCanvas c)
    {
        // Two strands half a turn apart share their ends, at 386 and 388, and swap places at each
        // point between: one passes 384, 404, 390, 402 while the other passes 400, 388, 406, 386.
        // So they look twisted together.
        foreach (var shift in new[] { 0f, MathF.PI })
            c.Cord($@"{-W - 8},{386 + 8 * MathF.Sin(shift)} {-W * .6f},{392 - 8 * MathF.Cos(shift)} {-W * .2f},{396 + 8 * MathF.Cos(shift)}
                {W * .2f},{398 - 8 * MathF.Cos(shift)} {W * .6f},{394 + 8 * MathF.Cos(shift)} {W + 8},{388 - 8 * MathF.Sin(shift)}", Metal, 11, 6.5f);
        foreach (var turn in new[] { -40f, 30, 100 })
            c.Move(-W * .44f, 394, () => Sew(c, $"0,0! 16,-20 0,-46! -16,-20", Colour, Glow, 2), turn: turn);
    }

    void Chain(SKCanvas c)
    {
        for (var row = 0; row < 2; row++)
            for (var i = 0; i <= 10; i++)
            {
                // Eleven links reach from -W - 4 to W + 4. The upper row falls evenly from 384 to
                // 410; the lower one starts 12 below it and sags, so that halfway it hangs at 420
                // against 397, a gap of 23.
                var (x, t) = (-W - 4 + i * (W + 4) * .2f, i / 10f);
                using var link = Geo.Oval(x, 384 + row * 12 + 26 * t + 44 * row * t * (1 - t), 9, 5.6f);
                c.Line(link, Metal.Line, 6.4f);
                c.Line(link, Glow.Mix(Metal.Light, .5f), 3.2f);
            }
    }

    void Heart(SKCanvas c)
    {
        using var heart = Prints.Heart.Moved(0, 396);
        c.Throw(heart, 4, 7);
        Forge(c, heart, 2.4f);
    }

    /// <summary>A small sun of brass with a splinter of the stone in it holds both belts together.</summary>
    void Clasp(SKCanvas c) => c.Move(0, 397, () =>
    {
        using var sun = Geo.Star(0, 0, 27, 8, .68f, 2);
        c.Throw(sun, 3, 5);
        Forge(c, sun);
        c.Facets([new(0, -14), new(12, 0), new(0, 14), new(-12, 0)], Stone.Base, .4f, 1.8f);
    });

    void Buckle(SKCanvas c)
    {
        using var buckle = Geo.Round(Geo.Box(-25, 376, 50, 40), 9);
        c.Throw(buckle, 4, 6);
        Forge(c, buckle);
        c.Move(0, 396, () => Emblems.Draw(c, Look.Team, Tone.Night), .27f);
    }

    /// <summary>It reaches from the ribs to the hips.</summary>
    /// <param name="rises">by how much its lower edge rises at the sides, clear of the hips</param>
    void High(SKCanvas c, Shades tone, Cloth stuff, Action details, float rises = 0)
    {
        // Only the sides of the lower edge move, the outermost points twice as far: with rises =
        // 22 they go from 396 to 352 and the next ones from 412 to 390, while the middle stays at
        // 426.
        using var girdle = Curve.Closed($@"{-W - 60},288! {-W * .8f},304 0,316 {W * .8f},304 {W + 60},288!
            {W + 70},{396 - 2 * rises}! {W * .9f},{412 - rises} 0,426 {-W * .9f},{412 - rises} {-W - 70},{396 - 2 * rises}!");
        Around(c, girdle, tone, () => Sew(c, girdle, tone, Metal.Base, 4, details, stuff));
    }

    /// <summary>Stars of gold thread, closer together where the body turns away, and a cord that is tied over them.</summary>
    void Woven(SKCanvas c)
    {
        for (var row = 0; row < 4; row++)
            for (var i = -4; i <= 4; i++)
            {
                // Equal steps of angle, put through the sine, crowd the stars at the sides: from i
                // = 0 to 1 the sine grows by .35, from 3 to 4 by only .11. Odd rows are shifted by
                // half a step.
                var (sin, cos) = MathF.SinCos((i + row % 2 * .5f) * .36f);
                Stitch(c, sin * W * 1.05f, 322 + row * 26 + 8 * cos, 8.5f);
            }
        c.Cord($"{-W - 30},352 {-W * .7f},362 0,372 {W * .7f},362 {W + 30},352", Metal, 11, 7);
    }

    /// <summary>Thick hide with a broad light on it, sewn along both edges and drawn together by two straps.</summary>
    void Strapped(SKCanvas c)
    {
        c.Spot(-W * .4f, 352, W * .34f, 40, Panel.Lit(22).Thin(.85f), .1f);
        foreach (var y in new[] { 313, 397 })
        {
            using var seam = Curve.Open($"{-W - 20},{y - 12} {-W * .7f},{y} 0,{y + 12} {W * .7f},{y} {W + 20},{y - 12}");
            c.Sew(seam, Metal.Light, 2, 7, 5);
        }
        foreach (var y in new[] { 334, 370 })
        {
            using (var strap = new Ribbon(Curve.Points($"{-W - 20},{y - 11} {-W * .7f},{y} 0,{y + 11} {W * .7f},{y} {W + 20},{y - 11}"), _ => 7).Outline)
                Sew(c, strap, Shades.Of(Panel.Base.Mix(Tone.Ink, .45f)), Calm, 1.6f);
            // At x = 0 the strap's middle line runs at y + 11, so a buckle from y to y + 22 sits
            // centred on it.
            Forge(c, $"-13,{y}! 13,{y}! 13,{y + 22}! -13,{y + 22}!", 1.8f);
            using var hole = Geo.Round(Geo.Box(-6, y + 6, 12, 10), 2);
            c.Fill(hole, Panel.Line);
        }
    }

    /// <summary>
    /// left and right are the heights at the body's two sides; the middle hangs 14 below their
    /// mean. With 384 for both, the belt passes 398 in front and about 384 at across = -1 and 1.
    /// print draws on the sewn belt, still within the clip.
    /// </summary>
    void Band(SKCanvas c, float half, float left, float right, Shades tone, Action<Ribbon>? print = null)
    {
        const float deep = 19, steep = .9f, beyond = 1.27f;
        const int steps = 14;
        // The line runs to 1.27 times the half width, so its ends are clipped away. It keeps
        // nearly full thickness in front and loses up to 42 % towards the sides: a half of 14
        // shrinks to about 8.
        var belt = new Ribbon([.. Enumerable.Range(-steps, 2 * steps + 1).Select(i => At(beyond * i / steps))],
            t => half * (1 - .42f * MathF.Min(1, MathF.Pow(MathF.Abs(2 * t - 1) * beyond, 4))));
        using var band = belt.Outline;
        Around(c, band, tone, () =>
        {
            Sew(c, band, tone, Glow.Mix(Colour.Base, .4f), 1.6f);
            print?.Invoke(belt);
        });

        // it lies round the body: the nearer to a side, the more steeply it rises
        SKPoint At(float across)
        {
            // Past 1 the root below would be taken of a negative number, and across goes up to
            // 1.27. So the arc stops at .9, having risen 10.7, and a straight slope of 30 carries
            // on from there.
            var round = Math.Clamp(across, -steep, steep);
            var rises = deep * (1 - MathF.Sqrt(1 - round * round)) + 30 * MathF.Max(0, MathF.Abs(across) - steep);
            return new(across * (W + Ease + 6), (left + right + across * (right - left)) / 2 + 14 - rises);
        }
    }

    /// <summary>It goes on behind the body: at both sides one sees it turn away, and no end.</summary>
    void Around(SKCanvas c, SKPath belt, Shades tone, Action paint)
    {
        using var waist = Curve.Both($@"0,280! {Side(280)},280! {Side(306)},306 {Side(330)},330 {Side(350)},350 {Side(370)},370 {Side(396)},396
            {Side(424)},424 {Side(450)},450! 0,456!");
        c.Inside(waist, () =>
        {
            // it is thick, and keeps the light from what hangs below it
            c.Throw(belt, 2, 9);
            paint();
            // Drawn after paint, so that the body's outline darkens the belt where it turns away;
            // the clip leaves just the inner half of the stroke.
            c.Inside(belt, () => c.Line(waist, tone.Line, 6));
        });

        // Half the width at height y. What the chest has over the waist is added in full at 280,
        // by about .64 at 306, and not at all from 352 down.
        float Side(float y) => Trunk.Width(y, 1) + Ease + (Frame.Chest - W) * Math.Clamp((352 - y) / 72, 0, 1);
    }

    /// <summary>A pouch of hide on one hip, out of which a spanner and two handles look.</summary>
    void Tools() => Hang("tools", 49, "hips", new(W * .5f, 402), new(W * .5f, 500), c => c.Move(W * .62f, 412, () =>
    {
        foreach (var (x, turn) in new[] { (-17f, -9f), (19, 10) })
            c.Move(x, 22, () => Sew(c, $"-6,4! 6,4! 7,-26 5,-38! -5,-38! -7,-26", x < 0 ? Colour : Shades.Of(Suit.Sleeves), Calm, 1.6f), turn: turn);
        c.Move(1, 24, () => Forge(c, $"-6,20! 6,20! 6,-28! 14,-37 13,-54! 6,-46! -6,-46! -13,-54! -14,-37 -6,-28!"));
        // The pouch is drawn after the tools, as its front has to hide their lower ends.
        Sew(c, $"-34,14! 0,22 34,12! 31,62 20,76! -20,78! -31,64", Panel, Metal.Base, 3.2f, stuff: Leather);
        Stud(c, 0, 40, 6);
    }), .3f);

    /// <summary>What hangs down from the knot, on one side only.</summary>
    void Ends() => Hang("knot", 49, "hips", new(W * .5f, 396), new(W * .5f, 600), c =>
    {
        var (x, cord) = (W * .5f, Suit.Waist == SuitWaist.Cord);
        foreach (var (dx, end) in new[] { (-26f, cord ? 500f : 560), (22, cord ? 536 : 620) })
        {
            if (!cord)
            {
                Sew(c, $"{x - 6},396! {x + 8},396! {x + dx + 20},{end - 14}! {x + dx},{end - 26}! {x + dx - 16},{end}!", Colour, Glow, 2.4f);
                continue;
            }
            // The cord stops at end - 44 and the tassel starts at end - 50, so the tassel covers
            // the join.
            c.Cord($"{x},398 {x + dx * .4f},{(end + 398) / 2} {x + dx},{end - 44}", Metal, 8, 4.6f);
            Sew(c, $"{x + dx - 9},{end - 50}! {x + dx + 9},{end - 50}! {x + dx + 15},{end}! {x + dx - 15},{end}!", Metal);
        }
        if (cord)
        {
            // A cord has no bow, so it returns before the two loops.
            Stud(c, x, 398, 12);
            return;
        }
        foreach (var side in new[] { -1, 1 })
            Sew(c, $"{x},396! {x + side * 40},364 {x + side * 92},352 {x + side * 98},384 {x + side * 86},420 {x + side * 36},412", Colour, Glow, 2.4f,
                () => Fold(c, $"{x + side * 6},396 {x + side * 44},392 {x + side * 78},382", Colour, 9));
        if (Suit.Worn != StonePlace.Belt) Stud(c, x, 396, 11);
    }, .8f);
}
