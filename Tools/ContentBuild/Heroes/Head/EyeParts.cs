using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Eyes and brows: whites that clip the irises, lids that open and close, and drawn shapes for shut eyes.</summary>
sealed class EyeParts(Puppet puppet, HeroLook look, HairParts hair)
{
    /// <summary>What an eye can be besides open: asleep, laughing, squeezed with pain.</summary>
    public const float Asleep = 1, Laughing = 2, Hurt = 3;

    readonly EyeLook _eyes = look.Eyes;
    readonly float _x = 46 + look.Eyes.Apart, _y = new FaceShape(look).Eyes;
    readonly EyeShape _rest = new(look.Eyes, look.Eyes.Lids);
    readonly Iris _iris = new(look.Eyes);
    readonly SKColor _lash = look.Eyes.Dark.Mix(Tone.Ink, .52f);
    readonly Shades _skin = Shades.Skin(look.Skin);

    public void Add()
    {
        puppet.Parameter("GazeX", -1, 1);
        puppet.Parameter("GazeY", -1, 1);
        puppet.Parameter("Iris", .6f, 1.2f, 1);
        puppet.Parameter("Cheek", 0, 1);
        puppet.Parameter("BrowVeil", .9f, .9f, .9f);
        foreach (var (side, name) in new[] { (-1, "L"), (1, "R") })
        {
            puppet.Parameter("Eye" + name, 0, 1.3f, 1, blinks: true);
            puppet.Parameter("EyeShape" + name, 0, 3, steps: true);
            puppet.Parameter("Frown" + name, -1.2f, 1.2f);
            puppet.Parameter("BrowY" + name, -1.5f, 1.5f);
            Eye(side, name);
            AddBrow(side, name);
        }
    }

    void Eye(int side, string name)
    {
        var (eye, iris) = ("eye" + name, "iris" + name);
        puppet.Node(eye, "face", side * _x, _y);
        puppet.Node(iris, eye, side * _x, _y);
        HeadTurn.Eye(puppet, eye, side);
        puppet.Bend("Nod", eye, RigChannel.Y, 12);
        puppet.Bend("GazeX", iris, RigChannel.X, 7);
        puppet.Bend("Turn", iris, RigChannel.X, -2.5f);
        puppet.Bend("GazeY", iris, RigChannel.Y, 5);
        puppet.Bend("Iris", iris, RigChannel.ScaleX, (.6f, -.4f), (1, 0), (1.2f, .2f));
        puppet.Bend("Iris", iris, RigChannel.ScaleY, (.6f, -.4f), (1, 0), (1.2f, .2f));

        var white = Open(puppet.Shape("white" + name, 120, puppet.On(eye), Placed(_rest.White, side), In(side, White)));
        Lids(white, name, side, (shape, p) => shape.MoveWithin(p, _rest));
        Open(puppet.Part(iris, 121, puppet.On(iris), In(side, c => _iris.Draw(c, side)))).Within(white);
        var shadow = Open(puppet.Part("lidShadow" + name, 122, puppet.On(eye), c => Shadows(c, side), 18)).Within(white);
        Lids(shadow, name, side, (shape, p) => shape.MoveLid(p, _rest));
        Open(puppet.Part("gleam" + name, 122.5f, puppet.On(iris), In(side, c => _iris.Gleam(c, side)))).Within(white);
        Lids(Open(puppet.Part("low" + name, 123, puppet.On(eye), In(side, LowerLash), 12)), name, side, (shape, p) => shape.MoveLow(p, _rest));
        var lash = Open(puppet.Part("lash" + name, 124, puppet.On(eye), In(side, UpperLash), 6));
        Lids(lash, name, side, (shape, p) => shape.MoveLid(p, _rest));

        foreach (var (state, draw) in new (float, Action<SKCanvas>)[] { (Asleep, Sleep), (Laughing, Laugh), (Hurt, Squeeze) })
            puppet.Part($"shut{state}{name}", 124, puppet.On(eye), In(side, draw)).In("EyeShape" + name, state);
        puppet.Part("blink" + name, 124, puppet.On(eye), In(side, Sleep)).In("EyeShape" + name, 0).While("Eye" + name, -1, .12f);

        Piece Open(Piece piece) => piece.In("EyeShape" + name, 0).While("Eye" + name, .12f, 2);
    }

