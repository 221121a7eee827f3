/*
 * Plays the home screen as a player would and checks news, room, heroes, menu and guide. xUnit
 * builds a new instance for each test, so every test starts its own PlayedGame and disposes it
 * afterwards. A test hands a walk to Play, which taps, waits for dialogs or scenes and then reads
 * the game's static managers. Changes to the player's data come before the step that depends on
 * them, and the fixed waits give loading, closing and speech time to finish before the result is
 * read.
 */
using OskorUI;
using Pelso.Engine.Interface;
using Pelso.Live2D;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.Announcement;
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.Home;
using Pelso.Scene.Home.HomeTop;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Application.Tests.Home;

public sealed class HomeScreenTests : IDisposable
{
    readonly PlayedGame _game = new(new());

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Stays false during a move even if the scene type has already changed, so waiting on it ends
    /// only once another screen has settled.
    /// </summary>
    static bool HasLeft => SceneManager.CurrentSceneType != SceneType.HomeTop && !SceneManager.IsMoving;

    [Fact]
    public void A_news_item_opens_once_however_many_pages_it_has() => _game.Play(static async walk =>
    {
        var pages = DomainModelManager.GetAllAnnouncementMultiCarouselModelCollection();
        var items = pages.DistinctBy(static page => page.AnnouncementMultiCarouselDirectionId).Count();
        // At least one item must have several pages; otherwise counting dialogs could not tell one
        // dialog per item from one per page.
        Assert.True(items < pages.Count);
        HomeTopScene.ToNextScene();
        await walk.Dialog<CarouselDialog>();
        var opened = 0;
        // Closes one carousel per round and gives the next a moment to open, so the count ends
        // when none follows.
        for (; Walk.IsOpen<CarouselDialog>(); opened++)
        {
            await walk.Back();
            await walk.Wait(1);
        }
        // The models of the second collection share one dialog: Sign makes 0 of them add 0, and 1
        // or 5 of them add 1.
        Assert.Equal(items + Math.Sign(DomainModelManager.GetAllAnnouncementCarouselModelCollection().Count), opened);
    });

    [Fact]
    public void No_news_follow_the_player_to_the_next_screen() => _game.Play(static async walk =>
    {
        HomeTopScene.ToNextScene();
        await walk.Dialog<CarouselDialog>();
        // ToList takes a copy first, because going back may change the waiting dialogs while they
        // are being walked through.
        DialogManager.Waiting.ToList().ForEach(static _ => BackActionManager.ExecBackKeyAction());
        SceneManager.MoveTo(SceneType.DebugBoot, null).Forget();
        await walk.Until(static () => HasLeft, "leave");
        await walk.Wait(2);
        Assert.Empty(DialogManager.Waiting);
        // News that was cut short by leaving must not be marked as read for today.
        Assert.False(new HomeTopModelAnnoucement().IsTodayReaded);
    });

    [Fact]
    public void A_page_that_leads_to_its_notice_opens_the_board_once_a_day() => _game.Play(static async walk =>
    {
        HomeTopScene.ToNextScene();
        await walk.Dialog<CarouselDialog>();
        await walk.Back();
        await walk.Wait(1);
        await walk.Dialog<CarouselDialog>();
        await walk.Tap("imageBanner");
        await walk.Dialog<WebViewDialogEXNoTitleNoFold>();
        await walk.Wait(2);
        // The board already waits beneath the web page, and exactly once, so going back from the
        // page leads to it.
        Assert.Single(DialogManager.Waiting.OfType<AnnouncementDialog>());

        await walk.Back();
        await walk.Dialog<AnnouncementDialog>();
        await walk.Back();
        await walk.Wait(1);
        Assert.Empty(DialogManager.Waiting);
        HomeTopScene.ToNextScene();
        // The scene is HomeTop before this move too, so the pause lets the move begin before the
        // scene is checked.
        await walk.Wait(1);
        await walk.Scene(SceneType.HomeTop);
        await walk.Wait(2);
        Assert.Empty(DialogManager.Waiting);
    });

    [Fact]
    public void Of_rooms_that_are_saved_one_after_the_other_only_the_latest_stays() => _game.Play(static async walk =>
    {
        await walk.GoHome();
        var setting = DomainModelManager.GetHomeSettingModel();
        var hours = setting.HomeBgModel!.GroupBgModelCollection;
        await APIUserHome.Request(setting.CostumeLive2DModel!, hours[1].BgId, true, setting.BGMId, default);
        await walk.Wait(.2);
        // The second room is asked for only .2 after the first, so the two changes can overlap;
        // the later one must win.
        await APIUserHome.Request(setting.CostumeLive2DModel!, hours[2].BgId, false, setting.BGMId, default);
        await walk.Wait(3);
        // Single fails if the earlier room's image is left beside the new one.
        var shown = Assert.Single(Walk.All<HomeTopBgMainView>()[0].LinkObj.Object.GetComponentsInChildren<OskorImage>());
        Assert.Contains(shown.Sprite!.Name, hours[2].GetBg02Path(), StringComparison.OrdinalIgnoreCase);
    });

