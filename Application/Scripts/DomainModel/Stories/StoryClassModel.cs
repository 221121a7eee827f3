/*
 * Joins the master row of a class story paragraph with the player's row for it, which may be
 * missing. The row is reduced to a StoryProgress, from which the base class derives the locked,
 * open, new and favourite states. The collection selects by class and tells whether something new
 * is waiting.
 */
namespace Pelso.DomainModel;

public sealed class StoryClassModel(MClassStory mClassStory, UClassStory? uClassStory, string paragraphName)
    : StoryParagraphModelBase<StoryClassModel>(Progress(uClassStory), paragraphName)
{
    public override long ID => ClassStoryId;
    public long ClassStoryId => mClassStory.ClassStoryId;
    public long ClassId => mClassStory.ClassId;
    public override int Paragraph => mClassStory.Paragraph;
    public override int OpenCondition => mClassStory.OpenCondition;

    /// <summary>
    /// Takes effect on the next read of the states, since the base computes them on demand; null
    /// locks the paragraph again.
    /// </summary>
    public void SetUClassStory(UClassStory? row) => SetProgress(Progress(row));

    public override string GetAdvScriptPath() => PelsoPathGetter.GetAdvS02Path(ClassId, Paragraph);
    public INotificationInfo GetNotificationInfo() => new NotificationInfo(CNotificationContentId.StoryOpenDearnessClass, this);

    static StoryProgress? Progress(UClassStory? row) => row == null ? null : new(row.ReadState, row.IsFavorite);
}

public sealed class StoryClassModelCollection : DomainModelCollectionBase<StoryClassModel, StoryClassModelCollection>
{
    public StoryClassModelCollection FilterByClassId(long classId) => FindAll(m => m.ClassId == classId);
    public bool ExistsNewParagraphModel() => Exists(m => m.IsNew);
}

public static class StoryClassModelCollectionUtil
{
    public static StoryClassModelCollection ToCollection(this IEnumerable<StoryClassModel> models) => [.. models];
}
