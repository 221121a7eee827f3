/*
 * Takes a new player through the first stories on two roads, one story by story and one skipping
 * whole chapters. Both lean on PrologueWalk: Enter goes from the title through registration,
 * WatchFilm sits out the film, and ComeHome waits until the story scene is left and checks the
 * tutorial's progress. The film stands between chapter 0 and story 1 of chapter 1, so WatchFilm
 * has to come before the wait for that story.
 */
using Pelso.Scene.Dialog.RewardGet;

namespace Pelso.Playtest.Roads;

/// <summary>A stranger reads or skips each of the first six stories, gets a reward for each, and sees the film between them.</summary>
sealed class FirstStoriesRoad : Road
{
    public override Setup Setup => Setup.Fresh;

    public override void Go(PlayedGame game) => game.Run(static async walk =>
    {
        await PrologueWalk.Enter(walk);
        foreach (var (chapter, story) in new[] { (0, 1), (0, 2), (0, 3), (0, 4), (1, 1), (1, 2) })
        {
            if ((chapter, story) == (1, 1)) await PrologueWalk.WatchFilm(walk);
            await walk.Story($"AdvS01_0001_{chapter:D4}_{story:D4}");
            // Odd stories are read and even ones skipped: (0, 3) is read to its reward, (0, 4) is
            // skipped after a question, so both ways occur in both chapters.
            if (story % 2 == 1) await walk.ReadUntil(Walk.IsOpen<RewardGetDialog>, "finish the story");
            else
            {
                await walk.Tap("skipBtn");
                await walk.Answer<TextDialogS>(1);
            }
            await walk.Answer<RewardGetDialog>();
        }
        await PrologueWalk.ComeHome(walk);
    });
}

/// <summary>A stranger in a hurry skips the prologue whole, and then the first chapter.</summary>
sealed class FirstStoriesSkippedRoad : Road
{
    public override Setup Setup => Setup.Fresh;

    public override void Go(PlayedGame game) => game.Run(static async walk =>
    {
        await PrologueWalk.Enter(walk);
        await walk.Story("AdvS01_0001_0000_0001");
        await SkipAll(0);
        await SkipAll(1);
        await PrologueWalk.WatchFilm(walk);
        await walk.Story("AdvS01_0001_0001_0001");
        await SkipAll(1);
        await PrologueWalk.ComeHome(walk);

        // Answer 0 must leave the story running, because the prologue's second call taps the same
        // button again; answer 1 then skips the chapter.
        async Task SkipAll(int answer)
        {
            await walk.Tap("allSkipBtn");
            await walk.Answer<TextDialogS>(answer);
        }
    });
}

static class PrologueWalk
{
    public static async Task Enter(Walk walk)
    {
        await walk.ReachTitle();
        await walk.Register("ミドリ");
        await walk.ConfirmSize();
    }

    public static async Task WatchFilm(Walk walk)
    {
        // The film has to be seen running first. Otherwise an IsEnd that is still true from before
        // would end the next wait at once.
        await walk.Stop("film", static () => !MovieManager.IsEnd && Walk.All<Engine.Movies.MovieProjector>().Count > 0);
        await walk.Until(static () => MovieManager.IsEnd, "see the film to its end", 180);
    }

    public static async Task ComeHome(Walk walk)
    {
        await walk.Until(static () => SceneManager.CurrentSceneType != SceneType.StoryAdv, "leave the stories", 180);
        Walk.Expect(DomainModelManager.GetUserStatusModel().MainTutorialProgress >= CMainTutorialProgress.HomeTop1);
    }
}
