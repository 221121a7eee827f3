using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>Row by row, as on a number pad read from the top.</summary>
public enum TextAlign
{
    UpperLeft, UpperCenter, UpperRight, MiddleLeft, MiddleCenter, MiddleRight, LowerLeft, LowerCenter, LowerRight,
}

/// <summary>
/// A text in its rectangle, with tags for colour, size, bold, italic and readings. One line that is too long is narrowed,
/// unless the rectangle has no width.
/// </summary>
public class Text : MeshGraphic, ILayoutElement
{
    [Field(Word = "text")] string _value = "";
    [Field] TextStyle _style = TextStyle.Plain;
    /// <summary>In place of those of the style.</summary>
    [Field] string? _font;
    [Field] float? _size;
    [Field] float? _lineStep;
    [Field] TextAlign _align;
    [Field] bool _wrap;
    [Field] bool _rich = true;
    [Field] bool _narrow = true;
    /// <summary>Whether a text that does not fit gets smaller, down to <see cref="_minSize"/>.</summary>
    [Field] bool _bestFit;
    [Field] float _minSize = 17;
    [Field] ColorWords? _outline;
    /// <summary>In hundredths of the size; half of it is seen.</summary>
    [Field] float _outlineWidth = 23;
    [Field] SKColor _shadow;
    [Field] Vector2 _shadowOffset = new(0, -2);
    /// <summary>Colour of the letters' feet, when they run from one colour to another.</summary>
    [Field] SKColor _lower;

    /// <summary>In smaller letters an outline would close the gaps between the strokes.</summary>
    const float LeastOutlined = 35;
    /// <summary>On a vivid ground white letters can hardly be read without one.</summary>
    const float LeastOutlinedOnVivid = 32;

    string _coming = "";
    readonly TextLayout _layout = new();
    readonly GlyphPainter _painter = new();
    bool _isBuilt;
    int _fonts;

    public string Value
    {
        get => _value;
        set => SetLayout(ref _value, Clean(value ?? ""));
    }

    /// <summary>What a text that grows letter by letter goes on with. It has its room before it is seen, so that no begun word moves on.</summary>
    public string Coming { get => _coming; set => SetLayout(ref _coming, value); }

    public TextStyle Style { get => _style; set => SetLayout(ref _style, value); }
    public string Font { get => _font ?? _style.Font; set => SetLayout(ref _font, value); }
    public float Size { get => _size ?? _style.Size; set => SetLayout(ref _size, value); }
    public float LineStep { get => _lineStep ?? _style.LineStep; set => SetLayout(ref _lineStep, value); }
    public TextAlign Align { get => _align; set => Set(ref _align, value); }
    public bool Wrap { get => _wrap; set => SetLayout(ref _wrap, value); }
    public bool Rich { get => _rich; set => SetLayout(ref _rich, value); }
    public bool BestFit { get => _bestFit; set => Set(ref _bestFit, value); }
    public bool Narrow { get => _narrow; set => Set(ref _narrow, value); }
    public SKColor Outline { get => _outline?.On(Color, ColorUnder) ?? default; set => Set(ref _outline, ColorWords.Of(value)); }
    public float OutlineWidth { get => _outlineWidth; set => Set(ref _outlineWidth, value); }
    public SKColor Shadow { get => _shadow; set => Set(ref _shadow, value); }
    public SKColor Lower { get => _lower; set => Set(ref _lower, value); }

    public int LineCount
    {
        get
        {
            SetLetters();
            return _layout.LineCount;
        }
    }

    public int LayoutPriority => 0;
    public float MinSize(int axis) => 0;
    public float FlexibleSize(int axis) => -1;
    public float PreferredSize(int axis) => axis == 0 ? _layout.MeasureWidth(Setting) : _layout.MeasureHeight(Setting);

    /// <summary>The signs of the text where the layout has put them, readings last.</summary>
    internal TextLayout Layout
    {
        get
        {
            SetLetters();
            return _layout;
        }
    }

    /// <summary>What a player has typed, made fit to stand inside a text with tags.</summary>
    public static string Literal(string typed) => typed.Replace("<", $"<{TextMarkup.Breaker}");

    TextSetting Setting => new(_value + _coming, _value.Length, Font, Size, _style.Lean, _style.Narrow, LineStep, _rich, _wrap, _narrow,
        _bestFit ? _minSize : 0, Rect.Size, _align, Fonts.Version);

