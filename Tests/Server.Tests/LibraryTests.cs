/*
 * Checks how event paragraphs, character episodes and album entries become a player's own. Each
 * test drives a fresh Device: Arrange and Look work on the game's state directly, Call and Refused
 * go through the API. A refused call has to leave the state as it was, which later assertions rely
 * on.
 */
using Api.App.Classes.Episode;
using Api.App.Classes.EventStory;
using Api.App.Classes.Tutorial;

namespace Pelso.Server.Tests;

public sealed class LibraryTests : IDisposable
{
    const long Key = 11;

    readonly Device _device = new();

    public void Dispose() => _device.Dispose();

    [Fact]
    public void An_item_opens_one_missed_paragraph_and_none_of_a_running_event()
    {
        // Builds the id of a story's first paragraph from the story's id: story 1 gives 101. The
        // flag chooses between a week that is running now and one that is not.
        long FirstOf(bool isRunning) => _device.Look(visit => visit.Masters<MEvent>()
            .First(week => (week.StartDate <= visit.Now && visit.Now < week.PostEndDate) == isRunning).EventStoryId * 100 + 1);
        OpenRequest Open(long paragraph, long item = Key) => new() { EventStoryParagraphId = paragraph, ItemId = item };
        var missed = FirstOf(false);
        _device.Refused(EventStoryApi.Open, Open(missed));
        Assert.False(_device.Look(visit => visit.Rows<UEventStoryParagraph>().Has(missed)));

        // Two keys are given so that the count can show what was spent. After three refusals and
        // one success exactly one must be left.
        _device.Arrange(static visit => visit.Give(CAllItemGetRouteType.EventPt, Reward.Item(Key, 2), Reward.Item(6, 1)));
        _device.Refused(EventStoryApi.Open, Open(missed, 6));
        _device.Refused(EventStoryApi.Open, Open(FirstOf(true)));
        _device.Call(EventStoryApi.Open, Open(missed));
        _device.Refused(EventStoryApi.Open, Open(missed));
        Assert.Equal(1, _device.Rows<UItem>().Single(static item => item.ItemId == Key).Num);
        Assert.Equal((int)CReadState.CanRead, _device.Rows<UEventStoryParagraph>().Single().ReadState);

        // What still could not be read afterwards takes no item.
        _device.Now = _device.Now.AddDays(14);
        _device.StartUp();
        Assert.Equal((433, 11), _device.Refused(EventStoryApi.Open, Open(102)));
    }

    [Fact]
    public void A_mark_does_not_open_an_episode()
    {
        var id = _device.Look(static visit => visit.Masters<MCharaEp>()[0].CharaEpId);
        _device.Refused(EpisodeApi.UpdateChara, new() { CharaEpId = id, IsBookmark = true });
        // The same mark is accepted once the episode's row exists, which shows that the missing
        // row caused the refusal.
        _device.Arrange(visit => visit.Rows<UCharaEp>().Put(new UCharaEp { CharaEpId = id }));
        Assert.True(_device.Call(EpisodeApi.UpdateChara, new() { CharaEpId = id, IsBookmark = true }).UCharaEp![0] is { IsBookmark: true, IsFavorite: false });
    }

    [Fact]
    public void The_album_keeps_what_cards_and_read_stories_show()
    {
        _device.Call(TutorialApi.Main, new() { MainTutorialProgress = 31 });
        _device.Arrange(static visit => visit.Give(CAllItemGetRouteType.Gasha, new Reward(CCommonRewardType.Card, 33, 1)));
        var kept = _device.Look(static visit => visit.Rows<UAlbum>().Select(static row => row.AlbumId).ToHashSet());
        // One entry comes from the card given above, the others from stories behind tutorial step
        // 31. Paragraph 14 is not among them, so its picture must be absent.
        Assert.Superset(new HashSet<long> { 33, AlbumIds.FirstOfMainStory(3), AlbumIds.FirstOfMainStory(4), AlbumIds.FirstOfMainStory(4) + 1 }, kept);
        Assert.DoesNotContain(AlbumIds.FirstOfMainStory(14), kept);
    }
}
