using System.Numerics;
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;
using Pelso.ContentBuild.Scenery.Skyline;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Where a hero is at the height of power: a few large quiet masses behind the figure, and something dark and near before it.</summary>
abstract class Glory(CardLook card, SKPoint face)
{
    protected const int Width = CardPainter.Width, Height = CardPainter.Height;

    protected SKPoint Face => face;
    protected CardLook Card => card;

    /// <summary>The colour of the power.</summary>
    public SKColor Own { get; } = card.Colour.Color();

    protected Random Dice { get; } = new(card.Seed);

    public abstract GloryLight Light { get; }

    public static Glory Of(CardLook card, SKPoint face) => card.Hero switch
    {
        1 => new LeapGlory(card, face),
        2 => new SlashGlory(card, face),
        3 => new DepthGlory(card, face),
        4 => new DraftGlory(card, face),
        5 => new MoonGlory(card, face),
        6 => new ForestGlory(card, face),
        7 => new MapGlory(card, face),
        8 => new WaveGlory(card, face),
        9 => new StormGlory(card, face),
        10 => new StageGlory(card, face),
        11 => new RaceGlory(card, face),
        12 => new OrganGlory(card, face),
        13 => new CurtainGlory(card, face),
        14 => new RocketGlory(card, face),
        15 => new ClockworkGlory(card, face),
        16 => new FogGlory(card, face),
        _ => new DreamGlory(card, face),
    };

    /// <summary>What a stone's light turns into where it grows dim; mixed with night alone it would turn gray.</summary>
    public static SKColor Deep(Attr stone) => Tone.Hex(stone switch { Attr.Red => "B0207E", Attr.Blue => "6A3AE8", Attr.Yellow => "E8484A", _ => "2A62D8" });

    public abstract void Behind(SKCanvas c);

    public abstract Statue Statue(Suit suit);

    /// <summary>The hero in this scene, for whoever has no such pose elsewhere.</summary>
    public virtual Statue OnCard(Suit suit) => Statue(suit);

    /// <summary>The hero on posters, which are wide, and covered by buttons at the foot.</summary>
    public virtual Statue Poster(Suit suit) => Statue(suit);

    /// <summary>The same hero dealing a blow: the card's statue with other arms, or one of its own.</summary>
    public virtual Statue Blow(Suit suit) => Lunge.Of(card.Hero) is { } lunge ? new LungingStatue(Statue(suit), lunge) : Statue(suit);

    /// <summary>Of whom one sees nothing but a dark shape at first.</summary>
    public virtual Statue Shadow(Suit suit) => Blow(suit);

    /// <summary>The same in the air. Whoever crouches would hold the weapon before a knee.</summary>
    public virtual Statue Leap(Suit suit) => Blow(suit);

    /// <summary>What the hero does to the ground, such as throwing a shadow on it.</summary>
    public virtual void Under(SKCanvas c, SKImage figure) { }

    /// <summary>Light of the place on the hero alone: what is paler than gray brightens the figure, and what is darker dims it.</summary>
    public virtual void Upon(SKCanvas c) { }

    /// <summary>One great light over the whole figure, and dusk on whatever is farthest from it.</summary>
    protected static void Shine(SKCanvas c, SKPoint from, SKPoint to, string light, string dusk) => c.Wash(SKBlendMode.SrcOver, from, to,
        Tone.Hex(light).Fade(.5f), Tone.Hex(light).Fade(.12f), Tone.Hex(dusk).Fade(.22f), Tone.Hex(dusk).Fade(.72f));

    public virtual void Before(SKCanvas c) { }

    /// <summary>Where the weapon flashes.</summary>
    public virtual (float X, float Y, float Size)[] Gleams => [];

    /// <summary>What flies through the whole depth of the picture.</summary>
    public virtual Flurry? Flurry => null;

    /// <summary>How light the ground is behind the head.</summary>
    public virtual float Halo => .42f;

    /// <summary>How far the ground sinks into dusk towards the corners.</summary>
    public virtual float Sinks => 1;

