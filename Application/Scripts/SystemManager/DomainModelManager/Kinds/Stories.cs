/*
 * Holds the models of the main story, event stories, class stories and dearness stories, and
 * offers them to callers through static lookups. The store finds each ModelSet by its public
 * property, builds the sets in parallel from table rows and links them only when all are built. So
 * a build function may read rows but not another set, while a link function may look up other
 * kinds. Player rows from the server enter through an Update method, which passes the Give
 * overload for their row type; the models they touch wait in their set until the next Link.
 */
using Pelso.ServerData;

namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    /// <summary>
    /// Parts are not read from a table: one model is made with this number, and a chapter whose
    /// Part is another number is linked to null.
    /// </summary>
    const long OnlyPart = 1;

    public ModelSet<StoryMainPartModel, StoryMainPartModelCollection> StoryMainPart { get; } = new(
        _ => [new StoryMainPartModel(OnlyPart)],
        (all, m) => m.StoryMainChapterModelCollection = all.StoryMainChapter.All.FindByStoryMainPart(m.Part));

    /// <summary>
    /// Building throws MissingRowException if the chapter table has not been delivered. The text is
    /// looked up by StringId now and handed to the model as a finished string.
    /// </summary>
    public ModelSet<StoryMainChapterModel, StoryMainChapterModelCollection> StoryMainChapter { get; } = new(
        rows => rows.All<MStoryMainChapter>().Select(m => new StoryMainChapterModel(m, rows.Text(m.StringId))),
        (all, m) =>
        {
            // Both directions rest on the Part number: the chapter finds its part by it here, and
            // the part gathers its chapters by it in its own link step.
            m.StoryMainPartModel = all.StoryMainPart.Find(m.Part);
            m.StoryMainParagraphModelCollection = all.StoryMainParagraph.All.FindByStoryMainChapterId(m.StoryMainChapterId);
        });

    public ModelSet<StoryMainParagraphModel, StoryMainParagraphModelCollection> StoryMainParagraph { get; } = new(
        rows =>
        {
            // Indexed once, before the Select, so that each paragraph costs one lookup. The
            // player's table may not exist yet; the index is then empty, Find returns null and the
            // paragraph is built without a player row.
            var mine = rows.MineBy((UStoryMainParagraph u) => u.StoryMainParagraphId);
            return rows.All<MStoryMainParagraph>().Select(m => new StoryMainParagraphModel(m, mine.Find(m.StoryMainParagraphId), rows.Text(m.StringId)));
        },
        (all, m) =>
        {
            m.PrevStoryMainParagraphModel = all.StoryMainParagraph.Find(m.PrevParagraphId);
            // A row names only its predecessor, so the successor is found in reverse. If paragraph
            // 12 has PrevParagraphId 11, linking 12 finds 11 as its previous, and linking 11 finds
            // 12 as its next.
            m.NextStoryMainParagraphModel = all.StoryMainParagraph.All.FindByPrevParagraphId(m.StoryMainParagraphId);
            // A paragraph must have a chapter, so a missing one stops the linking with the ids in
            // the message. The previous and next paragraph and the battle may be null.
            m.StoryMainChapterModel = all.StoryMainChapter.Find(m.StoryMainChapterId)
                ?? throw new MissingRowException($"MStoryMainChapter has no row {m.StoryMainChapterId}, which paragraph {m.ID} names.");
            m.StoryMainBattleModel = all.StoryMainBattle.All.FindByParagraphId(m.StoryMainParagraphId);
        });

    /// <summary>
    /// Has no link function: a battle gets its stage, stones, background and enemy as rows while it
    /// is built. The paragraph links to the battle, and not the other way round here.
    /// </summary>
    public ModelSet<StoryMainBattleModel, StoryMainBattleModelCollection> StoryMainBattle { get; } = new(rows =>
    {
        var stages = rows.By((MBattleStage s) => s.BattleStageId);
        // One battle may have several stones, hence groups and not an index, which would keep only
        // the first. With stones for battles 5, 5 and 7, battle 5 gets two, and battle 6 an empty
        // list instead of an error.
        var stones = rows.Groups((MStoryChaostone s) => s.StoryBattleId);
        var backgrounds = rows.By((DBattleBg d) => d.BgDirectionId);
        var enemies = rows.By((DBattleEnemy d) => d.EnemyDirectionId);
        var mine = rows.MineBy((UStoryBattle u) => u.StoryBattleId);
        return rows.All<MStoryBattle>().Select(m =>
        {
            // The stage comes first because the background is found through its BgDirectionId, not
            // through the battle's own row.
            var stage = stages.Need(m.BattleStageId);
            // Need throws when the stage, background or enemy row is missing, since those are
            // fixed game data. Find may return null for the player's row, which is there only once
            // the player has one.
            return new StoryMainBattleModel(
                m, stage, [.. stones[m.StoryBattleId]], mine.Find(m.StoryBattleId), backgrounds.Need(stage.BgDirectionId),
                enemies.Need(m.EnemyDirectionId));
        });
    });

    public ModelSet<StoryEventModel, StoryEventModelCollection> StoryEvent { get; } = new(
        rows => rows.All<MEventStory>().Select(m => new StoryEventModel(m, rows.Text(m.NameStringId))),
        (all, m) =>
        {
            // The event is searched for by the story's id, so this needs the ClassEvent set to be
            // built already.
            m.EventModel = all.ClassEvent.All.FindByEventStoryId(m.EventStoryId);
            m.StoryEventParagraphModelCollection = all.StoryEventParagraph.All.FilterByEventStoryId(m.EventStoryId);
        });

    public ModelSet<StoryEventParagraphModel, StoryEventParagraphModelCollection> StoryEventParagraph { get; } = new(
        rows =>
        {
            var mine = rows.MineBy((UEventStoryParagraph u) => u.EventStoryParagraphId);
            return rows.All<MEventStoryParagraph>().Select(m => new StoryEventParagraphModel(
                m, mine.Find(m.EventStoryParagraphId), rows.Text(m.StringId)));
        },
        (all, m) => m.StoryEventModel = all.StoryEvent.Find(m.EventStoryId)!);

    /// <summary>
    /// Without a link function, Link only empties this set's queue of changed models. The same
    /// holds for StoryDearness below.
    /// </summary>
    public ModelSet<StoryClassModel, StoryClassModelCollection> StoryClass { get; } = new(rows =>
    {
        var mine = rows.MineBy((UClassStory u) => u.ClassStoryId);
        return rows.All<MClassStory>().Select(m => new StoryClassModel(m, mine.Find(m.ClassStoryId), rows.Text(m.StringId)));
    });

    public ModelSet<StoryDearnessModel, StoryDearnessModelCollection> StoryDearness { get; } = new(rows =>
    {
        var mine = rows.MineBy((UDearnessStory u) => u.DearnessStoryId);
        return rows.All<MDearnessStory>().Select(m => new StoryDearnessModel(m, mine.Find(m.DearnessStoryId), rows.Text(m.StringId)));
    });

    /// <summary>
    /// Each row goes to the model with its id; a row that names no model throws, and the rows
    /// before it have then already been applied. Two rows with one id are both applied, in list
    /// order. The touched models are queued and get their links renewed at the next Link.
    /// </summary>
    public void Give(IEnumerable<UStoryMainParagraph> rows) =>
        StoryMainParagraph.Give(rows, r => r.StoryMainParagraphId, (m, r) => m.SetUStoryMainParagraph(r));
    public void Give(IEnumerable<UStoryBattle> rows) => StoryMainBattle.Give(rows, r => r.StoryBattleId, (m, r) => m.SetUStoryBattle(r));
    /// <summary>
    /// Also reached from Give(RewardUpdate), as are the overloads for class and dearness stories,
    /// so a change here affects rewards as well as the Update methods.
    /// </summary>
    public void Give(IEnumerable<UEventStoryParagraph> rows) =>
        StoryEventParagraph.Give(rows, r => r.EventStoryParagraphId, (m, r) => m.SetUEventStoryParagraph(r));
    public void Give(IEnumerable<UClassStory> rows) => StoryClass.Give(rows, r => r.ClassStoryId, (m, r) => m.SetUClassStory(r));
    public void Give(IEnumerable<UDearnessStory> rows) => StoryDearness.Give(rows, r => r.DearnessStoryId, (m, r) => m.SetUDearnessStory(r));
}

