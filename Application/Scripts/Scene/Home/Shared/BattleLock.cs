using Pelso.Scene.Dialog;

namespace Pelso.Scene.Home;

/// <summary>Battles open once a certain part of the main story has been read.</summary>
public static class BattleLock
{
    const long Chapter = 2, Paragraph = 14;

    public static bool IsUnlocked => DomainModelManager.GetStoryMainParagraphModelCollectionByStoryMainChapterId(Chapter)
        .Find(static paragraph => paragraph.StoryMainParagraphId == Paragraph)?.ReadState == CReadState.Read;

    public static Task Tell(CancellationToken cancellationToken) => NormalDialog.Tell(24, 160, BotButton.Close, cancellationToken);
}
