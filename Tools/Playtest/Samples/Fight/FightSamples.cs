/*
 * Shows a battle at chosen moments, from the first cut-in to the pages of its result, and the
 * dialogs around it. Prepare calls Fight for the arguments of the scene, Open moves there, and
 * Pose waits or taps on to the moment wanted. Subclasses override Fight to choose another battle,
 * Open to wait for an event in it, and Pose to set how long after that event the picture is taken.
 * AfterBattleSample instead plays the battle through in Prepare, since its dialogs open from the
 * result.
 */
using Pelso.Playtest.Roads;
using Pelso.Scene.StandardBattle.StandardBattleIngame;
using Pelso.Scene.StandardBattle.StandardBattleIngame.FriendFollow;

namespace Pelso.Playtest.Samples;

class StandardBattleIngameSample() : SceneSample<StandardBattleIngameScene>(static () => StandardBattleIngameScene.ToNextScene(_args!))
{
    /// <summary>
    /// Static because the lambda given to the base constructor cannot reach the instance. All
    /// subclasses share it, so Prepare must fill it anew before each Open.
    /// </summary>
    static StandardBattleIngameScene.SceneArgs? _args;

    public override async Task Prepare(Walk walk) => _args = await Fight();

    public override Task Pose(Walk walk) => walk.Wait(8);

    /// <summary>
    /// Called by Prepare, so whatever an override reads must be set before the base Prepare runs.
    /// </summary>
    protected virtual async Task<StandardBattleIngameScene.SceneArgs> Fight() => await FightWalk.Single(5);
}

/// <summary>A stone whose picture does not move, alone against the strongest enemies.</summary>
sealed class BattleLossSample : StandardBattleIngameSample
{
    public override async Task Pose(Walk walk)
    {
        // The cut-in has to be reached before the skip, or the sample would pass it by.
        await walk.Stop("cut-in", FightWalk.Shows<StandardBattleIngameCharaEffectFrontCutInBase>);
        await walk.SkipFight();
    }

    protected override async Task<StandardBattleIngameScene.SceneArgs> Fight() =>
        await FightWalk.Single(10, DomainModelManager.AllChaostoneModelCollection.First(static stone => !stone.HasChaostoneMovie).ChaostoneNo);
}

sealed class BattleAttacksSample : StandardBattleIngameSample
{
    public override async Task Open(Walk walk)
    {
        await base.Open(walk);
        // Waiting for the enemies here makes the 2.2 seconds of Pose count from their arrival and
        // not from the start of the scene.
        await walk.Until(FightWalk.Shows<StandardBattleIngameCharaSpineEnemy>, "meet the enemies", 120);
    }

    public override Task Pose(Walk walk) => walk.Wait(2.2);

    protected override async Task<StandardBattleIngameScene.SceneArgs> Fight() => await FightWalk.Single(10);
}

/// <summary>The last blow waits for the tap.</summary>
sealed class BattleStandoffSample : StandardBattleIngameSample
{
    /// <summary>
    /// The button is awaited but not tapped, and the 8 seconds of the inherited Pose go by with the
    /// battle held at that point.
    /// </summary>
    public override async Task Open(Walk walk)
    {
        await base.Open(walk);
        await walk.Until(() => walk.IsShown("finish"), "reach the finish", 120);
    }

    protected override async Task<StandardBattleIngameScene.SceneArgs> Fight() => await FightWalk.Single(10);
}

/// <summary>With a stone whose picture lives.</summary>
sealed class BattleFinishSample : StandardBattleIngameSample
{
    public override async Task Open(Walk walk)
    {
        await base.Open(walk);
        await walk.Until(() => walk.IsShown("finish"), "reach the finish", 120);
        // Tapped as the last step of Open, so the .6 seconds of Pose measure from the blow itself.
        await walk.Tap("finish");
    }

    public override Task Pose(Walk walk) => walk.Wait(.6);

    /// <summary>
    /// First throws if no stone has a movie.
    /// </summary>
    protected override async Task<StandardBattleIngameScene.SceneArgs> Fight() =>
        await FightWalk.Single(5, DomainModelManager.AllChaostoneModelCollection.First(static stone => stone.HasChaostoneMovie).ChaostoneNo);
}

/// <summary>From the last blow on, until the heroes cheer.</summary>
sealed class BattleVictorySample : StandardBattleIngameSample
{
    public override async Task Open(Walk walk)
    {
        await base.Open(walk);
        await walk.Wait(2);
        await walk.Back();
        await walk.Until(() => walk.IsShown("finish"), "reach the finish", 120);
        await walk.Tap("finish");
    }

    public override Task Pose(Walk walk) => walk.Wait(4.2);
}

class BattleDamageSample : StandardBattleIngameSample
{
    public override Task Pose(Walk walk) => walk.SkipFight();
}

