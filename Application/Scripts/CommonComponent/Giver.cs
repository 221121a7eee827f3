using System.Numerics;

namespace Pelso.CommonComponent;

/// <summary>The guide who presents a few rewards. She stands at the left of a dialog, so its title and buttons move to the right.</summary>
public sealed class Giver : Component
{
    /// <summary>So many things have room beside her.</summary>
    public const int MostThings = 3;

    const float Room = 260;

    /// <summary>Between her hand and the buttons.</summary>
    const float Air = 60;

    /// <summary>Where most things stand beside her, their names begin at her antenna.</summary>
    const float StepBack = 80;

    /// <param name="guide">herself and her hand before the things</param>
    public static void MakeRoom(int things, IEnumerable<SceneObject> guide)
    {
        if (things < MostThings) return;
        foreach (var part in guide) part.Rect!.AnchoredPosition -= new Vector2(StepBack, 0);
    }

    protected override void OnEnabled()
    {
        if (Object.GetComponentInParent<DialogFrame>() is { } frame) (frame.Aside, frame.SpareHeight) = (new(Room, -Air / 2), -Air);
    }
}
