namespace Pelso.Scene.Dialog.ListCard01;

/// <summary>A hero has few cards: if they don't fill a row, they are larger and stand in its middle.</summary>
public sealed class ListCard01DialogRow : Component
{
    const float Largest = 1.4f;

    [Field] ListView _list = null!;
    /// <summary>Lies over the first card.</summary>
    [Field] RectTransform _mark = null!;

    protected override void OnLateUpdate()
    {
        if (_list.Shown.Count == 0) return;
        var (content, first) = (_list.Scroll.Content!, _list.Shown.MinBy(static shown => shown.Index).Cell);
        var isFull = _list.TotalCount >= _list.Columns;
        var scale = isFull ? 1 : Math.Min(Largest, (float)_list.Columns / _list.TotalCount);
        var middle = isFull ? 0 : (first.LocalPosition.X + _list.Shown.MaxBy(static shown => shown.Index).Cell.LocalPosition.X) / 2;
        content.LocalScale = _mark.LocalScale = new(scale, scale, 1);
        content.AnchoredPosition = content.AnchoredPosition with { X = -middle * scale };
        _mark.Position = first.Position;
    }
}
