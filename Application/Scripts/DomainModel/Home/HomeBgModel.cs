/*
 * Joins a background's master row with the player's row for its group. Ownership, the icon and the
 * exchange sample go by group, while the pictures and the thumbnail belong to the single
 * background. GroupBgModelCollection starts empty and has to be filled from outside;
 * FilterByBgGroupId selects the members of a group.
 */
namespace Pelso.DomainModel;

/// <summary>A background of the home screen. The variants for the times of day form a group, which is owned as a whole.</summary>
public sealed class HomeBgModel(MBg mBg, UBgGroup? uBgGroup, string bgName) : DomainModelBase<HomeBgModel>
{
    public override long ID => BgId;
    public long BgId => mBg.BgId;
    public string BgName => bgName;
    public long BgGroupId => mBg.BgGroupId;
    public CBgCategory BgCategory => mBg.BgCategory.As<CBgCategory>();
    public CBgTimeFrame BgTimeFrame => mBg.TimeFrameId.As<CBgTimeFrame>();
    /// <summary>
    /// Depends only on whether a group row is present.
    /// </summary>
    public bool HasBg => uBgGroup != null;
    public long SortNo => mBg.SortNo;

    public HomeBgModelCollection GroupBgModelCollection { get; set; } = [];

    /// <summary>
    /// Updates this model alone, so the other variants of the group need the same call to show the
    /// same ownership.
    /// </summary>
    public void SetUBgGroup(UBgGroup? row) => uBgGroup = row;

    public string GetBg02Path() => PelsoPathGetter.GetBg02Path(mBg.BgFileName ?? "");
    public string GetBg02AnimPath() => PelsoPathGetter.GetBg02AnimPath(mBg.BgFileName ?? "");
    /// <summary>
    /// Uses the same path getter as the full picture, but with the thumbnail's file name.
    /// </summary>
    public string GetBgThumbnailPath() => PelsoPathGetter.GetBg02Path(mBg.BgThumbnailFileName ?? "");
    /// <summary>
    /// Takes the group id, so the variants of one group share an icon.
    /// </summary>
    public string GetItemIconPath() => PelsoPathGetter.GetItemIconPath(CCommonRewardType.BG, BgGroupId);
    public string GetExchangeSampleBg02Path() => PelsoPathGetter.GetExchangeSampleBg02Path(BgGroupId);
}

public sealed class HomeBgModelCollection : DomainModelCollectionBase<HomeBgModel, HomeBgModelCollection>
{
    public HomeBgModelCollection FilterByBgGroupId(long bgGroupId) => FindAll(m => m.BgGroupId == bgGroupId);
}

public static class HomeBgModelCollectionUtil
{
    public static HomeBgModelCollection ToCollection(this IEnumerable<HomeBgModel> models) => [.. models];
}
