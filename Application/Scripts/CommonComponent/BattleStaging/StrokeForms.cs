/*
 * Builds the figure of a blow for one moment. Draw picks a private method by StrokeForm, which
 * hands blades, bands, rings and small pieces to the given StrokeBrush. Nothing is kept between
 * calls: the figure follows from the brush's Came, which rises as the blow arrives, and Gone,
 * which rises as it burns out, and the formulas are laid out for both to run from 0 to 1.
 * Scattered pieces use StrokeBrush.Chance with a loop index as seed instead of stored places. The
 * blow lies about the origin, y grows downward, and the floor is near 4.6.
 */
using System.Numerics;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Draws each kind of blow, over more than half of the screen.</summary>
static class StrokeForms
{
    /// <summary>By how much farther off a bow is as soon as it has shot, and its archer has been thrown back.</summary>
    const float Recoil = 1.08f;

    /// <param name="from">the weapon that shoots</param>
    public static void Draw(StrokeBrush s, StrokeForm form, Vector2? from)
    {
        // What is only small beside its target comes with one large arc.
        if (form is StrokeForm.Needle or StrokeForm.Stars)
            s.Blade(new(9.5f, -8.5f), new(-9, -10), new(-11, 6.5f), 5.2f, .7f);
        // There is no default case, so a form added to the enum without a line here draws nothing
        // of its own.
        switch (form)
        {
            case StrokeForm.Claws: Claws(s); break;
            case StrokeForm.Wave: Wave(s); break;
            case StrokeForm.Needle: Needle(s); break;
            case StrokeForm.Glass: Glass(s); break;
            case StrokeForm.Moon: Moon(s); break;
            case StrokeForm.Arrows: Arrows(s, from); break;
            // The blade ends at (-.6, 4.4), near the floor, and Quake adds its slabs and stones
            // there.
            case StrokeForm.Smash:
                s.Blade(new(7, -14), new(3, -8), new(-.6f, 4.4f), 6, .9f);
                Quake(s);
                break;
            case StrokeForm.Quake:
                s.Ground();
                Quake(s);
                break;
            case StrokeForm.Bolts: Bolts(s); break;
            case StrokeForm.Stars: Stars(s); break;
            case StrokeForm.Rings: Rings(s); break;
            case StrokeForm.Petals: Petals(s); break;
            case StrokeForm.Beam: Beam(s); break;
        }
    }

    /// <summary>Three cuts that go on burning.</summary>
    static void Claws(StrokeBrush s)
    {
        for (var i = -1; i <= 1; i++)
        {
            var (one, off) = (s.After((i + 1) * .12f), new Vector2(2.7f, 2.9f) * i);
            Vector2 from = new Vector2(9.5f, -7.6f) + off, bend = new Vector2(1.2f, -2.4f) + off, to = new Vector2(-9, 6.4f) + off;
            for (var k = 1; k < 9; k++)
            {
                var t = k / 9f;
                // A flame needs its claw to have passed and its fire not to have died: at Gone .5
                // the flames 1 to 4 are out, since 4/9 is less, and 5 to 8 may burn on.
                if (t > one.Came || t < s.Gone) continue;
                // Mixing twice gives the point at t on a quadratic curve; the blade below gets the
                // same three points, so the flames sit along it.
                var at = Vector2.Lerp(Vector2.Lerp(from, bend, t), Vector2.Lerp(bend, to, t), t);
                // (.6 + Gone) * (1 - Gone) starts at .6, peaks at .64 when Gone is .2 and ends at
                // 0, so the fire flares a little before it sinks.
                var height = (1.3f + StrokeBrush.Chance(k * 5 + i) * 2.2f) * (.6f + s.Gone) * (1 - s.Gone);
                s.Fill([at + new Vector2(.7f, .2f), at + new Vector2(.9f, -height * 1.6f), at + new Vector2(-.7f, .3f)],
                    k % 2 == 0 ? StrokeTone.Flame : StrokeTone.Colour);
            }
            one.Blade(from, bend, to, i == 0 ? 3.8f : 2.5f);
        }
    }

