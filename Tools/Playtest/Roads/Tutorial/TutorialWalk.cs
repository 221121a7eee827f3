/*
 * Plays the tutorial by reacting to what the guide shows. FollowGuide is the core: it looks at the
 * screen again and again and reads a help, takes a choice, stops at a new line or taps, until its
 * condition holds. PickFirstHero, Practise, SeeFirstStone and BeginFirstDay first wait for their
 * own scene and then follow the guide, and they must run in that order. Pointed finds the target
 * of a tap: a finger in its "Loop" state or, with no guide, the result page's next button.
 */
using System.Numerics;
using Pelso.Engine.Animation;
using Pelso.Engine.Platform;
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.ResearchDeck;
using Pelso.Scene.ResearchResult;

namespace Pelso.Playtest.Roads;

/// <summary>What somebody does who only follows the guide.</summary>
public static class TutorialWalk
{
    const string FirstChoice = "*Choice1_1";

    public static CMainTutorialProgress Progress => DomainModelManager.GetUserStatusModel().MainTutorialProgress;

    /// <summary>Taps where a finger points, or else anywhere, and reads each help to its end. Each new line of the guide is a stop.</summary>
    /// <returns>how many helps were read</returns>
    public static async Task<int> FollowGuide(this Walk walk, Func<bool> isDone, string what, double limit = 600)
    {
        var (helps, heard) = (0, "");
        // The condition is tested before every action, so a guide already over costs no tap and
        // returns 0. Running out of time throws, with the goal in the message.
        for (var end = Clock.UnscaledTime + limit; !isDone(); await walk.Wait(.3))
        {
            if (Clock.UnscaledTime > end) throw new TimeoutException($"followed the guide for {limit} s to {what}");
            // The order of the cases counts: an open help or a choice needs its own handling, and
            // the plain tap is left for when nothing else applies.
            if (Walk.IsOpen<CarouselDialog>())
            {
                await walk.ReadHelpToItsEnd();
                helps++;
            }
            else if (walk.CanTap(FirstChoice)) await walk.Tap(FirstChoice);
            else if (TutorialManager.IsFilterActive && Spoken() != heard)
            {
                // Remembered before the stop, so the same words lead to a tap on the next turn
                // instead of a second stop.
                heard = Spoken();
                await walk.Stop("guide");
            }
            else await walk.Driver.Tap(Pointed() is { } target ? Driver.Middle(target) : Screen.Size / 2);
        }
        return helps;
    }

    /// <summary>From the title, at any step before the restart.</summary>
    /// <param name="isAtOnce">without waiting for the scene's first motions</param>
    public static async Task Resume(this Walk walk, SceneType scene, bool isAtOnce = false)
    {
        await walk.ReachTitle();
        await walk.TapToStart();
        await walk.ConfirmSize();
        // The usual wait lets the scene settle; the quick one returns in the moment the scene
        // becomes current, for a road that must act during its opening.
        await (isAtOnce ? walk.Until(() => SceneManager.CurrentSceneType == scene, $"reach {scene}", 180) : walk.Scene(scene, 180));
    }

    public static async Task PickFirstHero(this Walk walk)
    {
        await walk.Scene(SceneType.ResearchDeck, 180);
        await walk.FollowGuide(static () => SceneManager.CurrentSceneType == SceneType.ResearchIngame, "pick the hero", 120);
    }

    public static async Task Practise(this Walk walk)
    {
        await walk.Scene(SceneType.ResearchIngame, 180);
        var helps = await walk.FollowGuide(static () => SceneManager.CurrentSceneType == SceneType.ResearchResult, "finish the practice run");
        // Besides the six helps, this checks that the step was reported and that no research is
        // left running.
        Walk.Expect(helps == 6 && Progress == CMainTutorialProgress.ResearchResult && !DomainModelManager.IsCreatedResearchModel);
    }

    public static async Task SeeFirstStone(this Walk walk)
    {
        await walk.Scene(SceneType.ResearchResult, 180);
        await walk.FollowGuide(static () => SceneManager.CurrentSceneType == SceneType.HomeTop, "see the first stone", 180);
        Walk.Expect(DomainModelManager.GetUserStatusModel().UserRank == 2 && DomainModelManager.GetAllChaostoneModelCollection().Count == 1);
    }

