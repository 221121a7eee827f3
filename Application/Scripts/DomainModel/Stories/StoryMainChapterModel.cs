/*
 * Represents a chapter whose states all come from its paragraphs. The paragraphs and the part are
 * linked in after construction, so the states mean something only once that is done. The
 * collection filters by part number or by state.
 */
namespace Pelso.DomainModel;

/// <summary>Open as soon as one paragraph is, locked as long as one is: it can be both.</summary>
public sealed class StoryMainChapterModel(MStoryMainChapter mStoryMainChapter, string chapterName) : DomainModelBase<StoryMainChapterModel>
{
    public override long ID => StoryMainChapterId;
    public long StoryMainChapterId => mStoryMainChapter.StoryMainChapterId;
    public int Part => mStoryMainChapter.Part;
    public int Chapter => mStoryMainChapter.Chapter;
    public string ChapterName => chapterName;
    public bool IsOpen => StoryMainParagraphModelCollection.Exists(p => p.IsOpen);
    /// <summary>
    /// Not the opposite of IsOpen. With one paragraph read and one without a row, both are true; a
    /// paragraph whose row says CanNotRead counts for neither.
    /// </summary>
    public bool IsLock => StoryMainParagraphModelCollection.Exists(p => p.IsLock);
    public bool IsNew => StoryMainParagraphModelCollection.ExistsNewParagraphModel();

    public StoryMainPartModel? StoryMainPartModel { get; set; }
    public StoryMainParagraphModelCollection StoryMainParagraphModelCollection { get; set; } = [];

    public string GetPanelStory01_01Path() => PelsoPathGetter.GetPanelStory01_01Path(Part, Chapter);
}

public sealed class StoryMainChapterModelCollection : DomainModelCollectionBase<StoryMainChapterModel, StoryMainChapterModelCollection>
{
    /// <summary>
    /// Compares the part number from the master row, so it works before StoryMainPartModel is
    /// linked.
    /// </summary>
    public StoryMainChapterModelCollection FindByStoryMainPart(int part) => FindAll(m => m.Part == part);
    public StoryMainChapterModelCollection FindOpenChapterModelCollection() => FindAll(m => m.IsOpen);
    public StoryMainChapterModelCollection FindNewChapterModelCollection() => FindAll(m => m.IsNew);
}

public static class StoryMainChapterModelCollectionUtil
{
    public static StoryMainChapterModelCollection ToCollection(this IEnumerable<StoryMainChapterModel> models) => [.. models];
}
