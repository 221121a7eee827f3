namespace Pelso.CommonComponent;

/// <summary>The guide who presents a few rewards. She stands at the left of a dialog, so its title and buttons move to the right.</summary>
public sealed class Giver : Component
{
    /// <summary>So many things have room beside her.</summary>
    public const int MostThings = 3;

    const float Room = 260;
    /// <summary>Title and buttons stand so much farther from what she holds.</summary>
    const float Air = 76;

    protected override void OnEnabled()
    {
        if (Object.GetComponentInParent<DialogFrame>() is { } frame) (frame.Aside, frame.SpareHeight) = (Room, -Air);
    }
}
