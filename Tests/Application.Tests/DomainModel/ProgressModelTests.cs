/*
 * Checks what the models make of the player's rows: which missions show, which paragraphs open,
 * which rewards exist or are received, and what is announced or listed. A test first replaces the
 * tables it cares about, then calls `Manager.Initialize`, because the models are built from the
 * tables at that point. Later changes go through the `Update` methods of `DomainModelManager`,
 * after which the collections are fetched again.
 */
namespace Pelso.Application.Tests.DomainModel;

/// <summary>Missions, stories, events and gachas as far as the player has come.</summary>
public sealed class ProgressModelTests : StoreTests
{
    [Fact]
    public async Task A_chain_of_standard_missions_shows_three_steps_ahead()
    {
        // Each mission names the one before it, and mission 1 names 0, which no row has, so it
        // starts the chain.
        Tables.Set<MStandardMission>(
            [.. Enumerable.Range(1, 5).Select(i => new MStandardMission { StandardMissionId = i, PrevStandardMissionId = i - 1, ClearCount = 10 * i })]);
        Tables.Set<UStandardMission>([]);
        await Manager.Initialize();
        IEnumerable<long> Shown() => DomainModelManager.GetAllMissionStandardModelCollection().FilterBy(isShow: true).Select(m => m.ID);
        Assert.Equal([1, 2, 3], Shown());

        // Cleared but not received, mission 1 stays in view while mission 4 joins. Mission 4 has
        // no row of the player's, yet it shows 17, so progress is carried along the chain.
        await DomainModelManager.UpdateMissionStandardModels([new() { StandardMissionId = 1, ClearedCount = 17, IsCleared = true }], default);
        Assert.Equal([1, 2, 3, 4], Shown());
        Assert.Equal(17, DomainModelManager.GetMissionStandardModel(4)!.ClearedCount);

        // Receiving the reward takes mission 1 out of view, and mission 5 stays hidden because
        // mission 2 is not cleared.
        await DomainModelManager.UpdateMissionStandardModels([new() { StandardMissionId = 1, ClearedCount = 17, IsCleared = true, IsReceived = true }],
            default);
        Assert.Equal([2, 3, 4], Shown());
    }

    [Fact]
    public async Task A_chain_of_event_missions_shows_one_step_and_keeps_the_last()
    {
        Tables.Set<MEventMission>([.. Enumerable.Range(1, 3).Select(i => new MEventMission { EventMissionId = i, PrevEventMissionId = i - 1 })]);
        Tables.Set<UEventMission>([]);
        await Manager.Initialize();
        // Pairs of how many missions are received and which one shows. After all three are
        // received the third still shows, so the list does not run empty.
        foreach (var (received, shown) in new[] { (0, 1), (1, 2), (2, 3), (3, 3) })
        {
            await DomainModelManager.UpdateMissionEventModels(
                [.. Enumerable.Range(1, received).Select(i => new UEventMission { EventMissionId = i, IsReceived = true })], default);
            Assert.Equal([shown], DomainModelManager.GetAllMissionEventModelCollection().Where(m => m.IsShow).Select(m => m.ID));
        }
    }

    /// <summary>
    /// A null state means that the player has no row, which locks the paragraph. With `CanNotRead`
    /// it is neither locked nor open, and the favourite mark is withheld although the row sets it.
    /// </summary>
    [Theory]
    [InlineData(null, true, false, false, false)]
    [InlineData(CReadState.CanNotRead, false, false, false, false)]
    [InlineData(CReadState.CanRead, false, true, true, true)]
    [InlineData(CReadState.Read, false, true, false, true)]
    public async Task A_paragraph_is_open_once_it_may_be_read(CReadState? state, bool isLock, bool isOpen, bool isNew, bool isFavorite)
    {
        Tables.Set<UStoryMainParagraph>(state is { } s ? [new() { StoryMainParagraphId = 1, ReadState = (int)s, IsFavorite = true }] : []);
        await Manager.Initialize();
        var paragraph = DomainModelManager.GetStoryMainParagraphModel(1)!;
        Assert.Equal((isLock, isOpen, isNew, isFavorite), (paragraph.IsLock, paragraph.IsOpen, paragraph.IsNew, paragraph.IsFavorite));
    }

