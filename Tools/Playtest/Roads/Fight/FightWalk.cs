using Pelso.Scene.StandardBattle.StandardBattleIngame;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameScene;

namespace Pelso.Playtest;

/// <summary>Steps through the staging of a battle and its result, and the arguments that lead there without the deck screens.</summary>
public static class FightWalk
{
    public static async Task<SceneArgsStandardBattle> Single(long battleId, params long[] stones)
    {
        NotificationManager.SetPause(true);
        var fought = await Fought.Single(battleId, stones);
        return With(fought, new SceneArgsStandardBattle { StandardBattleModel = fought.Battle, StandardBattleResult = fought.Result });
    }

    public static async Task<SceneArgsStandardBattleMulti> Several(long battleId, int count, params long[] stones)
    {
        NotificationManager.SetPause(true);
        var fought = await Fought.Several(battleId, count, stones);
        return With(fought, new SceneArgsStandardBattleMulti { StandardBattleModel = fought.Battle, StandardBattleMultiResult = fought.Result });
    }

    public static async Task<SceneArgsStoryBattle> InStory(long battleId)
    {
        NotificationManager.SetPause(true);
        var fought = await Fought.InStory(battleId);
        return With(fought, new SceneArgsStoryBattle { StoryMainBattleModel = fought.Battle, StoryBattleResult = fought.Result });
    }

    /// <summary>The words of the judgements that are shown.</summary>
    public static List<string> Stamps => Walk.All<StandardBattleIngameJudge>().ConvertAll(static judge => judge.Object.GetComponentInChildren<Text>()!.Value);

    public static bool Shows<TView>() where TView : class => Walk.All<TView>().Count > 0;

    /// <summary>Skips twice; done when the damage is shown.</summary>
    public static async Task SkipFight(this Walk walk)
    {
        await walk.Tap("skip");
        await walk.Tap("finish");
        await walk.Tap("skip");
        await walk.Page<StandardBattleIngameMainResultCenterDamage>("damage");
    }

    /// <summary>Skips nothing.</summary>
    public static async Task WatchFight(this Walk walk)
    {
        await walk.Stop("finish", () => walk.IsShown("finish") && Walk.IsAtRest, 120);
        await walk.Tap("finish");
        await walk.Page<StandardBattleIngameMainResultCenterDamage>("damage");
    }

    /// <summary>From the damage of a battle of the list to its last buttons.</summary>
    public static async Task PassRewards(this Walk walk)
    {
        await walk.Tap("next");
        await walk.Page<StandardBattleIngameMainResult01>("rewards");
        await walk.PassAffinity();
    }

    /// <summary>From the rewards or the summary to the last buttons.</summary>
    public static async Task PassAffinity(this Walk walk)
    {
        await walk.Tap("next");
        await walk.Page<StandardBattleIngameMainResult02>("affinity");
        // Elsewhere they would stand behind the page.
        Walk.Expect(Walk.All<StandardBattleIngameCharaSpinePlayer>().TrueForAll(static hero => hero.Offset == default));
        await walk.Tap("next");
        await walk.Answer<DearnessClassDialog>();
        await walk.Page<StandardBattleIngameMainResult02>("end");
    }

    public static Task Page<TPage>(this Walk walk, string name) where TPage : class =>
        walk.Stop(name, () => Shows<TPage>() && walk.IsShown("next") && Walk.IsAtRest);

    static TArgs With<TBattle, TResult, TArgs>(Fought<TBattle, TResult> fought, TArgs args) where TArgs : SceneArgs
    {
        (args.BattleDeckModel, args.BattleDeckChaostone, args.BattleLinkSkillModels) = (fought.Deck, fought.Slots, fought.Links);
        return args;
    }
}