    void Lids(Piece piece, string name, int side, Func<EyeShape, SKPoint, SKPoint> move)
    {
        puppet.Morph(piece, "Eye" + name, (0, To(_rest with { Open = .1f })), (1, null), (1.3f, To(_rest with { Open = 1.3f })));
        puppet.Morph(piece, "Frown" + name, (-1.2f, To(_rest with { Frown = -1.2f })), (0, null), (1.2f, To(_rest with { Frown = 1.2f })));
        puppet.Morph(piece, "Cheek", (0, null), (1, To(_rest with { Smile = 1 })));

        Func<SKPoint, SKPoint> To(EyeShape shape) => p =>
        {
            var q = move(shape, new((p.X - side * _x) * side, p.Y - _y));
            return new(q.X * side + side * _x, q.Y + _y);
        };
    }

    /// <summary>Draws around the middle of an eye, x towards the ear.</summary>
    Action<SKCanvas> In(int side, Action<SKCanvas> draw) => c =>
    {
        c.Save();
        c.Translate(side * _x, _y);
        c.Scale(side, 1);
        draw(c);
        c.Restore();
    };

    SKPath Placed(SKPath path, int side) => path.Moved(SKMatrix.CreateScale(side, 1)).Moved(side * _x, _y);

    void White(SKCanvas c)
    {
        using var shape = _rest.White;
        c.Line(shape, new SKColor(0xF2, 0xEC, 0xF8), 3);
        c.Down(shape, -_rest.Top, _rest.Foot, new SKColor(0xC4, 0xB4, 0xDC), new SKColor(0xEE, 0xE8, 0xF6), new SKColor(0xFB, 0xFA, 0xFE), Tone.White);
    }

    void Shadows(SKCanvas c, int side)
    {
        In(side, LidShadow)(c);
        c.Save();
        c.ClipRect(SKRect.Create(side * _x - 34, _y - 34, 68, 60));
        hair.Shadow(c, HairParts.Falling.Thin(.8f));
        c.Restore();
    }

    /// <summary>A lid stands out from the eye: its shadow has an edge.</summary>
    void LidShadow(SKCanvas c)
    {
        var lid = _rest.Lid;
        foreach (var (deep, thin) in new[] { (5.5f, .24f), (9, .26f) })
        {
            SKPoint[] low = [.. Along(lid, 0, 1).Select((p, i) => new SKPoint(p.X, p.Y + deep * MathF.Sin(MathF.PI * (.12f + .7f * i / Steps))))];
            using var band = Ring([new(lid[0].X - 6, -40), new(lid[4].X + 6, -40), .. low.Reverse()]);
            c.Fill(band, new SKColor(0x3C, 0x24, 0x70).Fade(thin));
        }
    }

    /// <summary>Thin at the nose, heavy outside, and run out in a wing; above it the fold of the lid.</summary>
    void UpperLash(SKCanvas c)
    {
        var (lid, warm) = (_rest.Lid, _skin.Line.Mix(new SKColor(0x8A, 0x2A, 0x3A), .5f));
        var (thick, wing) = (7.2f * _eyes.Lash, Wing);
        Fold(c, lid, thick);
        SKPoint[] under = [.. Along(lid, 0, 1)], above = [.. under.Select((p, i) => p + Outwards(lid, p.X).Times(thick * Weight((float)i / Steps)))];
        var hook = new SKPoint(lid[4].X - 3.5f, lid[4].Y + 5.5f * _eyes.Lash);
        var tip = lid[4] + wing;
        using var line = Ring([.. above, Curve.Mix(above[^1], tip, .55f) + new SKPoint(0, 1.2f), tip, Curve.Mix(hook, tip, .35f) + new SKPoint(0, -.8f), hook, .. under.Reverse()]);
        c.Fill(line, new SKPoint(lid[0].X, 0), new SKPoint(tip.X, 0), warm, _lash.Mix(warm, .2f), _lash, _lash, _lash, _lash.Mix(warm, .2f));
        foreach (var (from, x, y) in Lashes())
        {
            var root = EyeShape.At(lid, from);
            using var lash = Ribbon.Stroke($"{from - 7},{EyeShape.At(lid, from - 7) - 1} {from + x * .55f},{root - 3 + y * .35f} {from + x},{root + y}", 5.2f, .3f, .02f);
            c.Fill(lash, _lash);
        }
    }

