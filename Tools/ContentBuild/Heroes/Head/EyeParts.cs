using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>An eye and its brow: a white that clips the iris, lids that open and close, and drawn shapes for a shut eye.</summary>
/// <param name="name">L or R, of the picture</param>
sealed class EyeParts(Puppet puppet, HeroLook look, HairParts hair, int side, string name)
{
    /// <summary>What an eye can be besides open: asleep, laughing, squeezed with pain.</summary>
    public const float Asleep = 1, Laughing = 2, Hurt = 3;

    /// <summary>The shadow of hair is rosy on skin, but not on an eye.</summary>
    static readonly SKColor Dusk = new SKColor(0x34, 0x24, 0x78).Thin(.30f);

    readonly float _x = side * (46 + look.Eyes.Apart), _y = new FaceShape(look).Eyes;
    readonly EyeShape _rest = new(look.Eyes, Own(look.Eyes, side).Lids);
    readonly Iris _iris = new(look.Eyes);
    readonly Lashes _lashes = new(Own(look.Eyes, side), Shades.Skin(look.Skin));
    readonly ShutEye _shut = new(look.Eyes);

    /// <summary>Who is sleepy has one eye further shut than the other.</summary>
    static EyeLook Own(EyeLook eyes, int side) => side < 0 && eyes.Kind == EyeKind.Sleepy ? eyes with { Lids = eyes.Lids * .84f } : eyes;

    /// <summary>By what share the eye is narrower in a face that looks straight at us, so that skin is left between it and the ear.</summary>
    float Thin
    {
        get
        {
            var shape = new FaceShape(look);
            var room = MathF.Min(shape.Ear + HeadTurn.EarFront - 15, shape.Wide(shape.Eyes) - HeadTurn.Strip);
            return MathF.Max(0, (MathF.Abs(_x) + Tip.X - room) / (HeadTurn.Closer + Tip.X));
        }
    }

    /// <summary>Where the lashes end, from the middle of the eye.</summary>
    SKPoint Tip => _rest.Outer + _lashes.Wing.Times(.6f);

    SKPoint[] Ends => [_rest.Outer + _lashes.Wing, _rest.Outer, _rest.Low[3]];

    /// <summary>Whether a part of a head is what looks at us.</summary>
    public static bool Looks(string part) => new[] { "white", "iris", "gleam" }.Any(part.StartsWith);

    public static void AddParameters(Puppet puppet)
    {
        puppet.Parameter("GazeX", -1, 1);
        puppet.Parameter("GazeY", -1, 1);
        puppet.Parameter("Iris", .6f, 1.2f, 1);
        puppet.Parameter("Rubs", 0, 1, steps: true);
    }

    public void Add()
    {
        puppet.Parameter("Eye" + name, 0, 1.3f, 1, blinks: true);
        puppet.Parameter("EyeShape" + name, 0, 3, steps: true);
        puppet.Parameter("Frown" + name, -1.2f, 1.2f);
        puppet.Parameter("BrowY" + name, -1.5f, 1.5f);
        puppet.Parameter("Cheek" + name, 0, 1);
        AddEye();
        AddBrow();
    }

    void AddEye()
    {
        var (eye, iris) = ("eye" + name, "iris" + name);
        puppet.Node(eye, "face", _x, _y);
        puppet.Node(iris, eye, _x, _y);
        HeadTurn.Eye(puppet, eye, side, look, MathF.Abs(_x), Ends, Thin);
        puppet.Bend("Nod", eye, RigChannel.Y, 12);
        puppet.Bend("GazeX", iris, RigChannel.X, 7);
        puppet.Bend("Turn", iris, RigChannel.X, -2.5f);
        puppet.Bend("GazeY", iris, RigChannel.Y, 5);
        puppet.Bend("Iris", iris, RigChannel.ScaleX, (.6f, -.4f), (1, 0), (1.2f, .2f));
        puppet.Bend("Iris", iris, RigChannel.ScaleY, (.6f, -.4f), (1, 0), (1.2f, .2f));

        var white = Open(puppet.Shape("white" + name, 120, puppet.On(eye), Placed(_rest.White), In(White)));
        Lids(white, (shape, p) => shape.MoveWithin(p, _rest));
        Open(puppet.Part(iris, 121, puppet.On(iris), In(_iris.Draw))).Within(white);
        var shadow = Open(puppet.Part("lidShadow" + name, 122, puppet.On(eye), Shadows, 18)).Within(white);
        Lids(shadow, (shape, p) => shape.MoveLid(p, _rest));
        Open(puppet.Part("gleam" + name, 122.5f, puppet.On(iris), In(c => _iris.Gleam(c, side)))).Within(white);
        Lids(Open(puppet.Part("low" + name, 123, puppet.On(eye), In(_lashes.Lower), 12)), (shape, p) => shape.MoveLow(p, _rest));
        var lash = Open(puppet.Part("lash" + name, 124, puppet.On(eye), In(_lashes.Upper), 6));
        Lids(lash, (shape, p) => shape.MoveLid(p, _rest));

        foreach (var (state, draw) in new (float, Action<SKCanvas>)[] { (Asleep, _shut.Sleep), (Laughing, _shut.Laugh), (Hurt, _shut.Squeeze) })
            puppet.Part($"shut{state}{name}", 124, puppet.On(eye), In(draw)).In("EyeShape" + name, state);
        if (side > 0)
            puppet.Part("winkFold", 123.5f, puppet.On(eye), In(c => _shut.Lifted(c, Shades.Skin(look.Skin).Line))).In("EyeShapeR", Laughing).In("EyeShapeL", 0);
        var blink = Unrubbed(puppet.Part("blink" + name, 124, puppet.On(eye), In(_shut.Sleep)).In("EyeShape" + name, 0).While("Eye" + name, -1, .12f));
        if (side > 0) puppet.Again(blink, "rubbed", 124).In("Rubs", 1);

        Piece Open(Piece piece) => Unrubbed(piece.In("EyeShape" + name, 0).While("Eye" + name, .12f, 2));
        // under the right fist it stays shut, whatever the face does
        Piece Unrubbed(Piece piece) => side > 0 ? piece.In("Rubs", 0) : piece;
    }

