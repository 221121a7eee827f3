/*
 * Checks how a MasterDataHolder takes in whole snapshots of master tables: a new snapshot puts its
 * lists in place of the old ones, and one that lacks a list is refused with the tables left as
 * they were. xunit makes a new instance of the class for each test, so each starts with an empty
 * holder.
 */
namespace Pelso.Application.Tests.ServerData;

public class MasterDataHolderTests
{
    readonly MasterDataHolder _holder = new();

    /// <summary>
    /// Every list has to be there, if only as an empty one, because Set refuses a snapshot with a
    /// null list. Rows keep the order of the ids.
    /// </summary>
    static EventMaster Events(params long[] ids) => new()
    {
        MEvent = [.. ids.Select(id => new MEvent { EventId = id })],
        MEventClass = [], MEventPtRewardContent = [], MEventPtLoopRewardContent = [], MEventBattle = [], MEventBattleLv = [],
        MEventSpecialEffect = [], MEventSpecialEffectCard = [], MEventSpecialEffectChaoskill = [], MEventSpecialEffectBattleLinkSkill = [],
    };

    [Fact]
    public void Snapshot_replaces_its_tables_whole()
    {
        _holder.Set(Events(1, 2));
        // Held across the second Set to show that a list handed out earlier keeps its rows.
        var before = _holder.MEventList.Rows!;
        _holder.Set(Events(3, 2));
        Assert.Equal([3, 2], _holder.GetTable<MEvent>()!.Select(row => row.EventId));
        Assert.Equal([1, 2], before.Select(row => row.EventId));
        Assert.Empty(_holder.MEventBattleList.Rows!);
        // A table that was never set is null, while one set from an empty list is empty.
        Assert.Null(_holder.MCardList.Rows);
    }

    [Fact]
    public void Snapshot_without_one_of_its_lists_changes_nothing()
    {
        _holder.Set(Events(1));
        var snapshot = Events(2);
        snapshot.MEventBattleLv = null;
        Assert.Contains("EventMaster came without its list MEventBattleLv", Assert.Throws<InvalidDataException>(() => _holder.Set(snapshot)).Message);
        // Still row 1, though the refused snapshot had a good MEvent list with row 2.
        Assert.Equal(1, _holder.MEventList.Rows!.Single().EventId);
    }

    [Fact]
    public void Every_list_of_every_snapshot_has_its_table()
    {
        Assert.Throws<InvalidDataException>(() => _holder.Set(new BasicMaster()));
        Assert.Throws<InvalidDataException>(() => _holder.Set(new LowMaster()));
    }
}
