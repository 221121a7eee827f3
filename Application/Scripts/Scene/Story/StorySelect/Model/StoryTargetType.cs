namespace Pelso.Scene.Story.StorySelect;

/// <summary>The kinds of story, in the order in which the favourites list them.</summary>
public enum StoryTargetType { MainStory = 1, ResearchEp, SupportEp, CharaEp, DearnessEp, ClassStory, AreaEp, EventStory }
