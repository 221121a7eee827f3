using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Ears, face, blush, nose and mouth. Everything hangs on the node "face" and slides by its depth when the head turns.</summary>
sealed class FaceParts(Puppet puppet, HeroLook look, HairParts hair)
{
    readonly Shades _skin = Shades.Skin(look.Skin);

    float Chin => 110 + look.Long;

    SKPath Shape()
    {
        var (jaw, l) = (look.Jaw, look.Long);
        return Curve.Both(
            $"0,{Chin} {12 * jaw},{Chin - 3} {40 * jaw},{92 + l * .9f} {72 * jaw},{64 + l * .6f} {89},{32 + l * .3f} 95,-8 94,-70 60,-130 0,-146");
    }

    public void Add()
    {
        foreach (var (side, name) in new[] { (-1, "earL"), (1, "earR") })
        {
            puppet.Node(name, "head", side * 95, 20);
            puppet.Bend("Turn", name, RigChannel.X, -5);
            puppet.Part(name, 100, puppet.On(name), c => Ear(c, side));
        }
        var face = puppet.Part("face", 110, puppet.On("face"), Face, 40);
        puppet.Morph(face, "Turn", (-1, p => Turned(p, -1)), (0, null), (1, p => Turned(p, 1)));
        puppet.Parameter("Blush", 0, 1, .45f);
        puppet.Parameter("Shy", 0, 1);
        puppet.Node("cheeks", "face", 0, 52);
        puppet.Bend("Turn", "cheeks", RigChannel.X, 7);
        puppet.Part("blush", 112, puppet.On("cheeks"), Blush).FadesBy("Blush");
        puppet.Part("shy", 113, puppet.On("cheeks"), ShyLines).FadesBy("Shy");
        puppet.Node("nose", "face", 0, 56);
        puppet.Bend("Turn", "nose", RigChannel.X, 11);
        puppet.Bend("Nod", "nose", RigChannel.Y, 7);
        puppet.Part("nose", 126, puppet.On("nose"), Nose);
        puppet.Node("mouth", "face", 0, 81 + look.Long * .75f);
        puppet.Bend("Turn", "mouth", RigChannel.X, 9);
        puppet.Bend("Nod", "mouth", RigChannel.Y, 6);
        puppet.Parameter("MouthWidth", 0, 1);
        puppet.Bend("MouthWidth", "mouth", RigChannel.ScaleX, (0, 0), (.2f, -.2f), (1, .14f));
        new Mouths(puppet, look).Add(0, 81 + look.Long * .75f);
    }

    /// <summary>The chin goes further than the forehead.</summary>
    static SKPoint Turned(SKPoint p, float turn) => new(p.X + turn * 6 * Math.Clamp((p.Y + 40) / 150, 0, 1), p.Y);

    void Ear(SKCanvas c, int side) => c.Move(side * 95, 20, () =>
    {
        using var ear = Curve.Closed($"-8,-22 6,-26 15,-12 12,10 2,26 -8,22");
        c.Part(ear, _skin, 1.9f, .6f);
        using var fold = Ribbon.Stroke($"0,-15 8,-8 5,4 0,12", 4);
        c.Fill(fold, _skin.Line.Thin(.45f));
    }, mirror: side < 0);

    void Face(SKCanvas c)
    {
        using var shape = Shape();
        c.Rim(shape, _skin.Line, 1.6f);
        c.Down(shape, -40, Chin, _skin.Base.Mix(_skin.Shade, .12f), _skin.Base, _skin.Base.Mix(_skin.Light, .35f));
        c.Crescent(shape, new(-8, -5), _skin.Shade.Thin(.75f));
        c.Inside(shape, () =>
        {
            using (var cheek = Curve.Closed($"120,-60! 70,-30 78,14 66,44 50,70 26,{Chin - 8} 8,{Chin + 6}! 130,{Chin}!"))
            {
                c.Line(cheek, new SKColor(0xFF, 0x8E, 0x7E).Thin(.28f), 5);
                c.Fill(cheek, _skin.Shade.Thin(.62f));
            }
            c.Spot(0, 8, 70, 26, _skin.Shade.Thin(.22f));
            hair.Shadow(c, _skin.Shade.Thin(.92f));
        });
    }

    void Blush(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 }) c.Spot(side * 58, 48, 27, 14, new SKColor(0xFF, 0x6F, 0x7E).Thin(.62f));
    }

    static void ShyLines(SKCanvas c)
    {
        foreach (var side in new[] { -1, 1 })
            for (var i = -1; i <= 1; i++)
            {
                using var line = Ribbon.Stroke($"{side * 59 + i * 9 + 3},43 {side * 59 + i * 9 - 3},53", 2.6f);
                c.Fill(line, new SKColor(0xE8, 0x41, 0x5F).Thin(.6f));
            }
    }

    void Nose(SKCanvas c)
    {
        var l = 4 + look.Long * .45f;
        using var shade = Curve.Closed($"-.5,{50 + l}! 4.2,{56 + l} .5,{58 + l}! -1.5,{56 + l}");
        c.Fill(shade, _skin.Shade.Mix(_skin.Line, .5f).Thin(.9f));
        using var side = Curve.Closed($"2,{30 + l}! 8,{46 + l} 9,{57 + l}! 3,{56 + l}");
        c.Fill(side, _skin.Shade.Thin(.6f));
        using var light = Curve.Oval(-2.6f, 48 + l, 1.6f, 2.8f);
        c.Fill(light, Tone.White.Thin(.75f));
    }
}
