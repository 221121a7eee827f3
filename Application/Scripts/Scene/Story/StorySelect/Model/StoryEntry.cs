/*
 * Turns the models of every kind of story and episode into one row type that lists can sort, draw
 * and open. The public Of overloads pick the kind, the key and the owner's name, then pass through
 * Story or Episode, which copy the flags; card episodes go through OfCard first. The flags are
 * copied once, while Model stays the live object, so an entry can lag behind its model until the
 * list is gathered again.
 */
using static Pelso.SystemManager.DomainModelManager;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>A story or episode of any kind, as it stood when its list was gathered.</summary>
/// <param name="Key">its place among those of its kind</param>
/// <param name="Owner">the chapter, hero or team to which it belongs</param>
public sealed record StoryEntry(StoryTargetType Type, object Model, long Key, string Title, string Owner, string Script) : IStoryRow
{
    /// <summary>
    /// Tuples compare by kind first, then by key: a main story with key 9 is (1, 9) and comes
    /// before a research episode with key 1, which is (2, 1).
    /// </summary>
    public (int Kind, long Key) Order => ((int)Type, Key);
    public int Number { get; init; }
    public bool IsOpen { get; init; }
    public bool IsLock { get; init; }
    public bool IsNew { get; init; }
    public bool IsFavorite { get; init; }
    public bool IsBookmark { get; init; }
    public bool HasBattle => Model is StoryMainParagraphModel { HasBattle: true };

    /// <summary>The colour that an ending stands for.</summary>
    public CAttributeType? Emotion { get; init; }

    /// <summary>None if it can be read.</summary>
    public StoryObstacle? Obstacle { get; init; }

    /// <summary>
    /// Stories need only the favourite mark, while episodes must be open as well. Each access
    /// builds new entries, so the flags are those of that moment.
    /// </summary>
    public static IEnumerable<StoryEntry> Favorites =>
    [
        .. AllStoryMainParagraphModelCollection.Where(static story => story.IsFavorite).Select(Of),
        .. AllStoryDearnessModelCollection.Where(static story => story.IsFavorite).Select(Of),
        .. AllStoryClassModelCollection.Where(static story => story.IsFavorite).Select(Of),
        .. AllStoryEventParagraphModelCollection.Where(static story => story.IsFavorite).Select(Of),
        .. OpenEpisodes.Where(static episode => episode.IsFavorite),
    ];

    /// <summary>
    /// Only episodes can appear here, as Story leaves IsBookmark false.
    /// </summary>
    public static IEnumerable<StoryEntry> Bookmarks => OpenEpisodes.Where(static episode => episode.IsBookmark);

    static IEnumerable<StoryEntry> OpenEpisodes =>
    [
        .. AllResearchEpModelCollection.Where(static episode => episode.IsOpen).Select(Of),
        .. AllSupportEpModelCollection.Where(static episode => episode.IsOpen).Select(Of),
        .. AllCharaEpModelCollection.Where(static episode => episode.IsOpen).Select(Of),
        .. AllAreaEpModelCollection.Where(static episode => episode.IsOpen).Select(Of),
    ];

    /// <summary>
    /// The obstacle is passed as a function, so that its condition is worked out only for a story
    /// that is not open.
    /// </summary>
    public static StoryEntry Of(StoryMainParagraphModel story) => Story(StoryTargetType.MainStory, story, story.ID,
        string.Format(StringCategory.UIStory.Text("Panel_Main"), story.Chapter), () => StoryCondition.Of(story).Obstacle);

    /// <summary>
    /// The first hero of the group lends the name, so the group must not be empty. Paragraph is not
    /// unique across heroes: the first stories of two heroes are both (5, 1), and the stable sort
    /// leaves them as gathered.
    /// </summary>
    public static StoryEntry Of(StoryDearnessModel story) => Story(StoryTargetType.DearnessEp, story, story.Paragraph,
        GetCharaModelCollectionByCharaGroupId(story.CharaGroupId).First().CharaName, () => StoryCondition.Of(story).Obstacle);

