using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Enemies;

/// <summary>
/// A silence that has grown hard, and has put on what else was left lying at the counter. It looks to the right as the heroes do,
/// and the mirrored motions turn it towards them.
/// </summary>
abstract class EnemyFigure(Puppet puppet, SKColor colour)
{
    protected const float Ground = Footing.Ground, Line = 2.6f;

    protected static readonly SKColor Outline = Tone.Hex("2E1C5E"), Steel = Tone.Hex("AEB8DC"), Brass = Tone.Hex("F2C25C");

    /// <summary>A joint that leaves the ground as the body leaps, and stays there as it crouches.</summary>
    protected const string Feet = "feet";

    /// <summary>How often its body has been broken in a fight.</summary>
    protected const string Wounds = "Wounds";
    protected const int MostWounds = 3;

    /// <summary>Whether an archer's arrow sticks in it.</summary>
    const string Arrow = "Arrow";

    const float Highest = 1200;

    /// <summary>The crystals of the crown that each blow breaks off, counted from its middle.</summary>
    static readonly int[] _brittle = [2, -1, 1];

    /// <summary>From there up the body bends further than it leans.</summary>
    const float Waist = -120, Bow = .6f;

    readonly List<(string Node, SKPoint At)> _pieces = [];

    protected Puppet Puppet => puppet;
    protected Shades Stone { get; } = Shades.Of(colour);
    protected SKColor Glow { get; } = colour.Mix(Tone.White, .45f);

    /// <summary>Where the middle of the mask is, and its size.</summary>
    protected abstract (float X, float Y, float Size) Mask { get; }

    /// <summary>Half the width of the shadow.</summary>
    protected virtual float Width => 150;

    /// <param name="isLarge">one that has grown for years: a crown of crystals floats over it</param>
    public void Add(bool isLarge)
    {
        Footing.Add(puppet, Ground - 60, Width);
        puppet.Parameter("Reach", -1, 1);
        puppet.Parameter("Idle", -1, 1);
        puppet.Parameter("Flutter", -1, 1);
        puppet.Parameter("Break", 0, 1);
        puppet.Parameter("Fall", 0, 1);
        puppet.Parameter(Wounds, 0, MostWounds, steps: true);
        puppet.Parameter(Arrow, 0, 1, steps: true);
        puppet.Sway("Idle", 1, 2.1f);
        puppet.Sway("Flutter", 1, .74f);
        puppet.Bend("Breath", "ground", RigChannel.ScaleY, .022f);
        puppet.Node(Feet, "ground", 0, Ground);
        puppet.Bend("BodyY", Feet, RigChannel.Y, (-Highest, -Highest), (0, 0));
        puppet.Node("bust", "center", 0, Ground + Waist);
        puppet.Bend("Lean", "bust", RigChannel.Angle, Bow);
        puppet.Node("head", "bust", Mask.X, Ground + Mask.Y + 40);
        puppet.Bend("Idle", "head", RigChannel.Angle, 3.5f);
        // However far it is bent back, one can read its face.
        puppet.Bend("Lean", "head", RigChannel.Angle, (-30, 30 * (1 + Bow) * .75f), (0, 0));
        puppet.Bend("Idle", "head", RigChannel.Y, 3);
        Blow("head", RigChannel.X, -14, Thrust);
        Footing.Harden(puppet, "head");
        // Under a heavy blow it becomes flat and broad.
        puppet.Parameter("Press", 0, .5f);
        puppet.Bend("Press", "ground", RigChannel.ScaleX, .4f);
        puppet.Bend("Press", "ground", RigChannel.ScaleY, -1);
        puppet.Bend("Press", "head", RigChannel.ScaleX, -.3f);
        puppet.Bend("Press", "head", RigChannel.ScaleY, (0, 0), (.25f, 1 / .75f - 1), (.5f, 1));
        Build();
        new EnemyMask(puppet, colour, HasBeak).Add(Mask.X, Ground + Mask.Y, Mask.Size);
        if (isLarge) Grown();
        Stick();
        Shatter();
        LeaveBehind();
        Fall();
    }

