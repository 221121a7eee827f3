namespace Pelso.CommonComponent;

/// <summary>On a button of a dialog's body, left of the frame's own: these give way, so that all of them stand in the middle.</summary>
public sealed class ButtonBeside : Component
{
    const float Gap = 14;

    protected override void OnEnabled()
    {
        if (Object.GetComponentInParent<DialogFrame>() is { } frame) frame.ButtonsAside = (Object.Rect!.Size.X + Gap) / 2;
    }
}
