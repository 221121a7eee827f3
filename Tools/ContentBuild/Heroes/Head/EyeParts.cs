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

    void LidShadow(SKCanvas c)
    {
        var u = _rest.Lid;
        foreach (var deep in new[] { 6.5f, 9.5f, 12.5f })
        {
            using var band =
                Curve.Closed(
                    $"{u[0].X - 6},{u[0].Y - 20}! {u[2].X},{u[2].Y - 20}! {u[4].X + 6},{u[4].Y - 20}! {u[4].X + 3},{u[4].Y + deep - 2} "
                        + $"{u[3].X},{u[3].Y + deep} {u[2].X},{u[2].Y + deep} {u[1].X},{u[1].Y + deep - 2} {u[0].X - 3},{u[0].Y + 2}");
            c.Fill(band, new SKColor(0x4E, 0x2C, 0x7A).Fade(.115f));
        }
    }

    /// <summary>A line that swells outwards and runs out in a wing, with a fold of skin above it.</summary>
    void UpperLash(SKCanvas c)
    {
        var (u, isLong, warm) = (_rest.Lid, _eyes.Lash >= .9f, _skin.Line.Mix(new SKColor(0x8A, 0x2A, 0x3A), .5f));
        var thick = (isLong ? 5.8f : 5.4f) * _eyes.Lash;
        using var crease = Ribbon.Stroke($"{u[1].X + 5},{u[1].Y - 8.5f} {u[2].X + 3},{u[2].Y - 9.5f} {u[3].X + 2},{u[3].Y - 9.5f} {u[4].X - 1},{u[4].Y - 11}",
            1.8f, .6f);
        c.Fill(crease, _skin.Line.Thin(.55f));
        var (wing, droops) = (Wing(isLong), _eyes.Kind is EyeKind.Drooping or EyeKind.Sleepy);
        // the line leaves the lid before its corner
        SKPoint[] run = [new(u[0].X - .5f, u[0].Y + 1), new(u[1].X - .3f, u[1].Y), new(u[2].X, u[2].Y - 1), new(u[3].X + .4f, u[3].Y - .6f), wing];
        using var line = new Ribbon(run, Ribbon.Widths(.35f, thick * .36f, thick * .78f, thick, .15f)).Outline;
        c.Fill(line, new SKPoint(u[0].X - 4, 0), new SKPoint(wing.X, 0), warm, _lash.Mix(warm, .25f), _lash, _lash, _lash, _lash.Mix(warm, .3f));
        // between the two it is as dark, and a little way down behind the corner
        var (fall, above, end) = (!isLong ? 5 : droops ? 4 : 10, EyeShape.At(u, u[3].X + 2), Curve.Mix(u[4], wing, .5f));
        using var corner = Curve.Closed(
            $"{u[3].X + 2},{above - 2}! {end.X},{end.Y}! {u[4].X + .5f},{u[4].Y + fall * .45f} "
                + $"{u[4].X - 3.5f},{u[4].Y + fall}! {u[4].X - 3.5f},{u[4].Y + 1.5f}");
        c.Fill(corner, _lash);
        if (!isLong) return;
        foreach (var (from, x, y) in Lashes())
        {
            var (root, tip) = (EyeShape.At(u, from), new SKPoint(u[4].X + x, EyeShape.At(u, from) + y));
            using var lash = Ribbon.Stroke(
                $"{from - 9},{EyeShape.At(u, from - 9)} {from + (tip.X - from) * .55f},{root - 3 + y * .25f} {tip.X},{tip.Y}", 6.4f, .3f, .02f);
            c.Fill(lash, _lash);
        }
    }

    /// <summary>Where the line of the upper lid runs out.</summary>
    SKPoint Wing(bool isLong)
    {
        var (x, y) = _eyes.Kind switch
        {
            EyeKind.Drooping or EyeKind.Sleepy => (9f, 5f),
            EyeKind.Cat or EyeKind.Sharp => (10, -9),
            EyeKind.Almond or EyeKind.Straight => (10, -5),
            _ => (8f, 0),
        };
        var length = isLong ? 1 : .5f;
        return new(_rest.Outer.X + x * length, _rest.Outer.Y + y * length);
    }

    (float From, float X, float Y)[] Lashes() => _eyes.Kind switch
    {
        EyeKind.Round => [(15, 6, -8)],
        EyeKind.Drooping or EyeKind.Sleepy => [(16, 5, 0)],
        EyeKind.Cat => [(15, 5, -9)],
        _ => [(16, 6, -7)],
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
