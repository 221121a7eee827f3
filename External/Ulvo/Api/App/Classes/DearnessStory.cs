/*
 * Carries the update call for one dearness story, with the same shape as the class story call but
 * keyed by DearnessStoryId.
 */
namespace Api.App.Classes.DearnessStory;

[MemoryPackable]
public partial class UpdateRequest : IClassesRequest
{
    public long DearnessStoryId { get; set; }
    public bool IsFavorite { get; set; }
}

[MemoryPackable]
public partial class UpdateResponse : AnClassesResponse
{
    public CommonRewardList? FirstReadRewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}
