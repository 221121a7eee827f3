/*
 * Splits the first hour into many runs of one game, each ending as soon as the next scene or state
 * is reached, so that the following run has to pick up there from the title. The runs share the
 * game's progress and its line, which makes their order binding. Sit covers the plain steps; the
 * stories, the cut line and the last login have runs of their own.
 */
using Pelso.Scene.Dialog.RewardGet;

namespace Pelso.Playtest.Roads;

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
        foreach (var (script, next) in FirstHourReadRoad.Stories)
            game.Run(async walk =>
            {
                await walk.Resume(SceneType.StoryAdv);
                await walk.Story(script);
                await walk.Tap("skipBtn");
                await walk.Answer<TextDialogS>(1);
                await walk.Answer<RewardGetDialog>();
                // The first story, for example, must bring PrologueAdv2 before its run may end,
                // because the next start resumes from the progress reported.
                await walk.Until(() => TutorialWalk.Progress == next, $"report {next}");
                // After the fourth story the run ends with the film still playing, so the fifth
                // begins from a film broken off.
                if (next == CMainTutorialProgress.StoryMainAdv1) await walk.Until(static () => !MovieManager.IsEnd, "begin the film");
            });
        Sit(SceneType.HomeTop, FirstHourRoad.GoToDraw, SceneType.GashaTop);
        Sit(SceneType.GashaTop, static async walk =>
        {
            await walk.HearMachineGuide();
            await walk.Tap("rollBtn");
            await walk.Answer<TextDialogM>(1);
        }, SceneType.GashaIngame);
        game.Run(static async walk =>
        {
            await walk.Resume(SceneType.GashaIngame, isAtOnce: true);
            walk.Game.Line.IsCut = static path => path == "/api/card/synthesis";
            // In the very frame in which the button appears.
            await walk.Tap("normalButton");
            await walk.Until(static () => TutorialWalk.Progress == CMainTutorialProgress.ResearchDeck, "keep the cards", 5);
            Walk.Expect(ServerDataManager.ExistsUTmpCard());
        });
        // The cut outlives the run that set it. The next start needs the line whole, since the
        // temporary cards left above must be gone by the time the deck opens.
        game.Line.IsCut = static _ => false;
        Sit(SceneType.ResearchDeck, static walk =>
        {
            Walk.Expect(!ServerDataManager.ExistsUTmpCard());
            return walk.PickFirstHero();
        }, SceneType.ResearchIngame);
        Sit(SceneType.ResearchIngame, TutorialWalk.Practise, SceneType.ResearchResult);
        Sit(SceneType.ResearchResult, TutorialWalk.SeeFirstStone, SceneType.HomeTop);
        // Both ends are HomeTop because the step itself goes through a restart.
        Sit(SceneType.HomeTop, TutorialWalk.BeginFirstDay, SceneType.HomeTop);
        game.Run(static async walk =>
        {
            await walk.ReachTitle();
            await walk.TapToStart();
            await walk.Arrive();
            await walk.PassBonuses();
            await walk.BecomeFree();
        });

        void Sit(SceneType from, Func<Walk, Task> step, SceneType to) => game.Run(async walk =>
        {
            await walk.Resume(from);
            await step(walk);
            await walk.Scene(to, 180);
        });
    }
}
