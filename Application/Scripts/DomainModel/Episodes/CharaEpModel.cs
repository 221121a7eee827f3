/*
 * Presents an episode that belongs to a character group, with the master row for its identity and
 * an optional player's row for its open, favourite and bookmark state. The base constructor turns
 * the rewards into two answers, and skill levels stay as the reward rows give them, since
 * ChaoskillLv is not overridden here.
 */
namespace Pelso.DomainModel;

/// <summary>An episode of a character, whichever of its variants is in the run.</summary>
public sealed class CharaEpModel(MCharaEp mCharaEp, IReadOnlyCollection<EpReward> rewards, UCharaEp? uCharaEp, string title)
    : EpModelBase<CharaEpModel>(rewards, title)
{
    public override long ID => CharaEpId;
    public long CharaEpId => mCharaEp.CharaEpId;
    public long CharaGroupId => mCharaEp.CharaGroupId;
    public override int Num => mCharaEp.Num;
    public override bool IsOpen => uCharaEp != null;
    public override bool IsFavorite => uCharaEp?.IsFavorite ?? false;
    public override bool IsBookmark => uCharaEp?.IsBookmark ?? false;
    public override long SortNo => mCharaEp.SortNo;

    public void SetUCharaEp(UCharaEp? row) => uCharaEp = row;

    /// <summary>
    /// Built from the group and the episode number, not from CharaEpId, so the variants of a group
    /// share one script.
    /// </summary>
    public override string GetAdvScriptPath() => PelsoPathGetter.GetAdvR02Path(CharaGroupId, Num);
}

public sealed class CharaEpModelCollection : DomainModelCollectionBase<CharaEpModel, CharaEpModelCollection>
{
    public CharaEpModelCollection FilterByCharaGroupId(long charaGroupId) => FindAll(m => m.CharaGroupId == charaGroupId);
}

public static class CharaEpModelCollectionUtil
{
    public static CharaEpModelCollection ToCollection(this IEnumerable<CharaEpModel> models) => [.. models];
}