    /// <summary>How the brush went over the ground, in degrees from the horizontal.</summary>
    public virtual float Brush => 0;

    /// <summary>How many specks of dust glow in the lamp's light; in rain, spray or at noon one sees none.</summary>
    public virtual int Dust => 6;

    /// <summary>A band of light that winds through the air, whitest in its middle.</summary>
    /// <param name="widths">half of it from the first point to the last</param>
    protected static void Stream(SKCanvas c, string through, SKColor color, params float[] widths)
    {
        var band = new Ribbon(Curve.Points(through), Ribbon.Widths(widths));
        using var whole = band.Outline;
        c.Layer(SKBlendMode.Screen, () => c.Fill(whole, color.Fade(.75f)), widths.Max() * .7f);
        foreach (var (half, white, strength) in new[] { (.72f, .25f, .55f), (.36f, .6f, .7f), (.12f, .95f, .95f) })
        {
            using var inner = band.Slice(0, 1, _ => -half, _ => half);
            c.Layer(SKBlendMode.Screen, () => c.Fill(inner, color.Mix(Tone.White, white).Fade(strength)), widths.Max() * .07f);
        }
    }

    /// <summary>What a weapon leaves in the air where it has swept: a veil in streaks, solid and white towards the weapon.</summary>
    /// <param name="through">from the end that fades to the weapon</param>
    /// <param name="widths">half of it from the first point to the last</param>
    protected static void Trail(SKCanvas c, string through, SKColor color, params float[] widths)
    {
        var way = Curve.Points(through);
        var band = new Ribbon(way, Ribbon.Widths(widths));
        using (var whole = band.Outline)
        {
            c.Layer(SKBlendMode.Screen, () => c.Fill(whole, way[0], way[^1], color.Fade(0), color.Fade(.8f)), widths.Max() * .6f);
            c.Fill(whole, way[0], way[^1], color.Fade(0), color.Fade(.5f), color.Mix(Tone.White, .3f).Fade(.8f));
        }
        foreach (var (from, to, strength) in new[] { (-1f, -.84f, 1f), (-.72f, -.6f, .5f), (-.44f, -.2f, .65f), (.02f, .1f, .4f), (.3f, .36f, .5f),
            (.62f, .66f, .3f) })
        {
            using var streak = band.Slice(0, 1, t => from * t, t => (from * .4f + to * .6f) * t + (to - from) * .4f * t);
            c.Fill(streak, way[0], way[^1], Tone.White.Fade(0), color.Mix(Tone.White, .6f).Fade(strength * .6f), Tone.White.Fade(strength));
        }
    }

    /// <summary>Colours from the upper to the lower edge.</summary>
    protected static void Sky(SKCanvas c, params string[] colors) =>
        c.Wash(SKBlendMode.SrcOver, default, new SKPoint(0, Height), [.. colors.Select(Tone.Hex)]);

    /// <summary>What is too near to be sharp.</summary>
    protected static void Near(SKCanvas c, Action paint, float blur = 9) => c.Layer(SKBlendMode.SrcOver, paint, blur);

