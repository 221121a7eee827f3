namespace Pelso.CommonComponent;

/// <summary>On a list that fills a dialog: makes the dialog's sheet as high as the list's rows need.</summary>
public sealed class SheetFit : Component
{
    /// <summary>Of the list: with less, a dialog looks like another kind.</summary>
    [Field] float _least = 200;
    /// <summary>By so much the sheet may be higher than its size says.</summary>
    [Field] float _room;
    [Field] float _wider;

    ScrollView _list = null!;
    DialogFrame? _frame;

    protected override void OnEnabled()
    {
        _list = GetComponent<ScrollView>() ?? throw new InvalidOperationException($"{Object.Path} is no list");
        _frame = Object.GetComponentInParent<DialogFrame>();
    }

    protected override void OnLateUpdate()
    {
        if (_frame == null || _list.Content is not { } content) return;
        // Else the sheet would jump, and its buttons with it, a frame after the rows have come.
        LayoutQueue.Run();
        var whole = _list.Viewport.Size.Y + _frame.SpareHeight;
        _frame.Spare = new(-_wider, MathF.Round(Math.Max(-_room, whole - Math.Max(_least, content.Size.Y))));
    }
}