    protected virtual bool HasBeak => false;

    /// <summary>How far the head comes forward with a blow.</summary>
    protected virtual float Thrust => 22;

    protected abstract void Build();

    /// <summary>What it was before, around 0,0.</summary>
    protected abstract void Lost(SKCanvas c);

    /// <summary>A joint at a place of the resting figure, with the ground at 0.</summary>
    protected void Joint(string name, string parent, float x, float y, RigSpring? spring = null) => puppet.Node(name, parent, x, Ground + y, spring);

    /// <summary>How far a joint goes when the figure draws back for a blow, and when the blow lands.</summary>
    protected void Blow(string joint, RigChannel channel, float back, float forth) => puppet.Bend("Reach", joint, channel, (-1, back), (0, 0), (1, forth));

    /// <summary>A limb that comes near to whoever is struck.</summary>
    protected void Loom(string joint, float back, float forth)
    {
        Blow(joint, RigChannel.ScaleX, back, forth);
        Blow(joint, RigChannel.ScaleY, back, forth);
    }

    /// <summary>Hangs on a joint by a node of its own, on which it falls when the figure breaks.</summary>
    /// <param name="draw">has the ground at 0 and x towards the heroes</param>
    /// <param name="bulge">how far from its outline it is still bent; what shines by itself is not</param>
    protected Piece Part(string name, float depth, string joint, SKPoint pivot, Action<SKCanvas> draw, RigSpring? spring = null, float bulge = 14)
    {
        puppet.Node(name, joint, pivot.X, Ground + pivot.Y, spring);
        _pieces.Add((name, pivot));
        return puppet.Part(name, depth, puppet.On(name), c => c.Move(0, Ground, () =>
        {
            if (bulge > 0) c.Bulging(bulge, draw);
            else draw(c);
        }));
    }

    /// <summary>A body of cloth, which bends at its waist.</summary>
    protected void Trunk(string name, float depth, SKPoint pivot, Action<SKCanvas> draw, RigSpring? spring = null)
    {
        const float above = 70, below = 50;
        var upper = name + "Upper";
        puppet.Node(name, "center", pivot.X, Ground + pivot.Y, spring);
        puppet.Node(upper, name, 0, Ground + Waist);
        puppet.Bend("Lean", upper, RigChannel.Angle, Bow);
        _pieces.Add((name, pivot));
        puppet.Part(name, depth, puppet.Along(static at => -at.Y, (-Ground - Waist - below, name), (-Ground - Waist + above, upper)),
            c => c.Move(0, Ground, () => c.Bulging(14, draw)), 40);
    }

    /// <summary>A solid thing: lit from behind by its own light, and dark where the fight is.</summary>
    protected void Solid(SKCanvas c, SKPath path, SKColor top, SKColor bottom, Action? inside = null, float line = Line)
    {
        c.Rim(path, Outline, line);
        c.Fill(path, top, bottom);
        c.Inside(path, () => inside?.Invoke());
        c.Crescent(path, new(-13, -9), Outline.Fade(.34f));
        c.Crescent(path, new(7, 6), Glow.Fade(.5f));
        c.Crescent(path, new(2.6f, 2.4f), Tone.White.Fade(.8f));
    }

    protected Piece Crystal(string name, float depth, string joint, float x, float y, float turn, float length, float width) =>
        Part(name, depth, joint, new(x, y), c => Shard(c, x, y, turn, length, width));

    protected void Shard(SKCanvas c, float x, float y, float turn, float length, float width) => c.Move(x, y, () =>
    {
        using var shape = Curve.Poly(-width * .5f, 14, -width, -length * .45f, -width * .1f, -length, width * .9f, -length * .55f, width * .6f, 14);
        c.Rim(shape, Outline, Line);
        c.Fill(shape, Tone.White, Glow, Stone.Base, Stone.Shade);
        using var shade = Curve.Poly(-width * .1f, -length, width * .9f, -length * .55f, width * .6f, 14, width * .1f, 14, width * .1f, -length * .5f);
        c.Fill(shade, Stone.Base.Mix(Stone.Shade, .6f).Thin(.85f), Stone.Shade.Mix(Stone.Line, .5f).Thin(.95f));
        using var glint = Curve.Poly(-width * .1f, -length * .94f, -width * .02f, -length * .52f, -width * .5f, -length * .30f, -width * .76f, -length * .46f);
        c.Fill(glint, Tone.White.Fade(.7f));
    }, turn: turn);

