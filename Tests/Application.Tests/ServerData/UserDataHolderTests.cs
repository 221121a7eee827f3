/*
 * Pins down how a UserDataHolder changes its tables of user rows. Single tables are set, merged,
 * updated or deleted, and whole snapshots and deltas are spread over several tables at once. Most
 * checks turn on three things: which fields make up a row's key, in what order rows stand after a
 * merge, and whether a null or empty list changes anything. Each test has a holder of its own, in
 * which a table has null rows until it is first filled.
 */
namespace Pelso.Application.Tests.ServerData;

public class UserDataHolderTests
{
    readonly UserDataHolder _holder = new();

    static List<UCard> Cards(params (long Id, int Lv)[] cards) => [.. cards.Select(card => new UCard { CardId = card.Id, CardLv = card.Lv })];

    /// <summary>
    /// Null as long as the table was never filled, which the tests tell apart from empty. The order
    /// is that of the table, so comparisons check it too.
    /// </summary>
    IEnumerable<(long, int)>? Held => _holder.UCardList.Rows?.Select(card => (card.CardId, card.CardLv));

    [Fact]
    public void Merge_puts_new_rows_first_and_keeps_what_they_do_not_replace()
    {
        _holder.UCardList.Set(Cards((1, 1), (2, 1), (3, 1)));
        var before = _holder.UCardList.Rows!;
        // Card 2 comes twice in the new rows and the first of them, level 2, wins over level 3.
        // The new cards 2 and 4 lead, and the old cards 1 and 3 follow in their former order.
        _holder.UCardList.Merge(Cards((2, 2), (4, 2), (2, 3)));
        Assert.Equal([(2, 2), (4, 2), (1, 1), (3, 1)], Held!);
        // The list read before the merge still has its three rows, so a reader can go on using it.
        Assert.Equal(3, before.Count);
    }

    [Fact]
    public void Only_rows_count_for_update_and_merge()
    {
        // Neither a null list nor an empty update or merge counts as filling the table, so it
        // stays null.
        _holder.UCardList.Set(null);
        _holder.UCardList.Update([]);
        _holder.UCardList.Merge([]);
        Assert.Null(Held);
        // With nothing to merge into, the rows are taken as they come: both rows of card 1 stay,
        // unlike in a merge with a filled table.
        _holder.UCardList.Merge(Cards((1, 1), (1, 2)));
        Assert.Equal([(1, 1), (1, 2)], Held!);
        _holder.UCardList.Update([]);
        _holder.UCardList.Set(null);
        Assert.Equal(2, Held!.Count());
        // An empty list given to Set does clear the table, whereas the null one above left both
        // rows alone.
        _holder.UCardList.Set([]);
        Assert.Empty(Held!);
        // Deleting a table that was never filled leaves it empty, not null.
        _holder.UStatusList.Delete();
        Assert.Empty(_holder.GetTable<UStatus>()!);
    }

    [Fact]
    public void Failed_merge_keeps_the_table()
    {
        _holder.UCardList.Set(Cards((1, 1)));
        // The null row comes after a good one, so a merge that wrote row by row would already have
        // let card 2 in.
        Assert.Throws<NullReferenceException>(() => _holder.UCardList.Merge([new UCard { CardId = 2 }, null!]));
        Assert.Equal([(1, 1)], Held!);
    }

    [Fact]
    public void Requests_of_cards_and_of_areas_do_not_replace_each_other()
    {
        _holder.UResearchResearchRequestList.Set([new() { ResearchRequestCategory = 1, ResearchRequestId = 7 }]);
        // The category is part of the key: request 7 of category 2 does not replace request 7 of
        // category 1, which makes 1 + 2 = 3 rows.
        _holder.UResearchResearchRequestList.Merge(
            [new() { ResearchRequestCategory = 2, ResearchRequestId = 7 }, new() { ResearchRequestCategory = 2, ResearchRequestId = 8 }]);
        Assert.Equal(3, _holder.UResearchResearchRequestList.Rows!.Count);
    }

    [Fact]
    public void Rewards_of_one_level_do_not_replace_those_of_other_heroes_and_teams()
    {
        _holder.UDearnessLvCharaRewardList.Set([new() { CharaGroupId = 1, DearnessLvCharaId = 2 }, new() { CharaGroupId = 2, DearnessLvCharaId = 2 }]);
        // The key is the pair of group and level. Level 2 of group 2 is replaced and moves to the
        // front, while level 2 of group 1 stays unreceived.
        _holder.UDearnessLvCharaRewardList.Merge([new() { CharaGroupId = 2, DearnessLvCharaId = 2, IsReceived = true }]);
        Assert.Equal([(2, true), (1, false)], _holder.UDearnessLvCharaRewardList.Rows!.Select(row => (row.CharaGroupId, row.IsReceived)));
        _holder.UDearnessLvClassRewardList.Set([new() { ClassId = 1, DearnessLvClassId = 2 }]);
        _holder.UDearnessLvClassRewardList.Merge([new() { ClassId = 2, DearnessLvClassId = 2 }]);
        Assert.Equal(2, _holder.UDearnessLvClassRewardList.Rows!.Count);
    }

    [Fact]
    public void Dates_are_one_key_when_they_are_one_instant()
    {
        // 9:00 at an offset of nine hours is 0:00 UTC. DateTimeOffset compares instants, so both
        // rows have one key and the second replaces the first.
        var date = new DateTimeOffset(2024, 4, 1, 9, 0, 0, TimeSpan.FromHours(9));
        _holder.ULoginList.Set([new() { FirstLoginDate = date, TotalLoginCount = 1 }]);
        _holder.ULoginList.Merge([new() { FirstLoginDate = date.ToUniversalTime(), TotalLoginCount = 2 }]);
        Assert.Equal(2, _holder.ULoginList.Rows!.Single().TotalLoginCount);
    }

    [Fact]
    public void Snapshot_replaces_the_tables_whose_lists_it_has()
    {
        _holder.Set(new BasicUser { UCard = Cards((1, 1)), UItem = [new()] });
        // An empty list clears the cards, while UItem, which this snapshot does not set, keeps its
        // row.
        _holder.Set(new BasicUser { UCard = [] });
        Assert.Empty(Held!);
        Assert.Single(_holder.UItemList.Rows!);
    }

    [Fact]
    public void Deltas_merge_all_but_the_status_and_the_waiting_cards()
    {
        _holder.Set(new BasicUser { UCard = Cards((1, 1), (2, 1)), UStatus = [new() { UserExp = 1 }], UTmpCard = [new()],
            UDailyMission = [new() { DailyMissionId = 1 }] });
        // Three outcomes from one delta: the cards are merged, the status row is replaced, and the
        // empty list clears the waiting cards, where a merge would have kept them.
        _holder.Apply(new RewardUpdate { UCard = Cards((2, 5)), UStatus = [new() { UserExp = 2 }], UTmpCard = [] });
        _holder.Apply(new MissionUpdate { UDailyMission = [new() { DailyMissionId = 2 }] });
        Assert.Equal([(2, 5), (1, 1)], Held!);
        Assert.Equal(2, _holder.UStatusList.Rows!.Single().UserExp);
        Assert.Empty(_holder.UTmpCardList.Rows!);
        Assert.Equal([2, 1], _holder.UDailyMissionList.Rows!.Select(row => row.DailyMissionId));
    }
}
