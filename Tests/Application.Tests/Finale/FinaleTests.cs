/*
 * Plays the last scenes of a research run in a running game and checks what they show, save and
 * ask of the server. The tests hand a script to _game.Play, which gives them a walk that taps,
 * presses and waits. Several first bring the run to a given state with Runs.To and then open a
 * scene through its ToNextScene. The tests of the gauge and of the skill choice build their
 * objects directly, yet also run inside Play because they take cards and skills from
 * DomainModelManager.
 */
using Pelso.Playtest.Roads;
using Pelso.Scene.ResearchBattle;
using Pelso.Scene.ResearchResult;
using static Pelso.Scene.ResearchBattle.ResearchBattleDefine;

namespace Pelso.Application.Tests.Finale;

public sealed class FinaleTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance of the class for each test, so no test sees the game of another.
    /// </summary>
    readonly PlayedGame _game = new(new());

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_card_transforms_towards_both_endings_without_a_word_in_the_log() => _game.Play(static async walk =>
    {
        var said = new List<string>();
        // The event is static, so the finally block must remove the listener even when a wait
        // fails; otherwise messages of later tests would still reach this list.
        Log.Written += Listen;
        try
        {
            foreach (var card in DomainModelManager.GetAllCardModelCollection())
                foreach (var ending in new[] { CResearchEdEpType.EdEp1, CResearchEdEpType.EdEp2 })
                {
                    ResearchBattleScene.ToNextScene(FinaleWalk.StoneOf(card, ending));
                    await walk.Until(static () => Walk.IsAtRest && IsTransforming(), $"begin with card {card.CardId}");
                    await walk.Tap("transform");
                    // Without this wait, the next round's first wait could be met by the view of
                    // the card that was just tapped.
                    await walk.Until(static () => !IsTransforming(), $"transform card {card.CardId}");
                }
        }
        finally { Log.Written -= Listen; }
        Assert.Empty(said);

        void Listen(LogLevel level, string message)
        {
            if (level != LogLevel.Info) said.Add(message);
        }

        static bool IsTransforming() => Walk.All<ResearchBattleQuarvelEffectView>().Count > 0;
    });

    [Fact]
    public void Skipping_everything_tells_the_server_of_each_stage_once() => _game.Play(static async walk =>
    {
        await Runs.To(CResearchState.Quarvel);
        LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearchActiveSkip, 1);
        LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearchSettingSkipReadType, 3);
        // Drops the requests made while the run was prepared. The comparison below then checks
        // both the order and the number of those that follow, leaving out paths outside /api/.
        walk.Game.Line.Asked.Clear();
        ResearchBattleScene.ToNextScene(false, false);
        await walk.Scene(SceneType.ResearchBattle);
        await walk.Back();
        await walk.Tap("buttonSkip");
        await walk.Scene(SceneType.ResearchResult, 5);
        Assert.Equal(["/api/research/quarvel", "/api/research/battle", "/api/research/readresearchepisode", "/api/research/result"],
            walk.Game.Line.Asked.Where(static path => path.StartsWith("/api/")));
    });

    [Fact]
    public void A_result_that_is_given_up_on_a_dead_line_leads_to_the_title_and_keeps_the_run() => _game.Play(static async walk =>
    {
        await Runs.To(CResearchState.Result);
        // Just this one path is cut, so signing in again still works and can bring back the run,
        // whose state has to be Result as before.
        walk.Game.Line.IsCut = static path => path == "/api/research/result";
        ResearchResultScene.ToNextScene(false);
        await walk.Press(1);
        await walk.Scene(SceneType.TitleTop);
        await walk.SignIn();
        Assert.Equal(CResearchState.Result, Runs.Current.CurrentResearchState);
    });

    [Fact]
    public void The_front_cut_in_and_the_next_mark_stay_until_they_are_done() => _game.Play(static async walk =>
    {
        await Runs.To(CResearchState.Battle);
        ResearchBattleScene.ToNextScene(true, false);
        await walk.Stop("face to face", "Next");
        var mark = Walk.All<ResearchBattleMainView>()[0].GetView<ResearchBattleNextView>();
        // Not awaited yet, because the task is held open until WaitRelease; awaiting it here would
        // block the script before it could release the mark.
        var shown = mark.TaskPlayNext(CancellationToken.None);
        await walk.Wait(1);
        Assert.Contains(mark, Walk.All<ResearchBattleNextView>());
        mark.WaitRelease();
        await shown;
        Assert.Empty(Walk.All<ResearchBattleNextView>());

        Walk.All<ResearchBattleCharaView>()[0].ActionProgress(ProgressStatus.BattleCutin);
        Assert.Single(Walk.All<ResearchBattleCharaEffectFrontCutinView>());
        await walk.Until(static () => Runs.Current.CurrentResearchState == CResearchState.Ep, "see the cut-in release the fight");
    });

    [Fact]
    public void Only_skip_mode_that_is_on_and_covers_the_run_s_episodes_skips_the_last() => _game.Play(static async _ =>
    {
        await Runs.To(CResearchState.Quarvel);
        // Each case gives the four stored settings and the expected flags. Auto 5 still yields
        // flag 1, while skip 2 yields nothing. Episodes 14 lacks the lowest bit, so nothing is
        // skipped although skip is 1, whereas episodes 1 has that bit and gives 6. With auto and
        // skip both 1, the flags add up to 15.
        var cases = new[] { (5, 0, 15, 3, 1), (0, 2, 15, 3, 0), (0, 1, 14, 3, 0), (0, 1, 1, 1, 6), (1, 1, 15, 3, 15) };
        foreach (var (auto, skip, episodes, readings, modes) in cases)
        {
            LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearchActiveAuto, auto);
            LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearchActiveSkip, skip);
            LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearchSettingSkipEp, episodes);
            LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearchSettingSkipReadType, readings);
            Assert.Equal((AutoSkipType)modes, new ResearchBattleScene.SceneArgs(false, false).AutoSkipType);
        }
    });

    [Fact]
    public void The_gauge_of_the_highest_rank_is_full() => _game.Play(static _ =>
    {
        var card = DomainModelManager.GetAllCardModelCollection()[0];
        var level = ResearchResultLevelRankInfo.Info.Of(card.GetCurrentLevelInfo());
        var levels = new ResearchResultLevelRankInfo(level, [], level, level, level);
        var stone = FinaleWalk.StoneOf(card, CResearchEdEpType.EdEp1, CChaostoneRank.SSPlus);
        Assert.Equal(1, new ResearchResultProgressData(stone, new(levels, levels), null, card, []).GaugeEndFill);
        return Task.CompletedTask;
    });

    [Fact]
    public void Three_chosen_skills_lock_the_others_and_one_of_a_category_locks_its_fellows() => _game.Play(static _ =>
    {
        var (skills, locked, canConfirm) = (DomainModelManager.GetAllResearchPartSkillModelCollection(), new bool[5], false);
        var choice = new ResearchResultDialogController
        {
            ActionPanelActive = (place, isChosen, isLocked) => locked[place] = isLocked && !isChosen, ActionButtonConfirm = isOn => canConfirm = isOn,
        };
        // The last argument runs 1, 1, 2, 3, 4, so skills 0 and 1 share a category, and skill 0
        // starts chosen. Choosing 2 leaves just 1 locked; choosing 3 makes three, which locks 4
        // too and allows confirming; giving up 0 leaves two, so all locks and the confirmation go.
        // The sixth expected value is canConfirm.
        for (var i = 0; i < locked.Length; i++) choice.Add(new(skills[i], i == 0, Math.Max(i, 1)));
        choice.SetSelected();
        choice.ToggleAction(skills[2].ID, true);
        Assert.Equal([false, true, false, false, false, false], [.. locked, canConfirm]);
        choice.ToggleAction(skills[3].ID, true);
        Assert.Equal([false, true, false, false, true, true], [.. locked, canConfirm]);
        choice.ToggleAction(skills[0].ID, false);
        Assert.Equal([false, false, false, false, false, false], [.. locked, canConfirm]);
        return Task.CompletedTask;
    });

    [Fact]
    public void Opened_without_a_run_the_result_plays_one_itself() => _game.Play(static async walk =>
    {
        // Counted beforehand, because a run played by the scene itself shows in exactly one more
        // stone.
        var stones = DomainModelManager.GetAllChaostoneModelCollection().Count;
        await SceneManager.MoveTo(SceneType.ResearchResult, null);
        Assert.Equal(stones + 1, DomainModelManager.GetAllChaostoneModelCollection().Count);
        await walk.PassResult();
    });
}
