namespace Pelso.Engine.Interface;

/// <summary>One cut of a typeface: its lean, width and weight. What it knows of a sign serves every size.</summary>
sealed class LetterCut(SKTypeface face, float lean, float narrow, bool bold)
{
    const float MeasuredSize = 1000;

    readonly Dictionary<int, Sign> _signs = [];
    readonly Dictionary<float, LetterFont> _fonts = [];
    readonly SKFont _measuring = Make(face, MeasuredSize, lean, narrow, bold);

    public readonly record struct Sign(ushort Glyph, float Advance, SKRect Ink);

    public LetterFont At(float size) => _fonts.TryGetValue(size, out var font) ? font : _fonts[size] = new(this, size, Make(face, size, lean, narrow, bold));

    /// <summary>Advance and ink in sizes.</summary>
    public Sign Find(int code)
    {
        if (_signs.TryGetValue(code, out var sign)) return sign;
        var glyph = _measuring.GetGlyph(code);
        if (glyph == 0) glyph = _measuring.GetGlyph(StandIn(code));
        Span<float> advance = stackalloc float[1];
        _measuring.GetGlyphWidths([glyph], advance, []);
        // The outline, since the ink that widths come with is rounded to whole pixels.
        using var outline = _measuring.GetGlyphPath(glyph);
        var ink = outline?.Bounds ?? default;
        return _signs[code] = new(glyph, advance[0] / MeasuredSize,
            new(ink.Left / MeasuredSize, ink.Top / MeasuredSize, ink.Right / MeasuredSize, ink.Bottom / MeasuredSize));
    }

    /// <summary>The nearest sign to one that the typeface lacks.</summary>
    static int StandIn(int code) => code switch
    {
        '【' => '[', '】' => ']', '《' => '〈', '》' => '〉', '～' => '〜', '→' => '▶', '←' => '◀', '※' => '*',
        >= '！' and <= '｝' => code - '！' + '!',
        _ => code,
    };

    static SKFont Make(SKTypeface face, float size, float lean, float narrow, bool bold) => new(face, size, narrow, -lean)
    {
        Embolden = bold, Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias, LinearMetrics = true,
    };
}

/// <summary>A cut in one size.</summary>
sealed class LetterFont(LetterCut cut, float size, SKFont font)
{
    public LetterCut Cut => cut;
    public float Size => size;
    public SKFont Font => font;
}
