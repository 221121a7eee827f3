/*
 * Describes other users in three views: Friend combines a card and a chaostone, FriendCard has
 * only the card, and FriendChaostone has only the chaostone. Each view repeats the user's name,
 * honors and last access time, so a shared field has to be changed in three places. The access
 * time travels as a string, which the serialization callbacks derive from the DateTimeOffset and
 * convert back.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class Chaoskill
{
    public long ChaoskillId { get; set; }
    public int ChaoskillLv { get; set; }
}

[MemoryPackable]
public partial class Friend
{
    public long UserId { get; set; }
    public string? UserName { get; set; }
    public string? Comment { get; set; }
    public long HonorId1 { get; set; }
    public long HonorId2 { get; set; }
    public long CardId { get; set; }
    public int CardLv { get; set; }
    public int Training { get; set; }
    public int Evolution { get; set; }
    /// <summary>
    /// From here to ChaoskillList the members describe the chaostone, while the ones just above
    /// describe the card.
    /// </summary>
    public long ChaostoneId { get; set; }
    public int Attribute { get; set; }
    public int ChaostoneRank { get; set; }
    public int Score { get; set; }
    public int Red { get; set; }
    public int Blue { get; set; }
    public int Yellow { get; set; }
    public int Green { get; set; }
    /// <summary>
    /// Can be null as well as empty, and MemoryPack keeps the difference, so check for null before
    /// iterating.
    /// </summary>
    public List<Chaoskill>? ChaoskillList { get; set; }
    [MemoryPackIgnore] public DateTimeOffset LastAccessDate { get; set; }
    public string? LastAccessDateStr { get; set; }

    /// <summary>
    /// Runs before the members are written and overwrites LastAccessDateStr, so a value assigned
    /// directly to the string is lost; set LastAccessDate instead.
    /// </summary>
    [MemoryPackOnSerializing] void OnSerializing() => LastAccessDateStr = ToText(LastAccessDate);
    [MemoryPackOnDeserialized] void OnDeserialized() => LastAccessDate = ToDate(LastAccessDateStr);
}

[MemoryPackable]
public partial class FriendCard
{
    public long UserId { get; set; }
    public string? UserName { get; set; }
    public long HonorId1 { get; set; }
    public long HonorId2 { get; set; }
    public long CardId { get; set; }
    public int CardLv { get; set; }
    public int Training { get; set; }
    public int Evolution { get; set; }
    /// <summary>
    /// Present on this view and on FriendChaostone but not on Friend.
    /// </summary>
    public bool IsFollowed { get; set; }
    [MemoryPackIgnore] public DateTimeOffset LastAccessDate { get; set; }
    public string? LastAccessDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => LastAccessDateStr = ToText(LastAccessDate);
    [MemoryPackOnDeserialized] void OnDeserialized() => LastAccessDate = ToDate(LastAccessDateStr);
}

[MemoryPackable]
public partial class FriendChaostone
{
    public long UserId { get; set; }
    public string? UserName { get; set; }
    public long HonorId1 { get; set; }
    public long HonorId2 { get; set; }
    /// <summary>
    /// The number and the id are separate values: the deck requests refer to a chaostone by
    /// ChaostoneNo, while Friend exposes only ChaostoneId.
    /// </summary>
    public long ChaostoneNo { get; set; }
    public long ChaostoneId { get; set; }
    public int Attribute { get; set; }
    public int ChaostoneRank { get; set; }
    public int Score { get; set; }
    public int Red { get; set; }
    public int Blue { get; set; }
    public int Yellow { get; set; }
    public int Green { get; set; }
    public List<Chaoskill>? ChaoskillList { get; set; }
    public bool IsFollowed { get; set; }
    [MemoryPackIgnore] public DateTimeOffset LastAccessDate { get; set; }
    public string? LastAccessDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => LastAccessDateStr = ToText(LastAccessDate);
    /// <summary>
    /// Runs after the members have been read, so LastAccessDate holds its default until
    /// deserialization has finished.
    /// </summary>
    [MemoryPackOnDeserialized] void OnDeserialized() => LastAccessDate = ToDate(LastAccessDateStr);
}
