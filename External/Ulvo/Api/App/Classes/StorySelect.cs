namespace Api.App.Classes.StorySelect;

[MemoryPackable]
public partial class ChangeRequest : IClassesRequest
{
    public List<PartsRequest.StoryMainParagraph>? StoryMainParagraphList { get; set; }
    public List<PartsRequest.DearnessStory>? DearnessStoryList { get; set; }
    public List<PartsRequest.ClassStory>? ClassStoryList { get; set; }
    public List<PartsRequest.EventStoryParagraph>? EventStoryParagraphList { get; set; }
    public List<PartsRequest.ResearchEp>? ResearchEpList { get; set; }
    public List<PartsRequest.SupportEp>? SupportEpList { get; set; }
    public List<PartsRequest.CharaEp>? CharaEpList { get; set; }
    public List<PartsRequest.ResearchAreaEp>? ResearchAreaEpList { get; set; }
}

[MemoryPackable]
public partial class ChangeResponse : AnClassesResponse
{
    public List<UStoryMainParagraph>? UStoryMainParagraph { get; set; }
    public List<UDearnessStory>? UDearnessStory { get; set; }
    public List<UClassStory>? UClassStory { get; set; }
    public List<UEventStoryParagraph>? UEventStoryParagraph { get; set; }
    public List<UResearchEp>? UResearchEp { get; set; }
    public List<USupportEp>? USupportEp { get; set; }
    public List<UCharaEp>? UCharaEp { get; set; }
    public List<UResearchAreaEp>? UResearchAreaEp { get; set; }
}