    [Fact]
    public void Heroes_who_take_turns_at_home_or_in_the_limited_voices_are_not_kept() => _game.Play(static async walk =>
    {
        await walk.GoHome();
        var setting = DomainModelManager.GetHomeSettingModel();
        // Hero 1 comes last, which is why the one model left at the end must have _0001_ in its
        // path.
        foreach (var hero in (long[])[2, 3, 1])
        {
            await APIUserHome.Request(DomainModelManager.GetCharaModel(hero)!.DefaultCostumeLive2DModel, setting.BgId, false, setting.BGMId, default);
            await walk.Wait(2);
        }
        ServerDataManager.GetUUser().PlayerBirthday = "0610";
        await walk.Tap("voiceButton");
        foreach (var icon in (string[])["icons.1", "icons.2", "icons.0"]) await walk.Tap(icon);
        await walk.Wait(1);
        // Three heroes took turns at home and three icons in the dialog, yet two models remain;
        // closing the dialog brings that down to one.
        Assert.Equal(2, Live2dController.AllCharacters.Models.Count);
        await walk.Answer<LimitedVoiceDialog>();
        await walk.Wait(1);
        await walk.Tap("touchArea");
        Assert.Contains("_0001_", Assert.Single(Live2dController.AllCharacters.Models).Key.Path);
    });

    [Fact]
    public void A_hero_who_is_left_alone_speaks_but_not_into_a_dialog() => _game.Play(static async walk =>
    {
        await walk.GoHome();
        var before = Said();
        await walk.Tap("noticeButton");
        // Twice the 65 that is enough for a new line once the dialog is closed, so silence here is
        // due to the dialog and not to a short wait.
        await walk.Wait(130);
        Assert.Equal(before, Said());
        await walk.Back();
        await walk.Wait(65);
        Assert.NotEqual(before, Said());

        static string Said() => Walk.All<HomeTopBalloonView>()[0].Object.GetComponentsInChildren<Text>().First().Value;
    });

    [Fact]
    public void A_hero_who_is_just_answering_does_not_speak_into_the_free_view_of_the_room() => _game.Play(static async walk =>
    {
        await walk.GoHome();
        await walk.Wait(2);
        var balloon = Walk.All<HomeTopBalloonView>()[0];
        await walk.Tap("touchArea");
        // Proves that the answer is still playing when the free view opens; without this a hidden
        // balloon would show nothing.
        Assert.True(balloon.IsPlaying);
        await walk.Tap("fullScreenButton");
        await walk.Wait(1);
        Assert.Equal(0, balloon.Object.GetComponent<CanvasGroup>()!.Alpha);
    });

    [Fact]
    public void With_no_room_for_a_stone_the_menu_closes_and_notes_no_way_back() => _game.Play(static async walk =>
    {
        await walk.GoHome();
        var stones = DomainModelManager.AllChaostoneModelCollection;
        // Only the number of stones matters, so null entries fill the list up to the limit. Repeat
        // throws on a negative count, so the player must not start above it.
        stones.AddRange(Enumerable.Repeat<ChaostoneModel>(null!, CChaostone.ChaostoneMaxPossession - stones.Count));
        await walk.OpenSideMenu();
        await walk.Tap("researchButton");
        await walk.Answer<TextDialogS>();
        Assert.Equal((SceneType.HomeTop, false, false), (SceneManager.CurrentSceneType, HomeWalk.IsMenuOpen, SceneManager.IsInterrupt));
    });

    [Fact]
    public void A_locked_battle_is_explained_and_the_menu_stays() => _game.Play(static async walk =>
    {
        // Removed before going home, so the screen opens with the battle locked; BattleLock
        // confirms this at the end.
        DomainModelManager.AllStoryMainParagraphModelCollection.RemoveAll(static paragraph => paragraph.ID == 14);
        await walk.GoHome();
        await walk.Tap("battleButton");
        await walk.Answer<TextDialogS>();
        // The same button is tried again from the side menu, which must still be open after the
        // explanation.
        await walk.OpenSideMenu();
        await walk.Tap("battleButton");
        await walk.Answer<TextDialogS>();
        Assert.Equal((false, true, false), (BattleLock.IsUnlocked, HomeWalk.IsMenuOpen, SceneManager.IsInterrupt));
    });

    [Fact]
    public void The_guide_of_the_first_free_day_lets_only_the_missions_be_tapped() => _game.Play(static async walk =>
    {
        ServerDataManager.GetUUser().SubTutorialFlags = 0;
        await TutorialManager.SwitchToDownloadResource(default);
        HomeTopScene.ToNextScene();
        await walk.TapUntil(() => walk.IsShown("mission"), "hear the guide out", 20);
        Assert.Empty(DialogManager.Waiting);
        // Taps the place of the button directly through the driver. The button has to exist, but
        // the guide must keep the tap from having any effect.
        await walk.Driver.Tap(Engine.Platform.Driver.Middle(walk.Driver.Find("gachaButton")!));
        await walk.Tap("mission");
        await walk.Until(static () => HasLeft, "go to the missions");
        // HasLeft accepts any other screen, so this rules out that the earlier tap on the gacha
        // button got through.
        Assert.NotEqual(SceneType.GashaTop, SceneManager.CurrentSceneType);
    });
}