    /// <summary>One broad breaker, with two thin ones below it and drops in the air.</summary>
    static void Wave(StrokeBrush s)
    {
        s.Blade(new(12, 4.8f), new(7, -12), new(-9, -1.5f), 4.4f, .7f);
        s.After(.2f).Blade(new(10, 5.5f), new(1, -3), new(-9, 4.8f), .3f, .7f);
        for (var i = 0; i < 18; i++)
        {
            var (sin, cos) = MathF.SinCos(-MathF.PI * (.05f + .9f * StrokeBrush.Chance(i)));
            var way = (4 + 7 * StrokeBrush.Chance(i + 40)) * (s.Came * .6f + s.Gone);
            // The drops fly up and outward, and 9 * Gone * Gone pulls them down again: by 2.25 at
            // Gone .5, by 9 at the end.
            var at = new Vector2(cos * way, sin * way + 9 * s.Gone * s.Gone);
            var size = (.24f + .34f * StrokeBrush.Chance(i + 80)) * (1 - s.Gone * .6f);
            s.Disc(at, size + .2f, StrokeTone.Burst);
        }
    }

    /// <summary>The needle of a compass, and the card that it turns on.</summary>
    static void Needle(StrokeBrush s)
    {
        // Gone takes over from Came, so the card keeps turning while the blow fades: 1.2 radians
        // on arrival, 2.2 at the end.
        var turn = s.Came * 1.2f + s.Gone;
        s.Ring(default, new(6.4f * s.Came), .3f, StrokeTone.Light);
        for (var i = 0; i < 24; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24 + turn);
            var way = new Vector2(cos, sin) * s.Came;
            // Every sixth mark starts at 4.6 instead of 5.4, which gives four long ones a quarter
            // turn apart, just inside the ring of 6.4.
            s.Line([way * (i % 6 == 0 ? 4.6f : 5.4f), way * 6.1f], i % 6 == 0 ? .4f : .18f, StrokeTone.Light);
        }
        s.Blade(new(16, -7.4f), new(2.2f, -1), new(-11.5f, 5.3f), 4.6f, .8f);
    }

    /// <summary>Exact cuts, with their measure beside them, and what they have cut.</summary>
    static void Glass(StrokeBrush s)
    {
        s.Blade(new(12, -5.5f), new(0, -.2f), new(-12, 5), .9f, .5f);
        s.After(.2f).Blade(new(5, -9), new(.4f, 0), new(-4, 8), .8f, .5f);
        s.After(.35f).Blade(new(-11, -5), new(0, -.3f), new(11, 4.4f), .7f, .5f);
        for (var i = 0; i < 23; i++)
        {
            var at = Vector2.Lerp(new(11, -5.2f), new(-11, 4.6f), i / 22f);
            // The marks follow the first cut: at Came .5 those from 0 to 10 are there.
            if (i / 22f < s.Came) s.Line([at, at + new Vector2(-.4f, -.9f) * (i % 5 == 0 ? 1.5f : .7f)], .14f, StrokeTone.White);
        }
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12 + StrokeBrush.Chance(i));
            // The shards cover their whole way with Came and another .7 of it with Gone.
            var at = new Vector2(cos, sin * .8f) * ((3 + 5 * StrokeBrush.Chance(i + 9)) * (s.Came + s.Gone * .7f));
            var size = .6f + StrokeBrush.Chance(i + 30) * 1.3f;
            s.Piece([at + new Vector2(-size, 0), at + new Vector2(0, -size * 1.2f), at + new Vector2(size * .8f, size * .2f), at + new Vector2(.1f, size)]);
        }
    }

    /// <summary>
    /// A crescent that slides in while it grows and turns: its middle goes from x = 9 to 0 with
    /// Came and on to -1.5 with Gone, its radius from 3.36 to 8.4.
    /// </summary>
    static void Moon(StrokeBrush s)
    {
        const int steps = 120;
        Span<Vector2> outer = stackalloc Vector2[steps], inner = stackalloc Vector2[steps];
        var middle = new Vector2(9 * (1 - s.Came) - 1.5f * s.Gone, -.6f);
        var (radius, turn) = (8.4f * (.4f + .6f * s.Came), -1.9f + 1.4f * s.Came);
        for (var i = 0; i < steps; i++)
        {
            var (sin, cos) = MathF.SinCos(turn + MathF.PI * 1.36f * (i / (steps - 1f) - .5f) + MathF.PI);
            // The depth is 0 at both ends, which makes the horns, and 3.4 half-way; as Gone nears
            // 1 the inner line meets the outer and the moon vanishes.
            var depth = MathF.Sin(i / (steps - 1f) * MathF.PI) * 3.4f * (1 - s.Gone);
            (outer[i], inner[i]) = (middle + new Vector2(cos, sin) * radius, middle + new Vector2(cos, sin) * (radius - depth));
        }
        // The outer line has to come first, because a cut is hard and white on that side; both
        // need the same length, as they are paired point by point.
        s.Band(outer, inner, StrokeTone.Cut);
        s.After(.2f).Blade(new(10, 5), new(2, -3), new(-9, 1), 1);
        for (var i = 0; i < 9; i++)
            s.Star(new((StrokeBrush.Chance(i) - .5f) * 20, (StrokeBrush.Chance(i + 50) - .6f) * 12), (.5f + StrokeBrush.Chance(i + 9)) * s.Came * (1 - s.Gone),
                4, .22f, 0, StrokeTone.Light);
    }

    /// <summary>All lights are green, with leaves for feathers: a volley, or else the one arrow that was on the string, which ends in the body.</summary>
    static void Arrows(StrokeBrush s, Vector2? bow)
    {
        for (var i = 0; i < (bow == null ? 3 : 1); i++)
        {
            var one = s.After(i * .13f);
            var to = bow == null ? new Vector2(-7 + i * 2.4f, -3.4f + i * 2.7f) : new(0, .9f);
            // A null bow makes the product null too, so ?? starts the arrow 22 to the right of its
            // target and 2.6 above it.
            var from = bow * Recoil ?? to + new Vector2(22, -2.6f);
            one.Blade(from, Vector2.Lerp(from, to, .5f), to, bow == null ? 2 : 4.4f, .8f);
            if (one.Came <= 0) continue;
            // The head rides at the share Came of the straight way; from and to must differ, or
            // there is no direction to normalize.
            var (head, along) = (Vector2.Lerp(from, to, one.Came), Vector2.Normalize(to - from));
            var across = new Vector2(-along.Y, along.X);
            s.Piece([head + along * 1.5f, head + across * .8f - along * .5f, head - along * .1f, head - across * .8f - along * .5f]);
            var feather = head - along * 6.5f;
            s.Fill([feather, feather - along * 1.6f + across * .9f, feather - along * 2.6f, feather - along * 1.6f - across * .9f], StrokeTone.Colour);
        }
    }

    /// <summary>What something very heavy does to the floor.</summary>
    static void Quake(StrokeBrush s)
    {
        for (var side = -1; side <= 1; side += 2)
            for (var i = 0; i < 4; i++)
            {
                // Slabs stand at 2.4, 4.7, 7 and 9.3 on either side, their full height falling
                // from 5.4 to 2.1, and their tips are set 1.5 outward so that they lean away from
                // the blow.
                var x = side * (2.4f + i * 2.3f);
                var height = (5.4f - i * 1.1f) * s.Came * (1 - s.Gone);
                s.Piece([new(x - 1, 4.6f), new(x + side * 1.5f, 4.4f - height), new(x + 1.1f, 4.6f)]);
            }
        for (var i = 0; i < 12; i++)
        {
            var (x, up) = ((StrokeBrush.Chance(i) - .5f) * 22, 4 + 7 * StrokeBrush.Chance(i + 31));
            var flight = s.Came * .45f + s.Gone * .55f;
            // 4 * flight * (1 - flight) is a throw that starts and lands at 4.2. With Came 1 and
            // Gone 0 flight is .45, so the stones hang near their highest point until Gone brings
            // them down.
            var (at, size) = (new Vector2(x * flight * 1.2f, 4.2f - up * 4 * flight * (1 - flight)), .5f + .7f * StrokeBrush.Chance(i + 60));
            s.Piece([at + new Vector2(-size, .1f), at + new Vector2(-.1f, -size), at + new Vector2(size, -.2f), at + new Vector2(.3f, size)]);
        }
    }

    static void Bolts(StrokeBrush s)
    {
        Span<Vector2> bolt = stackalloc Vector2[8];
        for (var i = 0; i < 2; i++)
        {
            Vector2 from = new(11 - i * 4.6f, -10), to = new(-6 + i * 6.6f, 4.6f);
            // Sign(k % 7) is 0 for k = 0 and 7, so both ends hold still while the six points
            // between are thrown sideways. (int)(Gone * 6) changes the seed in steps, so a dying
            // bolt jumps rather than glides.
            for (var k = 0; k < bolt.Length; k++)
                bolt[k] = Vector2.Lerp(from, to, k / 7f * s.Came)
                    + new Vector2((StrokeBrush.Chance(i * 11 + k + (int)(s.Gone * 6)) - .5f) * 4 * Math.Sign(k % 7), 0);
            var width = (i == 1 ? 1.15f : .7f) * (1 - s.Gone);
            // The broadest goes first, since each line covers the middle of the one before: dark
            // rim, colour, white core.
            s.Line(bolt, width + .4f, StrokeTone.Ink);
            s.Line(bolt, width, StrokeTone.Colour);
            s.Line(bolt, width * .45f, StrokeTone.White);
        }
        s.Blade(new(11, -3), new(1, 1.8f), new(-10, -1), 1.3f);
    }

    static void Stars(StrokeBrush s)
    {
        s.Blade(new(12, 4), new(3, -13), new(-9, 3.6f), 2.2f);
        for (var i = 0; i < 11; i++)
        {
            var t = i / 10f;
            // t only grows, so the first star ahead of Came ends the loop.
            if (t > s.Came) break;
            // This is the curve of the blade's three points, with i % 3 spreading the stars over
            // three rows: star 5 has the curve point (2.25, -4.6) and is moved down to -2.5.
            var at = Vector2.Lerp(Vector2.Lerp(new(12, 4), new(3, -13), t), Vector2.Lerp(new(3, -13), new(-9, 3.6f), t), t)
                + new Vector2(0, (i % 3 - 1) * 2.1f + s.Gone * 3);
            var size = (.9f + i % 3 * .55f) * (1 - s.Gone);
            s.Star(at, size * 1.2f, 5, .5f, t * 5 + s.Gone * 2, StrokeTone.Burst);
        }
    }

    /// <summary>One hears it coming: rings of sound, and the lines that they were written on.</summary>
    static void Rings(StrokeBrush s)
    {
        for (var i = 0; i < 5; i++)
        {
            var one = s.After(i * .12f);
            var radius = (2.4f + i * 2.2f) * (one.Came + s.Gone * .4f);
            // It is .3 broader than the coloured ring laid over it, which leaves a dark rim.
            s.Ring(default, new(radius, radius * .8f), (.95f - i * .12f) * (1 - s.Gone) + .3f, StrokeTone.Ink);
            s.Ring(default, new(radius, radius * .8f), (.95f - i * .12f) * (1 - s.Gone), i % 2 == 0 ? StrokeTone.Colour : StrokeTone.Light);
            if (i < 3) one.Blade(new(13, -4.4f + i * 1.9f), new(2 + i, -7 + i * 5), new(-11, -1.5f + i * 2), 1.1f, .5f);
        }
    }

    /// <summary>
    /// Three strokes fan out to the left and upward from (8, 5). Each end is 17 away, in a
    /// direction shifted by (-.12, .1) from that of its bend, which curves the stroke.
    /// </summary>
    static void Petals(StrokeBrush s)
    {
        for (var i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(-2.85f + i * .5f);
            s.After(i * .08f).Blade(new(8, 5), new Vector2(8, 5) + new Vector2(cos, sin) * 8, new Vector2(8, 5) + new Vector2(cos - .12f, sin + .1f) * 17, 2.3f,
                .66f);
        }
    }

    /// <summary>
    /// A broad beam, then eight rays from the origin, by turns 10 and 7 long. Only their ends are
    /// flattened by .8, so the slanted ones bow a little.
    /// </summary>
    static void Beam(StrokeBrush s)
    {
        s.Blade(new(19, -2.2f), new(9, -1.4f), new(-12, 1), 5.2f, .5f);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8 + .3f);
            s.After(.3f).Blade(default, new Vector2(cos, sin) * 4, new Vector2(cos, sin * .8f) * (i % 2 == 0 ? 10 : 7), 1.2f, .3f);
        }
    }
}
