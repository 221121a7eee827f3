namespace Pelso.CommonComponent;

/// <summary>The guide who presents a few rewards. She stands at the left of a dialog, so its title and buttons move to the right.</summary>
public sealed class Giver : Component
{
    /// <summary>So many things have room beside her.</summary>
    public const int MostThings = 3;

    const float Room = 260;
    /// <summary>Between her hand and the buttons.</summary>
    const float Air = 60;

    protected override void OnEnabled()
    {
        if (Object.GetComponentInParent<DialogFrame>() is { } frame) (frame.Aside, frame.SpareHeight) = (new(Room, -Air / 2), -Air);
    }
}