    void Lids(Piece piece, Func<EyeShape, SKPoint, SKPoint> move)
    {
        puppet.Morph(piece, "Eye" + name, (0, To(_rest with { Open = .1f })), (1, null), (1.3f, To(_rest with { Open = 1.2f })));
        puppet.Morph(piece, "Frown" + name, (-1.2f, To(_rest with { Frown = -1.2f })), (0, null), (1.2f, To(_rest with { Frown = 1.2f })));
        puppet.Morph(piece, "Cheek" + name, (0, null), (1, To(_rest with { Smile = 1 })));

        Func<SKPoint, SKPoint> To(EyeShape shape) => p =>
        {
            var q = move(shape, new((p.X - _x) * side, p.Y - _y));
            return new(q.X * side + _x, q.Y + _y);
        };
    }

    /// <summary>Draws around the middle of an eye, x towards the ear.</summary>
    Action<SKCanvas> In(Action<SKCanvas> draw) => c =>
    {
        c.Save();
        c.Translate(_x, _y);
        c.Scale(side, 1);
        draw(c);
        c.Restore();
    };

    SKPath Placed(SKPath path) => path.Moved(SKMatrix.CreateScale(side, 1)).Moved(_x, _y);

    void White(SKCanvas c)
    {
        using var shape = _rest.White;
        c.Line(shape, new SKColor(0xF2, 0xEC, 0xF8), 1.6f);
        c.Down(shape, -_rest.Top, _rest.Foot, new SKColor(0x9C, 0x88, 0xC4), new SKColor(0xDC, 0xD2, 0xEE), new SKColor(0xFA, 0xF8, 0xFE), Tone.White);
    }

    void Shadows(SKCanvas c)
    {
        In(_lashes.Shadow)(c);
        c.Save();
        c.ClipRect(SKRect.Create(_x - 34, _y - 34, 68, 60));
        using var shadow = hair.Shadow();
        c.Fill(shadow, Dusk);
        c.Restore();
    }

    void AddBrow()
    {
        // the flatter the eye, the closer its brow
        var (node, y) = ("brow" + name, _y - 53 + .55f * (27 - _rest.Top));
        puppet.Node(node, "face", _x, y);
        HeadTurn.Eye(puppet, node, side, look, MathF.Abs(_x), Ends, Thin);
        puppet.Bend("Nod", node, RigChannel.Y, 13);
        puppet.Bend("BrowY" + name, node, RigChannel.Y, -9);
        puppet.Bend("Eye" + name, node, RigChannel.Y, (0, 3), (1, 0));
        puppet.Bend("Frown" + name, node, RigChannel.Angle, side * -15);
        puppet.Bend("Frown" + name, node, RigChannel.Y, 3);
        look.BrowColor.ToHsl(out _, out _, out var dark);
        // in the light of a scene they would be as bright as the hair, but gray ones stay gray
        var color = dark < 50 ? look.BrowColor.Mix(Tone.Ink, .35f) : look.BrowColor;
        puppet.Part(node, 131, puppet.On(node), c =>
        {
            Brows(c, color);
            if (side < 0 && look.Marks.HasFlag(Mark.Scar)) c.Move(_x, y, () => Brow.Scar(c), mirror: true);
        });
        // moods are read from them, so that no hair hides one but a fringe that was cut straight over both, and hair so dark that it would be a smudge there
        look.Hair.Color.ToHsl(out _, out _, out var around);
        if (around - dark > 18 && !look.Hair.Of(HairLayer.Fringe).Any(static one => one.End == LockEnd.Blunt))
            puppet.Part(node + "Through", 160, puppet.On(node), c => Brows(c, Shades.Hair(look.Hair.Color).Shade.Mix(color, .9f).Thin(.9f)));

        void Brows(SKCanvas c, SKColor shown) => c.Move(_x, y, () => Brow.Draw(c, look, side, shown), mirror: side < 0);
    }
}
