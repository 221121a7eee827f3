using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

enum NoseKind { Button, Straight, Sharp, Broad, Snub }

/// <summary>Ears, face, blush, nose and mouth. Everything hangs on the node "face" and slides by its depth when the head turns.</summary>
sealed class FaceParts(Puppet puppet, HeroLook look, HairParts hair, int lamp)
{
    /// <summary>Their depth; nearly all of a head lies before them.</summary>
    public const float Ears = 100;

    /// <summary>The shade of the hair, and that on the side of a face that is turned away from the light.</summary>
    public const string Side = "side";

    /// <summary>Skin lets light through where shade begins.</summary>
    static readonly SKColor Glow = new(0xFF, 0x6E, 0x5A);

    readonly Shades _skin = Shades.Skin(look.Skin);

    readonly FaceShape _shape = new(look);

    /// <summary>Where cheeks redden: below the eyes, however large they are.</summary>
    readonly float _cheek = new FaceShape(look).Eyes + MathF.Max(29, new EyeShape(look.Eyes).Foot + 5);

    bool IsDark => Dark(look.Skin);

    static bool Dark(SKColor skin)
    {
        skin.ToHsl(out _, out _, out var fair);
        return fair < 78;
    }

    /// <summary>Skin that faces the lamp.</summary>
    public static SKColor Lit(SKColor skin) => skin.Mix(Dark(skin) ? new(0xFF, 0xC0, 0x80) : new(0xFF, 0xF4, 0xE8), .7f);

    /// <summary>Warm, but a step deeper than a blush, or it would read as paint on the skin.</summary>
    SKColor Fallen => look.Skin.Times(IsDark ? new(0xB0, 0x80, 0x88) : new(0xDE, 0xA0, 0xB2));

    /// <summary>Skin glows along the edge of a shadow.</summary>
    SKColor Ember => look.Skin.Times(IsDark ? new(0xEE, 0xC0, 0xA6) : new(0xFF, 0xC4, 0xB0));

    public void Add()
    {
        foreach (var (side, name) in new[] { (-1, "earL"), (1, "earR") })
        {
            puppet.Node(name, "head", side * _shape.Ear, 22);
            HeadTurn.Ear(puppet, name, side);
            puppet.Bend("Nod", name, RigChannel.Y, -7);
            puppet.Part(name, Ears, puppet.On(name), c => Ear(c, side, _skin.Base));
            // the cheek runs into an ear that is not turned away
            Near(puppet.Part(name + "Near", 116, puppet.On(name), c => Ear(c, side, _skin.Base)));
            if (side != lamp) Near(puppet.Part(Side, 116.5f, puppet.On(name), c => Ear(c, side, Fallen)));

            void Near(Piece ear) => ear.While("Turn", side < 0 ? -.12f : -2, side < 0 ? 2 : .12f);
        }
        HeadTurn.OfEdge(puppet, "edge");
        var edge = puppet.Part("edgeL", 109.5f, puppet.On("edge"), Edge, 6).While("Turn", -2, -.2f);
        foreach (var skin in (Piece[])
        [
            edge, puppet.Again(edge, "edgeR", 109.5f).While("Turn", .2f, 2),
            puppet.Part("face", 110, puppet.On("face"), Face, 9), puppet.Part(Side, 111, puppet.On("face"), Shadows, 9),
            .. look.Marks.HasFlag(Mark.Beard) ? [Tuft()] : Array.Empty<Piece>(),
        ])
            puppet.Morph(skin, "MouthOpen", (0, null), (1, p => new(p.X, p.Y + FaceShape.Sinks * Math.Clamp((p.Y - 62) / 34, 0, 1))));
        puppet.Parameter("Blush", 0, 1, .45f);
        puppet.Parameter("Shy", 0, 1);
        puppet.Node("cheeks", "face", 0, 52);
        puppet.Part("blush", 112, puppet.On("cheeks"), Blushing).FadesBy("Blush");
        puppet.Part("shy", 113, puppet.On("cheeks"), ShyLines).FadesBy("Shy");
        puppet.Node("nose", "face", 0, 56);
        HeadTurn.OfNose(puppet, "nose");
        puppet.Bend("Nod", "nose", RigChannel.Y, 15);
        puppet.Part("nose", 126, puppet.On("nose"), Nose);
        puppet.Node("mouth", "face", 0, _shape.Mouth);
        HeadTurn.OfMouth(puppet, "mouth", look);
        puppet.Bend("Nod", "mouth", RigChannel.Y, 10);
        puppet.Parameter("MouthWidth", 0, 1);
        puppet.Bend("MouthWidth", "mouth", RigChannel.ScaleX, (0, 0), (.2f, -.2f), (1, .14f));
        new Mouths(puppet, look, _shape.Smile, _shape.Chin - _shape.Mouth).Add(0, _shape.Mouth);
    }