/// <summary>
/// The result samples build on each other: each Pose runs that of its base class, taps on, and
/// waits for the next page, so a change to an earlier page's steps moves the later samples as well.
/// </summary>
class BattleRewardsSample : BattleDamageSample
{
    public override async Task Pose(Walk walk)
    {
        await base.Pose(walk);
        await walk.Tap("next");
        // The page must be there before Pose returns, or the next tap in BattleAffinitySample
        // could meet the page before it.
        await walk.Page<StandardBattleIngameMainResult01>("rewards");
    }
}

sealed class BattleAffinitySample : BattleRewardsSample
{
    public override async Task Pose(Walk walk)
    {
        await base.Pose(walk);
        await walk.Tap("next");
        await walk.Page<StandardBattleIngameMainResult02>("affinity");
    }
}

sealed class BattleSummarySample : StandardBattleIngameSample
{
    public override Task Pose(Walk walk) => walk.Page<StandardBattleIngameMainResultSummarize>("summary");

    protected override async Task<StandardBattleIngameScene.SceneArgs> Fight() => await FightWalk.Several(5, 3);
}

/// <summary>So many battles that the summary scrolls and heroes rise by levels, with a deck of as many teams as there are.</summary>
sealed class BattleMarathonSample : StandardBattleIngameSample
{
    /// <summary>
    /// Sets both the points the player is given and the battles asked for, so the two stay in step.
    /// </summary>
    const int Battles = 30;

    /// <summary>
    /// Filled by Prepare and read by Fight.
    /// </summary>
    long[] _stones = [];

    public override Task Prepare(Walk walk)
    {
        // Sorting first makes DistinctBy keep the best stone of each class: scores 90 and 80 in
        // class 1 and 70 in class 2 leave 90 and 70. At most four classes are taken, one stone for
        // each team.
        var stones = DomainModelManager.AllChaostoneModelCollection.OrderByDescending(static stone => stone.Score)
            .DistinctBy(static stone => stone.CharaModel.ClassId).Take(4);
        walk.Game.Arrange(static visit => visit.Player.Status.BPOverPt = Battles);
        _stones = [.. stones.Select(static stone => stone.ChaostoneNo)];
        // Must come last, since the base Prepare calls Fight, which reads the stones.
        return base.Prepare(walk);
    }

    public override async Task Pose(Walk walk)
    {
        await walk.Page<StandardBattleIngameMainResultSummarize>("summary");
        await walk.PassAffinity();
    }

    protected override async Task<StandardBattleIngameScene.SceneArgs> Fight() => await FightWalk.Several(5, Battles, _stones);
}

/// <summary>A dialog that only the result of a battle opens.</summary>
abstract class AfterBattleSample<TDialog> : Sample where TDialog : IDialog
{
    public override Type Shows => typeof(TDialog);
    public override bool IsSeen => Walk.All<DialogFrame>().Count > 0;

    protected abstract string Button { get; }

    /// <summary>
    /// Plays a whole battle up to its result, so that Open has only the button left to tap.
    /// </summary>
    public override async Task Prepare(Walk walk)
    {
        StandardBattleIngameScene.ToNextScene(await FightWalk.Single(5));
        await walk.SkipFight();
    }

    public override async Task Open(Walk walk)
    {
        await walk.Tap(Button);
        // The tap alone does not prove that the dialog is there, so Open ends only once it is.
        await walk.Until(Walk.IsOpen<TDialog>, $"open {Name}");
    }
}

sealed class BattleReportDialogSample : AfterBattleSample<BattleReportDialog>
{
    protected override string Button => "report";
}

sealed class DearnessClassDialogSample : AfterBattleSample<DearnessClassDialog>
{
    /// <summary>
    /// The same button name serves on several pages: Prepare taps it twice to reach the affinity
    /// page, and the third tap, in Open, brings up the dialog.
    /// </summary>
    protected override string Button => "next";

    public override async Task Prepare(Walk walk)
    {
        await base.Prepare(walk);
        await walk.Tap("next");
        await walk.Page<StandardBattleIngameMainResult01>("rewards");
        await walk.Tap("next");
        await walk.Page<StandardBattleIngameMainResult02>("affinity");
    }
}

sealed class BpDeficientDialogSample : DialogSample<BpDeficientDialog>;

sealed class FriendFollowDialogSample() : DialogSample<FriendFollowDialog>(static token => FriendFollowDialog.Offer(_lender, token))
{
    /// <summary>
    /// Set by Prepare before the static lambda reads it. No screen stands behind this dialog, so
    /// the base Prepare would have nothing to do.
    /// </summary>
    static long _lender;

    public override async Task Prepare(Walk walk) => _lender = (await PeopleWalk.Stranger()).UserId;
}
