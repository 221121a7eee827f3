/*
 * Starts a story of chapter 1 directly, tries its buttons, and goes on through the next two
 * stories to the library. Each Story call waits until the named script shows a line, so the
 * buttons are tapped only in the story they are meant for. The first and third stories are marked
 * as favorites along the way, and IsFavorite looks both up in the domain model.
 */
using Pelso.Scene.Adv;
using Pelso.Scene.Dialog.Option;

namespace Pelso.Playtest.Roads;

/// <summary>A reader tries every button of a story, is led on to the next, and skips that one's battle.</summary>
sealed class StoryButtonsRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        StoryWalk.Read("AdvS01_0001_0001_0001");
        await walk.Story("AdvS01_0001_0001_0001");
        await walk.Lines(5);
        await walk.Tap("backBtn");
        await walk.Stop("stepped back", "nextBtn");
        await walk.Tap("nextBtn");
        await walk.StoryMenu("Log");
        await walk.Tap("voice");
        await walk.Stop("log");
        await walk.Tap("closeButton");
        await walk.StoryMenu("Hide");
        await walk.Stop("hidden");
        await walk.TapScreen();
        await walk.Back();
        await walk.Dialog<OptionDialog>();
        await walk.Back();
        await walk.StoryMenu("Favorite");
        await walk.StoryMenu("Auto");
        await walk.Wait(6);
        await walk.Stop("auto");
        await walk.TapScreen();
        // Held before the skip, because LastPlace is read from this very view afterwards.
        var first = AdvView.Instance;
        await walk.SkipStory();
        await walk.Answer<TextDialogS>(1);
        Walk.Expect(IsFavorite(1) && first.LastPlace != null);

        await walk.Story("AdvS01_0001_0001_0002");
        await walk.StoryMenu("ContinuousPlay");
        await walk.SkipStory();
        // Continuous play does not ask whether to go on, only about the battle.
        await walk.Answer<TextDialogS>(1);
        await walk.Story("AdvS01_0001_0001_0003");
        await walk.StoryMenu("Favorite");
        // The same script is awaited before and after the battle, so its name cannot tell the two
        // apart. Only when the old view is destroyed does the next Story call surely mean the part
        // after the battle.
        var beforeBattle = AdvView.Instance;
        await walk.SkipStory();
        await walk.Until(() => beforeBattle.IsDestroyed, "pass the battle");
        await walk.Story("AdvS01_0001_0001_0003");
        await walk.ReadUntil(Walk.IsOpen<TextDialogS>, "finish the story");
        await walk.Answer<TextDialogS>(0);
        await walk.Until(static () => SceneManager.CurrentSceneType != SceneType.StoryAdv, "return to the library");
        Walk.Expect(IsFavorite(3));
    });

    /// <summary>
    /// Single also fails the road when chapter 1 has no such paragraph, or has it twice.
    /// </summary>
    static bool IsFavorite(int paragraph) =>
        DomainModelManager.AllStoryMainParagraphModelCollection.Single(story => story.Chapter == 1 && story.Paragraph == paragraph).IsFavorite;
}
