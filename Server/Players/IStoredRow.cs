namespace Pelso.Server.Players;

/// <summary>
/// A row that only the server knows: a MemoryPackable class, stored under its name. New members go at its end. A table of one
/// row has the key 0.
/// </summary>
public interface IStoredRow
{
    RowKey Key();
}
