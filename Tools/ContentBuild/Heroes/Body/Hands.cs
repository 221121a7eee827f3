using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

enum HandShape { Relaxed, Open, Fist, Point, Peace, Flat, Phone, Stone }

/// <summary>Hands in every shape; each hangs from the wrist, thumb towards the body.</summary>
sealed class Hands(Puppet puppet, HeroLook look, Shades tone)
{
    public void Add(int side, string name, SKPoint wrist)
    {
        puppet.Parameter("Hand" + name, 0, Enum.GetValues<HandShape>().Length - 1, steps: true);
        foreach (var shape in Enum.GetValues<HandShape>())
        {
            var part = puppet.Part($"hand{shape}{name}", 69, puppet.On("hand" + name), c => c.Move(wrist.X, wrist.Y, () =>
            {
                c.RotateDegrees(7);
                Draw(c, shape);
            }, 1.08f, mirror: side > 0)).In("Hand" + name, (float)shape).In("Place" + name, ArmParts.Beside);
            puppet.Again(part, part.Name + "Behind", 14.5f).In("Hand" + name, (float)shape).In("Place" + name, ArmParts.Behind);
            puppet.Again(part, part.Name + "Before", 171).In("Hand" + name, (float)shape).In("Place" + name, ArmParts.Before);
        }
    }

    void Draw(SKCanvas c, HandShape shape)
    {
        switch (shape)
        {
            case HandShape.Relaxed: Relaxed(c); break;
            case HandShape.Open: Open(c, ["10,28 19,43 25,57", "4,31 9,52 11,68", "-4,31 -5,54 -6,71", "-11,28 -17,46 -21,62"], "13,9 25,19 33,32"); break;
            case HandShape.Fist: Fist(c); break;
            case HandShape.Point:
                Finger(c, "-8,30 -9,50 -9,70", 5.6f);
                Fist(c);
                break;
            case HandShape.Peace:
                Finger(c, "-6,30 -12,52 -16,70", 5.4f);
                Finger(c, "4,30 8,52 11,71", 5.4f);
                Fist(c);
                break;
            case HandShape.Flat: Open(c, ["9,28 11,44 12,56", "3,31 4,50 4,64", "-4,31 -4,51 -4,66", "-10,28 -11,44 -12,58"], "13,9 19,22 20,36"); break;
            case HandShape.Phone: Phone(c); break;
            case HandShape.Stone: Stone(c); break;
        }
    }

    void Relaxed(SKCanvas c)
    {
        using var back = Curve.Closed($"-11,-4 -13,14 -13,32 -9,47 -1,51 7,47 11,34 13,16 10,-4");
        c.Part(back, tone, 2, .55f);
        foreach (var x in new[] { -5.5f, 1 })
        {
            using var gap = Ribbon.Stroke($"{x},30 {x - .5f},40 {x + .5f},48", 2, .6f);
            c.Fill(gap, tone.Line.Thin(.75f));
        }
        Finger(c, "8,6 15,20 12,34", 5.2f);
    }

    void Open(SKCanvas c, string[] fingers, string thumb)
    {
        foreach (var finger in fingers) Finger(c, finger, 5.4f);
        using var palm = Curve.Closed($"-11,-4 -15,14 -14,31 0,36 14,31 16,14 10,-4");
        c.Part(palm, tone, 2, .45f);
        Finger(c, thumb, 5.7f);
        using var skin = Curve.Closed($"-10,-1 -13,14 -12,29 0,33 12,29 13,12 8,-1");
        c.Fill(skin, tone.Base);
        using var crease = Ribbon.Stroke($"8,24 2,15 3,3", 2.2f, .4f);
        c.Fill(crease, tone.Line.Thin(.5f));
    }

    void Fist(SKCanvas c)
    {
        using var hand = Curve.Closed($"-12,-4 -18,12 -18,29 -9,38 9,38 18,29 18,12 11,-4");
        c.Part(hand, tone, 2.2f, .6f);
        for (var i = 0; i < 4; i++)
        {
            var x = -18 + i * 9f;
            using var knuckle = Curve.Closed($"{x},34 {x + 4.5f},40 {x + 9},34 {x + 9},20 {x + 4.5f},16 {x},20");
            c.Part(knuckle, tone, 1.6f, .25f);
        }
        using var thumb = Curve.Closed($"19,12 11,19 -6,16 -10,10 -5,5 11,5");
        c.Part(thumb, tone, 1.7f, .3f);
    }

    void Phone(SKCanvas c)
    {
        using var phone = Curve.Closed($"-21,-6! -17,-11! 17,-11! 21,-6! 21,70! 17,75! -17,75! -21,70!");
        c.Part(phone, Shades.Of(look.Accent), 2.2f, .6f);
        using var lens = Curve.Closed($"-15,55! -2,55! -2,69! -15,69!");
        c.Part(lens, Shades.Of(Tone.Night), 1.2f, 0);
        c.Spot(-8.5f, 62, 3.4f, 3.4f, Tone.HoloCyan, .7f);
        c.Save();
        c.Translate(2, 26);
        c.Scale(.24f, -.24f);
        Emblems.Draw(c, look.Team, Tone.White);
        c.Restore();
        Grip(c);
    }

    void Stone(SKCanvas c)
    {
        c.Spot(0, 30, 54, 54, Tone.Yellow.Thin(.5f));
        c.Facets([new(2, 72), new(20, 44), new(14, 4), new(-10, -6), new(-22, 20), new(-18, 54)], Tone.Yellow, .45f, 2.2f);
        Grip(c);
    }

    /// <summary>Four fingers round a thing, and the thumb before it.</summary>
    void Grip(SKCanvas c)
    {
        for (var i = 0; i < 4; i++)
        {
            var y = -4 + i * 9.5f;
            using var finger = Curve.Closed($"-9,{y} -23,{y - 1} -27,{y + 4} -23,{y + 9} -8,{y + 9} -5,{y + 4}");
            c.Part(finger, tone, 1.6f, .25f);
        }
        using var thumb = Curve.Closed($"25,-6 22,14 16,26 9,23 10,10 12,-8");
        c.Part(thumb, tone, 1.7f, .3f);
    }

    void Finger(SKCanvas c, string line, float width)
    {
        using var finger = new Ribbon(Curve.Points(line), t => width * MathF.Min(1, MathF.Sqrt((1.001f - t) * 7)) * (1 - .2f * t)).Outline;
        c.Part(finger, tone, 1.8f, .28f);
    }
}
