/*
 * Builds a layered, moving model from a card's painted picture: ground, rays, shards, stone and
 * sparkles become parts hung on nodes. Parameters that sway by themselves keep light, shards and
 * stone in motion, while two clips drive the stone's growth, the streak of light and the eyelids.
 * Names tie all this together, so a parameter or node is declared before anything bends, fades or
 * tracks it, and the clips come last before the model is built. Larger layer numbers lie in front:
 * the stone takes 20 to 24, between the far shards at 2 and the near ones at 30.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The picture of a clear stone come alive: it floats among shards, light moves over it, and the face in it blinks.</summary>
sealed class StoneModel(ChaostonePainter painter)
{
    /// <summary>In the game's units the picture is as tall as the screen.</summary>
    const float Scale = 750f / CardPainter.Height, Density = .65f, Length = 8;

    /// <summary>Where the picture's upper left corner lies on the model.</summary>
    static readonly SKPoint Corner = new(-CardPainter.Width / 2f, -400);

    /// <summary>
    /// The stone's middle on the model; its node, the face's and the streak's all start here, as
    /// places are given on the whole model and not relative to the parent.
    /// </summary>
    static readonly SKPoint Stone = Corner + ChaostonePainter.Middle;

    /// <summary>Place on the picture, size, and which of three winds moves it.</summary>
    static readonly (float X, float Y, float Size, int Wind)[] Shards =
    [
        (150, 180, 74, 0), (330, 120, 46, 1), (800, 330, 70, 2), (885, 640, 52, 0), (110, 560, 56, 1), (180, 1060, 78, 2), (800, 1130, 60, 1), (560, 90, 40, 2),
        (95, 800, 130, 0), (855, 930, 150, 1), (850, 170, 120, 2), (330, 1225, 120, 0),
    ];

    /// <summary>As many of them are behind the stone, and the others before it.</summary>
    const int Far = 8;

    public Rig Of(CardLook card)
    {
        var colour = card.Colour.Color();
        var puppet = new Puppet(Density);
        puppet.Node("picture", null, 0, 0);
        var picture = puppet.On("picture");
        puppet.Part("ground", 0, picture, Painted(c => painter.Ground(c, card)));
        // The rays are split into even and odd ones, each half with its own light. Both swing .38
        // around .62, so between .24 and 1, but with different phases, so that the halves do not
        // brighten together.
        for (var half = 0; half < 2; half++)
        {
            var (light, first) = ("Light" + half, half);
            Twinkle(light, .62f, .38f, 5, half * .5f);
            puppet.Part("rays" + half, 1, picture, Painted(c =>
            {
                for (var i = first; i < ChaostonePainter.Rays; i += 2) ChaostonePainter.Ray(c, i, colour);
            })).FadesBy(light);
        }
        Float(puppet, colour);
        Set(puppet, card, colour);
        for (var i = 0; i < ChaostonePainter.Sparkles.Length; i++)
        {
            // Each sparkle has its own parameter and a slightly longer period than the one before,
            // 2.1 and then 2.55, so they do not flash in step.
            var (x, y, size) = ChaostonePainter.Sparkles[i];
            Twinkle("Sparkle" + i, .5f, .5f, 2.1f + i * .45f, i * .3f);
            puppet.Part("sparkle" + i, 40, picture, Painted(c => c.Sparkle(x, y, size))).FadesBy("Sparkle" + i);
        }
        // The clips look up parameters by name, so this has to follow the calls that declare them.
        puppet.Clips(Clips(puppet));
        // The origin is the middle of the picture: its left edge is half a width left of 0, and
        // half its height is added to its upper edge.
        return puppet.Build() with { Origin = new(0, Corner.Y + CardPainter.Height / 2f), Scale = Scale };

        void Twinkle(string parameter, float middle, float amount, float period, float phase)
        {
            puppet.Parameter(parameter, 0, 1, middle);
            puppet.Sway(parameter, amount, period, phase);
        }
    }

    /// <summary>
    /// Lets the painter work in the picture's own coordinates. The clip is set after the move, so
    /// it cuts at the picture's edges whatever rays or sparkles reach beyond them.
    /// </summary>
    static Action<SKCanvas> Painted(Action<SKCanvas> paint) => c => c.Move(Corner.X, Corner.Y, () =>
    {
        c.ClipRect(SKRect.Create(CardPainter.Width, CardPainter.Height));
        paint(c);
    });

    static void Float(Puppet puppet, SKColor colour)
    {
        // The periods 5.3, 6.4 and 7.5 keep the three winds drifting apart, so the shards'
        // movement does not visibly repeat.
        for (var wind = 0; wind < 3; wind++)
        {
            puppet.Parameter("Wind" + wind, -1, 1);
            puppet.Sway("Wind" + wind, 1, 5.3f + wind * 1.1f, wind * .37f);
        }
        for (var i = 0; i < Shards.Length; i++)
        {
            var (shard, node) = (Shards[i], "shard" + i);
            var at = Corner + new SKPoint(shard.X, shard.Y);
            puppet.Node(node, "picture", at.X, at.Y);
            // A shard's own wind lifts it, the next one shifts it and the third tilts it, counted
            // round by the remainder. Shard 0, of size 74 and wind 0, moves up to 20.72 up and
            // down by wind 0, 7.4 sideways by wind 1, and tilts by wind 2. Even shards tilt by -9
            // and odd ones by 9.
            puppet.Bend("Wind" + shard.Wind, node, RigChannel.Y, shard.Size * .28f);
            puppet.Bend("Wind" + (shard.Wind + 1) % 3, node, RigChannel.X, shard.Size * .10f);
            puppet.Bend("Wind" + (shard.Wind + 2) % 3, node, RigChannel.Angle, i % 2 * 18 - 9);
            // The turn is read from the loop's counter inside the action, so the painting has to
            // happen before the loop moves on.
            puppet.Part(node, i < Far ? 2 : 30, puppet.On(node), c => c.Move(at.X, at.Y, () =>
                c.Crystal(0, shard.Size * .5f, shard.Size * .42f, shard.Size, colour.Mix(Tone.White, .2f), 0, .95f), turn: i * 47));
        }
    }

    /// <summary>The stone, with the face a little deeper than its window.</summary>
    void Set(Puppet puppet, CardLook card, SKColor colour)
    {
        // Float and Turn sway by themselves; Grow, Streak and Lids are left to the clips. Lids
        // goes in steps, since a face is either awake or asleep.
        puppet.Parameter("Float", -1, 1);
        puppet.Parameter("Turn", -1, 1);
        puppet.Parameter("Grow", -1, 1);
        puppet.Parameter("Streak", 0, 1);
        puppet.Parameter("Lids", 0, 1, steps: true);
        puppet.Sway("Float", 1, 4);
        puppet.Sway("Turn", 1, 6.5f, .2f);
        puppet.Node("stone", "picture", Stone.X, Stone.Y);
        puppet.Node("face", "stone", Stone.X, Stone.Y);
        puppet.Node("streak", "stone", Stone.X, Stone.Y);
        puppet.Bend("Float", "stone", RigChannel.Y, 13);
        puppet.Bend("Turn", "stone", RigChannel.Angle, 2.2f);
        // At -1 this takes the whole scale away, and at 0 the stone has its full size. The range
        // above 0 leaves room for an ease that overshoots.
        puppet.Bend("Grow", "stone", RigChannel.ScaleX, 1);
        puppet.Bend("Grow", "stone", RigChannel.ScaleY, 1);
        // The face hangs on the stone and shifts against it, which gives depth: when the stone
        // moves by 13, the face is pulled back by 5 and moves by only 8.
        puppet.Bend("Turn", "face", RigChannel.X, 9);
        puppet.Bend("Float", "face", RigChannel.Y, -5);
        puppet.Bend("Streak", "streak", RigChannel.X, (0, -620), (1, 620));

        using var rim = ClearStone.Window();
        // The same outline twice: the glass needs it in the model's units, while the edge takes
        // the small one, as it is scaled when painted. The wider one gives the face a margin for
        // its shifts behind the glass.
        using var window = rim.Moved(SKMatrix.CreateScaleTranslation(ChaostonePainter.Size, ChaostonePainter.Size, Stone.X, Stone.Y));
        using var wide = ClearStone.Window(1.09f);
        puppet.Part("setting", 20, puppet.On("stone"), Middle(c => ClearStone.Setting(c, colour)));
        var glass = puppet.Shape("glass", 21, puppet.On("stone"), window, c => c.Fill(window, colour.Mix(Tone.White, .5f)));
        foreach (var shut in new[] { false, true })
        {
            // Disposed at the end of each round, so the part has to be painted before that.
            using var face = painter.Face(card, 900, shut);
            puppet.Part(shut ? "asleep" : "awake", 22, puppet.On("face"), Middle(c => ClearStone.Within(c, wide, colour, face))).In("Lids", shut ? 1 : 0)
                .Within(glass);
        }
        using var streak = Curve.Poly(-70, -480, 30, -480, -60, 480, -160, 480);
        puppet.Part("streak", 23, puppet.On("streak"), c => c.Move(Stone.X, Stone.Y, () => c.Fill(streak, Tone.White.Fade(.34f)))).Within(glass);
        puppet.Part("edge", 24, puppet.On("stone"), Middle(c => ClearStone.Edge(c, rim)));

        static Action<SKCanvas> Middle(Action<SKCanvas> paint) => c => c.Move(Stone.X, Stone.Y, () => paint(c), ChaostonePainter.Size);
    }

    /// <summary>How the stone appears, and how it then lives.</summary>
    static IEnumerable<RigClip> Clips(Puppet puppet)
    {
        // The stone springs up within .7, the streak crosses it from .4 on, and the eyes open at
        // .85. A key's ease governs the way to the next key.
        yield return new("02", 1,
        [
            Track("Grow", new(0, -1, RigEase.Back), new(.7f, 0, RigEase.Linear)),
            Track("Streak", new(.4f, 0, RigEase.Smooth), new(1, 1, RigEase.Linear)),
            Track("Lids", new(0, 1, RigEase.Step), new(.85f, 0, RigEase.Step)),
        ], []);
        // The streak crosses between 3 and 4.2, then stays at its far end until the loop closes,
        // so it is not seen running back. The eyes shut for .12 at 1.4, 4.9 and 5.2, the last two
        // making a double blink; further times must keep the keys in ascending order.
        yield return new("03_loop", Length,
        [
            Track("Streak", new(3, 0, RigEase.Smooth), new(4.2f, 1, RigEase.Step), new(Length, 0, RigEase.Step)),
            Track("Lids", [.. new[] { 1.4f, 4.9f, 5.2f }.SelectMany(time => new RigKey[] { new(time, 1, RigEase.Step), new(time + .12f, 0, RigEase.Step) })
                .Prepend(new(0, 0, RigEase.Step))]),
        ], []);

        RigTrack Track(string parameter, params RigKey[] keys) => new(puppet.ParameterOf(parameter), -1, default, keys);
    }
}