    /// <summary>A wall of windows in perspective, wide and narrow ones; in some of them there is light.</summary>
    /// <param name="corners">both of the foot, then both of the top, each from the left</param>
    protected void Wall(SKCanvas c, SKPoint[] corners, SKColor low, SKColor high, int columns, int rows, SKColor lamp, int lit = 5)
    {
        using var wall = Geo.Poly(0, corners[0], corners[1], corners[3], corners[2]);
        c.Fill(wall, Curve.Mix(corners[0], corners[1], .5f), Curve.Mix(corners[2], corners[3], .5f), low, high);
        var (shade, bays) = (low.Mix(Tone.Night, .55f).Fade(.55f), Bays(columns));
        for (var row = 0; row < rows; row++)
        {
            Between(0, 1, Up(row), 2.5f, high.Mix(low, .4f).Mix(lamp, .08f));
            foreach (var (left, right, hasBalcony) in bays)
            {
                // here and there a wall is closed
                if (Dice.Next(9) == 0) continue;
                var (foot, top) = (Up(row + (hasBalcony ? .08f : .24f)), Up(row + .8f));
                using var pane = Geo.Poly(0, At(left, foot), At(right, foot), At(right, top), At(left, top));
                var isLit = Dice.Next(lit) == 0;
                var light = lamp.Mix(Tone.Orange, .1f + .3f * Dice.NextSingle());
                if (isLit) c.Fill(pane, light.Mix(Tone.White, .25f), light, light.Mix(Tone.Orange, .4f));
                else c.Fill(pane, shade, shade.Mix(high, .1f + .3f * Dice.NextSingle()));
                // only what is near shows its frame, its curtains, and whoever is at home
                if (pane.Bounds.Width < 20) continue;
                if (Dice.Next(2) == 0) Curtain(left, right, foot, top, Dice.NextSingle() * .5f, isLit ? light.Mix(low, .35f) : high.Mix(lamp, .1f).Fade(.5f));
                Between(left, right, top, 5, low);
                Upright((left + right) / 2, foot, top);
                if (hasBalcony) Balcony(left - .03f, right + .03f, Up(row), Up(row + .36f));
                else Between(left - .04f / columns, right + .04f / columns, foot, 6, high.Mix(lamp, isLit ? .5f : .14f));
                if (isLit) c.Glow(pane.Bounds.MidX, pane.Bounds.MidY, pane.Bounds.Width * 1.7f, lamp.Fade(.3f));
            }
        }

        void Balcony(float left, float right, float foot, float rail)
        {
            using var front = Geo.Poly(0, At(left, foot), At(right, foot), At(right, rail), At(left, rail));
            c.Fill(front, low.Mix(high, .3f), high.Mix(lamp, .08f));
            Between(left, right, rail, 5, high.Mix(lamp, .4f));
        }

        void Curtain(float left, float right, float foot, float top, float drawn, SKColor color)
        {
            var edge = left + (right - left) * (.15f + drawn);
            using var cloth = Geo.Poly(0, At(left, foot), At(edge, foot), At(edge, top), At(left, top));
            c.Fill(cloth, color);
        }

        void Upright(float across, float foot, float top) =>
            c.Trace($"{At(across, foot).X},{At(across, foot).Y}! {At(across, top).X},{At(across, top).Y}!", low, 3.4f);
        void Between(float left, float right, float up, float width, SKColor color) =>
            c.Trace($"{At(left, up).X},{At(left, up).Y}! {At(right, up).X},{At(right, up).Y}!", color, width);
        float Up(float row) => 1 - MathF.Pow(1 - row / rows, 1.35f);
        SKPoint At(float across, float up)
        {
            // the end that looks higher is nearer, and all on it wider
            var (left, right) = (corners[0].Y - corners[2].Y, corners[1].Y - corners[3].Y);
            var seen = across * left / ((1 - across) * right + across * left);
            return Curve.Mix(Curve.Mix(corners[0], corners[1], seen), Curve.Mix(corners[2], corners[3], seen), up);
        }
    }

    /// <summary>How a house is divided from side to side.</summary>
    List<(float Left, float Right, bool HasBalcony)> Bays(int columns)
    {
        List<(float, float, bool)> bays = [];
        for (var left = .06f; left < .9f;)
        {
            var hasBalcony = Dice.Next(3) == 0;
            var right = MathF.Min(.95f, left + (hasBalcony ? 1.15f : .34f + .3f * Dice.NextSingle()) / columns);
            bays.Add((left, right, hasBalcony));
            left = right + (.25f + .25f * Dice.NextSingle()) / columns;
        }
        return bays;
    }

    /// <summary>A sun or moon with its glow, lit from its upper right.</summary>
    protected static void Disc(SKCanvas c, float x, float y, float radius, SKColor light, SKColor dark, float glow = .6f)
    {
        c.Glow(x, y, radius * 2.5f, light.Fade(glow));
        using var disc = Geo.Disc(x, y, radius);
        c.Fill(disc, new SKPoint(x + radius * .5f, y - radius), new SKPoint(x - radius * .5f, y + radius), light.Mix(Tone.White, .6f), light, dark);
    }

