namespace Pelso.Scene.Story.StorySelect;

/// <summary>What has been chosen in the library. One object goes along through stories and battles, so that the player returns to the same list.</summary>
public sealed class StorySelectData
{
    public StoryMainPartModel? MainPartModel { get; set; }
    public StoryMainChapterModel? MainChapterModel { get; set; }
    public CharaModel? CharaModel { get; set; }
    public ClassModel? ClassModel { get; set; }
    public StoryEventModel? StoryEventModel { get; set; }
    public bool IsBattleSkip { get; set; }
    /// <summary>The way back from a hero's stories leads to the hero's room.</summary>
    public bool BackVipRoom { get; set; }
    public bool IsVoiceDL { get; set; }
}
