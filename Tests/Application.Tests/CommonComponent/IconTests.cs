/*
 * Exercises icon views, a scrolling list and a ring of pages inside a running game. Play starts a
 * PlayedGame, passes it a static async visit and disposes it afterwards, so all objects of a test
 * must be made and checked within the visit. Create loads a prefab as a template, instantiates it
 * and takes a component from its root; Shows and Part then look up nodes below that root by id.
 * The assertions therefore depend on the ids in the prefabs as well as on the views.
 */
using OskorUI;
using Pelso.CommonComponent;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;
using static Pelso.Playtest.Samples.Specimens;

namespace Pelso.Application.Tests.CommonComponent;

public sealed class IconTests
{
    static readonly CancellationToken Never = CancellationToken.None;

    static void Play(Func<Walk, Task> visit)
    {
        using var game = new PlayedGame(new());
        game.Play(visit);
    }

    /// <summary>
    /// The ! only silences the compiler: a load that yields null, or a prefab whose root lacks T,
    /// comes to light as a null reference at its first use.
    /// </summary>
    static async Task<Template> Load(string path) => (await ResourceManager.Load<Template>($"{Prefabs}{path}.prefab", Never, Never))!;
    static async Task<T> Create<T>(string path) where T : Component => (await Load(path)).Create().GetComponent<T>()!;
    /// <summary>
    /// An id that does not exist fails here instead of giving false, so a renamed node cannot pass
    /// for a hidden one.
    /// </summary>
    static bool Shows(Component icon, string id) => icon.Object.FindBelow(id)!.IsActive;
    static T Part<T>(Component icon, string id) where T : class => icon.Object.FindBelow(id)!.GetComponent<T>()!;

    [Fact]
    public void A_reused_icon_shows_what_it_was_given_last_whichever_load_ends_first() => Play(static async _ =>
    {
        var (slow, ready) = (Card(CCardRarity.SSR, 4), Card(CCardRarity.R));
        var picture = await ResourceManager.Load<Sprite>(ready.GetCard01Path(), Never, Never);
        var icon = await Create<CardIcon01View>("Icon/Icon_Card01");
        // Arguments run from left to right, so the request for the ready card is the later one
        // even though both are under way together. The icon must keep that card's picture and
        // frame, whichever load completes first.
        await Task.WhenAll(icon.SetCardModel(slow, Never), icon.SetCardModel(ready, Never));
        Assert.Equal((picture!.Name, "Card01_Frame_01"), (Part<Image>(icon, "cardImg").Sprite!.Name, Part<OskorImage>(icon, "frameImg").currentSpriteName));

        var stone = await Create<ChaostoneIcon01View>("Icon/Icon_Chaostone");
        var item = await Create<IconItemView>("Icon/Icon_Item");
        // The loads are started here and awaited only after both sprites have been set by hand. A
        // load that ends late must not replace the sprite that was set after it began.
        var loading = Task.WhenAll(stone.SetChaostoneType2(Stone(3), Never), item.SetItemIcon(Reward(CCommonRewardType.Item, 1, 45), Never));
        stone.SetChaostoneImg(picture);
        item.SetItemSprite(picture);
        await loading;
        Assert.Equal((picture, picture), (Part<Image>(stone, "chaostoneImg").Sprite, Part<Image>(item, "itemImg").Sprite));
    });

    [Fact]
    public void Effects_come_with_limit_breaks_and_ranks_and_go_when_the_icon_is_reused() => Play(static async _ =>
    {
        var card = await Create<CardIcon01View>("Icon/Icon_Card01");
        // One icon goes through all four rows, so each row also checks that leftovers are cleared:
        // the second must drop the twinkle of the first, and the last, with evolution 0, must drop
        // the foil that the R card had.
        foreach (var (rarity, evolution, foil, twinkle) in new[]
            { (CCardRarity.SSR, 4, true, true), (CCardRarity.SSR, 3, true, false), (CCardRarity.R, 4, true, false), (CCardRarity.SSR, 0, false, false) })
        {
            card.SetCardIconNo01WithoutSprite(Card(rarity, evolution: evolution));
            Assert.Equal((foil, twinkle), (Shows(card, "cardHologram"), Shows(card, "twinkle")));
        }

        var stone = await Create<ChaostoneIcon01View>("Icon/Icon_Chaostone");
        foreach (var (rank, sparkles, halo) in new[] { (CChaostoneRank.A, true, true), (CChaostoneRank.B, true, false), (CChaostoneRank.CPlus, false, false) })
        {
            // A list fills a cell while it is put away.
            stone.Object.SetActive(false);
            // Stone is given the rank's number less one. The same view is filled from the highest
            // rank down, so the halo must go at B and the sparkles at CPlus.
            stone.SetChaostoneType2WithoutSpriteTexture(Stone((int)rank - 1));
            stone.Object.SetActive(true);
            Assert.Equal((sparkles, halo, halo), (Shows(stone, "star"), Shows(stone, "halo"), Shows(stone, "iconEffectImage")));
        }
    });

