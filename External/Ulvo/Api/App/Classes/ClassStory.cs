/*
 * Carries the update call for one class story: its id and favourite flag go out, and a nullable
 * first-read reward comes back with UpdateInfo.
 */
namespace Api.App.Classes.ClassStory;

[MemoryPackable]
public partial class UpdateRequest : IClassesRequest
{
    public long ClassStoryId { get; set; }
    public bool IsFavorite { get; set; }
}

[MemoryPackable]
public partial class UpdateResponse : AnClassesResponse
{
    public CommonRewardList? FirstReadRewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}
