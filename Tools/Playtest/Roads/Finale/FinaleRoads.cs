/*
 * Plays the end of a research run in three ways: watched in full, broken off and resumed stage by
 * stage, and left to auto play in repeat mode. Each road lets Runs bring a run to a chosen point
 * and then opens a scene on it. Progress is read from Runs.Current, whose state goes from Quarvel
 * through Battle to Ep before the result scene. The first two roads count the stones beforehand,
 * because a finished run must add exactly one and leave no run behind.
 */
using Pelso.Scene.ResearchBattle;
using Pelso.Scene.ResearchResult;
using Pelso.SystemManager.HttpRequest.Research;

namespace Pelso.Playtest.Roads;

/// <summary>The whole end of a run, with nothing skipped: transformation, fight, episode, every page of the result, a follow, and home.</summary>
sealed class FinaleRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(async walk =>
    {
        var stones = DomainModelManager.GetAllChaostoneModelCollection().Count;
        await Runs.To(CResearchState.Quarvel);
        ResearchBattleScene.ToNextScene(true, false);
        await walk.Scene(SceneType.ResearchBattle);
        await Film(walk, "answer", 3, .9);
        await walk.Tap("transform");
        await Film(walk, "transforming", 5, .8);
        await Film(walk, "movie", 1, 3);
        await walk.Stop("cut-in", static () => Walk.All<ResearchBattleSdCutinView>().Count > 0);
        await walk.Stop("face to face", "Next");
        await walk.TapScreen();
        await Film(walk, "attack", 4, .8);
        // The win is read from the run's state and not from the screen, so the episode is filmed
        // only once the run has reached Ep.
        await walk.Until(static () => Runs.Current.CurrentResearchState == CResearchState.Ep, "win");
        await Film(walk, "episode", 1, 6);
        await walk.Tap("ログ");
        await walk.Stop("log", "buttonTop");
        await walk.Back();
        await walk.TapUntil(static () => SceneManager.CurrentSceneType == SceneType.ResearchResult, "read the closing episode");
        await ReadResult(walk);
        await walk.Stop("tickets", "buttonEventTop");
        await walk.Wait(1);
        await walk.Tap("buttonNext");
        await walk.Scene(SceneType.HomeTop);
        Walk.Expect(DomainModelManager.GetAllChaostoneModelCollection().Count == stones + 1 && !DomainModelManager.IsCreatedResearchModel);
    });

    /// <summary>
    /// Starts on the page of the new stone and ends with the tap that leaves the affinity page; the
    /// caller goes on from the tickets. The pages come in a fixed order, but the number of news
    /// dialogs before the follow dialog is left open.
    /// </summary>
    static async Task ReadResult(Walk walk)
    {
        await walk.Stop("stone", "Next");
        await walk.TapScreen();
        await walk.Stop("values", "buttonNext");
        await walk.Tap("tabs.1");
        await walk.Stop("chaoskills");
        await walk.Tap("tabs.2");
        await walk.Stop("part skills");
        await walk.Tap("buttonNext");
        await walk.Stop("drops", "drops");
        await walk.Tap("buttonNext");
        // CanTap also asks whether the button can be reached, so a button that is present but
        // covered does not end the wait.
        await walk.Stop("cards", () => walk.IsShown("mainCard") && walk.CanTap("buttonNext"));
        await walk.Tap("buttonNext");
        await Film(walk, "affinity", 1, 2);
        // Answers news until the follow dialog is open. With two pieces of news, the body answers
        // twice, and the loop ends when the third dialog is the follow dialog.
        while (!Walk.IsOpen<RentalFollowDialog>())
        {
            await walk.Until(static () => DialogManager.Waiting.Count > 0, "hear the news");
            // The dialog that ended the wait may be the follow dialog itself, so this looks again
            // before answering it as news.
            if (!Walk.IsOpen<RentalFollowDialog>()) await walk.Answer<Scene.Dialog.TextDialogS>();
        }
        await walk.Answer<RentalFollowDialog>(1);
        await walk.Tap("buttonNext");
    }

    /// <summary>
    /// Waits before each picture, so 3 pictures at .9 come about .9, 1.8 and 2.7 after the call,
    /// and nothing is waited for after the last one.
    /// </summary>
    static async Task Film(Walk walk, string name, int pictures, double every)
    {
        for (var i = 0; i < pictures; i++)
        {
            await walk.Wait(every);
            walk.Picture(name);
        }
    }
}

