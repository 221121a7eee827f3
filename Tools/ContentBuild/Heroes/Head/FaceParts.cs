using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

enum NoseKind { Button, Straight, Sharp, Broad, Snub }

/// <summary>Ears, face, blush, nose and mouth. Everything hangs on the node "face" and slides by its depth when the head turns.</summary>
sealed class FaceParts(Puppet puppet, HeroLook look, HairParts hair)
{
    readonly Shades _skin = Shades.Skin(look.Skin);

    readonly FaceShape _shape = new(look);

    /// <summary>Where cheeks redden: below the eyes, however large they are.</summary>
    readonly float _cheek = new FaceShape(look).Eyes + MathF.Max(29, new EyeShape(look.Eyes).Foot + 5);

    bool IsDark
    {
        get
        {
            look.Skin.ToHsl(out _, out _, out var fair);
            return fair < 78;
        }
    }

    public void Add()
    {
        foreach (var (side, name) in new[] { (-1, "earL"), (1, "earR") })
        {
            puppet.Node(name, "head", side * 91, 22);
            HeadTurn.Ear(puppet, name, side);
            puppet.Bend("Nod", name, RigChannel.Y, -7);
            var ear = puppet.Part(name, 100, puppet.On(name), c => Ear(c, side));
            // seen from the side the cheek runs into the ear
            puppet.Again(ear, name + "Near", 116).While("Turn", side < 0 ? .18f : -2, side < 0 ? 2 : -.18f);
        }
        var face = puppet.Part("face", 110, puppet.On("face"), Face, 18);
        puppet.Morph(face, "MouthOpen", (0, null), (1, p => new(p.X, p.Y + 6 * Math.Clamp((p.Y - 62) / 34, 0, 1))));
        puppet.Parameter("Blush", 0, 1, .45f);
        puppet.Parameter("Shy", 0, 1);
        puppet.Node("cheeks", "face", 0, 52);
        puppet.Part("blush", 112, puppet.On("cheeks"), Blush).FadesBy("Blush");
        puppet.Part("shy", 113, puppet.On("cheeks"), ShyLines).FadesBy("Shy");
        puppet.Node("nose", "face", 0, 56);
        HeadTurn.OfNose(puppet, "nose");
        puppet.Bend("Nod", "nose", RigChannel.Y, 15);
        puppet.Part("nose", 126, puppet.On("nose"), Nose);
        puppet.Node("mouth", "face", 0, _shape.Mouth);
        HeadTurn.OfMouth(puppet, "mouth");
        puppet.Bend("Nod", "mouth", RigChannel.Y, 10);
        puppet.Parameter("MouthWidth", 0, 1);
        puppet.Bend("MouthWidth", "mouth", RigChannel.ScaleX, (0, 0), (.2f, -.2f), (1, .14f));
        new Mouths(puppet, look, _shape.Smile).Add(0, _shape.Mouth);
    }

    void Ear(SKCanvas c, int side) => c.Move(side * 91, 22, () =>
    {
        using var ear = Curve.Closed($"-12,-18! -2,-25 9,-25 16,-15 13,1 6,12 3,24 -5,27 -12,16!");
        // no line where it grows from the cheek
        c.Save();
        c.ClipRect(new SKRect(-7, -60, 60, 60));
        c.Rim(ear, _skin.Line, 1.6f);
        c.Restore();
        c.Fill(ear, new SKPoint(-10, 0), new SKPoint(14, 0), _skin.Base, _skin.Base.Mix(_skin.Shade, .55f));
        using var hollow = Curve.Closed($"-5,-9! 1,-17 9,-16 10,-7 4,2 2,11 -3,13! 0,3 -1,-4");
        c.Fill(hollow, _skin.Shade.Mix(_skin.Line, .14f));
        c.Stroke($"-4,-12 2,-19 10,-17 11,-6 5,4", 2f, _skin.Line.Thin(.6f));
    }, mirror: side < 0);

    void Face(SKCanvas c)
    {
        using var shape = _shape.Outline;
        var (chin, warm) = (_shape.Chin, new SKColor(0xFF, 0x86, 0x72));
        c.Rim(shape, _skin.Line, 1.3f);
        c.Down(shape, -40, chin, _skin.Base.Mix(_skin.Shade, .08f), _skin.Base, _skin.Base.Mix(new SKColor(0xFF, 0xEA, 0xD6), .25f));
        c.Inside(shape, () =>
        {
            c.Spot(-30, 34, 66, 58, _skin.Base.Mix(new SKColor(0xFF, 0xF2, 0xE4), .7f).Thin(IsDark ? .26f : .5f), .05f);
            c.Spot(0, 56, 84, 24, warm.Thin(.11f), .2f);
            foreach (var side in new[] { -1, 1 }) c.Spot(side * 92, 44, 30, 66, warm.Thin(IsDark ? .16f : .24f), .1f);
            c.Spot(0, _shape.Eyes + 8, 11, 30, _skin.Light.Thin(IsDark ? .30f : .75f), .2f);
            // round the eyes, where the skin is thin
            foreach (var side in new[] { -1, 1 }) c.Spot(side * 50, _shape.Eyes - 16, 40, 26, warm.Thin(.15f), .3f);
            if (look.Mouth == RestingMouth.Painted)
                foreach (var side in new[] { -1, 1 }) c.Spot(side * 54, _shape.Eyes - 20, 34, 17, new SKColor(0xB8, 0x4A, 0x7E).Thin(.42f), .3f);
            c.Spot(0, chin + 10, 58, 22, _skin.Shade.Thin(.75f), .2f);
            using (var plane = Curve.Closed($"130,-80! 78,-40 80,4 86,34 74,62 51,{chin - 20} 29,{chin - 6} 8,{chin + 8}! 140,{chin + 8}!"))
            {
                c.Line(plane, warm.Thin(IsDark ? .12f : .20f), 4);
                c.Fill(plane, _skin.Shade.Mix(new SKColor(0xEC, 0x88, 0x92), IsDark ? 0 : .10f).Thin(.9f));
            }
            // the dark side takes up some of the hair's colour
            c.Crescent(shape, new(-4, -2.5f), look.Hair.Color.Mix(warm, .45f).Mix(_skin.Light, .5f).Thin(IsDark ? .30f : .36f));
            hair.Shadow(c, warm.Thin(IsDark ? .10f : .24f), 2.5f);
            hair.Shadow(c, IsDark ? _skin.Shade.Mix(_skin.Line, .22f).Thin(.85f) : HairParts.Falling);
            // light along the jaw; higher up, a head turned aside has an ear there and no edge
            c.ClipRect(new SKRect(-100, 52, 0, chin - 8));
            c.Crescent(shape, new(IsDark ? 4 : 3, -1.5f), _skin.Light.Mix(new SKColor(0xFF, 0xD8, 0xA8), .4f).Thin(IsDark ? .5f : .6f));
        });
    }