    /// <summary>From the guide's last words at home, through the restart, to the home screen of the first day.</summary>
    public static async Task BeginFirstDay(this Walk walk)
    {
        await walk.Scene(SceneType.HomeTop, 180);
        await walk.FollowGuide(Walk.IsOpen<TextDialogS>, "hear the guide's last words", 60);
        await walk.Answer<TextDialogS>();
        // The title's button shows that the game has come back up after the restart.
        await walk.Until(() => walk.IsShown("Start"), "restart", 180);
        await walk.ReachTitle();
        await walk.TapToStart();
        // Login either opens a dialog on the title or leaves the title directly, so either one
        // ends the wait.
        await walk.Until(static () => DialogManager.Waiting.Count > 0 || SceneManager.CurrentSceneType != SceneType.TitleTop, "log in");
        // Still on the title means that a dialog is what ended the wait, and the download starts
        // only after its answer.
        if (SceneManager.CurrentSceneType == SceneType.TitleTop) await walk.Answer<TextDialogM>(1);
        await walk.Until(static () => SceneManager.CurrentSceneType == SceneType.TitleLoginBonus, "download the rest", 600);
        await walk.PassBonuses();
        await walk.Scene(SceneType.HomeTop);
        Walk.Expect(Progress == CMainTutorialProgress.TutorialEnd);
    }

    /// <summary>The last guide leads through the missions to the stories; after it nobody holds the player.</summary>
    public static async Task BecomeFree(this Walk walk)
    {
        await walk.TapUntil(() => walk.IsShown("mission"), "hear the guide out", 30);
        await walk.Tap("mission");
        await MissionGuideRoad.Follow(walk);
        await walk.FollowGuide(static () => DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.BeginnerMission), "hear the last guide", 60);
        await walk.Until(static () => !TutorialManager.IsFilterActive, "see the guide go");
        await walk.OpenSideMenu();
        await walk.Tap("homeButton");
        // On a busy machine the news come late, one after the other.
        for (var tries = 0; tries < 10 && !IsFree(); tries++) await walk.PassNews();
        // The loop above gives up after ten tries, so the condition is handed on here as well.
        await walk.Stop("free", IsFree);
        // Opening the research page proves that the player can really move about.
        await walk.Tap("researchButton");
        await walk.Page<ResearchDeck01View>();

        bool IsFree() => walk.CanTap("researchButton") && !TutorialManager.IsFilterActive;
    }

    static async Task ReadHelpToItsEnd(this Walk walk)
    {
        await walk.Dialog<CarouselDialog>();
        // Each round both turns the page and presses back, and only the closing of the dialog ends
        // the loop. A help still open after 20 rounds fails the walk.
        for (var pages = 0; Walk.IsOpen<CarouselDialog>(); pages++)
        {
            Walk.Expect(pages < 20);
            // The drag runs from 250 right of the middle to 250 left of it, which is the way to
            // the next page.
            await walk.Driver.Drag(Screen.Size / 2 + new Vector2(250, 0), Screen.Size / 2 - new Vector2(250, 0));
            await walk.Back();
            await walk.Wait(.5);
        }
    }

    /// <summary>
    /// Joins all the texts under the guide's figures into one string, so a change in any of them
    /// counts as a new line.
    /// </summary>
    public static string Spoken() =>
        string.Concat(Walk.All<TutorialSdChr>().SelectMany(static guide => guide.Object.GetComponentsInChildren<Text>()).Select(static text => text.Value));

    /// <summary>Without the guide, the result's pages wait for their button.</summary>
    static SceneObject? Pointed() => TutorialManager.IsFilterActive
        ? Walk.All<TutorialFingerAnimator>().Find(static arm => arm.Object.GetComponentsInChildren<Animator>().Any(static each => each.GetState().Is("Loop")))
            ?.Object.GetComponentInParent<TutorialFinger>()?.Object
        : Walk.All<ResearchResultMainRightBottomView>().FirstOrDefault()?.Object.FindBelow("buttonNext");
}