/// <summary>The program is closed in every stage of a run's end, and the run still gives one stone.</summary>
sealed class FinaleResumedRoad : Road
{
    public override void Go(PlayedGame game)
    {
        // Declared outside the sessions because the first one sets it and the last one compares
        // with it.
        var stones = 0;
        game.Play(async walk =>
        {
            stones = DomainModelManager.GetAllChaostoneModelCollection().Count;
            await Runs.To(CResearchState.Quarvel);
            ResearchBattleScene.ToNextScene(false, false);
            await walk.Scene(SceneType.ResearchBattle);
            await walk.TapScreen();
            await walk.Tap("skipTransformation");
            await walk.Stop("skipped into the fight", "Next");
        });
        game.Play(static async walk =>
        {
            // Finding Battle here shows that the skipped transformation was kept when the previous
            // session ended.
            await Resume(walk, CResearchState.Battle);
            await walk.Tap("buttonSkip");
            await walk.Until(static () => Runs.Current.CurrentResearchState == CResearchState.Ep, "skip the fight", 3);
        });
        game.Play(static async walk =>
        {
            await Resume(walk, CResearchState.Ep);
            await walk.SkipFinale();
            await walk.PassResult();
            await walk.Scene(SceneType.HomeTop);
        });
        // A session of its own for the check, so the new stone and the missing run are seen after
        // a fresh start and not in the memory of the session that finished the run.
        game.Play(_ =>
        {
            Walk.Expect(DomainModelManager.GetAllChaostoneModelCollection().Count == stones + 1 && !DomainModelManager.IsCreatedResearchModel);
            return Task.CompletedTask;
        });
    }

    /// <summary>
    /// Requests the run, checks its stage and only then opens the battle scene. A run that comes
    /// back in another stage thus fails here and not later at a button that never appears.
    /// </summary>
    static async Task Resume(Walk walk, CResearchState state)
    {
        await APIResearchReturn.Request(CancellationToken.None);
        Walk.Expect(Runs.Current.CurrentResearchState == state);
        ResearchBattleScene.ToNextScene(true, false);
        await walk.Scene(SceneType.ResearchBattle);
    }
}

/// <summary>In repeat mode with auto play, nothing needs a tap from the last turn until the next run has begun with the same deck.</summary>
sealed class FinaleRepeatRoad : Road
{
    public override void Go(PlayedGame game) => game.Play(static async walk =>
    {
        var finished = await Runs.Until(static run => run is { CurrentPart: CResearchPart.Part2, IsLastTurn: true,
            CurrentResearchState: CResearchState.Command });
        // Taken before the scene opens, since Runs.Current will be the next run by the time the
        // two are compared. The tuples are compared value by value.
        var setup = (finished.MainCardModel.CardId, finished.RentalUserId);
        // Must be set before the scene opens, because from there on the road only waits and taps
        // nothing.
        LocalSaveManager.SetInt(PelsoLocalSaveKey.ResearchActiveAuto, 1);
        Scene.Research.ResearchScene.ToNextScene(finished, isLoop: true);
        await walk.Scene(SceneType.ResearchResult, 300);
        await walk.Stop("next run", static () => SceneManager.CurrentSceneType == SceneType.ResearchIngame);
        Walk.Expect((Runs.Current.MainCardModel.CardId, Runs.Current.RentalUserId) == setup);
        // One start belongs to the finished run and one to its repeat; a third would mean that the
        // repeat was started twice.
        Walk.Expect(walk.Game.Line.Asked.Count(static path => path == "/api/research/start") == 2);
    });
}
