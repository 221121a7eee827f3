/*
 * Draws a string inside its rectangle and reports its preferred size to the layout. Both
 * PreferredSize and Draw first call Layout, which splits the string into measured lines and keeps
 * them with the font until text, font name, size or width changes. Measuring and drawing share
 * that one cache, so each must call Layout with its own width before reading the lines.
 */
using System.Numerics;
using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>Row by row, as on a number pad read from the top.</summary>
public enum TextAlign
{
    /// <summary>
    /// The order matters: Draw takes the row from value / 3 and the column from value % 3, so
    /// MiddleRight, 5, gives row 1 and column 2.
    /// </summary>
    UpperLeft, UpperCenter, UpperRight, MiddleLeft, MiddleCenter, MiddleRight, LowerLeft, LowerCenter, LowerRight,
}

/// <summary>A text in its rectangle.</summary>
public class Text : Graphic, ILayoutElement
{
    [Field] string _text = "";
    [Field] string _font = "";
    [Field] float _size = 21;
    [Field] TextAlign _align;
    [Field] bool _wrap;
    [Field] float _lineStep = 1.5f;

    readonly List<(string Words, float Width)> _lines = [];
    (string, string, float, float) _laidOut;
    SKFont? _face;

    public string Value
    {
        get => _text;
        set
        {
            if (_text == value) return;
            _text = value;
            World.Touch();
            LayoutQueue.Mark(Rect);
        }
    }

    public int LayoutPriority => 0;
    public float MinSize(int axis) => 0;
    public float FlexibleSize(int axis) => -1;

    public float PreferredSize(int axis)
    {
        // Only the height of a wrapped text depends on the width it already has; otherwise lines
        // end at '\n' alone.
        Layout(axis == 1 && _wrap ? Rect.Size.X : float.PositiveInfinity);
        return axis == 0 ? _lines.Max(line => line.Width) : _lines.Count * _size * _lineStep;
    }

    protected internal override void Draw(Pen pen)
    {
        if (_text.Length == 0) return;
        var area = Rect.Area.Down;
        Layout(_wrap ? area.Width : float.PositiveInfinity);
        var step = _size * _lineStep;
        var height = step * _lines.Count;
        var y = ((int)_align / 3) switch
        {
            0 => area.Top,
            1 => area.MidY - height / 2,
            _ => area.Bottom - height,
        };
        var metrics = _face!.Metrics;
        // Centres the letters in the step. Ascent is negative: with step 30, ascent -20 and
        // descent 5 the baseline lies 15 + 7.5 = 22.5 below the line's top.
        var baseline = step / 2 - (metrics.Ascent + metrics.Descent) / 2;
        var paint = pen.Fresh(Color);
        foreach (var (words, width) in _lines)
        {
            var x = ((int)_align % 3) switch
            {
                0 => area.Left,
                1 => area.MidX - width / 2,
                _ => area.Right - width,
            };
            pen.Canvas.DrawText(words, x, y + baseline, SKTextAlign.Left, _face, paint);
            y += step;
        }
    }

    void Layout(float width)
    {
        if (_laidOut == (_text, _font, _size, width)) return;
        _laidOut = (_text, _font, _size, width);
        _face?.Dispose();
        _face = new SKFont(Fonts.Get(_font), _size) { Subpixel = true };
        _lines.Clear();
        foreach (var paragraph in _text.Split('\n'))
        {
            var rest = paragraph.AsSpan();
            do
            {
                // At least one char is taken even if none fits, or the loop would never end.
                var count = float.IsInfinity(width) ? rest.Length : Math.Max(1, _face.BreakText(rest, width));
                // An empty paragraph still adds a line, so blank lines keep their height and Max
                // never meets an empty list.
                if (rest.Length == 0) count = 0;
                _lines.Add((rest[..count].ToString(), _face.MeasureText(rest[..count])));
                rest = rest[count..];
            } while (rest.Length > 0);
        }
    }
}
