/*
 * Steps through the screens of a draw, for roads that start from different places. A draw goes
 * from the skip button through the timeline to the result, then through the merging of copies, and
 * is left by normalButton. FirstDraw joins these steps for a new player, from the guide's words to
 * the kept cards.
 */
using Pelso.Scene.Gasha.GashaIngame;

namespace Pelso.Playtest.Roads;

public static class GachaWalk
{
    /// <summary>Skips the door, and taps through the cards that wait.</summary>
    public static async Task SkipDraw(this Walk walk)
    {
        await walk.Tap("gashaEffectSkipButton");
        await walk.TapThroughDraw();
    }

    /// <summary>
    /// Waits twice, because the timeline can be gone before the result shows its button.
    /// </summary>
    public static async Task TapThroughDraw(this Walk walk)
    {
        await walk.TapUntil(static () => Walk.All<Scene.GashaTimelineController>().Count == 0, "see the cards", 90);
        await walk.Until(() => walk.IsShown("normalButton"), "see the result");
    }

    /// <summary>Merges the further copies, if there are any.</summary>
    public static async Task MergeCopies(this Walk walk)
    {
        // Without copies this returns at once, so it can follow any draw. With copies,
        // normalButton starts the merging instead of leaving, so callers must merge before they
        // tap it to leave.
        if (!walk.IsShown("synthesisObj")) return;
        await walk.Tap("normalButton");
        for (var tries = 0; !walk.IsShown("noticeText"); tries++)
        {
            // Allows 200 waits of .3, about 60 in all, before a merge that never shows its notice
            // fails.
            Walk.Expect(tries < 200);
            await walk.Wait(.3);
            if (Walk.All<Scene.Dialog.CardEvolution.CardEvolutionDialogReleaseAnimationView>().Count > 0) await walk.TapScreen();
        }
        await walk.Stop("merged");
    }

    /// <summary>From the guide's first words at the machine to the kept cards.</summary>
    public static async Task FirstDraw(this Walk walk)
    {
        await walk.HearMachineGuide();
        await walk.Tap("rollBtn");
        await walk.Answer<Scene.Dialog.TextDialogM>(1);
        await walk.Scene(SceneType.GashaIngame, 180);
        await walk.SkipDraw();
        await walk.KeepFirstDraw();
    }

    public static async Task HearMachineGuide(this Walk walk)
    {
        await walk.Scene(SceneType.GashaTop);
        await walk.Wait(2);
        await walk.Stop("guide");
        await walk.TapUntil(static () => !TutorialManager.IsFilterActive, "hear the guide out", 30);
    }

    public static async Task KeepFirstDraw(this Walk walk)
    {
        await walk.Stop("first cards", "normalButton");
        await walk.MergeCopies();
        await walk.Tap("normalButton");
        await walk.TapUntil(static () => SceneManager.CurrentSceneType != SceneType.GashaIngame, "go on to the first run", 120);
    }

    /// <summary>
    /// One id for each card shown, in the order Walk.All gives; a card drawn twice appears twice,
    /// and no cards give an empty list.
    /// </summary>
    public static List<long> DrawnCards() => [.. Walk.All<GashaLinkItem>().Select(static item => item.CardModel.CardId)];
}
