/*
 * Holds the messages for marking, locking, lending and selling chaostones. Requests identify a
 * stone by ChaostoneNo, and each response returns UChaostone records; renting and selling add
 * UpdateInfo.
 */
namespace Api.App.Classes.Chaostone;

[MemoryPackable]
public partial class ChangeFavoriteRequest : IClassesRequest
{
    public long ChaostoneNo { get; set; }
    /// <summary>
    /// Carries the wanted state and not a toggle; left unset, it sends false.
    /// </summary>
    public bool IsFavorite { get; set; }
}

[MemoryPackable]
public partial class ChangeFavoriteResponse : AnClassesResponse
{
    public List<UChaostone>? UChaostone { get; set; }
}

[MemoryPackable]
public partial class ChangeLockRequest : IClassesRequest
{
    public long ChaostoneNo { get; set; }
    public bool IsLock { get; set; }
}

[MemoryPackable]
public partial class ChangeLockResponse : AnClassesResponse
{
    public List<UChaostone>? UChaostone { get; set; }
}

[MemoryPackable]
public partial class ChangeRentalRequest : IClassesRequest
{
    /// <summary>
    /// No flag goes with the number, unlike the favourite and lock requests, so this call can name
    /// a stone but not a state.
    /// </summary>
    public long ChaostoneNo { get; set; }
}

[MemoryPackable]
public partial class ChangeRentalResponse : AnClassesResponse
{
    public List<UChaostone>? UChaostone { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class SellRequest : IClassesRequest
{
    /// <summary>
    /// The elements are PartsRequest.Chaostone objects, not bare numbers as the name suggests. The
    /// prefix is needed because plain Chaostone means the enclosing namespace here.
    /// </summary>
    public List<PartsRequest.Chaostone>? SaleChaostoneNoList { get; set; }
}

[MemoryPackable]
public partial class SellResponse : AnClassesResponse
{
    public List<UChaostone>? UChaostone { get; set; }
    public CommonRewardList? RewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}
