using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The name of the one who came, from the top to the bottom of a poster, and beside it what the transformed hero is called.</summary>
static class NameColumn
{
    const int Width = 300, Height = 750;
    const float Left = 62, Middle = 184, Largest = 148, Top = 26, Room = 690;

    public static byte[] Paint(Suit suit, string name, string title) => Picture.Cutout(Width, Height, c =>
    {
        var (bright, deep) = (suit.Colour, suit.Colour.Mix(Tone.Night, .62f));
        using var band = Geo.Poly(0, new(Left - 24, 0), new(Left + 34, 0), new(Left + 22, Height), new(Left - 36, Height));
        c.Fill(band, bright.Mix(Tone.White, .12f), deep);
        using var edge = Geo.Poly(0, new(Left + 34, 0), new(Left + 40, 0), new(Left + 28, Height), new(Left + 22, Height));
        c.Fill(edge, Tone.White);
        using var called = Column(title, Left, 80, MathF.Min(46, 600f / title.Length), 0);
        c.Line(called, deep.Mix(Tone.Ink, .5f), 9);
        c.Fill(called, Tone.White);

        using var letters = Column(name, Middle, Top, MathF.Min(Largest, Room / name.Length), .4f);
        c.Move(7, 9, () => c.Line(letters, Tone.Ink.Fade(.5f), 24));
        c.Line(letters, Tone.Ink.Mix(deep, .4f), 30);
        c.Line(letters, bright.Mix(Tone.White, .1f), 13);
        c.Line(letters, Tone.Ink.Mix(deep, .3f), 5);
        c.Fill(letters, new SKPoint(0, letters.Bounds.Top), new SKPoint(0, letters.Bounds.Bottom), Tone.White, Tone.White, bright.Mix(Tone.White, .72f));
    });

    /// <summary>Letters one below the other, each a little further to the left, as the column leans.</summary>
    static SKPath Column(string text, float x, float y, float size, float lean)
    {
        using var column = new SKPathBuilder();
        foreach (var (i, letter) in text.Index())
        {
            // small signs sit to the upper right of their place
            var small = "ァィゥェォッャュョ".Contains(letter) ? size * .12f : 0;
            SKPoint at = new(x - i * size * .03f + small, y + (i + .5f) * size - small);
            using var sign = Lettering.Outline(letter.ToString(), at.X, at.Y, new(Weight.ExtraBold, size * .98f, lean), Align.Center);
            // a long vowel is drawn along the column
            if (letter == 'ー') sign.Transform(SKMatrix.CreateScale(-1, 1, at.X, at.Y).PostConcat(SKMatrix.CreateRotationDegrees(-90, at.X, at.Y)));
            column.AddPath(sign);
        }
        return column.Detach();
    }
}