    static float Weight(float t) => .10f + .90f * MathF.Pow(MathF.Sin(MathF.Min(1, t / .80f) * MathF.PI / 2), 1.5f) - .28f * MathF.Max(0, (t - .80f) / .2f);

    void Fold(SKCanvas c, SKPoint[] lid, float thick)
    {
        var isHeavy = _eyes.Lids < .86f || _eyes.Kind == EyeKind.Sleepy;
        var (high, from) = (thick * .8f + (isHeavy ? 6.5f : 4.5f), isHeavy ? .08f : .30f);
        SKPoint[] fold = [.. Along(lid, from, .97f).Select((p, i) => p + Outwards(lid, p.X).Times(high * (.72f + .28f * MathF.Sin(MathF.PI * i / Steps))))];
        if (isHeavy)
        {
            using var skin = Ring([.. fold, .. Along(lid, from, .97f).Reverse()]);
            c.Fill(skin, _skin.Shade.Thin(.55f));
        }
        using var crease = new Ribbon([.. fold.Where((_, i) => i % 4 == 0)], t => 1.05f * MathF.Sin(MathF.PI * MathF.Min(1, .08f + t * .9f))).Outline;
        c.Fill(crease, _skin.Line.Thin(.7f));
    }

    const int Steps = 24;

    static IEnumerable<SKPoint> Along(SKPoint[] lid, float from, float to) => Enumerable.Range(0, Steps + 1).Select(i =>
    {
        var x = lid[0].X + (lid[4].X - lid[0].X) * (from + (to - from) * i / Steps);
        return new SKPoint(x, EyeShape.At(lid, x));
    });

    static SKPoint Outwards(SKPoint[] lid, float x)
    {
        var slope = Math.Clamp((EyeShape.At(lid, x + 1.5f) - EyeShape.At(lid, x - 1.5f)) / 3, -1, 1);
        return new SKPoint(slope, -1).Unit();
    }

