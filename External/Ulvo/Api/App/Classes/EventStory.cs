/*
 * Carries two calls on an event story paragraph: updating it, which may return first-read rewards,
 * and opening it with an item.
 */
namespace Api.App.Classes.EventStory;

[MemoryPackable]
public partial class UpdateRequest : IClassesRequest
{
    public long EventStoryParagraphId { get; set; }
    public bool IsFavorite { get; set; }
}

[MemoryPackable]
public partial class UpdateResponse : AnClassesResponse
{
    public CommonRewardList? FirstReadRewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class OpenRequest : IClassesRequest
{
    public long EventStoryParagraphId { get; set; }
    /// <summary>
    /// Only the item's id is sent, with no amount, so the caller cannot state how many are used.
    /// </summary>
    public long ItemId { get; set; }
}

[MemoryPackable]
public partial class OpenResponse : AnClassesResponse
{
    public UpdateInfo? UpdateInfo { get; set; }
}
