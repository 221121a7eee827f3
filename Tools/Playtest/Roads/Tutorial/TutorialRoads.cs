/*
 * Walks the first hour twice over: FirstHourRoad in a single run, FirstHourResumedRoad in one run
 * for each step. The second borrows SkipStories and GoToDraw from the first and the later steps
 * from the walk helpers. Its runs share one game, so each finds the progress left by the run
 * before and they can't change places.
 */
namespace Pelso.Playtest.Roads;

/// <summary>A stranger on a new device goes from the title to a free home screen in one sitting, skipping only the stories.</summary>
sealed class FirstHourRoad : Road
{
    public override Setup Setup => Setup.Fresh;

    public override void Go(PlayedGame game) => game.Run(static async walk =>
    {
        await PrologueWalk.Enter(walk);
        await SkipStories(walk);
        await GoToDraw(walk);
        await walk.FirstDraw();
        await walk.PickFirstHero();
        await walk.Practise();
        await walk.SeeFirstStone();
        await walk.BeginFirstDay();
        await walk.BecomeFree();
    });

    /// <summary>
    /// The film parts two groups of stories, and a skip reaches only to the end of its group, hence
    /// the second one.
    /// </summary>
    public static async Task SkipStories(Walk walk)
    {
        await walk.Story("AdvS01_0001_0000_0001");
        await walk.Tap("allSkipBtn");
        await walk.Answer<TextDialogS>(1);
        await PrologueWalk.WatchFilm(walk);
        await walk.Story("AdvS01_0001_0001_0001");
        await walk.Tap("allSkipBtn");
        await walk.Answer<TextDialogS>(1);
    }

    public static async Task GoToDraw(Walk walk)
    {
        await walk.Scene(SceneType.HomeTop, 180);
        // The guide speaks first and the button shows only afterwards, so taps go on until it
        // does.
        await walk.TapUntil(() => walk.IsShown("gacha"), "hear the guide out", 30);
        await walk.Tap("gacha");
    }
}

/// <summary>The program is closed as each step begins, and the next start goes on from there.</summary>
sealed class FirstHourResumedRoad : Road
{
    public override Setup Setup => Setup.Fresh;

    public override void Go(PlayedGame game)
    {
        game.Run(static async walk =>
        {
            await PrologueWalk.Enter(walk);
            await walk.Scene(SceneType.StoryAdv, 180);
        });
        // All the stories and the film pass within this one run.
        Sit(SceneType.StoryAdv, FirstHourRoad.SkipStories, SceneType.HomeTop);
        Sit(SceneType.HomeTop, FirstHourRoad.GoToDraw, SceneType.GashaTop);
        Sit(SceneType.GashaTop, static async walk =>
        {
            await walk.HearMachineGuide();
            await walk.Tap("rollBtn");
            await walk.Answer<TextDialogM>(1);
        }, SceneType.GashaIngame);
        Sit(SceneType.GashaIngame, GachaWalk.KeepFirstDraw, SceneType.ResearchDeck);
        Sit(SceneType.ResearchDeck, TutorialWalk.PickFirstHero, SceneType.ResearchIngame);
        Sit(SceneType.ResearchIngame, TutorialWalk.Practise, SceneType.ResearchResult);
        Sit(SceneType.ResearchResult, TutorialWalk.SeeFirstStone, SceneType.HomeTop);
        // The step restarts the game on its own and comes back to the scene it left.
        Sit(SceneType.HomeTop, TutorialWalk.BeginFirstDay, SceneType.HomeTop);
        // This start is an ordinary login with bonuses to pass before home, so it can't use Sit,
        // whose Resume waits for a given scene straight after the title.
        game.Run(static async walk =>
        {
            await walk.ReachTitle();
            await walk.TapToStart();
            await walk.Arrive();
            await walk.PassBonuses();
            await walk.BecomeFree();
        });

        // Waiting for the next scene before the run ends makes sure that the step was completed
        // and that the next Resume finds it.
        void Sit(SceneType from, Func<Walk, Task> step, SceneType to) => game.Run(async walk =>
        {
            await walk.Resume(from);
            await step(walk);
            await walk.Scene(to, 180);
        });
    }
}