public sealed partial class DomainModelManager
{
    /// <summary>
    /// Reading this before the set has been built throws InvalidOperationException; the lookups
    /// below go through it and do the same.
    /// </summary>
    public static StoryMainPartModelCollection AllStoryMainPartModelCollection => Models.StoryMainPart.All;
    public static StoryMainPartModel? GetStoryMainPartModel(int part) => AllStoryMainPartModelCollection.FindById(part);
    /// <summary>
    /// Returns a new collection holding the same models: adding or removing entries does not touch
    /// the store, but changing a model does.
    /// </summary>
    public static StoryMainPartModelCollection GetAllStoryMainPartModelCollection() => [.. AllStoryMainPartModelCollection];

    public static StoryMainChapterModelCollection AllStoryMainChapterModelCollection => Models.StoryMainChapter.All;
    public static StoryMainChapterModel? GetStoryMainChapterModel(long storyMainChapterId) => AllStoryMainChapterModelCollection.FindById(storyMainChapterId);
    public static StoryMainChapterModelCollection GetStoryMainChapterModelCollection(int part) => AllStoryMainChapterModelCollection.FindByStoryMainPart(part);
    public static StoryMainChapterModelCollection GetAllStoryMainChapterModelCollection() => [.. AllStoryMainChapterModelCollection];

