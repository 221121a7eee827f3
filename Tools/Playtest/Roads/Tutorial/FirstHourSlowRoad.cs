/*
 * Goes through the first hour while the line refuses files beyond a rate that grows with the
 * clock. Requests to the API pass uncounted, so only downloads are slowed. The limit is set once
 * the first story scene stands.
 */
namespace Pelso.Playtest.Roads;

/// <summary>The line carries only a few files a second, so the player catches up with the download and has to wait for it.</summary>
sealed class FirstHourSlowRoad : Road
{
    const double FilesASecond = 4;

    public override Setup Setup => Setup.Fresh;

    public override void Go(PlayedGame game) => game.Run(async walk =>
    {
        await PrologueWalk.Enter(walk);
        await walk.Scene(SceneType.StoryAdv, 180);
        var (start, carried) = (Clock.UnscaledTime, 0);
        game.Line.IsCut = path =>
        {
            if (path.StartsWith("/api/")) return false;
            // Ten seconds after the start 40 files may have passed; the next is refused until the
            // clock allows it.
            if (carried >= (Clock.UnscaledTime - start) * FilesASecond) return true;
            carried++;
            return false;
        };
        Watch().Forget();
        async Task Watch() { for (var s = ""; ; await Frames.Next()) if ($"{SceneManager.CurrentSceneType} {ResourceManager.CurrentTutorialDownloadProgress} {Walk.IsAtRest}" is var n && n != s) Console.WriteLine($"{Clock.UnscaledTime - start:0} {carried} {s = n}"); }
        await FirstHourRoad.SkipStories(walk);
        await FirstHourRoad.GoToDraw(walk);
        await walk.FirstDraw();
        await walk.PickFirstHero();
        await walk.Practise();
        await walk.SeeFirstStone();
        // The rest of the download has a time limit of its own in BeginFirstDay, so the line is
        // freed first.
        game.Line.IsCut = static _ => false;
        await walk.BeginFirstDay();
    });
}
