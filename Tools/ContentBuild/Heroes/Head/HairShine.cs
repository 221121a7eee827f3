using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// The light on hair: one band round the head, in a lighter hue of the hair. It is broad towards the light, thin at the parting, and runs out
/// in strands where the hair does; each lock carries its share of it a little higher or lower.
/// </summary>
sealed class HairShine
{
    const float Left = -118, Right = 112;

    readonly Shine _kind;
    readonly SKColor _color;
    readonly SKPoint _whorl;
    readonly float _height, _salt;
    readonly SKPath _band, _core;

    /// <param name="whorl">where the hair grows from</param>
    public HairShine(HairLook look, Shades tone, SKPoint whorl)
    {
        (_kind, _whorl, _salt) = (look.Shine, whorl, look.Color.Red * .37f + look.Color.Blue * .11f);
        look.Color.ToHsl(out _, out _, out var fair);
        // on white hair only a colour can be seen
        _color = fair > 93 ? look.Tip.Mix(tone.Base, .35f) : tone.Light.Mix(look.Tip, .15f).Mix(Tone.White, fair > 72 ? .45f : .16f);
        _height = look.Of(HairLayer.Fringe).MaxBy(p => p.Width) is { } main && Curve.Points(main.Line)[^1].Y < -100 ? -150 : -116 - 12 * Chance(_salt);
        (_band, _core) = (Band(1), Band(.52f));
    }

    SKPath Band(float size)
    {
        var splinters = Splinters().ToArray();
        var (upper, lower) = (new List<SKPoint>(), new List<SKPoint>());
        for (var x = Left; x <= Right; x++)
        {
            var middle = new SKPoint(x, _height + x * x * .0047f);
            var way = (middle - new SKPoint(_whorl.X * .5f, -236)).Unit();
            var s = (x - Left) / (Right - Left);
            var parting = 1 - .85f * MathF.Exp(-MathF.Pow((x - _whorl.X * .8f - 6) / 9, 2));
            var full = MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * s) * 1.25f - .25f), .8f) * (1.15f - .5f * s) * parting * size;
            var one = splinters.First(one => x < one.To);
            // broad in its middle, a point above and a longer one below
            var t = (x - one.From) / (one.To - one.From);
            var peak = MathF.Pow(1 - MathF.Abs(t - one.Lean) / (t < one.Lean ? one.Lean : 1 - one.Lean), 1.15f);
            upper.Add(middle - way.Times((4 + one.Up * peak) * full));
            lower.Add(middle + way.Times((4 + one.Down * peak) * full));
        }
        lower.Reverse();
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. upper, .. lower], true);
        return builder.Detach();
    }

    /// <summary>The ring is broken into pieces as the hair is into strands: wide and narrow ones, each with points of its own length.</summary>
    IEnumerable<(float From, float To, float Lean, float Up, float Down)> Splinters()
    {
        var more = _kind switch { Shine.Soft => 8f, Shine.Silk => 25, Shine.Tips => 15, _ => 20 };
        var i = 0;
        for (var x = Left; x <= Right;)
        {
            var wide = 6 + 15 * MathF.Pow(Chance(_salt + i), 1.5f);
            var (lean, up, down) = (Chance(_salt + i * 3 + 1), Chance(_salt + i * 2 + 5), Chance(_salt + i * 5 + 2));
            yield return (x, x + wide, .3f + .4f * lean, wide * .45f + 12 * up, wide * .6f + 7 + more * down);
            x += wide;
            i++;
        }
    }

    static float Chance(float salt) => MathF.Abs(MathF.Sin(salt * 12.7f) * 43.7f) % 1;

    /// <summary>Only smooth hair has one light all round.</summary>
    bool IsOne => true;

    public void Draw(SKCanvas c, SKPath hair)
    {
        if (IsOne) Draw(c, hair, .6f, 0);
    }

    void Draw(SKCanvas c, SKPath hair, float strength, float lower) => c.Inside(hair, () =>
    {
        c.Translate(0, lower);
        c.Soft(_band, _color.Thin(.30f * strength), 7);
        c.Fill(_band, _color.Thin(.66f * strength));
        c.Fill(_core, _color.Thin(.74f * strength));
    });

    public void Draw(SKCanvas c, HairLock one, float strength)
    {
        var (band, layer) = (one.Band, one.Part.Layer);
        var lit = -band.DarkEdge;
        if (one.Part.Width < 26) return;
        if (layer == HairLayer.Back)
        {
            // what hangs behind the neck lies in the shade
            var place = band.Point(.3f, 0);
            if (MathF.Abs(place.X) > 110 || place.Y < 0) Edge(c, band, lit, MathF.Min(1, .35f + strength));
        }
        else if (one.Part.End is LockEnd.Spike or LockEnd.Curl || layer == HairLayer.Top || !IsOne) Edge(c, band, lit, strength);
        else Draw(c, one.Outline, strength, 8 * (Chance(one.Part.Width + band.End.X) - .5f));
    }

    /// <summary>A lock with a bend of its own catches the light there, in splinters side by side; on soft hair they are short and broad.</summary>
    void Edge(SKCanvas c, Ribbon band, float lit, float strength)
    {
        var (middle, half, wide) = _kind == Shine.Soft ? (.40f, .16f, .34f) : (.46f, .22f, .32f);
        for (var i = 0; i < 4; i++)
        {
            var (u, salt) = (.86f - i * wide * .92f, band.End.X + i * 3.1f);
            if (u < -.5f) break;
            var (from, to) = (middle - half * (.55f + .75f * Chance(salt)), middle + half * (.35f + 1.3f * Chance(salt + 1)) * (1 - .16f * i));
            using var splinter = band.Slice(from, to, t => lit * (u - wide * (.5f - .5f * Full(t))), t => lit * (u - wide * (.5f + .5f * Full(t))));
            c.Fill(splinter, _color.Thin((i == 0 ? .85f : .72f - .14f * i) * strength));

            float Full(float t) => MathF.Pow(MathF.Max(0, MathF.Sin((t - from) / (to - from) * MathF.PI)), .9f);
        }
    }
}
