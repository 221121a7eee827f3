/*
 * Holds the whole first hour as one ordered chain, Play, in which only the way through the stories
 * is exchangeable. Each step starts on the screen where the one before it ends, so passStories
 * must leave the player on the way to HomeTop. SkipStories and GoToDraw serve other roads too.
 */
namespace Pelso.Playtest.Roads;

/// <summary>A stranger on a new device goes from the title to a free home screen in one sitting, skipping only the stories.</summary>
sealed class FirstHourRoad : Road
{
    public override Setup Setup => Setup.Fresh;

    public override void Go(PlayedGame game) => game.Run(static walk => Play(walk, SkipStories));

    public static async Task Play(Walk walk, Func<Walk, Task> passStories)
    {
        await PrologueWalk.Enter(walk);
        await passStories(walk);
        await GoToDraw(walk);
        await walk.FirstDraw();
        await walk.PickFirstHero();
        await walk.Practise();
        await walk.SeeFirstStone();
        await walk.BeginFirstDay();
        await walk.BecomeFree();
    }

    /// <summary>
    /// One skip passes a whole chapter: the first takes the stories before the film, the second
    /// those after it.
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
        await walk.TapUntil(() => walk.IsShown("gacha"), "hear the guide out", 30);
        await walk.Tap("gacha");
    }
}
