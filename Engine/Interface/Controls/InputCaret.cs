using Pelso.Engine.Drawing;

namespace Pelso.Engine.Interface;

/// <summary>Caret, selection and the line under unfinished words, drawn over a text.</summary>
sealed class InputCaret : Graphic
{
    const float Thickness = 2;

    Text? _text;
    (int First, int Last) _selected, _composed;
    SKColor _caretColor, _selectionColor;
    bool _isLit = true;

    public bool IsLit
    {
        get => _isLit;
        set
        {
            if (_isLit == value) return;
            _isLit = value;
            World.Touch();
        }
    }

    /// <param name="composed">from the beginning of the unfinished words to the caret behind them</param>
    public void Show(Text? text, (int, int)? selected, (int, int)? composed, SKColor caretColor, SKColor selectionColor)
    {
        (_text, _selected, _composed, _caretColor, _selectionColor) = (text, selected ?? default, composed ?? default, caretColor, selectionColor);
        World.Touch();
    }

    protected internal override void Draw(Pen pen)
    {
        if (_text == null) return;
        if (_selected.Last > _selected.First && _composed.Last == _composed.First) Cover(pen, _selected, -.5f, 1.1f, _selectionColor);
        if (_composed.Last > _composed.First) Cover(pen, _composed, -.56f, .08f, _caretColor);
        if (!_isLit) return;
        var (middle, size) = _text.Layout.CaretAt(_composed.Last);
        Box(pen, middle.X - Thickness / 2, middle.Y - size * .55f, Thickness, size * 1.1f, _caretColor);
    }

    /// <summary>A band along the letters, line by line; its place and height are in sizes from the line's middle.</summary>
    void Cover(Pen pen, (int First, int Last) letters, float low, float high, SKColor color)
    {
        var (from, size) = _text!.Layout.CaretAt(letters.First);
        for (var at = letters.First + 1; at <= letters.Last; at++)
        {
            var (to, _) = _text.Layout.CaretAt(at);
            if (at < letters.Last && _text.Layout.CaretAt(at + 1).Middle.Y == from.Y) continue;
            if (to.Y == from.Y) Box(pen, from.X, from.Y + low * size, to.X - from.X, high * size, color);
            (from, size) = _text.Layout.CaretAt(at);
        }
    }

    /// <summary>The label's own pivot may lie elsewhere than this object's.</summary>
    void Box(Pen pen, float x, float y, float width, float height, SKColor color)
    {
        var shift = Rect.Area.Min - _text!.Rect.Area.Min;
        pen.Canvas.DrawRect(SKRect.Create(x + shift.X, -(y + shift.Y) - height, width, height), pen.Fresh(color));
    }
}
