using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What is written on a thing in space, by centimetres to the right and up from its middle.</summary>
sealed class Inscription
{
    const int Fine = 24;

    readonly float _wide, _high;
    readonly SKColor[] _ink;
    readonly int _columns;

    Inscription(float wide, float high, Action<SKCanvas> write)
    {
        (_wide, _high, _columns) = (wide, high, (int)(wide * Fine));
        using var sheet = new SKBitmap(_columns, (int)(high * Fine));
        using var c = new SKCanvas(sheet);
        c.Clear(SKColors.Transparent);
        using var soft = SKImageFilter.CreateBlur(1.2f, 1.2f);
        using var paint = new SKPaint { ImageFilter = soft };
        c.SaveLayer(paint);
        c.Scale(Fine);
        write(c);
        c.Restore();
        _ink = sheet.Pixels;
    }

    /// <summary>Lines one below the other.</summary>
    /// <param name="size">of a letter, in centimetres</param>
    public static Inscription Across(float wide, float high, float size, params string[] lines) => new(wide, high, c =>
    {
        foreach (var (i, line) in lines.Index())
            c.Text(line, wide / 2, high * (i + .5f) / lines.Length, TextStyle.Title.At(size), Tone.Ink, Align.Center, null, 0, wide);
    });

    /// <summary>From bare paper to full ink.</summary>
    public static Stuff[] Print(Stuff paper, string ink) => [.. Enumerable.Range(0, 12).Select(i => i / 11f)
        .Select(share => new Stuff(paper.Colour.Mix(Tone.Hex(ink), share), paper.Finish, paper.Glow * (1 - share))
        {
            Kind = paper.Kind, IsDull = paper.IsDull, IsPaper = paper.IsPaper,
        })];

    public bool Shows(float x, float y) => Covers(x, y) > .5f;

    /// <summary>How much ink lies there, from 0 to 1, as a letter's edge is soft.</summary>
    public float Covers(float x, float y)
    {
        var (column, row) = ((int)((x + _wide / 2) * Fine), (int)((_high / 2 - y) * Fine));
        return column >= 0 && column < _columns && row >= 0 && row < _ink.Length / _columns ? _ink[row * _columns + column].Alpha / 255f : 0;
    }
}