    protected override void PopulateMesh(MeshBuilder mesh)
    {
        SetLetters();
        for (var i = 0; i < _layout.Glyphs.Count; i++) MoveGlyph(mesh, i, Vector2.Zero);
    }

    /// <summary>What is kept of a text that is set.</summary>
    protected virtual string Clean(string text) => text;

    /// <summary>Signs without readings: blanks of normal width, line breaks and tags have none.</summary>
    protected int GlyphCount
    {
        get
        {
            SetLetters();
            return _layout.BaseGlyphCount;
        }
    }

    protected Area GlyphInk(int index) => _layout.Glyphs[index].Ink;

    /// <summary>The upper edge of the square that a sign lies in.</summary>
    protected float GlyphTop(int index) => _layout.Glyphs[index].Origin.Y + _layout.Glyphs[index].Font.Size * (TextLayout.Foot + .5f);

    /// <summary>Adds a sign where the layout has put it, moved.</summary>
    protected void MoveGlyph(MeshBuilder mesh, int index, Vector2 offset)
    {
        var glyph = _layout.Glyphs[index];
        var min = glyph.Ink.Min + offset;
        var max = glyph.Ink.Max + offset;
        AddGlyph(mesh, index, [new(min.X, max.Y), max, new(max.X, min.Y), min]);
    }

    /// <summary>Adds a sign with its ink between the upper left, upper right, lower right and lower left corner.</summary>
    protected void AddGlyph(MeshBuilder mesh, int index, ReadOnlySpan<Vector2> places)
    {
        var color = _layout.Glyphs[index].Color is { } own ? own.WithAlpha((byte)(own.Alpha * Color.Alpha / 255)) : Color;
        Span<Vertex> corners = stackalloc Vertex[4];
        for (var i = 0; i < 4; i++) corners[i] = new() { Position = places[i], Color = color, Uv = new(index, 0) };
        mesh.AddQuad(corners);
    }

    protected override void OnMeshBuilt() => _isBuilt = false;

    protected internal override void Draw(Pen pen)
    {
        if (_fonts != Fonts.Version) SetVerticesDirty();
        _fonts = Fonts.Version;
        var mesh = Mesh;
        if (mesh.QuadCount == 0) return;
        if (!_isBuilt) _painter.Build(mesh, _layout.Glyphs);
        _isBuilt = true;
        var outline = Outline;
        var isPlain = _outline is { IsFixed: false } && Size < (IsVivid(ColorUnder) ? LeastOutlinedOnVivid : LeastOutlined);
        if (_outline is { IsFixed: false } && _outlineWidth > 0 && OnPaper(Color, isPlain) is var ink && ink != Color)
        {
            _painter.Draw(pen, Brush(pen, 0), ink);
            return;
        }
        var stroke = outline.Alpha > 0 && !isPlain ? _outlineWidth / 100 * Size : 0;
        if (_shadow.Alpha > 0)
        {
            pen.Canvas.Save();
            pen.Canvas.Translate(_shadowOffset.X, -_shadowOffset.Y);
            _painter.Draw(pen, Brush(pen, stroke), _shadow);
            pen.Canvas.Restore();
        }
        if (stroke > 0) _painter.Draw(pen, Brush(pen, stroke), outline);
        var brush = Brush(pen, 0);
        using var gradient = _lower.Alpha > 0 ? _painter.Gradient(Color, _lower, Size, LineStep) : null;
        brush.Shader = gradient;
        _painter.Draw(pen, brush);
        brush.Shader = null;
    }

    protected override void OnDestroyed() => _painter.Dispose();

    /// <summary>Whether neither white nor dark letters are easy to read on it: on pink, red and blue.</summary>
    static bool IsVivid(SKColor color)
    {
        color.ToHsv(out _, out var saturation, out var value);
        return saturation > 50 && value > 60 && !color.IsLight();
    }

    static SKPaint Brush(Pen pen, float stroke)
    {
        var paint = pen.Fresh(SKColors.White);
        if (stroke <= 0) return paint;
        paint.Style = SKPaintStyle.StrokeAndFill;
        paint.StrokeWidth = stroke;
        paint.StrokeJoin = SKStrokeJoin.Round;
        return paint;
    }

    void SetLetters() => _layout.Set(Setting, Rect.Area);

    void SetLayout<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        Set(ref field, value);
        LayoutQueue.Mark(Rect);
    }
}
