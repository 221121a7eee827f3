namespace Pelso.CommonComponent.BattleDeck;

/// <summary>A move of the strip by one panel; one of the two is set.</summary>
public sealed record BattleDeckViewActionParameter(BattleDeckParameterArrow? Arrow, BattleDeckParameterTab? Tab)
{
    /// <param name="arg">0 is to the right</param>
    public static BattleDeckViewActionParameter CreateScrollSlide(int arg) => new(new(arg == 0), null);

    public static BattleDeckViewActionParameter CreateMoveTab(int arg, Action settled) => new(null, new(arg == 0, settled));
}

public sealed record BattleDeckParameterArrow(bool IsRight);
public sealed record BattleDeckParameterTab(bool IsRight, Action MoveActionCallback);

/// <param name="Distance">panels to the right of the active one</param>
public readonly record struct BattleDeckScrollNodeStatus(int NodeIndex, int Distance);