    void Ear(SKCanvas c, int side, SKColor skin) => c.Move(side * _shape.Ear, 22, () =>
    {
        const string rim = "-7,-13 -2,-21 6,-23 12,-16 11,-3 6,7 2,17 -5,21 -10,16";
        using var ear = Curve.Closed($"{rim}! -12,4");
        // towards the cheek it has no edge
        c.Stroke($"{rim}", 4.4f, _skin.Line);
        c.Fill(ear, skin);
        c.Inside(ear, () =>
        {
            c.Spot(6, -14, 16, 18, Rosy);
            // the rim is rolled in, and throws its shadow into the hollow
            using var bowl = Curve.Closed($"-6,-7! -2,-15 5,-17.5 8,-12 7,-4 3,4 -1,10 -5,10! -2.5,4 -5,0 -3,-4");
            c.Fill(bowl, Fallen);
            using var deep = Curve.Closed($"-5,-6! -1,-11 3,-10 2.5,-3 -.5,5 -3.5,8! -1,3 -3.5,0");
            c.Fill(deep, Fallen.Mix(_skin.Line, .45f));
        });
        c.Stroke($"-7,-8 -2,-15.5 5,-17.5 8,-12 7,-4 3.5,3", 2.2f, _skin.Line);
    }, mirror: side < 0);

    /// <summary>The outline of the cheek that turns away; that of the face grows narrow with it. So does its soft border, which is crisp then.</summary>
    void Edge(SKCanvas c)
    {
        using var shape = _shape.Outline;
        // no net is needed where the face covers it
        using var covered = shape.Moved(SKMatrix.CreateScale(.8f, .8f, 0, -20));
        c.Save();
        c.ClipPath(covered, SKClipOperation.Difference);
        c.Soft(shape, _skin.Line, .9f);
        c.Restore();
    }

    /// <summary>Skin is nearly flat, so that eyes and mouth speak: only the hair throws a shadow with an edge.</summary>
    void Face(SKCanvas c)
    {
        using var shape = _shape.Outline;
        // heavier below the chin
        using (var low = shape.Moved(.4f, 1.7f)) c.Line(low, _skin.Line, 2.2f);
        c.Rim(shape, _skin.Line, 1.5f);
        // the lit side is the warmest, and towards the far cheek and the chin it deepens
        c.Fill(shape, new SKPoint(60 * lamp, -30), new SKPoint(-70 * lamp, 100), _skin.Base, _skin.Base, _skin.Base.Mix(_skin.Shade, .4f));
        c.Inside(shape, () =>
        {
            c.Spot(22 * lamp, 40, 74, 62, Lit(_skin.Base).Thin(.75f), .1f);
            // round the eyes, where the skin is thin
            foreach (var side in new[] { -1, 1 }) c.Spot(side * 50, _shape.Eyes - 16, 40, 26, Glow.Thin(.08f), .3f);
            if (_shape.IsGrown) Bones(c);
        });
    }

