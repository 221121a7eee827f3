/*
 * Represents a paragraph of the main story, with the player's progress handled by the base class.
 * Its neighbours, chapter and battle are properties assigned after construction, and part, chapter
 * number and script path depend on them. The collection offers the lookups by previous paragraph
 * and by chapter.
 */
namespace Pelso.DomainModel;

public sealed class StoryMainParagraphModel(MStoryMainParagraph mStoryMainParagraph, UStoryMainParagraph? uStoryMainParagraph, string paragraphName)
    : StoryParagraphModelBase<StoryMainParagraphModel>(Progress(uStoryMainParagraph), paragraphName)
{
    public override long ID => StoryMainParagraphId;
    public long StoryMainParagraphId => mStoryMainParagraph.StoryMainParagraphId;
    public long StoryMainChapterId => mStoryMainParagraph.StoryMainChapterId;
    public long PrevParagraphId => mStoryMainParagraph.PrevParagraphId;
    /// <summary>
    /// Read through the chapter, as the paragraph's own row is not asked for it. Until
    /// StoryMainChapterModel is set, this, Chapter and GetAdvScriptPath throw a
    /// NullReferenceException.
    /// </summary>
    public int Part => StoryMainChapterModel.Part;
    public int Chapter => StoryMainChapterModel.Chapter;
    public override int Paragraph => mStoryMainParagraph.Paragraph;
    public override int OpenCondition => mStoryMainParagraph.OpenCondition;
    public bool HasBattle => StoryMainBattleModel != null;
    public bool HasSpecialChoice => false;
    public bool HasPrevStory => PrevStoryMainParagraphModel != null;
    public bool HasNextStory => NextStoryMainParagraphModel != null;

    public StoryMainParagraphModel? PrevStoryMainParagraphModel { get; set; }
    public StoryMainParagraphModel? NextStoryMainParagraphModel { get; set; }
    public StoryMainChapterModel StoryMainChapterModel { get; set; } = null!;
    public StoryMainBattleModel? StoryMainBattleModel { get; set; }

    public void SetUStoryMainParagraph(UStoryMainParagraph? row) => SetProgress(Progress(row));

    public override string GetAdvScriptPath() => PelsoPathGetter.GetAdvS01Path(Part, Chapter, Paragraph);

    static StoryProgress? Progress(UStoryMainParagraph? row) => row == null ? null : new(row.ReadState, row.IsFavorite);
}

public sealed class StoryMainParagraphModelCollection : DomainModelCollectionBase<StoryMainParagraphModel, StoryMainParagraphModelCollection>
{
    /// <summary>
    /// Searches forwards: given paragraph 5 it returns the one whose PrevParagraphId is 5, that is,
    /// the successor, or null if there is none.
    /// </summary>
    public StoryMainParagraphModel? FindByPrevParagraphId(long paragraphId) => Find(m => m.PrevParagraphId == paragraphId);
    /// <summary>
    /// Compares the chapter number alone, without the part, and needs the chapter linked on the
    /// members it tests. The lookup by ID below reads the master row and needs no link.
    /// </summary>
    public StoryMainParagraphModelCollection FindByStoryMainChapter(int chapter) => FindAll(m => m.Chapter == chapter);
    public StoryMainParagraphModelCollection FindByStoryMainChapterId(long chapterId) => FindAll(m => m.StoryMainChapterId == chapterId);
    public bool ExistsNewParagraphModel() => Exists(m => m.IsNew);
}

public static class StoryMainParagraphModelCollectionUtil
{
    public static StoryMainParagraphModelCollection ToCollection(this IEnumerable<StoryMainParagraphModel> models) => [.. models];
}
