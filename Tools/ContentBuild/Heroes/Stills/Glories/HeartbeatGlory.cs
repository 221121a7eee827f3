/*
 * Paints rays round the face and a jagged pulse line across the picture. Stage first darkens with
 * a ring of wedges under Multiply, then brightens with a second ring under Screen and lays the
 * line over it three times, ending with Own at full strength. Speed makes the wedges, and Beat
 * makes the lines.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Those who go in front: their heartbeat strikes through the place as lightning.</summary>
sealed class HeartbeatGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    /// <summary>Along the picture and up from the line, in shares of the width.</summary>
    static readonly (float X, float Y)[] _beat =
        [(-.1f, 0), (.16f, .01f), (.23f, .12f), (.3f, -.08f), (.4f, .52f), (.53f, -.42f), (.62f, .2f), (.69f, -.02f), (.84f, .01f), (.9f, .1f), (1.1f, 0)];

    protected override void Stage(SKCanvas c, Action<SKCanvas> place)
    {
        c.Layer(SKBlendMode.Multiply, () =>
        {
            // Thirty steps of 12 degrees close the circle, and the jitter of 0 to 7 is less than a
            // step, so the rays keep their order.
            for (var i = 0; i < 30; i++) Speed(c, i * 12 + Dice.Next(8), 10 + Dice.Next(34), Dark.Mix(Tone.White, .25f));
        });
        c.Layer(SKBlendMode.Screen, () =>
        {
            for (var i = 0; i < 16; i++) Speed(c, i * 22.5f + Dice.Next(12), 4 + Dice.Next(14), i % 3 == 0 ? Second : Pale);
            c.Move(0, Height * .46f, () =>
            {
                Beat(c, 1.24f, 46, Dark, .5f);
                Beat(c, 1.1f, -26, Second, .6f);
                Beat(c, 1, 0, Own, 1);
            }, turn: Side * 9);
        });
    }

    void Speed(SKCanvas c, float turn, float width, SKColor color) => c.Move(Face.X, Face.Y, () =>
    {
        // The tip stays 300 to 459 away from the face, which leaves the face clear.
        using var ray = Curve.Poly(0, -300 - Dice.Next(160), width, -1500, -width, -1500);
        c.Fill(ray, color.Fade(.7f));
    }, turn: turn);

    void Beat(SKCanvas c, float tall, float shift, SKColor color, float strength)
    {
        var way = new SKPathBuilder();
        for (var i = 0; i < _beat.Length; i++)
        {
            // The shares count upwards while y grows downwards on the canvas, hence the minus.
            var at = new SKPoint(_beat[i].X * Width + shift, -_beat[i].Y * Width * tall);
            if (i == 0) way.MoveTo(at);
            else way.LineTo(at);
        }
        using var line = way.Detach();
        way.Dispose();
        // Four strokes on one path, each narrower and stronger, build a glow with a white core.
        c.Line(line, color.Fade(.14f * strength), 110);
        c.Line(line, color.Fade(.3f * strength), 52);
        c.Line(line, color.Mix(Tone.White, .3f).Fade(.9f * strength), 24);
        c.Line(line, Tone.White.Fade(strength), 10);
    }
}