    /// <summary>What was never said, still warm: it beats, and light breaks out of the cracks around it.</summary>
    protected void Core(string joint, float depth, float x, float y, float size, FormattableString cracks)
    {
        Joint("heart", joint, x, y);
        puppet.Bend("Flutter", "heart", RigChannel.ScaleX, .07f);
        puppet.Bend("Flutter", "heart", RigChannel.ScaleY, .07f);
        Part("core", depth, "heart", new(x, y), c =>
        {
            c.Spot(x, y, size * 2.6f, size * 2.4f, Stone.Base.Fade(.75f), .1f);
            foreach (var one in FormattableString.Invariant(cracks).Split('|'))
            {
                using var crack = new Ribbon(Curve.Points(one), t => size * .15f * (1 - t) + .6f).Outline;
                c.Line(crack, Stone.Base.Fade(.7f), 7);
                c.Fill(crack, Tone.White.Mix(Glow, .2f));
            }
            c.Spot(x, y, size * 1.4f, size * 1.4f, Glow, .3f);
            using var gem = Curve.Poly(x, y - size, x + size * .72f, y - size * .1f, x, y + size, x - size * .72f, y - size * .1f);
            c.Line(gem, Outline, 6);
            c.Fill(gem, Tone.White, Glow, Stone.Base);
            using var facet = Curve.Poly(x, y - size, x + size * .72f, y - size * .1f, x, y + size * .1f);
            c.Fill(facet, Stone.Base.Mix(Tone.White, .2f));
            using var low = Curve.Poly(x + size * .72f, y - size * .1f, x, y + size, x, y + size * .1f);
            c.Fill(low, Stone.Shade);
        }, bulge: 0);
    }

    void Grown()
    {
        var (x, top) = (Mask.X - 10, Mask.Y - 164);
        Joint("crown", "center", x, top, new(new(x, Ground + top - 90), 60, 7, .7f, .8f, 3));
        puppet.Bend("Idle", "crown", RigChannel.Y, -9);
        Part("halo", 8, "crown", new(x, top), c => c.Spot(x, top - 14, 190, 74, Stone.Base.Fade(.5f), .2f), bulge: 0);
        for (var i = -3; i <= 3; i++)
        {
            var (depth, at, length) = (66 - Math.Abs(i) * .1f, new SKPoint(x + i * 46, top - 10 + i * i * 7), i % 2 == 0 ? 96 - Math.Abs(i) * 9 : 62);
            var crystal = Crystal("crown" + i, depth, "crown", at.X, at.Y, i * 13, length, 17);
            if (Array.IndexOf(_brittle, i) is not (>= 0 and var blow)) continue;
            crystal.While(Wounds, -1, blow + .5f);
            Crystal("stump" + i, depth, "crown", at.X, at.Y, i * 13 + 24, 18, 15).While(Wounds, blow + .5f, MostWounds + 1);
        }
    }

    /// <summary>The arrow ends in a fan of leaves, as it has left the bow.</summary>
    void Stick() => Part("arrow", 76, "bust", Pierced, c => c.Move(Pierced.X, Pierced.Y, () =>
    {
        c.Spot(0, 0, 26, 26, Tone.White.Fade(.8f), .2f);
        c.Trace($"-4,0 128,0", Outline, 15);
        c.Trace($"-4,0 128,0", Tone.Hex("E9B15C"), 8);
        foreach (var (x, side) in new[] { (88, -1), (88, 1), (112, -1), (112, 1) })
        {
            using var leaf = Curve.Closed($"{x},0! {x + 18},{side * 26} {x + 52},{side * 30}! {x + 40},{side * 10} {x + 22},0!");
            c.Rim(leaf, Outline, 3);
            c.Fill(leaf, Tone.Hex("B8F58A"), Tone.Hex("2FC46A"));
        }
    }, turn: -28), bulge: 0).In(Arrow, 1);

