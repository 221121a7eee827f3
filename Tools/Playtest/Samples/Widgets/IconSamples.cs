/*
 * Lays card and stone icons out in their many states, by hand or in lists. Each Lay places
 * prefabs, awaits their models and then switches marks on, because the marks belong to an icon
 * that already has its content. CardIconsSample fills a grid through Add, ChaostoneIconsSample by
 * index, while the grid and carousel samples feed scrolling lists, whose Pose drags them to show
 * that they move.
 */
using Pelso.Engine.Templates;
using static Pelso.Definitions.CCardRarity;
using static Pelso.Playtest.Samples.Specimens;

namespace Pelso.Playtest.Samples;

sealed class CardIconsSample : PartSample
{
    /// <summary>
    /// Number of cells Add has filled so far, which fixes the next icon's place.
    /// </summary>
    int _count;

    protected override async Task Lay()
    {
        // Starts again at the first cell, should the sample be laid out more than once.
        _count = 0;
        await Add(Card(R, 0, 20), static (icon, card) => icon.SetCardIconNo01WithoutSprite(card));
        await Add(Card(SR, 1, 54, 2, isFavorite: true), static (icon, card) => icon.SetCardIconNo01WithoutSprite(card));
        (await Add(Card(SSR, 2, 100, 4), static (icon, card) => icon.SetCardIconNo01WithoutSprite(card))).SetCtrlIconMove(Card(SSR, 2, 1, 4));
        (await Add(Card(SSR, 3, 60), static (icon, card) => icon.SetCardIconNo03WithoutSprite(card))).ShowSelected(true);
        await Add(Card(SR, 4, 40), static (icon, card) => icon.SetCardIconNo02WithoutSprite(card, CAttributeType.Blue));
        (await Add(Card(R, 5, 40), static (icon, card) => icon.SetCardIconNo02WithoutSprite(card, CAttributeType.Non))).ShowCtrlIconSpEff(true);
        await Add(Card(SSR, 6, 90), static (icon, card) => icon.SetCardIconNo04WithoutSprite(card));
        await Add(Card(SR, 7, training: 2), static (icon, card) => icon.SetCardIconNo11WithoutSprite(card));
        (await Add(Card(SSR, 8), static (icon, card) => icon.SetCardIconNo05WithoutSprite(card))).ShwNewIcon(true);
        // One icon carries three marks at once: join, exclusion and friend.
        var joined = await Add(Card(R, 9), static (icon, _) => icon.ShowJoin(true));
        joined.ShowExclusion(true);
        joined.ShowFriend(true);
        var drawn = await Add(Card(SR, 10), static (icon, _) => icon.ShowGashaEvolution(true));
        // The card view is awaited first; the colour set and the number are then applied to it.
        await drawn.SetGashaCardView(Card(SR, 10), false, Token);
        drawn.SetGashaEvolutionApplyingColorSetIndex(2);
        drawn.SetGashaEvolutionTextNum(2);
        var spare = await Add(Card(SSR, 11), static (icon, _) => icon.HideAllIcon());
        // The conversion item of the card must exist, as its null check is waived.
        await spare.SetGashaSynthesisItem(DomainModelManager.GetItemModel(Card(SSR).ConversionItemId)!, Token);
        // Add has filled 12 cells by now, so the two special icons are set by hand into cells 12
        // and 13, at x 350 and 525. One more call of Add would land on this one.
        await Place<CardIcon01BlankView>($"{Prefabs}Icon/Icon_Card01_Blank.prefab", 350, 60);
        (await Place<CardIcon01NoRarityView>($"{Prefabs}Icon/Icon_Card01_NoRarity.prefab", 525, 60))
            .SetImg(await ResourceManager.Load<Sprite>(Card(R, 3).GetCard01Path(), Token, Token));
        // Five tall icons from x -510 to 306 in steps of 204; the blank one below takes the sixth
        // place at 510.
        for (var i = 0; i < 5; i++)
        {
            var tall = await Place<CardIcon02View>($"{Prefabs}Icon/Icon_Card02.prefab", -510 + i * 204, -200);
            // Rarity steps down from SSR by i % 3, so the fourth icon is SSR again. The other
            // values grow with i: 30, 39, 48, 57, 66 and 0 to 4.
            var card = Card(SSR - i % 3, 12 + i, 30 + i * 9, i);
            await tall.SetCardModel(card, Token);
            tall.UpdateDataBaseView(card);
            tall.ShowSameCharacter(i == 4);
        }
        await Place<CardIcon02BlankView>($"{Prefabs}Icon/Icon_Card02_Blank.prefab", 510, -200);
    }