    public static StoryMainParagraphModelCollection AllStoryMainParagraphModelCollection => Models.StoryMainParagraph.All;
    public static StoryMainParagraphModel? GetStoryMainParagraphModel(long storyMainParagraphId) =>
        AllStoryMainParagraphModelCollection.FindById(storyMainParagraphId);
    /// <summary>
    /// Takes the id of the paragraph before the wanted one: 11 returns the paragraph whose
    /// PrevParagraphId is 11, not paragraph 11 itself.
    /// </summary>
    public static StoryMainParagraphModel? GetStoryMainParagraphModelByPrevParagraphId(long paragraphId) =>
        AllStoryMainParagraphModelCollection.FindByPrevParagraphId(paragraphId);
    public static StoryMainParagraphModelCollection GetStoryMainParagraphModelCollectionByStoryMainChapterId(long chapterId) =>
        AllStoryMainParagraphModelCollection.FindByStoryMainChapterId(chapterId);
    public static StoryMainParagraphModelCollection GetAllStoryMainParagraphModelCollection() => [.. AllStoryMainParagraphModelCollection];
    public static Task UpdateStoryMainParagraphModels(List<UStoryMainParagraph>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    /// <summary>
    /// Relate is not told a kind, so this is the same call as the other Relations methods here.
    /// </summary>
    public static Task UpdateStoryMainParagraphRelations(CancellationToken token) => Relate(token);

    public static StoryMainBattleModelCollection AllStoryMainBattleModelCollection => Models.StoryMainBattle.All;
    public static StoryMainBattleModel? GetStoryMainBattleModelById(long storyBattleId) => AllStoryMainBattleModelCollection.FindById(storyBattleId);
    public static StoryMainBattleModel? GetStoryMainBattleModelByParagraphId(long paragraphId) =>
        AllStoryMainBattleModelCollection.FindByParagraphId(paragraphId);
    public static StoryMainBattleModelCollection GetAllStoryMainBattleModelCollection() => [.. AllStoryMainBattleModelCollection];
    /// <summary>
    /// The element type of the list selects the Give overload, which matches each row to its battle
    /// by StoryBattleId.
    /// </summary>
    public static Task UpdateStoryMainBattleModels(List<UStoryBattle>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateStoryMainBattleRelations(CancellationToken token) => Relate(token);

    public static StoryEventModelCollection AllStoryEventModelCollection => Models.StoryEvent.All;
    public static StoryEventModel? GetStoryEventModel(long eventStoryId) => AllStoryEventModelCollection.FindById(eventStoryId);
    public static StoryEventModelCollection GetAllStoryEventModelCollection() => [.. AllStoryEventModelCollection];

    /// <summary>The event stories that have begun; the end of their event does not take them away.</summary>
    public static StoryEventModelCollection GetStoryEventModelCollectionAfterEvent() => AllStoryEventModelCollection.FindAll(s => s.StartDate <= ServerNow);

    public static StoryEventParagraphModelCollection AllStoryEventParagraphModelCollection => Models.StoryEventParagraph.All;
    public static StoryEventParagraphModel? GetStoryEventParagraphModel(long eventStoryParagraphId) =>
        AllStoryEventParagraphModelCollection.FindById(eventStoryParagraphId);
    public static StoryEventParagraphModelCollection GetStoryEventParagraphModelCollectionByEventStoryId(long eventStoryId) =>
        AllStoryEventParagraphModelCollection.FilterByEventStoryId(eventStoryId);
    public static StoryEventParagraphModelCollection GetAllStoryEventParagraphModelCollection() => [.. AllStoryEventParagraphModelCollection];
    public static Task UpdateStoryEventParagraphModels(List<UEventStoryParagraph>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateStoryEventParagraphRelations(CancellationToken token) => Relate(token);

    public static StoryClassModelCollection AllStoryClassModelCollection => Models.StoryClass.All;
    public static StoryClassModel? GetStoryClassModel(long classStoryId) => AllStoryClassModelCollection.FindById(classStoryId);
    public static StoryClassModelCollection GetStoryClassModelCollectionByClassId(long classId) => AllStoryClassModelCollection.FilterByClassId(classId);
    public static StoryClassModelCollection GetAllStoryClassModelCollection() => [.. AllStoryClassModelCollection];
    public static Task UpdateStoryClassModels(List<UClassStory>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    /// <summary>
    /// Class stories have no link function, so there are no links of their own to renew here.
    /// </summary>
    public static Task UpdateStoryClassRelations(CancellationToken token) => Relate(token);

    public static StoryDearnessModelCollection AllStoryDearnessModelCollection => Models.StoryDearness.All;
    public static StoryDearnessModel? GetStoryDearnessModel(long dearnessStoryId) => AllStoryDearnessModelCollection.FindById(dearnessStoryId);
    public static StoryDearnessModelCollection GetStoryDearnessModelCollectionByCharaGroupId(long charaGroupId) =>
        AllStoryDearnessModelCollection.FindByCharaGroupId(charaGroupId);
    public static StoryDearnessModelCollection GetAllStoryDearnessModelCollection() => [.. AllStoryDearnessModelCollection];
    public static Task UpdateStoryDearnessModels(List<UDearnessStory>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateStoryDearnessRelations(CancellationToken token) => Relate(token);
}