    /// <summary>Beams from one place; each is as wide at its end as it is told, in degrees.</summary>
    protected static void Beams(SKCanvas c, SKPoint from, SKColor color, params (float Turn, float Wide)[] beams) => c.Layer(SKBlendMode.Screen, () =>
    {
        foreach (var (turn, wide) in beams)
            c.Move(from.X, from.Y, () =>
            {
                var half = 1900 * MathF.Tan(wide * MathF.PI / 360);
                using var beam = Curve.Poly(-4, 0, 4, 0, half, 1900, -half, 1900);
                c.Fill(beam, default, new SKPoint(0, 1500), color, color.Fade(0));
            }, turn: turn);
    }, 3);

    /// <summary>Something large in one plain colour that runs into another downwards.</summary>
    protected static void Mass(SKCanvas c, FormattableString outline, string top, string bottom)
    {
        using var mass = Curve.Closed(outline);
        c.Fill(mass, Tone.Hex(top), Tone.Hex(bottom));
    }

    /// <summary>Pieces of the stone that fly past the viewer.</summary>
    protected static void Splinters(SKCanvas c, string light, string dark, params (float X, float Y, float Size, float Turn)[] splinters) => Near(c, () =>
    {
        foreach (var (x, y, size, turn) in splinters)
            c.Move(x, y, () =>
            {
                using var splinter = Curve.Poly(0, -1, .36f, -.2f, .1f, 1, -.3f, .14f);
                c.Fill(splinter, Tone.Hex(light), Tone.Hex(dark));
            }, size, turn);
    }, 7);

    /// <summary>Leaves, stones or the like, strewn over a part of the picture; later ones are lighter.</summary>
    protected void Strewn(SKCanvas c, SKRect room, int count, float size, SKPath shape, string first, string last)
    {
        using (shape)
            for (var i = 0; i < count; i++)
            {
                var tone = Tone.Hex(first).Mix(Tone.Hex(last), (i + Dice.NextSingle() * count * .3f) / count / 1.3f);
                var (x, y, grow) = (room.Left + Dice.NextSingle() * room.Width, room.Top + Dice.NextSingle() * room.Height,
                    size * (.6f + .8f * Dice.NextSingle()));
                c.Move(x, y, () => c.Fill(shape, tone), grow, Dice.Next(360));
            }
    }

    protected static SKPath Leaf => Flurry.Leaf();

    /// <summary>Thick leaves all over a part of the picture, lit by the lamp.</summary>
    /// <param name="radius">of the largest clumps</param>
    /// <param name="size">half the length of a leaf</param>
    protected void Foliage(SKCanvas c, SKRect room, int clumps, float radius, float size, string dark, string light)
    {
        var leaves = Leafage.Of([.. Enumerable.Range(0, clumps).Select(_ => (room.Left + Dice.NextSingle() * room.Width,
            room.Top + Dice.NextSingle() * room.Height, radius * (.5f + .5f * Dice.NextSingle())))], size,
            Vector3.Normalize(new(Light.Toward.X * .7f, Light.Toward.Y, .5f)), Dice);
        c.Leaves(leaves, Tone.Hex(dark), Tone.Hex(light));
    }

    protected static void Puffs(SKCanvas c, string dark, string middle, string light, params (float X, float Y, float Radius)[] puffs) =>
        Puffs(c, Tone.Hex(dark), Tone.Hex(middle), Tone.Hex(light), .3f, puffs);

    /// <summary>Smoke or clouds, lit from the upper right.</summary>
    /// <param name="ends">share of the height in which they run out below</param>
    protected static void Puffs(SKCanvas c, SKColor dark, SKColor middle, SKColor light, float ends, params (float X, float Y, float Radius)[] puffs) =>
        new Cumulus([dark.Mix(middle, .3f), middle, light.Mix(middle, .25f), light], new(.5f, -.75f, .45f)) { Grain = 2, Haze = dark.Fade(.5f), Ends = ends }
            .Draw(c, new Random(puffs.Length), puffs);
}
