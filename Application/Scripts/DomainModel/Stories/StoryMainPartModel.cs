/*
 * Groups the chapters of one part, known only by its number, and is open or new as soon as one of
 * its chapters is. The chapters are assigned after construction.
 */
namespace Pelso.DomainModel;

public sealed class StoryMainPartModel(long partId) : DomainModelBase<StoryMainPartModel>
{
    public override long ID => partId;
    /// <summary>
    /// The ID doubles as the part number, so it has to fit into an int.
    /// </summary>
    public int Part => (int)partId;
    public bool IsOpen => StoryMainChapterModelCollection.Exists(c => c.IsOpen);
    public bool IsNew => StoryMainChapterModelCollection.Exists(c => c.IsNew);

    public StoryMainChapterModelCollection StoryMainChapterModelCollection { get; set; } = [];

    public string GetStorySelectBgPath() => PelsoPathGetter.GetBg02Path("Bg02_0002_01_01_02");
}

public sealed class StoryMainPartModelCollection : DomainModelCollectionBase<StoryMainPartModel, StoryMainPartModelCollection>
{
    public StoryMainPartModelCollection FindOpenPartModelCollection() => FindAll(m => m.IsOpen);
    public StoryMainPartModelCollection FindNewPartModelCollection() => FindAll(m => m.IsNew);
}

public static class StoryMainPartModelCollectionUtil
{
    public static StoryMainPartModelCollection ToCollection(this IEnumerable<StoryMainPartModel> models) => [.. models];
}