    void Shadows(SKCanvas c)
    {
        using var shape = _shape.Outline;
        using var side = _shape.Side;
        using var fallen = hair.Shadow();
        c.Inside(shape, () =>
        {
            c.Soft(fallen, Ember.Thin(.8f), 3);
            // hair colours the light that comes through it
            c.Soft(fallen, Fallen.Mix(look.Hair.Color, .05f), 1.2f);
            // one shadow with that of the hair
            c.ClipPath(fallen, SKClipOperation.Difference, true);
            c.Move(0, 0, () =>
            {
                c.Soft(side, Ember.Thin(.8f), 7);
                c.Soft(side, Fallen, 3);
            }, mirror: lamp > 0);
        });
    }

    /// <summary>In a grown face the eyes lie deep under the brows.</summary>
    void Bones(SKCanvas c)
    {
        var (e, shade) = (_shape.Eyes, _skin.Shade.Thin(.26f));
        foreach (var side in new[] { -1, 1 })
        {
            using var socket = Curve.Closed($@"{side * 6},{e + 10}! {side * 9},{e - 8} {side * 17},{e - 26}! {side * 42},{e - 27}!
                {side * 26},{e - 16} {side * 14},{e + 2}");
            c.Soft(socket, shade, 3);
        }
    }

    /// <summary>Of nose and ears, through which light shines.</summary>
    SKColor Rosy => IsDark ? new SKColor(0xE2, 0x4A, 0x30).Thin(.34f) : new SKColor(0xFF, 0x6A, 0x5C).Thin(.36f);

    void Blushing(SKCanvas c)
    {
        using var shape = _shape.Outline;
        c.Inside(shape, () => Blush(c));
    }

    void Blush(SKCanvas c)
    {
        // on dark skin it is deeper than the skin, not paler
        var rose = IsDark ? new SKColor(0xE2, 0x4A, 0x40).Thin(.40f) : new SKColor(0xFF, 0x72, 0x80).Thin(.60f);
        using var shine = Curve.Oval(0, 0, 7, 2.2f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Spot(side * 55, _cheek, 22, 11, rose);
            if (side == lamp) c.Move(side * 62, _cheek - 7, () => c.Fill(shine, Tone.White.Thin(IsDark ? .4f : .75f)), turn: side * -14);
            if (!_shape.IsYoung) continue;
            for (var i = -1; i <= 1; i++)
            {
                using var line = Ribbon.Stroke($"{side * 60 + i * 7 + 2.4f},{_cheek - 3} {side * 60 + i * 7 - 2.4f},{_cheek + 4}", 1.7f);
                c.Fill(line, rose.Thin(.8f));
            }
        }
    }

    /// <summary>When the head turns, the beard stays under the middle of the lip.</summary>
    Piece Tuft()
    {
        const float back = 16;
        var tuft = puppet.Part("beard", 113, puppet.On("face"), Beard, 9);
        puppet.Morph(tuft, "Turn", (-HeadTurn.Most, static p => new(p.X + back, p.Y)), (0, null), (HeadTurn.Most, static p => new(p.X - back, p.Y)));
        return tuft;
    }

    /// <summary>A tuft on the chin, which leaves the lower lip free.</summary>
    void Beard(SKCanvas c)
    {
        var chin = _shape.Chin;
        using var tuft = Curve.Closed($@"-13,{chin - 9}! -6,{chin - 12.5f} 0,{chin - 13.5f} 6,{chin - 12.5f} 13,{chin - 9}! 11,{chin - 1} 4,{chin + 4}!
            0,{chin + 6}! -5,{chin + 3} -11,{chin - 1}");
        c.Soft(tuft, look.BrowColor.Thin(.35f), 3);
        c.Fill(tuft, look.BrowColor);
        // hairs that run together in the point, some of them beyond the edge
        for (var i = -3; i <= 3; i++)
        {
            var (x, pale) = (i * 3.6f, look.BrowColor.Mix(_skin.Base, i % 2 == 0 ? .16f : .08f));
            c.Stroke($"{x},{chin - 11 + MathF.Abs(i)} {x * .9f},{chin - 3} {x * .45f},{chin + 5}", 1.7f, pale);
            c.Stroke($"{x * .8f},{chin + 1} {x * .62f},{chin + 5} {x * .5f + 1},{chin + 9 - MathF.Abs(i)}", 1.8f, look.BrowColor);
        }
    }

    void ShyLines(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
            for (var i = -1; i <= 1; i++)
            {
                using var line = Ribbon.Stroke($"{side * 59 + i * 9 + 3},{_cheek - 6} {side * 59 + i * 9 - 3},{_cheek + 4}", 2.6f);
                c.Fill(line, new SKColor(0xE8, 0x41, 0x5F).Thin(.6f));
            }
    }

    /// <summary>A crisp shade on the side away from the light and below the tip; how high and wide it is makes the difference.</summary>
    void Nose(SKCanvas c)
    {
        var y = _shape.Nose;
        c.Spot(0, y - 3, 13, 9, Rosy);
        var (high, wide, under) = look.Nose switch
        {
            NoseKind.Button => (9f, 5.6f, 2.2f),
            NoseKind.Straight => (18f, 7f, 2.2f),
            NoseKind.Sharp => (21f, 8.2f, 1.8f),
            NoseKind.Broad => (17f, 12.5f, 3.2f),
            _ => (14f, 8.6f, 3.6f),
        };
        if (_shape.IsGrown)
        {
            (high, wide) = (high * 1.2f, wide * 1.25f);
            // the side without light, down to the wing
            var root = y - (y - _shape.Eyes) * .5f;
            using var side = Curve.Closed($@"2.5,{root}! 4.4,{(root + y) / 2} {wide * .95f},{y - 6} {wide},{y - 1.5f}!
                {wide * .3f},{y - 5} 1.6,{(root + y) / 2}");
            c.Fill(side, new SKPoint(0, root), new SKPoint(0, y - 6), _skin.Shade.WithAlpha(0), _skin.Shade);
            // a sharp ridge has an edge, where glasses do not cover it
            if (look.Nose == NoseKind.Sharp && !look.Marks.HasFlag(Mark.Glasses))
                c.Stroke($"4.6,{root - 10} 2.6,{root} 2.4,{root + 10} 3.6,{y - high}", 1.7f, _skin.Shade.Mix(_skin.Line, .08f), .05f, .05f);
        }
        using (var shade = Curve.Closed($@"{wide * .12f},{y - high}! {wide * .48f},{y - high * .42f} {wide},{y - 1.6f}! {wide * .45f},{y + under}
            {-wide * .42f},{y + under * .3f}! {wide * .1f},{y - 2.6f}"))
            c.Fill(shade, new SKPoint(0, y - high), new SKPoint(0, y - high * .4f), _skin.Shade.Thin(.5f), _skin.Shade.Mix(_skin.Line, .10f));
        // and what the tip throws on the lip
        using (var fallen = Curve.Closed($@"{-wide * .5f},{y + under * .4f}! {wide * .3f},{y + under * .9f} {wide * 1.05f},{y - 1.5f}!
            {wide * .85f},{y + under + 2} {wide * .2f},{y + under + 3}"))
            c.Fill(fallen, Fallen);
        var line = _skin.Shade.Mix(_skin.Line, .66f);
        if (look.Nose == NoseKind.Broad) c.Stroke($"{-wide * .8f},{y - 2} {-wide * .2f},{y + 1.2f} {wide * .5f},{y + under * .8f} {wide},{y - 2}", 2.1f, line);
        else c.Stroke($"{-wide * .3f},{y + under * .3f} {wide * .35f},{y + under} {wide * .95f},{y - 1.4f}", 1.9f, line);
        // a round tip shines, of another nose its ridge
        if (look.Nose is NoseKind.Straight or NoseKind.Sharp)
        {
            c.Stroke($"-1.8,{y - high * .95f} -1.8,{y - high * .6f} {-wide * .26f},{y - 5}", 2.8f, Tone.White.Thin(.7f), .7f);
            return;
        }
        using var light = Curve.Oval(-wide * .2f, y - 6.4f, 1.3f + wide * .08f, 2.1f);
        // on dark skin white would look like a stud
        c.Fill(light, IsDark ? _skin.Light.Thin(.6f) : Tone.White.Thin(_shape.IsYoung || look.Nose == NoseKind.Button ? .4f : .8f));
    }
}
