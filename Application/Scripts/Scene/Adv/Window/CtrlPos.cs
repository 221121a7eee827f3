namespace Pelso.Scene.Adv;

/// <summary>The part of a text box that shows a line, and shakes.</summary>
public sealed class CtrlPos : Component
{
    [Field] public readonly TextBoxBase textBoxBase = null!;
    [Field] public readonly CtrlName ctrlName = null!;
    [Field] public readonly CtrlTextFeed ctrlTextFeed = null!;
    [Field] public readonly AdvText advText = null!;
}
