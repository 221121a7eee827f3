namespace Api.App.Classes.StoryMain;

[MemoryPackable]
public partial class UpdateRequest : IClassesRequest
{
    public long StoryMainParagraphId { get; set; }
    public bool IsFavorite { get; set; }
}

[MemoryPackable]
public partial class UpdateResponse : AnClassesResponse
{
    public CommonRewardList? FirstReadRewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UStoryMainParagraph>? UStoryMainParagraph { get; set; }
    public List<UUser>? UUser { get; set; }
}
