using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How a figure fights; poses that end in a dot and its name take the place of the usual ones.</summary>
enum FightStyle { Swing, Thrust, Shoot, Beast }

/// <summary>What heroes and enemies share: the ground with their shadow, the white edge around them, and the light that a blow leaves.</summary>
static class Footing
{
    public const float Ground = 440;
    const float EdgeDepth = -5;

    /// <summary>Ends with the node "center", on which the figure itself hangs.</summary>
    /// <param name="shadow">half its width</param>
    public static void Add(Puppet puppet, float centerY, float shadow)
    {
        foreach (var (name, range) in new[] { ("BodyX", 1200f), ("BodyY", 1200), ("Lean", 400), ("Breath", 1), ("Squash", .5f) })
            puppet.Parameter(name, -range, range);
        puppet.Parameter("Face", 0, SmallHead.Faces.Length - 1, steps: true);
        puppet.Parameter("Eyes", 0, 1, 1, blinks: true);
        puppet.Parameter("Mirror", -1, 1, 1, steps: true);
        puppet.Sway("Breath", 1, 2.4f);
        puppet.Node("mirror", null, 0, Ground);
        puppet.Bend("Mirror", "mirror", RigChannel.ScaleX, (-1, -2), (1, 0));
        puppet.Node("ground", "mirror", 0, Ground);
        puppet.Bend("BodyX", "ground", RigChannel.X, 1);
        puppet.Bend("Squash", "ground", RigChannel.ScaleX, -.7f);
        puppet.Bend("Squash", "ground", RigChannel.ScaleY, 1);
        puppet.Node("shadow", "ground", 0, Ground);
        foreach (var channel in new[] { RigChannel.ScaleX, RigChannel.ScaleY }) puppet.Bend("BodyY", "shadow", channel, (-200, -.55f), (0, 0));
        puppet.Part("shadow", EdgeDepth - 1, puppet.On("shadow"), c => c.Spot(0, Ground, shadow, 21, Tone.Ink.Fade(.42f), .7f));
        puppet.Node("center", "ground", 0, centerY);
        puppet.Bend("BodyY", "center", RigChannel.Y, 1);
        puppet.Bend("Lean", "center", RigChannel.Angle, 1);
    }

    /// <summary>A part and its share of the white edge, which lies behind all parts so that it is seen only around the whole.</summary>
    public static (Piece Part, Piece Edge) Edged(this Puppet puppet, string name, float depth, Hold hold, Action<SKCanvas> paint, float cell = 400) =>
        (puppet.Part(name, depth, hold, paint, cell), puppet.Part(name + "Edge", EdgeDepth, hold, c =>
        {
            // Glows get no edge: only what is solid is spread.
            using var solid = White(8, -6.5f, null);
            using var spread = SKImageFilter.CreateBlur(3.6f, 3.6f, solid);
            using var edge = White(12, -.9f, spread);
            using var layer = new SKPaint { ImageFilter = edge };
            c.SaveLayer(layer);
            paint(c);
            c.Restore();
        }, cell));

    /// <summary>Flares up at a blow and widens while it fades.</summary>
    /// <param name="at">where the blow lands, before the resting figure</param>
    public static void AddTrail(Puppet puppet, FightStyle style, SKColor colour, SKPoint at, float size)
    {
        puppet.Parameter("Trail", 0, 1);
        puppet.Node("trail", "ground", at.X - 120 * size, at.Y);
        foreach (var channel in new[] { RigChannel.ScaleX, RigChannel.ScaleY }) puppet.Bend("Trail", "trail", channel, (0, .16f), (1, 0));
        puppet.Part("trail", 120, puppet.On("trail"), c => c.Move(at.X, at.Y, () => Trail(c, style, colour), size), 60).FadesBy("Trail");
    }

    static void Trail(SKCanvas c, FightStyle style, SKColor colour)
    {
        switch (style)
        {
            case FightStyle.Thrust:
                for (var i = -2; i <= 2; i++) Streak($"{-210 + Math.Abs(i) * 30},{i * 42} -90,{i * 32} {-10 - Math.Abs(i) * 14},{i * 22}", 13);
                Burst(30, 84);
                break;
            case FightStyle.Shoot:
                using (var ring = Curve.Oval(-20, 0, 24, 78))
                {
                    c.Line(ring, colour, 13);
                    c.Line(ring, Tone.White, 5);
                }
                for (var i = -1; i <= 1; i++) Streak($"-30,{i * 16} 50,{i * 34} {150 - Math.Abs(i) * 40},{i * 54}", i == 0 ? 34 : 13);
                Burst(130, 56);
                break;
            default:
                Streak($"-170,-270 -50,-200 10,-70 -6,60 -90,170", 58);
                Streak($"-150,-196 -80,-136 -52,-50 -66,40", 12);
                Burst(14, 62);
                break;
        }

        void Streak(FormattableString line, float width)
        {
            using var glow = Ribbon.Stroke(line, width, .6f);
            c.Fill(glow, colour);
            using var core = Ribbon.Stroke(line, width * .55f, .6f);
            c.Fill(core, Tone.White);
        }

        void Burst(float x, float radius)
        {
            using var star = Geo.Star(x, 0, radius, 8, .42f);
            c.Fill(star, colour);
            using var core = Geo.Star(x, 0, radius * .66f, 8, .42f);
            c.Fill(core, Tone.White);
        }
    }

    static SKImageFilter White(float times, float plus, SKImageFilter? input)
    {
        using var filter = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, times, plus]);
        return SKImageFilter.CreateColorFilter(filter, input);
    }
}