    public static StoryEntry Of(StoryClassModel story) => Story(StoryTargetType.ClassStory, story, story.Paragraph,
        GetClassModel(story.ClassId)!.ClassName, () => StoryCondition.Of(story).Obstacle);

    public static StoryEntry Of(StoryEventParagraphModel story) => Story(StoryTargetType.EventStory, story, story.ID,
        StringCategory.UIStory.Text("Panel_Event"), () => EventStoryCondition.ObstacleOf(story));

    /// <summary>
    /// Only an ending gets an emotion: number 1 takes the card's first attribute, any other number
    /// the second. Rows also test Emotion for null to tell endings from numbered episodes.
    /// </summary>
    public static StoryEntry Of(ResearchEpModel episode) => OfCard(StoryTargetType.ResearchEp, episode, 34) with
    {
        Emotion = !episode.IsEdEp ? null : episode.Num == 1 ? episode.CardModel.AttributeType1 : episode.CardModel.AttributeType2,
    };

    public static StoryEntry Of(SupportEpModel episode) => OfCard(StoryTargetType.SupportEp, episode, 36);

    public static StoryEntry Of(CharaEpModel episode) =>
        Episode(StoryTargetType.CharaEp, episode, episode.Num, GetCharaModel(episode)!.CharaName, () => StoryCondition.Of(episode).Obstacle);

    /// <summary>
    /// An area that has a class is named after that class, any other by its own AreaName.
    /// </summary>
    public static StoryEntry Of(AreaEpModel episode) => Episode(StoryTargetType.AreaEp, episode, episode.SortNo,
        GetClassModel(episode.AreaModel.Area)?.ClassName ?? episode.AreaModel.AreaName, () => StoryCondition.Of(episode).Obstacle);

    /// <summary>
    /// IsLock and IsOpen come separately from the model, so a story may be unlocked and still not
    /// open; it then carries an obstacle.
    /// </summary>
    static StoryEntry Story<T>(StoryTargetType type, T story, long key, string owner, Func<StoryObstacle> obstacle)
        where T : StoryParagraphModelBase<T> => new(type, story, key, story.ParagraphName, owner, story.GetAdvScriptPath())
    {
        Number = story.Paragraph, IsOpen = story.IsOpen, IsLock = story.IsLock, IsNew = story.IsNew, IsFavorite = story.IsFavorite,
        Obstacle = story.IsOpen ? null : obstacle(),
    };

    /// <summary>
    /// Episodes have no lock of their own, so IsLock is simply the reverse of IsOpen, and IsNew
    /// stays false.
    /// </summary>
    static StoryEntry Episode<T>(StoryTargetType type, T episode, long key, string owner, Func<StoryObstacle> obstacle)
        where T : EpModelBase<T> => new(type, episode, key, episode.Title, owner, episode.GetAdvScriptPath())
    {
        Number = episode.Num, IsOpen = episode.IsOpen, IsLock = !episode.IsOpen, IsFavorite = episode.IsFavorite, IsBookmark = episode.IsBookmark,
        Obstacle = episode.IsOpen ? null : obstacle(),
    };

    /// <summary>
    /// A card that is not held blocks its episode even when the episode is open. Such an entry has
    /// IsOpen true and an Obstacle too, so Obstacle, not IsOpen, tells whether it can be read.
    /// </summary>
    static StoryEntry OfCard<T>(StoryTargetType type, T episode, int text) where T : CardEpModelBase<T>
    {
        Func<StoryObstacle> obstacle = () => StoryCondition.OfCard(episode, text).Obstacle;
        var entry = Episode(type, episode, episode.SortNo, episode.CharaModel.CharaName, obstacle);
        return episode.CardModel.HasCard ? entry : entry with { Obstacle = obstacle() };
    }
}
