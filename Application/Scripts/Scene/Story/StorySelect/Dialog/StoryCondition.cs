/*
 * Explains why a story cannot be read yet and, where there is a way, offers a button that leads
 * there. The Of overloads choose numbered texts by the kind of story and by whether it is locked.
 * Obstacle gives a short line together with Show, which opens the full text in a dialog and
 * follows the way only when its button is pressed.
 */
using Pelso.Scene.Dialog;
using static Pelso.Scene.Dialog.NormalDialog;
using static Pelso.SystemManager.DomainModelManager;

namespace Pelso.Scene.Story.StorySelect;

/// <summary>What opens a story, and perhaps the way to where that is done.</summary>
sealed record StoryCondition(string Text, (int Caption, Action Move)? Way = null)
{
    /// <summary>Which line of the text says it in short.</summary>
    public int Essence { get; init; }

    /// <summary>
    /// Essence counts from 0 and must stay below the number of lines, or the index throws. With a
    /// text from Lines, 0 is the first part and 1 the second, as long as the first holds no line
    /// break itself.
    /// </summary>
    public StoryObstacle Obstacle => new(Text.Split('\n')[Essence], Show);

    static (int, Action) ToResearch => (10, StoryExits.MoveResearchScene);
    static (int, Action) ToRoom => (11, StoryExits.MoveDearnessVipRoomScene);

    public static StoryCondition OfRank(StoryMainParagraphModel story) => new(Lines(30, 31, story.OpenCondition), ToResearch);

    /// <summary>
    /// An unlocked story that has one before it is explained by that one's chapter and paragraph. A
    /// locked story, or one with nothing before it, falls back to OfRank.
    /// </summary>
    public static StoryCondition Of(StoryMainParagraphModel story) => story is { IsLock: false, PrevStoryMainParagraphModel: { } before }
        ? new(string.Format(Body(32), before.Chapter, before.Paragraph))
        : OfRank(story);

    /// <summary>
    /// While locked, the condition is told without a way, so the dialog only closes. Once unlocked,
    /// text 43 comes with the way to the room.
    /// </summary>
    public static StoryCondition Of(StoryDearnessModel story) =>
        story.IsLock ? new(Lines(41, 42, NamesOf(story.CharaGroupId), story.OpenCondition)) : new(Body(43), ToRoom);

    public static StoryCondition Of(StoryClassModel story) =>
        story.IsLock ? new(Lines(44, 45, GetClassModel(story.ClassId)!.ClassName, story.OpenCondition)) : new(Body(46), ToRoom);

    /// <summary>
    /// The names go into text 39, but Essence 1 makes text 40 the short line.
    /// </summary>
    public static StoryCondition Of(CharaEpModel episode) => new(Lines(39, 40, NamesOf(episode.CharaGroupId)), ToResearch) { Essence = 1 };
    public static StoryCondition Of(AreaEpModel episode) => new(Lines(47, 48, episode.AreaModel.AreaName), ToResearch) { Essence = 1 };

    /// <param name="text">the first of the two for a card that the player has</param>
    public static StoryCondition OfCard<T>(T episode, int text) where T : CardEpModelBase<T> => episode.CardModel.HasCard
        ? new(Lines(text, text + 1, episode.CardModel.CardName, episode.CharaModel.CharaName), ToResearch) { Essence = 1 }
        : new(string.Format(Body(33), episode.CardModel.CardName, episode.CharaModel.CharaName));

    /// <summary>Two heroes may share their stories.</summary>
    public static string NamesOf(long charaGroupId) => string.Join(' ', GetCharaModelCollectionByCharaGroupId(charaGroupId).Select(static c => c.CharaName));

    /// <summary>
    /// Only the first text is formatted; the second is added as it stands, so it must not hold
    /// placeholders. Lines(44, 45, name, condition) fills {0} and {1} of text 44, breaks the line
    /// and appends text 45.
    /// </summary>
    public static string Lines(int first, int second, params object[] values) => $"{string.Format(Body(first), values)}\n{Body(second)}";

    public async Task Show(CancellationToken cancellationToken)
    {
        var close = BotButton.Gray(Button(4));
        var answer = Way is { } way
            ? await TextDialogM.Open(NormalDialog.Title(24), Text, DialogButtonType.Double, [close, BotButton.Pink(Button(way.Caption))], cancellationToken)
            : await TextDialogM.Open(NormalDialog.Title(24), Text, DialogButtonType.Single, [close], cancellationToken);
        // Close is button 0 in both layouts and the way, if there is one, is button 1. Closing
        // therefore never moves, and a new button must not be put in front of these two.
        if (answer.ButtonIndex == 1) Way?.Move();
    }
}
