namespace Pelso.Server.Players;

/// <summary>A type that can be stored.</summary>
public sealed record RowKind(Type Type, Func<object, RowKey> KeyOf, Func<RowKind, RowTable> NewTable)
{
    /// <summary>A player has one such row at most, whatever its members say.</summary>
    public bool IsSingle { get; init; }

    /// <summary>Devices get these rows as changes, in which a removal cannot be said.</summary>
    public bool IsMerged { get; } =
        Type != typeof(UTmpCard) && (typeof(RewardUpdate).GetProperty(Type.Name) ?? typeof(MissionUpdate).GetProperty(Type.Name)) != null;

    /// <summary>A device holds these rows from one start-up to the next.</summary>
    public bool IsHeld { get; } = typeof(BasicUser).GetProperty(Type.Name) != null;

    public string Write(RowKey key) => IsSingle ? "" : key.ToString();
}
