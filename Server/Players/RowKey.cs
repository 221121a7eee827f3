namespace Pelso.Server.Players;

/// <summary>What tells a row from the others of its table: up to three numbers, written as a number or a tuple. Rows come in its order.</summary>
public readonly record struct RowKey(long First, long Second = 0, long Third = 0) : IComparable<RowKey>
{
    public static implicit operator RowKey(long key) => new(key);
    public static implicit operator RowKey((long, long) key) => new(key.Item1, key.Item2);
    public static implicit operator RowKey((long, long, long) key) => new(key.Item1, key.Item2, key.Item3);

    public int CompareTo(RowKey other) => (First, Second, Third).CompareTo((other.First, other.Second, other.Third));

    public override string ToString() => Third != 0 ? $"{First} {Second} {Third}" : Second != 0 ? $"{First} {Second}" : $"{First}";
}
