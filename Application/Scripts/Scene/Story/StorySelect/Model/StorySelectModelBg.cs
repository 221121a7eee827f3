/*
 * Merges three background tables into one lookup, whose getters rebuild the key under which a row
 * was stored.
 */
namespace Pelso.Scene.Story.StorySelect;

/// <summary>
/// Kind keeps equal ids apart: id 2 is (null, 2, 0) as a general background and (EventStory, 2, 0)
/// as an event's. Of several main story rows for one chapter and part, the first counts.
/// </summary>
public sealed class StorySelectModelBg() : KeyedSpriteModel<(StoryTargetType? Kind, long Id, long Part)>(
[
    .. ServerDataManager.GetDStorySelectBgList().Select(static row => (((StoryTargetType?)null, row.Id, 0L), row.BgPath)),
    .. ServerDataManager.GetDEventStoryBgList().Select(static row => (((StoryTargetType?)StoryTargetType.EventStory, row.EventId, 0L), row.EventBgPath)),
    .. ServerDataManager.GetDMainStoryBgList().DistinctBy(static row => (row.ChapterId, row.PartId))
        .Select(static row => (((StoryTargetType?)StoryTargetType.MainStory, row.ChapterId, row.PartId), row.BgPath)),
])
{
    public Sprite? GetStoryBgSprite(long bgCategoryId) => Find((null, bgCategoryId, 0));
    public Sprite? GetStorySelevtEventBgSprite(long eventId) => Find((StoryTargetType.EventStory, eventId, 0));
    public Sprite? GetMainStoryBg(long chapterId, long pardId) => Find((StoryTargetType.MainStory, chapterId, pardId));
}