    void Blush(SKCanvas c)
    {
        // on dark skin it is deeper than the skin, not paler
        var rose = IsDark ? new SKColor(0xE2, 0x4A, 0x40).Thin(.50f) : new SKColor(0xFF, 0x72, 0x80).Thin(.60f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Spot(side * 59, _cheek, 26, 13, rose);
            for (var i = -1; i <= 1; i++)
            {
                using var line = Ribbon.Stroke($"{side * 60 + i * 7 + 2.4f},{_cheek - 3} {side * 60 + i * 7 - 2.4f},{_cheek + 4}", 1.7f);
                c.Fill(line, rose.Thin(.8f));
            }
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

    /// <summary>The shaded side of a grown-up's nose, with an edge from the brow to where the eye is deepest.</summary>
    void Bridge(SKCanvas c, float y, float clear)
    {
        var (eyes, dark) = (_shape.Eyes, _skin.Shade);
        using (var side = Curve.Closed($"5,{eyes - 26}! 8.5,{eyes - 6} 5,{eyes + 16} 8,{y - 4}! 13,{y - 10} 13,{eyes + 12} 17,{eyes - 8} 19,{eyes - 24}!"))
            c.Fill(side, new SKPoint(0, eyes - 26), new SKPoint(0, y), dark.WithAlpha(0), dark.Thin(.85f * clear), dark.Thin(.55f * clear),
                dark.Thin(.5f * clear));
        c.Stroke($"9.5,{eyes - 19} 8.8,{eyes - 5} 5.6,{eyes + 12}", 2, _skin.Line.Thin(.55f * clear), .4f);
        c.Stroke($"-.5,{eyes + 2} -1,{eyes + 16} .5,{y - 14}", 3, _skin.Light.Thin(.7f));
    }

    /// <summary>A few strokes; which ones there are makes the difference.</summary>
    void Nose(SKCanvas c)
    {
        var (y, line) = (_shape.Nose, _skin.Shade.Mix(_skin.Line, .62f));
        if (_shape.Bridge > 0) Bridge(c, y, _shape.Bridge);
        switch (look.Nose)
        {
            case NoseKind.Button:
                c.Stroke($"-2.4,{y - .4f} .4,{y + .6f} 2.8,{y - .6f}", 2, line);
                Light(-.8f, 5.5f, 1.5f, 1.7f);
                break;
            case NoseKind.Straight:
                Shade(Curve.Closed($"1,{y - 11}! 3.6,{y - 5} 5,{y - .4f}! -.6,{y + .5f}"));
                c.Stroke($"3.8,{y - 1.6f} 1.4,{y + .5f} -1.4,{y - .1f}", 1.9f, line);
                Light(-.6f, 6.5f, 1.1f, 2.4f);
                break;
            case NoseKind.Sharp:
                Shade(Curve.Closed($"-.4,{y - 24}! 2.8,{y - 12} 7,{y - 1.4f}! .6,{y + .2f}"));
                c.Stroke($"7.2,{y - 3.6f} 6.4,{y - .6f} 1,{y + .2f}", 1.9f, line, .4f);
                Light(-.4f, 9, 1.1f, 3.4f);
                break;
            case NoseKind.Broad:
                Shade(Curve.Closed($"1.6,{y - 12}! 5.6,{y - 6} 7,{y - .8f}! -1,{y + 1}"));
                c.Stroke($"-5.4,{y - 1.8f} -1,{y + 1.4f} 3.4,{y + 1} 6.6,{y - 1.6f}", 2.1f, line);
                Light(-1, 7, 1.9f, 2.4f);
                break;
            default:
                c.Stroke($"-3.8,{y - 1.4f} -.2,{y - 4} 4.2,{y - 1.8f}", 2, line);
                c.Spot(.4f, y + .2f, 6, 3.4f, _skin.Shade.Thin(.75f), .2f);
                Light(-.4f, 7, 1.9f, 1.6f);
                break;
        }

        void Shade(SKPath plane)
        {
            c.Fill(plane, _skin.Shade.Thin(.8f));
            plane.Dispose();
        }

        void Light(float x, float above, float rx, float ry)
        {
            using var light = Curve.Oval(x, y - above, rx, ry);
            c.Fill(light, Tone.White.Thin(.62f));
        }
    }
}
