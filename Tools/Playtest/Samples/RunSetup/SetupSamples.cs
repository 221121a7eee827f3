/*
 * Shows the screens on the way to a run: choosing a deck, picking cards and skills, checking the
 * deck and returning to a run. Scene samples build on one another by inheritance, adding steps to
 * Open or Pose. Several dialog samples take their arguments from SavedDeck, which reads the
 * player's deck 1, so that deck must exist. The last class lays out the pager of support cards and
 * connects it to two real dialogs through callbacks.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.CommonComponent.ResearchSupportDeck;
using Pelso.Scene.Dialog.ListCard01;
using Pelso.Scene.Dialog.ListSkill;
using Pelso.Scene.Dialog.RentalSupportSelect;
using Pelso.Scene.Dialog.ResearchDeckCheck;
using Pelso.Scene.Dialog.ResearchRecommendDeck;
using Pelso.Scene.Dialog.ResearchReturn;
using Pelso.Scene.ResearchDeck;
using Pelso.Scene.Torix.TorixResearchDeck;
using Pelso.SystemManager.HttpRequest.Deck;
using static Pelso.Scene.Dialog.ListCard01.ListCard01DialogDefines;

namespace Pelso.Playtest.Samples;

class ResearchDeckSample() : SceneSample<ResearchDeckScene>(ResearchDeckScene.ToNextScene);

sealed class ResearchDeckEditSample : ResearchDeckSample
{
    public override async Task Open(Walk walk)
    {
        await base.Open(walk);
        await walk.Tap("デッキから選ぶ");
    }
}

class ResearchDeckMapSample : ResearchDeckSample
{
    public override async Task Open(Walk walk)
    {
        await base.Open(walk);
        // Done in Open, which leaves Pose free for subclasses: the requests below are tapped only
        // once the map is there.
        await walk.ReachMap();
    }
}

sealed class ResearchDeckRequestsSample : ResearchDeckMapSample
{
    public override async Task Pose(Walk walk)
    {
        await walk.Tap("requests");
        await walk.Wait(1);
    }
}

sealed class ResearchDeckHoarderSample : ResearchDeckMapSample
{
    public override Setup Setup => new(FirstPlayer.Hoarder);
}

class TorixResearchDeckSample() : SceneSample<TorixResearchDeckScene>(TorixResearchDeckScene.ToNextScene);

sealed class TorixResearchDeckEmptySample : TorixResearchDeckSample
{
    /// <summary>
    /// Sends deck 1 with -1 for all five values after its name, before the scene opens and shows
    /// it.
    /// </summary>
    public override Task Prepare(Walk walk) => APIDeckResearch.Request([new(1, "デッキ", -1, -1, -1, -1, -1)], CancellationToken.None);
}

static class SavedDeck
{
    /// <summary>
    /// Makes a new object at each read. Deck 1 must exist, or the constructor is given null.
    /// </summary>
    public static ResearchDeckEditData First => new(DomainModelManager.GetResearchDeckModel(1)!);

    /// <summary>Filled up with a card that the player need not own.</summary>
    public static async Task<List<(ResearchDeckEditCardModel Card, Sprite? Sprite)>> Cards(CancellationToken token)
    {
        // The main card has to come first: callers take cards[0] as the main card and cards[1..]
        // as the supports. The extra card goes to the end, after the saved ones.
        List<ResearchDeckEditCardModel> cards = [.. First.GetDeckEditCardModels(), new(Specimens.Card(CCardRarity.SSR, 3, level: 40, evolution: 4))];
        // Pairs by position, so a sprite or null must come back for each path in the order asked;
        // Zip would silently drop cards beyond the shorter list.
        return [.. cards.Zip(await ResourceManager.LoadAll<Sprite>([.. cards.Select(static card => card.Card01Path)], token, token))];
    }

    public static async Task<Sprite?> Picture(string path, CancellationToken token) => (await ResourceManager.LoadAll<Sprite>([path], token, token))[0];
}

sealed class ListCard01DialogSample() : DialogSample<ListCard01Dialog>(static token =>
    ListCard01Dialog.Open(new(DialogType.All) { CardModel = SavedDeck.First.MainCard.CardModel, IsEmotionDisplay = true }, token));

sealed class ListCard01DialogSupportSample() : DialogSample<ListCard01Dialog>(static token => ListCard01Dialog.Open(new(DialogType.WithoutCard)
{
    JoinedCards = SavedDeck.First.GetSupportCardsWithoutNull().ConvertAll(static card => card.CardModel!),
    ExclusionCharas = SavedDeck.First.GetDialogExclusionCharas(1),
}, token));

sealed class ListCard01DialogOfHeroSample() : DialogSample<ListCard01Dialog>(static token =>
    ListCard01Dialog.Open(new(DialogType.CharacterExtract) { Chara = CChara.Chara01, IsEmotionDisplay = true }, token));

/// <summary>
/// The same type of list as above, but with Chara left at its default, which is how the empty list
/// comes about.
/// </summary>
sealed class ListCard01DialogEmptySample() : DialogSample<ListCard01Dialog>(static token =>
    ListCard01Dialog.Open(new(DialogType.CharacterExtract) { IsEmotionDisplay = true }, token));

sealed class ResearchRecommendDeckDialogSample()
    : DialogSample<ResearchRecommendDeckDialog>(static token => ResearchRecommendDeckDialog.Open(new(SavedDeck.First.MainCard.CardModel!, 1), token));

sealed class RentalSupportSelectDialogSample() : DialogSample<RentalSupportSelectDialog>(static token => RentalSupportSelectDialog.Open(new(), token));

/// <summary>
/// Names the group of each hero as the player's own, so no rental is left to offer.
/// </summary>
sealed class RentalSupportSelectDialogEmptySample() : DialogSample<RentalSupportSelectDialog>(static token => RentalSupportSelectDialog.Open(
    new() { SelfCharaGroupId = [.. DomainModelManager.GetAllCharaModelCollection().Select(static hero => hero.CharaGroupId)] }, token));

sealed class ListSkillDialogEmptySample() : DialogSample<ListSkillDialogSupportDeck>(static token =>
    ListSkillDialogSupportDeck.Open(new(ListSkillDialogDefines.TabType.SupportSkill) { MainCard = new(), CardModels = [] }, token));

sealed class ListSkillDialogSupportDeckSample() : DialogSample<ListSkillDialogSupportDeck>(static token =>
    ListSkillDialogSupportDeck.Open(new(ListSkillDialogDefines.TabType.SupportSkill)
    {
        MainCard = SavedDeck.First.MainCard, CardModels = SavedDeck.First.GetSupportCardsWithoutNull(), ChaostoneModel = SavedDeck.First.ChaostoneModel,
    }, token));

sealed class ResearchDeckCheckDialogSample() : DialogSample<ResearchDeckCheckDialog>(static async token =>
{
    /// <summary>
    /// Pictures are loaded before the dialog opens and handed in ready. The deck must have a
    /// chaostone, since the path of its picture is read from it.
    /// </summary>
    var (cards, stone) = (await SavedDeck.Cards(token), SavedDeck.First.ChaostoneModel!);
    await ResearchDeckCheckDialog.Open(new()
    {
        DeckEditCardModel = cards[0].Card, MainCardSprite = cards[0].Sprite, SupportCards = cards[1..], ChaostoneModel = stone,
        ChaostoneSprite = await SavedDeck.Picture(stone.GetChaostone01Path(), token),
        AreaLogo = await SavedDeck.Picture(PelsoPathGetter.GetLogoArea01Path(3), token),
    }, token);
});

sealed class ResearchDeckCheckDialogConfirmSample() : DialogSample<ResearchDeckCheckDialogConfirm>(static async token =>
{
    /// <summary>
    /// Differs from the plain check in that it also states the RP to be spent and the class event,
    /// whose model must exist when this opens.
    /// </summary>
    var (cards, stone) = (await SavedDeck.Cards(token), SavedDeck.First.ChaostoneModel!);
    await ResearchDeckCheckDialogConfirm.Open(new()
    {
        DeckEditCardModel = cards[0].Card, MainCardSprite = cards[0].Sprite, SupportCards = cards[1..], ChaostoneModel = stone,
        ChaostoneSprite = await SavedDeck.Picture(stone.GetChaostone01Path(), token),
        AreaLogo = await SavedDeck.Picture(PelsoPathGetter.GetLogoArea01Path(2), token),
        ConsumRp = ResearchDeckCommon.GetConsumeRp(), ClassEventId = ResearchDeckCommon.GetClassEventModel()!.EventId,
    }, token);
});

sealed class ResearchReturnDialogSample() : DialogSample<ResearchReturnDialog>(static token => ResearchReturnDialog.Open(Runs.Current, token))
{
    /// <summary>
    /// Adds exactly the RP that one run consumes, before Runs.To is called; the dialog then gets
    /// Runs.Current.
    /// </summary>
    public override Task Prepare(Walk walk)
    {
        // The wanderer gives up one run after another.
        walk.Game.Arrange(static player => Rules.Stamina.AddRP(player.Player.Status, ResearchDeckCommon.GetConsumeRp(), player.Now));
        return Runs.To(1, 6);
    }
}

/// <summary>The pager of supports, whose places are filled through the card picker.</summary>
public sealed class ResearchSupportDeckSample : PartSample
{
    public ResearchSupportDeckControl Pager { get; private set; } = null!;

    protected override async Task Lay()
    {
        Pager = new(await Place<ResearchSupportDeckView>(Specimens.Prefabs + "ResearchSupportDeck/SupportDeck.prefab"));
        // The pager is created here with new, so its disposal is tied to the token of the sample.
        Token.Register(Pager.Dispose);
        // Fills a place: the picker opens, its task ends with the chosen card, and the pager
        // updates that place with it. Both callbacks are set before Initialize, so the pager has
        // them from the start.
        Pager.FuncTaskCardListDialog =
            async (_, place) => await Pager.TaskDeckUpdate((await ListCard01Dialog.Open(new(DialogType.All), Token)).CardModel, place, Token);
        // The pager hands over plain cards, which are wrapped as edit models for the dialog; the
        // main card is blank, as there is no deck here.
        Pager.FuncTaskSkillListDialog = cards => ListSkillDialogSupportDeck.Open(
            new(ListSkillDialogDefines.TabType.SupportSkill)
            {
                MainCard = new(), CardModels = cards.ConvertAll(static card => new ResearchDeckEditCardModel(card)),
            }, Token);
        await Pager.Initialize(1, Token);
        // Its title leaves room for the way back, which belongs to the scene.
        await HeaderManager.In(HeaderType.TypeH, Token);
    }
}
