using Pelso.Scene.Dialog;
using Pelso.SystemManager.HttpRequest.Story;
using static Pelso.Scene.Dialog.NormalDialog;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>While its event runs a paragraph is earned there; afterwards an item opens it.</summary>
static class EventStoryCondition
{
    static ItemModel? Item => DomainModelManager.AllItemModelCollection.FirstOrDefault(static item => item.EffectType == CItemEffectType.ItemEventStoryUnlock);

    public static StoryObstacle ObstacleOf(StoryEventParagraphModel story) => new(Of(story)?.Obstacle.Short ?? Body(195), token => Explain(story, token));

    /// <summary>The event may have ended, and the item been spent, since the row has come.</summary>
    static Task Explain(StoryEventParagraphModel story, CancellationToken cancellationToken) =>
        Of(story) is { } condition ? condition.Show(cancellationToken)
        : Item is { } item ? EventStoryOpen(story, item, cancellationToken)
        : Task.CompletedTask;

    /// <returns>none when an item can open it now</returns>
    static StoryCondition? Of(StoryEventParagraphModel story)
    {
        var before = story.StoryEventModel.StoryEventParagraphModelCollection.LastOrDefault(other => other.Paragraph < story.Paragraph);
        // One that only waits for the paragraph before it needs no item.
        if (!story.IsLock) return Reading(before ?? story);
        var now = HttpRequestManager.LastRequestDate;
        if (story.StoryEventModel.EventModel is { } running && running.StartDate <= now && now < running.PostEndDate)
            return new(StoryCondition.Lines(194, 195), (20, () => StoryExits.MoveEventTopScene(running)));
        // The item would be spent on what still cannot be read.
        if (before is { ReadState: not CReadState.Read }) return Reading(before);
        return Item is { HasItem: false } ? new(StoryCondition.Lines(196, 195), (21, StoryExits.MoveExchangeScene)) { Essence = 1 } : null;
    }

    static StoryCondition Reading(StoryEventParagraphModel unread) => new(string.Format(Body(198), unread.ParagraphName));

    static async Task EventStoryOpen(StoryEventParagraphModel story, ItemModel item, CancellationToken cancellationToken)
    {
        var num = item.Num;
        BotButton[] noOrYes = [BotButton.Gray(Button(2)), BotButton.Pink(Button(1))];
        if (await Ask(NormalDialog.Title(50), string.Format(Body(175), num, num - 1), noOrYes, cancellationToken) != 1) return;
        using (ScreenTapManager.HoldTap()) await APIStoryOpenEvent.Request(story, item, cancellationToken);
        await Ask(NormalDialog.Title(50), string.Format(Body(176), num, item.Num), [BotButton.Gray(Button(4)).Tapping], cancellationToken);
    }
}