    /// <summary>Where the arrow sticks, clear of the mask and the arms.</summary>
    protected abstract SKPoint Pierced { get; }

    /// <summary>It is there all the time, too small to be seen, until nothing hides it any more.</summary>
    void LeaveBehind()
    {
        const float y = -190;
        Joint("lost", "ground", 0, y);
        puppet.Part("lost", 90, puppet.On("lost"), c => c.Move(0, Ground + y, () =>
        {
            c.Spot(0, 0, 170, 170, Glow.Fade(.9f), .1f);
            c.Spot(0, 0, 120, 120, Tone.White.Fade(.8f), .2f);
            c.Move(0, 0, () => Lost(c), 1.25f);
        }));
        foreach (var channel in new[] { RigChannel.ScaleX, RigChannel.ScaleY })
            puppet.Bend("Break", "lost", channel, (0, -1), (.2f, -1), (.42f, .25f), (.56f, 0), (1, 0));
        puppet.Bend("Break", "lost", RigChannel.Angle, (0, 0), (.2f, -50), (.5f, 8), (1, 0));
        puppet.Bend("Break", "lost", RigChannel.Y, (0, 0), (.3f, 30), (1, -24));
    }

    /// <summary>Thrown to the ground it lies there in a heap, and only its mask is whole.</summary>
    void Fall()
    {
        Fallen("center", RigChannel.Angle, -Slump * .3f);
        Fallen("center", RigChannel.ScaleY, Sunk - 1);
        Fallen("center", RigChannel.ScaleX, .12f);
        Fallen("center", RigChannel.Y, 34);
        Fallen("head", RigChannel.ScaleY, 1 / Sunk - 1);
        Fallen("head", RigChannel.Angle, -Slump);
        Collapse();
    }

    /// <summary>How high it still is then, as a share, and how far its head hangs, in degrees.</summary>
    protected virtual float Sunk => .6f;
    protected virtual float Slump => 40;

    /// <summary>What else of it then lies otherwise.</summary>
    protected abstract void Collapse();

    protected void Fallen(string joint, RigChannel channel, float by) => puppet.Bend("Fall", joint, channel, (0, 0), (1, by));

    /// <summary>Everything flies apart, falls, and is gone.</summary>
    void Shatter()
    {
        var dice = new Random(7);
        foreach (var (node, at) in _pieces)
        {
            var (away, up) = (-90 + at.X * .9f - dice.Next(240), 60 + dice.Next(190));
            puppet.Bend("Break", node, RigChannel.X, (0, 0), (1, away));
            puppet.Bend("Break", node, RigChannel.Y, (0, 0), (.16f, -up * .75f), (.34f, -up), (.55f, -up * .6f), (1, MathF.Max(40, -at.Y * .8f)));
            puppet.Bend("Break", node, RigChannel.Angle, (0, 0), (1, dice.Next(-320, 200)));
            foreach (var channel in new[] { RigChannel.ScaleX, RigChannel.ScaleY }) puppet.Bend("Break", node, channel, (0, 0), (.55f, 0), (1, -1));
        }
        // The mask comes off last.
        puppet.Bend("Break", "head", RigChannel.Y, (0, 0), (.3f, -70), (.6f, -170));
        puppet.Bend("Break", "head", RigChannel.X, (0, 0), (.6f, -60));
        puppet.Bend("Break", "head", RigChannel.Angle, (0, 0), (.6f, -75));
        foreach (var channel in new[] { RigChannel.ScaleX, RigChannel.ScaleY }) puppet.Bend("Break", "head", channel, (0, 0), (.3f, 0), (.6f, -1));
    }
}
