/*
 * Visits the heroes' menu, the card list, the stone list and the sale with their first-visit
 * guides switched on again. Go uses two starts of the game: the first boots and clears the guides'
 * flags, the second plays Visit. Visit passes through Cards and Stones, and each of the four
 * scenes is first entered through Enter, which gets the guide out of the way before other controls
 * are tapped. At the end the same flags must be set again.
 */
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.Dialog.ResearchSkill;
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Playtest.Roads;

/// <summary>From home through the heroes' menu and both lists, each on its first visit.</summary>
sealed class CollectionRoad : Road
{
    /// <summary>
    /// One guide for each scene that is opened through Enter. A guide added here is also expected
    /// to be finished at the end, so Visit would have to reach its scene.
    /// </summary>
    static readonly CSubTutorialType[] Guides =
        [CSubTutorialType.TorixTop, CSubTutorialType.CardList, CSubTutorialType.ChaostoneList, CSubTutorialType.ChaostoneSell];

    public override void Go(PlayedGame game)
    {
        game.Run(async walk =>
        {
            await walk.Boot();
            // A guide's enum value is its bit position, so a value of 3 stands for 1L << 3 = 8.
            // The sum equals a bitwise or as long as no guide is listed twice, and the complement
            // leaves the other flags as they are.
            game.Arrange(static visit => visit.Player.User.SubTutorialFlags &= ~Guides.Sum(static guide => 1L << (int)guide));
        });
        game.Play(Visit);
    }

    static async Task Visit(Walk walk)
    {
        await walk.GoHome();
        await walk.Tap("torixButton");
        await Enter(walk, SceneType.TorixTop);
        await walk.Wait(2);
        await walk.Tap("buttonToucnArea");
        await walk.Tap("rp/plus");
        await walk.Answer<RecoveryItemListDialogRp>();
        await Cards(walk);
        await Stones(walk);
        Walk.Expect(Guides.All(DomainModelManager.GetUserStatusModel().IsEnd));
        walk.Game.CheckBooks();
    }

    static async Task Cards(Walk walk)
    {
        await walk.Tap("torixListButton");
        await Enter(walk, SceneType.TorixCardList);
        await walk.Tap("orderTypeButton");
        // Works out which card the list should show first, with an empty filter and the screen's
        // saved sorting. It is loaded after the order button was tapped, so that it matches the
        // cell with index 0 that is opened below.
        var first = SortFilterDialogCommon.GetSortedAndFilteredCardList(new(), SortFilterSettingSaveDataManager.Load("TorixCardListSortFilter").SortSetting)[0];
        var wasFavorite = first.IsFavorite;
        await walk.Wait(.5);
        await walk.Tap(Walk.All<IconGrid>()[0].Shown<CardIcon01View>().First(static cell => cell.Index == 0).Icon.Object);
        await walk.Tap("favBtn");
        await walk.Tap("detailButton");
        await walk.Answer<SupportSkillDetailDialog>();
        await walk.Tap("growingListButton");
        await walk.Tap("topButtonSet/限界突破");
        await walk.Answer<CardGrowingListDialog>();
        await walk.Tap("tabs.2");
        await walk.Tap("chaoskillButton");
        await walk.Answer<CardChaoskillListDialog>();
        await walk.Tap("scoreButton");
        await walk.Answer<ChaostoneBest3Dialog>();
        await walk.Tap("closeButton");
        // The tap on favBtn turns the mark over, so the check is against the earlier value and
        // works whether or not the card was a favourite before.
        await walk.Until(() => first.IsFavorite != wasFavorite && Walk.IsAtRest, "send the favourite mark");
        await walk.Back();
        await walk.Scene(SceneType.TorixTop);
    }

    /// <summary>
    /// Goes on from the heroes' menu to which Cards has returned, and ends on the sale screen
    /// without selling anything.
    /// </summary>
    static async Task Stones(Walk walk)
    {
        await walk.Tap("chaostoneListButton");
        await Enter(walk, SceneType.TorixChaostoneList);
        await walk.Tap("grid/iconButton", 3);
        await walk.Tap("tabs.2");
        await walk.Tap("chaostoneIcon01View/iconButton");
        await walk.Answer<ResearchSkillDialog>();
        await walk.Tap("cardImageBtn");
        await walk.Stop("enlarged", static () => Walk.All<EnlargeChaostoneView>().Count > 0 && Walk.IsAtRest);
        await walk.Back();
        await walk.Tap("closeButton");
        await walk.Tap("sellButton");
        await Enter(walk, SceneType.TorixChaostoneSell);
    }

    /// <summary>Taps through the guide's lines and turns the help to its last page.</summary>
    static async Task Enter(Walk walk, SceneType scene)
    {
        // Taps must be accepted before the guide can be tapped through. The scene is not expected
        // to be at rest yet, as the guide still covers it.
        await walk.Until(() => SceneManager.CurrentSceneType == scene && ScreenTapManager.IsEnabledTap, $"begin {scene}");
        await walk.Wait(1);
        await walk.Stop($"{scene} explained");
        // The lines end either with the scene at rest or with the help's carousel open. The
        // carousel also stops the tapping, because its pages are turned by buttons.
        await walk.TapUntil(static () => Walk.IsAtRest || Walk.IsOpen<CarouselDialog>(), "hear the guide out", place: new(4, 4));
        // Skipped when the guide had no help. Otherwise the last reachable next or close button is
        // pressed in each round, and a round that finds neither, such as during a page's movement,
        // just waits and looks again.
        while (!Walk.IsAtRest)
        {
            if (walk.Reachable().FindLast(static control => control.Name is "nextButton" or "closeButton") is { } next) await walk.Tap(next);
            await walk.Wait(.5);
        }
        await walk.Scene(scene);
    }
}