    [Fact]
    public void Every_layout_bears_a_card_that_the_player_does_not_own() => Play(static async _ =>
    {
        // Last throws if the player owns all cards, so the samples must leave at least one
        // unowned. The same icon then takes the layouts one after another, and an exception in any
        // of them fails the test.
        var stranger = DomainModelManager.GetAllCardModelCollection().Last(static card => !card.HasCard);
        var icon = await Create<CardIcon01View>("Icon/Icon_Card01");
        await icon.SetCardModel(stranger, Never);
        icon.SetCardIconNo02WithoutSprite(stranger, CAttributeType.Non);
        icon.SetCardIconNo03WithoutSprite(stranger);
        icon.SetCardIconNo04WithoutSprite(stranger);
        icon.SetSupportEffect(0, 3, 0, 5);
        // Of the values 0, 3, 0, 5 two are zero, and two number views with one line between them
        // remain. They are slots 0 and 1, not 1 and 3, so the zeros leave no gaps. The comparison
        // also fixes the order of the children.
        Assert.Equal(["cardSpriteNumViews.0", "numLines.0", "cardSpriteNumViews.1"],
            icon.Object.FindBelow("supportEffect")!.Transform.Children.Where(static part => part.Object.IsActive).Select(static part => part.Object.Name));
        icon.SetCardIconNo05WithoutSprite(stranger);
        Assert.Equal((true, false), (Shows(icon, "newIcon"), Shows(icon, "cardHologram")));
    });

    [Fact]
    public void A_list_ends_the_work_of_cells_that_leave_and_tells_only_of_those_that_scrolled_out() => Play(static async _ =>
    {
        // The dictionary keeps only the latest token of an index, while the list gathers each
        // release that is reported.
        var (tokens, released) = (new Dictionary<int, CancellationToken>(), new List<int>());
        var list = await Create<LoopScrollRectVertical>("List/LoopList");
        // The mode and both callbacks are in place before Initialize, so no cell can be created
        // without a recorded token.
        list.Prepare(LoopScrollRectVertical.ScrollRectType.ReCreateUseCancellation);
        list.ActionCreateDataWithToken = (_, index, token) => tokens[index] = token;
        list.ActionReleaseData = (_, index) => released.Add(index);
        list.Initialize(500, await Load("Icon/Icon_Item"));
        list.List.ScrollTo(2);
        await Frames.Delay(.2);
        // Scrolling to 2 puts cells 0 and 1 out of view. They are sorted first because the order
        // of their release does not matter.
        Assert.Equal([0, 1], released.Order());
        Assert.Equal((true, false), (tokens[1].IsCancellationRequested, tokens[2].IsCancellationRequested));

        // Refresh makes cell 2 anew and overwrites its entry, so the old token has to be kept to
        // see that it was cancelled. The count stays at 2: a refresh ends the old work without
        // reporting a release.
        var before = tokens[2];
        list.Refresh(3);
        Assert.Equal((2, true, false), (released.Count, before.IsCancellationRequested, tokens[2].IsCancellationRequested));
        // Inactive cells are counted too, so the upper bound of 7 fails if refreshed cells pile
        // up.
        Assert.InRange(list.Object.GetComponentsInChildren<IconItemView>(true).Count(), 3, 7);
        list.Object.Destroy();
        await Frames.Delay(.1);
        Assert.True(tokens[2].IsCancellationRequested);
    });

    [Fact]
    public void A_ring_of_pages_turns_past_both_ends() => Play(static async _ =>
    {
        var ring = await Create<LoopScrolllRect>("List/LoopPages");
        // Pages may be added only once the ring says it is able to take them, and LoopStart
        // follows when all four are in.
        await Frames.Until(() => ring.IsAbleToAddElements);
        var pages = Enumerable.Range(0, 4).Select(static _ => new SceneObject().Rect).ToList();
        pages.ForEach(ring.AddElementOfContent);
        await ring.LoopStart(Never);
        var forwards = new List<bool>();
        ring.ActionMoveActiveElement = forwards.Add;
        // From page 0 the step back lands on 3, and the five steps forward give 0, 1, 2, 3, 0. The
        // ring is thus crossed once backwards and twice forwards.
        bool[] steps = [false, true, true, true, true, true];
        foreach (var (isNext, page) in steps.Zip([3, 0, 1, 2, 3, 0]))
        {
            var arrivals = 0;
            ring.MoveScroll(isNext, () => arrivals++);
            await Frames.Delay(1.5);
            // The counter is new for each step, so 1 means that the callback came exactly once for
            // this move.
            Assert.Equal((page, 1), (ring.ActiveNodeIndex, arrivals));
            Assert.Equal(ring.Transform.Position.X, pages[page].Position.X, 1f);
            // The neighbours wrap around: for page 3 they are (3 + 1) % 4 = 0 at distance 1 and (3
            // + 3) % 4 = 2 at distance -1. Adding 3 instead of subtracting 1 keeps the index from
            // going negative at page 0.
            Assert.Equal((1, -1), (ring.GetNodesStatus()[(page + 1) % 4].Distance, ring.GetNodesStatus()[(page + 3) % 4].Distance));
        }
        Assert.Equal(steps, forwards);
    });
}