    async Task<CardIcon01View> Add(CardModel card, Action<CardIcon01View, CardModel> layout)
    {
        // Seven to a row. Arguments are evaluated left to right and the increment comes last, so
        // both coordinates use the same count: 8 gives x = -525 + 175 = -350 and y = 260 - 200 =
        // 60.
        var icon = await Place<CardIcon01View>($"{Prefabs}Icon/Icon_Card01.prefab", -525 + _count % 7 * 175, 260 - _count++ / 7 * 200);
        // The model is set and awaited before layout runs, so that the layout works on a loaded
        // icon.
        await icon.SetCardModel(card, Token);
        layout(icon, card);
        return icon;
    }
}

sealed class ChaostoneIconsSample : PartSample
{
    protected override async Task Lay()
    {
        var icons = new List<ChaostoneIcon01View>();
        for (var i = 0; i < 28; i++) icons.Add(await Place<ChaostoneIcon01View>($"{Prefabs}Icon/Icon_Chaostone.prefab", -525 + i % 7 * 175, 270 - i / 7 * 180));
        // Icons 0 to 15 use type 6, 16 type 1, 17 and 18 type 3, and 19 to 27 type 2. All are
        // awaited together, so the marks below come after the last has loaded.
        await Task.WhenAll(icons.Select((icon, i) => i switch
        {
            16 => icon.SetChaostoneType1(Stone(i), Token),
            17 or 18 => icon.SetChaostoneType3(Stone(i), Token),
            > 18 => icon.SetChaostoneType2(Stone(i), Token),
            _ => icon.SetChaostoneType6(Stone(i), Token),
        }));
        icons[19].ShowNewIcon(true);
        icons[20].ShowFriend(true);
        // States 1 to 4 go to icons 21 to 24, between the friend mark on 20 and the animations
        // from 25 on.
        for (var state = 1; state <= 4; state++) icons[20 + state].SetIconColorSetController((ChaostoneIconViewBase.IconDisplayType)state);
        icons[25].PlayIconAnimation(ChaostoneIcon01View.IconType.Dearness);
        icons[26].PlayIconAnimation(ChaostoneIcon01View.IconType.Move);
        icons[27].PlayIconAnimation(ChaostoneIcon01View.IconType.EventSpEffect);
        icons[27].SetSpEff(30);
    }
}

/// <summary>Five hundred stones, scrolled through.</summary>
sealed class ChaostoneGridSample : PartSample
{
    protected override async Task Lay()
    {
        // Made once up front, so a cell that is filled again for an index shows the same stone.
        // With seven columns, 500 stones need 72 rows, the last holding three.
        var stones = Enumerable.Range(0, 500).Select(Stone).ToList();
        var list = await Place<LoopScrollRectVertical>($"{Prefabs}List/LoopList.prefab");
        list.Rect.SizeDelta = new(1190, 680);
        list.List.Columns = 7;
        list.Prepare(LoopScrollRectVertical.ScrollRectType.ReCreateUseCancellation);
        // Must be set before Initialize, which starts the list. Filling is not awaited; the token
        // that comes with the cell is passed on so that the load can be cancelled.
        list.ActionCreateDataWithToken = (cell, index, token) => cell.GetComponent<ChaostoneIcon01View>()!.SetChaostoneType6(stones[index], token).Forget();
        list.Initialize(stones.Count, (await ResourceManager.Load<Template>($"{Prefabs}Icon/Icon_Chaostone.prefab", Token, Token))!);
    }

    public override async Task Pose(Walk walk)
    {
        await walk.Until(() => walk.Reachable().Count > 0, "reach the stones");
        await walk.Drag("viewport", new(0, 320));
        await walk.Wait(1);
        var scroll = Walk.All<ScrollView>()[^1];
        // Fails the sample if the drag did not move the list.
        Walk.Expect(scroll.VerticalNormalizedPosition < .98f);
        // It goes on, so that the frames that are timed are those of scrolling.
        Frames.Each(FramePhase.Update, () => scroll.Velocity = new(0, 1500), Token);
    }
}

sealed class CardCarouselSample : PartSample
{
    protected override async Task Lay()
    {
        var pages = await Place<LoopScrolllRect>($"{Prefabs}List/LoopPages.prefab");
        // Elements may be added only once the pages report that they can take them.
        await Frames.Until(() => pages.IsAbleToAddElements, Token);
        for (var i = 0; i < 5; i++)
        {
            var icon = await Place<CardIcon02View>($"{Prefabs}Icon/Icon_Card02.prefab");
            await icon.SetCardModel(Card(SSR, i), Token);
            pages.AddElementOfContent(icon.Rect);
        }
        // Comes after all five pages are in, as the loop runs over the elements added so far.
        await pages.LoopStart(Token);
    }

    public override async Task Pose(Walk walk)
    {
        await walk.Until(() => walk.Reachable().Count > 0, "reach the pages");
        await walk.Drag("viewport", new(560, 0));
        await walk.Wait(1);
    }
}