    static SKPath Ring(SKPoint[] points)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(points, true);
        return builder.Detach();
    }

    /// <summary>Where the line of the upper lid runs out, from its corner.</summary>
    SKPoint Wing => _eyes.Wing switch
    {
        WingKind.Flick => new(9, -8),
        WingKind.Long => new(14, -5),
        WingKind.Low => new(9.5f, 4.5f),
        WingKind.Fan => new(9, -3),
        _ => new(4.5f, .5f),
    };

    /// <summary>Single lashes that stand off, by their root and where they end.</summary>
    (float From, float X, float Y)[] Lashes() => _eyes.Wing switch
    {
        WingKind.Fan => [(20, 14, -13), (12, 12, -15)],
        WingKind.Flick => [(17, 14, -12)],
        WingKind.Low => [(19, 15, -3)],
        WingKind.Long => [(19, 16, -11)],
        _ => [],
    };

    /// <summary>Thin, and broken in the middle.</summary>
    void LowerLash(SKCanvas c)
    {
        var (l, isLong) = (_rest.Low, _eyes.Lash >= .9f);
        using var line = Ribbon.Stroke(
            $"{l[4].X - 2},{EyeShape.At(l, l[4].X - 2) + 1} {l[3].X + 2},{EyeShape.At(l, l[3].X + 2) + .8f} {l[2].X + 7},{EyeShape.At(l, l[2].X + 7) + .8f}",
            isLong ? 2.6f : 2.2f, .3f, .02f);
        c.Fill(line, _lash.Mix(_skin.Line, .45f));
        using var rim = Ribbon.Stroke(
            $"{l[2].X - 3},{l[2].Y + .8f} {l[1].X + 2},{EyeShape.At(l, l[1].X + 2) + .9f} {l[0].X + 3},{EyeShape.At(l, l[0].X + 3) + .9f}", 1.5f, .4f, .05f);
        c.Fill(rim, _skin.Line.Thin(.5f));
        if (!isLong || _eyes.Kind is EyeKind.Round or EyeKind.Cat) return;
        using var lash = Ribbon.Stroke($"{l[3].X},{l[3].Y} {l[3].X + 4},{l[3].Y + 3} {l[3].X + 8},{l[3].Y + 4}", 2.2f, .25f, .02f);
        c.Fill(lash, _lash.Mix(_skin.Line, .3f));
    }

    void Sleep(SKCanvas c) => Arc(c, 2, [new(-24, 5), new(-12, 13), new(2, 15.5f), new(16, 12), new(27, 3)], ["19,12 26,15 30,20", "25,6 32,8 37,11"]);

    void Laugh(SKCanvas c) => Arc(c, 0, [new(-24, 12), new(-13, -1), new(1, -6.5f), new(15, -2), new(26, 10)], ["21,4 29,3 34,-1", "16,-1 24,-5 28,-10"]);

    /// <summary>A shut eye leans as the open one does.</summary>
    void Arc(SKCanvas c, float drop, SKPoint[] line, string[] tips)
    {
        var lean = Math.Clamp((_rest.Outer.Y - _rest.Inner.Y + 9) / 55, -.28f, .28f);
        using var arc = new Ribbon(Array.ConvertAll(line, Place),
            Ribbon.Widths([.. new[] { .8f, 2.8f, 3.7f, 3.8f, .7f }.Select(w => w * (.6f + .4f * _eyes.Lash))])).Outline;
        c.Fill(arc, _lash);
        if (_eyes.Lash < .9f) return;
        foreach (var tip in tips)
        {
            using var hair = new Ribbon([.. Curve.Points(tip).Select(Place)], t => 2.2f * (1 - t)).Outline;
            c.Fill(hair, _lash);
        }

        SKPoint Place(SKPoint p) => new(p.X * _eyes.Wide, p.Y + drop + p.X * lean);
    }

    void Squeeze(SKCanvas c)
    {
        foreach (var end in new[] { -11f, 21 })
        {
            using var line = new Ribbon([new(25, end), new(6, (end + 5) / 2), new(-16, 5)], Ribbon.Widths(1, 3.3f, 2.5f)).Outline;
            c.Fill(line, _lash);
        }
    }

    void AddBrow(int side, string name)
    {
        // the flatter the eye, the closer its brow
        var (node, y) = ("brow" + name, _y - 53 + .55f * (27 - _rest.Top));
        puppet.Node(node, "face", side * _x, y);
        HeadTurn.Eye(puppet, node, side);
        puppet.Bend("Nod", node, RigChannel.Y, 13);
        puppet.Bend("BrowY" + name, node, RigChannel.Y, -9);
        puppet.Bend("Eye" + name, node, RigChannel.Y, (0, 3), (1, 0));
        puppet.Bend("Frown" + name, node, RigChannel.Angle, side * -15);
        puppet.Bend("Frown" + name, node, RigChannel.Y, 3);
        var brow = puppet.Part(node, 118, puppet.On(node), c => c.Move(side * _x, y, () => Brow.Draw(c, look, side), mirror: side < 0));
        puppet.Again(brow, "browVeil" + name, 160).FadesBy("BrowVeil");
    }
}