    [Fact]
    public async Task Loop_rewards_of_an_event_appear_with_each_loop_that_the_player_reaches()
    {
        // Loop rewards count on from the highest ordinary threshold, 1000. With 500 points a step,
        // rewards 1 to 3 stand at 1500, 2000 and 2500, and 999 points are one short of having any.
        Tables.Rows<MEvent>().ForEach(e => e.LoopPt = 500);
        Tables.Set<MEventPtRewardContent>(
            [new() { EventPtRewardContentId = 1, EventId = 1, MinEventPt = 400 }, new() { EventPtRewardContentId = 2, EventId = 1, MinEventPt = 1000 }]);
        Tables.Set<MEventPtLoopRewardContent>(
            [.. Enumerable.Range(1, 3).Select(i => new MEventPtLoopRewardContent { EventPtLoopRewardContentId = i, EventId = 1, RewardNo = i })]);
        Tables.Set<UEvent>([new() { EventId = 1, EventPt = 999 }]);
        Tables.Set<UEventPtLoopRewardContent>([]);
        await Manager.Initialize();
        Assert.Empty(DomainModelManager.GetAllEventPtRewardLoopModelCollection());

        Tables.Set<UEvent>([new() { EventId = 1, EventPt = 1200 }]);
        // The list passed in is empty, so the new points reach the models through the source
        // tables.
        await DomainModelManager.UpdateEventPtRewardLoopModel([], default);
        var first = DomainModelManager.GetAllEventPtRewardLoopModelCollection();
        Assert.Equal([1500, 2000, 2500], first.Select(r => r.MinEventPt));

        // One loop of three rewards plus reward 2 of the next makes five received. The second loop
        // appears although the points are still 1200.
        Tables.Set<UEventPtLoopRewardContent>([new() { EventId = 1, LoopCount = 1, RewardNo = 2 }]);
        await DomainModelManager.UpdateEventPtRewardLoopModel([], default);
        var second = DomainModelManager.GetAllEventPtRewardLoopModelCollection();
        // The first collection must still hold its three rewards, so an update may not extend a
        // collection that was already handed out.
        Assert.Equal(first, second.Take(3));
        Assert.Equal([true, true, true, true, true, false], second.Select(r => r.IsReceived));
    }

    /// <summary>
    /// A round has five bonuses, so 7 draws are one full round and 2 more, and 10 draws start a
    /// fresh round with nothing received.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(7, 2)]
    [InlineData(10, 0)]
    public async Task Each_draw_of_ten_takes_the_next_bonus_of_the_round(int draws, int received)
    {
        Tables.Set<MGashaBonus>([.. Enumerable.Range(1, 5).Select(i => new MGashaBonus { GashaBonusId = i, GashaId = 1 })]);
        Tables.Set<MGashaBonusRewardContent>([.. Enumerable.Range(1, 5).Select(i => new MGashaBonusRewardContent { GashaBonusId = i })]);
        Tables.Set<UGasha>([new() { GashaId = 1, TenShotCount = draws }]);
        await Manager.Initialize();
        Assert.Equal(Enumerable.Range(0, 5).Select(i => i < received), DomainModelManager.GetGashaModel(1)!.GetGashaBonusInfoList().Select(b => b.IsReceived));
    }

    [Fact]
    public async Task One_new_voice_is_told_by_name_and_several_together()
    {
        Tables.Set<UVoice>([new() { VoiceId = 1 }]);
        await Manager.Initialize();
        // Voice 1 is already the player's, so it yields no notice alone and is passed over beside
        // voice 2. Two new voices share a notice that carries no model.
        INotificationInfo? NoticeOf(params long[] ids) => ids.Select(id => DomainModelManager.GetVoiceModel(id)!).ToCollection().GetNotificationInfo();

        Assert.Null(NoticeOf(1));
        Assert.Same(DomainModelManager.GetVoiceModel(2), NoticeOf(1, 2)!.DomainModel);
        Assert.Equal((CNotificationContentId.VoiceOpenMultiple, null), (NoticeOf(2, 3)!.NoticeCategoly, NoticeOf(2, 3)!.DomainModel));
    }

    [Fact]
    public async Task What_has_a_time_is_open_from_its_first_to_its_last_moment()
    {
        await Manager.Initialize();
        var gasha = DomainModelManager.GetAllGashaModelCollection().First(g => g.GashaCategory != CGashaCategory.Tutorial);
        bool IsListed(DateTimeOffset now) => DomainModelManager.GetAllGashaModelCollectionByTime(now).Contains(gasha);

        // Both ends are inclusive. The end is asked for at a nine-hour offset to show that the
        // moment counts and not the clock reading; one tick outside either end is closed.
        Assert.Equal((true, true), (IsListed(gasha.StartDate), IsListed(gasha.EndDate.ToOffset(TimeSpan.FromHours(9)))));
        Assert.Equal((false, false), (IsListed(gasha.StartDate.AddTicks(-1)), IsListed(gasha.EndDate.AddTicks(1))));
    }
}
