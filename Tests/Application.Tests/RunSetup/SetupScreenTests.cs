/*
 * Plays the screens on the way into a research run, those that take a run up again or drop it, and
 * the pickers opened from them. All tests but one hand their body to Play, which builds a
 * PlayedGame from a Setup, runs the body with a Walk and disposes of the game; the other keeps its
 * own game so as to play it twice. A body starts a scene or dialog, waits until it is there and
 * only then taps, so the order of the awaited steps matters. Results are read from static managers
 * and models while the game is still open.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Engine.Interface;
using Pelso.Playtest.Roads;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.ListCard01;
using Pelso.Scene.Dialog.ListSkill;
using Pelso.Scene.Dialog.RentalSupportSelect;
using Pelso.Scene.Dialog.ResearchDeckCheck;
using Pelso.Scene.Dialog.ResearchReturn;
using Pelso.Scene.Research;
using Pelso.Scene.ResearchDeck;
using Pelso.Scene.Story.StorySelect;
using Pelso.Server;
using Pelso.SystemManager.HttpRequest.Research;

namespace Pelso.Application.Tests.RunSetup;

public sealed class SetupScreenTests
{
    static readonly CancellationToken Never = CancellationToken.None;

    /// <summary>
    /// Without a setup the game gets a default one. The visit has to be over when game.Play
    /// returns, because the game is disposed of straight after it.
    /// </summary>
    static void Play(Func<Walk, Task> visit, Setup? setup = null)
    {
        using var game = new PlayedGame(setup ?? new());
        game.Play(visit);
    }

    /// <summary>
    /// On day 10 one entry has areas of its own, with bits 1 and 2 set; on day 12 a second with
    /// mask 0 joins it; on day 13 a single entry with mask 0 stands for them. That last one is also
    /// told apart by its text, number 9 in place of 1.
    /// </summary>
    [Theory]
    [InlineData(10, new[] { 0b110 })]
    [InlineData(12, new[] { 0b110, 0 })]
    [InlineData(13, new[] { 0 })]
    public void Up_to_two_campaigns_are_told_each_and_more_as_one(int day, int[] masks) => Play(_ =>
    {
        var told = CampaignData.Current();
        // Compared as a sequence, so the number of entries and their order count as well as the
        // masks.
        Assert.Equal(masks, told.Select(static campaign => campaign.AreaMask));
        Assert.Equal(ResearchDeckCommon.GetCampaignText(day == 13 ? 9 : 1), told[0].CampaingText);
        return Task.CompletedTask;
    }, new() { Now = Setup.At(2026, 6, day) });

    [Fact]
    public void With_two_campaigns_the_balloons_change_places_with_the_caption() => Play(static async walk =>
    {
        ResearchDeckScene.ToNextScene();
        await walk.ReachMap();
        // The count has to rise to 5 and fall back to 2, each wait starting only after the one
        // before was met, so a single change of the balloons does not pass.
        foreach (var balloons in new[] { 2, 5, 2 })
            await walk.Until(() => Balloons() == balloons, $"see {balloons} balloons");

        static int Balloons() => Walk.All<ResearchDeckMainAreaData>().Count(static area => area.Object.FindBelow("animtorEventBallon")!.ActiveSelf);
    }, new() { Now = Setup.At(2026, 6, 12) });

    [Fact]
    public void The_wheel_turns_the_teams_and_moves_the_lists() => Play(static async walk =>
    {
        ResearchDeckScene.ToNextScene();
        await walk.Page<ResearchDeck01View>();
        // Three lists are tried in one walk: the heroes, the effects of the support deck and the
        // loans. Each has to be on screen before Moves is called, since Moves takes the first cell
        // it finds.
        await Moves<ResearchDeckMainCharaSelectPanel>();
        await walk.SkipHeroes();
        await walk.Tap("deckEffect");
        await walk.Dialog<ListSkillDialogSupportDeck>();
        await Moves<Pelso.CommonComponent.SupportEffectPanel02View>();
        await walk.Back();
        await walk.TapSupport(4);
        await walk.Dialog<RentalSupportSelectDialog>();
        await Moves<RentalSupportSelectDialogPanel>();

        // Keeps hold of one cell's transform, turns the wheel one step at the middle of the screen
        // and expects that same cell to have moved. At least one TCell must exist, or the index
        // fails.
        async Task Moves<TCell>() where TCell : Component
        {
            var cell = Walk.All<TCell>()[0].Transform;
            var before = cell.Position;
            await walk.Driver.Scroll(Screen.Size / 2, -1);
            await walk.Wait(1);
            Assert.NotEqual(before, cell.Position);
        }
    });

    [Fact]
    public void Two_stones_of_one_card_keep_their_own_pictures() => Play(static async _ =>
    {
        using var pictures = new ResearchDeckEditResourceHandler();
        var editor = new ResearchDeckEditControl(isTorixEdit: true);
        var shown = new List<Sprite?>();
        editor.Initialize(pictures, Never);
        // Set before the first stone is chosen, so that the sprite handed over for each of the two
        // stones lands in the list.
        editor.ActionSetChaostone = (_, sprite) => shown.Add(sprite);
        foreach (var ending in new[] { CResearchEdEpType.EdEp1, CResearchEdEpType.EdEp2 })
            await editor.TaskSetCurrentDeckChaostone(FinaleWalk.StoneOf(DomainModelManager.GetCardModel(1)!, ending));
        // OfType drops nulls and Distinct drops repeats, so a missing picture and a shared one
        // both bring the count below 2. It is read before the handler of the pictures is disposed
        // of.
        Assert.Equal(2, shown.OfType<Sprite>().Distinct().Count());
    });

    [Fact]
    public void A_filter_that_no_card_of_the_picker_passes_is_told_and_leaves_the_list() => Play(static async walk =>
    {
        await walk.GoHome();
        // Not awaited here: the task ends only when the picker closes, so the test goes on beside
        // it and reads the choice at the end.
        var opening = ListCard01Dialog.Open(new(ListCard01DialogDefines.DialogType.CharacterExtract) { Chara = CChara.Chara01 }, Never);
        await walk.Dialog<ListCard01Dialog>();
        var cells = Walk.All<ListCard01DialogContentCard>().Count;
        var buttons = Walk.All<ListCard01DialogView>()[0].SortFilterButton;
        // Calls the handler of the closing filter directly. The picker was opened for Chara01 and
        // the filter asks for Chara02, so no card can pass both.
        buttons.OnCloseFilterDialog!(new() { SortFilterCharacterTypes = [CChara.Chara02] });
        await walk.Answer<TextDialogM>();
        // Once the message is answered, two dialogs have to be waiting and at rest. Going back
        // then closes the upper one, and the picker can be answered.
        await walk.Until(static () => DialogManager.Waiting.Count == 2 && !Walk.IsOpen<TextDialogM>() && Walk.IsAtRest, "see the filter again");
        await walk.Back();
        await walk.Answer<ListCard01Dialog>(1);
        // A card of character 1 can still be chosen after the failed filter, which shows that the
        // list was left as it was. The count taken earlier proves that there were cards to begin
        // with.
        Assert.True(cells > 0 && (await opening).CardModel?.CharaId == 1);
    });

    [Fact]
    public void Too_few_points_lead_to_the_refill_which_starts_the_run_or_nothing() => Play(static async walk =>
    {
        while (DomainModelManager.GetUserStatusModel().GetCurrentRP() >= ResearchDeckCommon.GetConsumeRp()) await Runs.Start();
        // The loop above uses up the points by starting runs, until fewer are left than one run
        // costs. A run left over from it is deleted, so that the deck screens set out with too few
        // points and with no run.
        await APIResearchDelete.Request(Never);
        ResearchDeckScene.ToNextScene();
        await walk.ReachMap();
        await walk.SetOut();
        await walk.Answer<RecoveryItemListDialogRp>();
        await walk.Page<ResearchDeck03View>();
        // Closing the refill without using it leads back to the last deck page, and no run may
        // have been created on the way.
        Assert.False(DomainModelManager.IsCreatedResearchModel);

        // Setting out a second time brings the refill up again. This time an item is used at its
        // maximum, and the run starts without a third attempt to set out.
        await walk.SetOut();
        await walk.Dialog<RecoveryItemListDialogRp>();
        await walk.Tap(Walk.All<RecoveryItemListDialogPanel>()[0].Object.GetComponentsInChildren<Button>().Last().Object);
        await walk.Dialog<RecoveryDialogRp>();
        await walk.Tap("maxButton");
        await walk.Press(1);
        await walk.Answer<TextDialogS>();
        await walk.Scene(SceneType.ResearchIngame);
    });

    /// <summary>
    /// Quarvel and Battle are both taken up in the battle scene, so the scene alone does not tell
    /// the state.
    /// </summary>
    [Theory]
    [InlineData(CResearchState.TargetCheck, SceneType.ResearchIngame)]
    [InlineData(CResearchState.Quarvel, SceneType.ResearchBattle)]
    [InlineData(CResearchState.Battle, SceneType.ResearchBattle)]
    [InlineData(CResearchState.Result, SceneType.ResearchResult)]
    public void A_run_is_taken_up_on_the_screen_where_it_was_left(CResearchState state, SceneType scene) => Play(async walk =>
    {
        await Runs.To(state);
        await walk.GoHome();
        await walk.Tap("researchButton");
        await walk.Answer<ResearchReturnDialog>(1);
        // The scene type may already be the new one while the fade still covers it, so both are
        // waited for.
        await walk.Until(() => SceneManager.CurrentSceneType == scene && !FadeResearchManager.IsIn, "resume");
    });

    [Fact]
    public void The_way_from_a_closed_story_asks_about_an_unfinished_run()
    {
        // Two visits share this game: the first changes the player's stories on the server, and
        // the second walks through the result.
        using var game = new PlayedGame(new());
        game.Play(static walk =>
        {
            walk.Game.Arrange(static visit => LibraryWalk.CloseDiaryFrom(visit, 9));
            return Task.CompletedTask;
        });
        game.Play(static async walk =>
        {
            await Runs.Start();
            StorySelectScene.ToNextScene(PresenterType.mainStory, new() { MainChapterModel = DomainModelManager.AllStoryMainChapterModelCollection.Last() });
            await walk.Scene(SceneType.StorySelect);
            await walk.Tap(walk.Row(1).Object);
            await walk.Answer<TextDialogM>(1);
            await walk.Answer<ResearchReturnDialog>();
            // The dialog is answered without taking the run up, and the run must still exist
            // afterwards.
            Assert.True(DomainModelManager.IsCreatedResearchModel);
        });
    }

    [Fact]
    public void A_run_of_another_version_is_dropped_and_the_player_told() => Play(static async walk =>
    {
        await Runs.Start();
        // Only the server's row moves to another version; the device goes on with the run it
        // already has. Single also requires that the player has exactly one run.
        walk.Game.Arrange(static player => player.Rows<UResearch>().Single().ResearchVersionId++);
        var opening = ResearchReturnDialog.Open(Runs.Current, Never);
        await walk.Dialog<ResearchReturnDialog>();
        await walk.Press(1);
        await walk.Answer<HttpRequestErrorDialog>();
        // Tuple items are evaluated from left to right, so the run and the tap state are read only
        // after the dialog has closed. Taps must be possible again, or the player would be stuck
        // after the error.
        Assert.Equal((true, false, true), ((await opening).IsCanceled, DomainModelManager.IsCreatedResearchModel, ScreenTapManager.IsEnabledTap));
    });

    [Fact]
    public void The_settings_of_a_run_show_its_deck_and_its_skills() => Play(static async walk =>
    {
        await walk.OpenRun(await Runs.To(1, 2));
        await walk.ReachCommands();
        await walk.Tap("buttonOption");
        await walk.Tap("buttons.3");
        await walk.Dialog<ResearchDeckCheckDialog>();
        await walk.Tap("skills");
        await walk.Answer<ListSkillDialogSupportDeck>();
        // Going back closes the deck check, and the settings beneath it must then be found open
        // again.
        await walk.Back();
        await walk.Dialog<ResearchSettingDialog>();
    });

    [Fact]
    public void Loans_leave_out_the_heroes_of_the_deck_and_keep_their_list_when_a_filter_finds_nothing() => Play(static async _ =>
    {
        var loans = new RentalSupportSelectDialogModel(new() { SelfCharaGroupId = [1, 9] });
        await loans.TaskPrepare(Never);
        var all = loans.Shown.ConvertAll(static loan => loan.FriendCardInfo);
        // The model is given only groups 1 and 9, yet character 17 has to be missing as well, so
        // the test covers more than the two numbers passed in.
        Assert.DoesNotContain(all, static lent => lent.CardModel.CharaId is 1 or 9 or 17);
        // The first order is by rarity and, within one rarity, by last access, both ascending.
        Assert.Equal(all.OrderBy(static lent => (lent.Rarity, lent.LastAccessDate)), all);

        // A filter that matches nothing returns 0 and must change no state: the sort type stays 1,
        // all loans stay listed and the model does not count as filtered.
        Assert.Equal(0, loans.GetFilterResult(1 << 4, [(2, 1)]));
        Assert.Equal((1, all.Count, false), (loans.SortType, loans.Shown.Count, loans.IsFiltered));
        // This filter does find cards, so it takes effect: those with red as either attribute
        // remain. After one flip they stand by card level, highest first.
        loans.GetFilterResult(1 << 4, [(4, 1)]);
        loans.FlipOrder();
        Assert.Equal(all.Where(static lent => CAttributeType.Red == lent.AttributeType1 || CAttributeType.Red == lent.AttributeType2)
            .Select(static lent => lent.CardLv).OrderDescending(), loans.Shown.Select(static loan => loan.FriendCardInfo.CardLv));
        await loans.Unload(Never);
    });

    [Fact]
    public void The_guide_in_the_picker_names_the_rarest_card_and_closes_it_without_a_choice() => Play(static async walk =>
    {
        await walk.GoHome();
        // The guide has to be under way before the picker opens, as the picker is expected to show
        // its text.
        await new Guide().FilterOn().Enter(TutorialManagerContoller.LinkPosition.PositionD, 123).Play(Never);
        var opening = ListCard01Dialog.Open(new(ListCard01DialogDefines.DialogType.Tutorial), Never);
        await walk.Dialog<ListCard01Dialog>();
        Assert.Contains(Walk.All<Text>(), static label => label.Value.Contains("ソラト"));
        await walk.Driver.Tap(Engine.Platform.Driver.Middle(walk.Driver.Find("buttonConfirm")!));
        await walk.TapUntil(() => opening.IsCompleted, "hear the guide out", 30);
        // The guide closes the picker itself, so the result holds no card, and its filter must be
        // off by then.
        Assert.Equal((null, false), ((await opening).CardModel, TutorialManager.IsFilterActive));
    }, new(FirstPlayer.Beginner));
}
