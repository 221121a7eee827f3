/*
 * Joins the master row of a character group's story paragraph with the player's optional row. Only
 * the read state and the favourite mark go on to the base class, which works out from them whether
 * the paragraph is locked, open or new. The collection narrows by character group and reports new
 * paragraphs.
 */
namespace Pelso.DomainModel;

public sealed class StoryDearnessModel(MDearnessStory mDearnessStory, UDearnessStory? uDearnessStory, string paragraphName)
    : StoryParagraphModelBase<StoryDearnessModel>(Progress(uDearnessStory), paragraphName)
{
    public override long ID => DearnessStoryId;
    public long DearnessStoryId => mDearnessStory.DearnessStoryId;
    public long CharaGroupId => mDearnessStory.CharaGroupId;
    public override int Paragraph => mDearnessStory.Paragraph;
    public override int OpenCondition => mDearnessStory.OpenCondition;

    /// <summary>
    /// Swaps the progress in place, so collections that hold this model see the new state without
    /// being rebuilt.
    /// </summary>
    public void SetUDearnessStory(UDearnessStory? row) => SetProgress(Progress(row));

    public override string GetAdvScriptPath() => PelsoPathGetter.GetAdvS04Path(CharaGroupId, Paragraph);
    public INotificationInfo GetNotificationInfo() => new NotificationInfo(CNotificationContentId.StoryOpenDearnessChara, this);

    /// <summary>
    /// A missing row must stay null and not become a default progress, because the base reads null
    /// as locked.
    /// </summary>
    static StoryProgress? Progress(UDearnessStory? row) => row == null ? null : new(row.ReadState, row.IsFavorite);
}

public sealed class StoryDearnessModelCollection : DomainModelCollectionBase<StoryDearnessModel, StoryDearnessModelCollection>
{
    public StoryDearnessModelCollection FindByCharaGroupId(long charaGroupId) => FindAll(m => m.CharaGroupId == charaGroupId);
    public bool ExistsNewParagraphModel() => Exists(m => m.IsNew);
}

public static class StoryDearnessModelCollectionUtil
{
    public static StoryDearnessModelCollection ToCollection(this IEnumerable<StoryDearnessModel> models) => [.. models];
}
