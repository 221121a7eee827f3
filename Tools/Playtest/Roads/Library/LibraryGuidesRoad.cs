/*
 * Leads a beginner from the first entry into the library to the first battle. The category page
 * plays one guide and the list of chapter 1 another, and each must be over before the next tap can
 * reach the page. HasSeen asks the user status model whether a guide is done, which is how both
 * waits know their end.
 */
using Pelso.Scene.Home;
using Pelso.Scene.Story.StorySelect;

namespace Pelso.Playtest.Roads;

/// <summary>A beginner hears both guides once, is told what has to be read first, and reads chapter 1 up to its battle.</summary>
sealed class LibraryGuidesRoad : Road
{
    public override Setup Setup => new(FirstPlayer.Beginner);

    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        SceneEntrance.Enter(SceneGroupType.Story);
        await walk.Shelf<StorySelectCategoryView>();
        for (var line = 0; line < 12; line++)
        {
            await walk.Wait(3);
            if (line % 4 == 2) walk.Picture("Guide");
            await walk.TapScreen();
        }
        await walk.ReadGuideHelp();
        await walk.Until(static () => HasSeen(CSubTutorialType.StorySelect) && Walk.IsAtRest, "end the guide");
        await walk.Tap("mainBtn");
        await walk.Shelf<StorySelectMainChapterView>();
        await walk.TapChapter(1);
        await walk.Shelf<StorySelectMainStoryView>();
        await walk.TapUntil(static () => HasSeen(CSubTutorialType.BeginnerMission), "hear the guide");
        // The guide counts as seen while its filter may still lie over the screen, and the row
        // below could not be tapped then.
        await walk.Until(static () => !TutorialManager.IsFilterActive, "see the guide go");
        // Row 4 is still closed, so the tap brings a message and no story.
        await walk.Tap(walk.Row(4).Object);
        await walk.Answer<TextDialogM>();

        await walk.Tap(walk.Row(1).Object);
        // Answer 1 goes on each time: after script 0001 to 0002, and after 0002 to the battle.
        for (var paragraph = 1; paragraph <= 2; paragraph++)
        {
            await walk.Story($"AdvS01_0001_0001_000{paragraph}");
            await walk.ReadUntil(static () => DialogManager.Waiting.Count > 0, "read to the end");
            await walk.Answer<TextDialogS>(1);
        }
        await walk.Scene(SceneType.StoryBattle);
    });

    static bool HasSeen(CSubTutorialType guide) => DomainModelManager.GetUserStatusModel().IsEnd(guide);
}
