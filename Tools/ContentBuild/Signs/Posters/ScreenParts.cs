/*
 * Paints copies of the game's controls for a caller that has already moved the canvas to where the
 * middle should be. Nothing is kept between calls. Button, Plate and Gauge are complete in
 * themselves, while Spot and Feeling first lay a Card of their own height and then write below its
 * head. All of them share Width, so the controls line up when placed in a column.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Posters;

/// <summary>The controls and displays of the screens, as the help pages show them. Each is painted about the origin.</summary>
static class ScreenParts
{
    public const float Width = 128;

    /// <summary>
    /// The caption may take 102 of the 128, which leaves room for the slanted sides.
    /// </summary>
    public static void Button(SKCanvas c, SKColor color, string caption)
    {
        using var shape = Slant(Around(Width, 54), 8);
        c.Sticker(shape, color, outline: 3);
        c.Text(caption, 0, 0, TextStyle.Button.At(25), Tone.White, Align.Center, color.Edge(), 6, Width - 26);
    }

    public static void Plate(SKCanvas c, SKColor color, string label, string number)
    {
        using var shape = Slant(Around(Width, 78), 8);
        c.Sticker(shape, color, dots: false, outline: 3);
        c.Text(label, 4, -19, TextStyle.Label.At(18), Tone.White, Align.Center, color.Edge(), 5, Width - 34);
        c.Text(number, -2, 14, TextStyle.Number.At(38), Tone.White, Align.Center, color.Edge(), 6, Width - 34);
    }

    /// <summary>
    /// Expects a percent from 0 to 100, as nothing limits the bar to its track.
    /// </summary>
    public static void Gauge(SKCanvas c, SKColor color, string label, int percent)
    {
        const float length = Width - 32;
        c.Glass(Around(Width, 68), 1);
        c.Text(label, 2, -13, TextStyle.Label.At(20), Tone.White, Align.Center, max: length);
        using var track = Round(Box(-length / 2 - 3, 9, length, 13), 5);
        // Both bars start at the same left edge; at 75 percent the filled one is 72 of 96 long.
        // The length is a float, so no fraction is cut off.
        using var filled = Round(Box(-length / 2 - 3, 9, length * percent / 100, 13), 5);
        c.Fill(track, Tone.Dusk);
        c.Fill(filled, color.Light(), color);
    }

    /// <summary>A place of a run.</summary>
    public static void Spot(SKCanvas c, Attr colour, string name, string chance)
    {
        Card(c, colour, name, 104);
        c.Text("成功率", 0, -6, TextStyle.Label.At(19), Tone.Night, Align.Center);
        c.Text(chance, 0, 25, TextStyle.Number.At(38), Tone.Night, Align.Center);
    }

    /// <summary>One of the four feelings at the foot of a run.</summary>
    public static void Feeling(SKCanvas c, Attr colour, string name, string number)
    {
        Card(c, colour, name, 84);
        c.Gem(colour, -38, 15, 15, false);
        c.Text(number, 54, 15, TextStyle.Number.At(36), Tone.Night, Align.Right);
    }

    /// <summary>
    /// Fills its whole shape, so it must be painted before what stands on it. The head takes the
    /// upper 31: a card of 84 leaves -11 to 42 free, and Feeling sets its gem and number at 15,
    /// near the middle of that.
    /// </summary>
    static void Card(SKCanvas c, Attr colour, string name, float height)
    {
        using var card = Cut(Around(Width - 4, height), 12, 6);
        using var head = Round(Box(-Width / 2, -height / 2, Width, 31), 0);
        c.Shadow(card, 3, 4, .3f);
        c.Line(card, colour.Color().Edge(), 4);
        c.Fill(card, Tone.White, Tone.Paper);
        c.Inside(card, () => c.Fill(head, colour.Color()));
        c.Text(name, 0, 16 - height / 2, TextStyle.Label.At(19), Tone.White, Align.Center, colour.Color().Edge(), 5, Width - 20);
    }

    static SKRect Around(float width, float height) => Box(-width / 2, -height / 2, width, height);
}
