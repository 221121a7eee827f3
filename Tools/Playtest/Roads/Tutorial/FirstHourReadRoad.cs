/*
 * Plays the first hour with the stories read to their end. Go hands ReadStories to
 * FirstHourRoad.Play, which calls it between the prologue's entry and the first draw.
 * FirstHourResumedRoad walks the same Stories table, so a change to its order or steps reaches
 * both roads.
 */
using Pelso.Scene.Dialog.RewardGet;
using static Pelso.Definitions.CMainTutorialProgress;

namespace Pelso.Playtest.Roads;

/// <summary>A stranger who skips nothing.</summary>
sealed class FirstHourReadRoad : Road
{
    /// <summary>Each with the step that follows it.</summary>
    public static readonly (string Script, CMainTutorialProgress Next)[] Stories =
    [
        ("AdvS01_0001_0000_0001", PrologueAdv2), ("AdvS01_0001_0000_0002", PrologueAdv3), ("AdvS01_0001_0000_0003", PrologueAdv4),
        ("AdvS01_0001_0000_0004", StoryMainAdv1), ("AdvS01_0001_0001_0001", StoryMainAdv2), ("AdvS01_0001_0001_0002", HomeTop1),
    ];

    public override Setup Setup => Setup.Fresh;

    public override void Go(PlayedGame game) => game.Run(static walk => FirstHourRoad.Play(walk, ReadStories));

    static async Task ReadStories(Walk walk)
    {
        foreach (var (script, next) in Stories)
        {
            await walk.Story(script);
            await walk.ReadUntil(Walk.IsOpen<RewardGetDialog>, "finish the story");
            await walk.Answer<RewardGetDialog>();
            // Only the fourth story is followed by the film, which must be passed before the fifth
            // can be awaited.
            if (next == StoryMainAdv1) await PrologueWalk.WatchFilm(walk);
        }
    }
}
