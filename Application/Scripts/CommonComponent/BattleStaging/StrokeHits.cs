using System.Numerics;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Draws what a blow does to the struck one.</summary>
static class StrokeHits
{
    static readonly Vector2 Heart = new(0, .3f);

    /// <summary>How many edges the weapon has, how wide each tears, how far it is to the next, and how far the stroke bows.</summary>
    static (int Edges, float Width, float Apart, float Bow) EdgesOf(StrokeForm form) => form switch
    {
        StrokeForm.Claws => (4, 2.2f, 2.1f, -5.5f),
        StrokeForm.Bolts => (3, 1.9f, 2.4f, -3.4f),
        StrokeForm.Petals => (5, 1.3f, 1.8f, -7),
        StrokeForm.Wave => (2, 2.6f, 2.4f, -6.5f),
        StrokeForm.Needle or StrokeForm.Stars => (1, 5.2f, 0, -5),
        StrokeForm.Moon => (1, 6, 0, -9),
        StrokeForm.Smash or StrokeForm.Quake => (1, 8, 0, -4),
        StrokeForm.Rings => (3, 1, 1.5f, 5),
        StrokeForm.Arrows => (3, 1.3f, 1.7f, -.6f),
        _ => (1, 3, 0, -1),
    };

    /// <summary>What the edges of a weapon tear into the struck one, below the face.</summary>
    public static void Cut(StrokeBrush s, StrokeForm form, float direction)
    {
        var (edges, width, apart, bow) = EdgesOf(form);
        var (sin, cos) = MathF.SinCos(direction);
        Vector2 way = new(cos, -sin), side = new(sin, cos);
        for (var i = 0; i < edges; i++)
        {
            var off = i - (edges - 1) / 2f;
            var length = 1 - .1f * MathF.Abs(off) - .08f * StrokeBrush.Chance(i);
            s.After(i * .08f).Blade(Heart + way * (10.5f * length) + side * (off * apart * .7f), Heart + side * (off * apart * 1.2f + bow),
                Heart - way * (9 * length) + side * (off * apart * .5f), width * (1 - .12f * MathF.Abs(off)), .58f);
        }
    }

    /// <summary>Spikes of light, longest away from the blow.</summary>
    public static void Burst(StrokeBrush s)
    {
        const int spikes = 15;
        Span<Vector2> corners = stackalloc Vector2[spikes * 2];
        foreach (var (size, tone) in new[] { (1.2f, StrokeTone.Ink), (1.1f, StrokeTone.Colour), (.8f, StrokeTone.Burst), (.62f, StrokeTone.White) })
        {
            for (var i = 0; i < corners.Length; i++)
            {
                var (sin, cos) = MathF.SinCos((i + .7f * StrokeBrush.Chance(i + 5)) * MathF.PI / spikes);
                var reach = i % 2 == 0 ? 4 + 5 * StrokeBrush.Chance(i * 3 + 1) : 2.3f + .9f * StrokeBrush.Chance(i);
                corners[i] = Heart + new Vector2(cos, sin) * (reach * (1.2f - .5f * cos) * size * s.Came * (1 - s.Gone));
            }
            s.Fill(corners, tone);
        }
    }

    /// <summary>Chips of the mask and scraps of cloth fly away from the blow, and fall.</summary>
    public static void Splinters(StrokeBrush s)
    {
        for (var i = 0; i < 16; i++)
        {
            var isCloth = i % 3 == 2;
            var (sin, cos) = MathF.SinCos(MathF.PI * (.62f + .95f * StrokeBrush.Chance(i + 11)));
            var flight = (3 + 9 * StrokeBrush.Chance(i + 70)) * (s.Came * .5f + s.Gone);
            var at = Heart + new Vector2(cos * flight, sin * flight * .8f + 7 * s.Gone * s.Gone);
            var (turnSin, turnCos) = MathF.SinCos(i * 2.1f + s.Gone * (i % 2 == 0 ? 7 : -5));
            var (along, across) = (new Vector2(turnCos, turnSin) * (.5f + .7f * StrokeBrush.Chance(i + 30)), new Vector2(-turnSin, turnCos) * .42f);
            s.Fill([at - along * 1.35f, at + across * 1.5f, at + along * 1.35f, at - across * 1.7f], StrokeTone.Ink);
            if (!isCloth) s.Fill([at - along, at + across, at + along, at - across * 1.2f], StrokeTone.White);
        }
    }
}
