/*
 * Opens the game's card dialogs one by one, each sample handing DialogSample a static lambda that
 * builds the dialog's arguments only when the dialog is opened. The cards mostly come from
 * SampleCards, which looks them up again on each access, so a lambda sees the collection as it
 * stands after Prepare. A sample that also passes a TorixCardListSample has that scene prepared,
 * opened and posed first; the others open over a room that DialogSample.Open creates.
 */
using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Dialog.CardEvolution;
using Pelso.Scene.Dialog.CardLevelUp;
using Pelso.Scene.Dialog.CardTraining;
using Pelso.Scene.Torix;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Playtest.Samples;

/// <summary>Cards that the prepared players own, by what can still be done with them.</summary>
static class SampleCards
{
    public const long UnbrokenId = 9, TwoFacedId = 33;

    /// <summary>An SSR that has grown a good way, with a limit break and a stone that shows another hero.</summary>
    public static CardModel TwoFaced => Owned(TwoFacedId);

    /// <summary>An SSR as it was drawn.</summary>
    public static CardModel Unbroken => Owned(UnbrokenId);

    /// <summary>
    /// A player without the asked id gets the first card in the collection, so the sample still
    /// opens, only with a card in another state; at least one card must therefore be owned. The var
    /// pattern matches whatever it is given and serves to fetch the collection once for both uses.
    /// </summary>
    static CardModel Owned(long id) => DomainModelManager.GetHasCardModelCollection() is var cards && cards.FindById(id) is { } card ? card : cards[0];
}

sealed class CardDetailDialogSample()
    : DialogSample<CardDetailDialog>(static token => CardDetailDialog.Open(new() { CardModel = SampleCards.TwoFaced, IsGashaTimelineBtnOn = true }, token),
        new TorixCardListSample());

sealed class CardDetailDialogMovingSample()
    : DialogSample<CardDetailDialog>(static token => CardDetailDialog.Open(new() { CardModel = SampleCards.TwoFaced }, token))
{
    public override async Task Pose(Walk walk)
    {
        await walk.Tap("エピソード");
        await walk.Tap("imageChangeButton");
        // Owned may have fallen back to another card, so the tap depends on the card at hand and
        // not on its id.
        if (SampleCards.TwoFaced.HasChaostoneMovie) await walk.Tap("animationChangeButton");
        await walk.Wait(2);
    }
}

/// <summary>
/// The card comes from a request that is awaited before the dialog opens, under the same token, and
/// the answer must hold at least one friend card.
/// </summary>
sealed class FriendCardDetailDialogSample() : DialogSample<FriendCardDetailDialog>(static async token =>
    await FriendCardDetailDialog.Open(new() { CardModel = (await APIFriendCard.Request(token)).FriendCardInfoList[0] }, token));

sealed class CardGrowingListDialogSample() : DialogSample<CardGrowingListDialog>(static token => CardGrowingListDialog.Open(SampleCards.Unbroken, 1, 0, token));

sealed class CardChaoskillListDialogSample() : DialogSample<CardChaoskillListDialog>(static token =>
    CardChaoskillListDialog.Open(new() { ChaoskillWithLevels = SampleCards.TwoFaced.GetChaoskillListInResearchEp() }, token));

sealed class SupportSkillDetailDialogSample() : DialogSample<SupportSkillDetailDialog>(static token =>
    SupportSkillDetailDialog.Open(new(SampleCards.TwoFaced.GetCurrentSupportEffectInfoList()[0], null), token));

sealed class CardLevelUpDialogSample()
    : DialogSample<CardLevelUpDialog>(static token => CardLevelUpDialog.Open(new(SampleCards.TwoFaced), token), new TorixCardListSample());

/// <summary>
/// Tuples compare from the left and false sorts before true, so a card at its highest level wins
/// whatever its evolution: (true, 1) beats (false, 4). Evolution decides only between equals.
/// </summary>
sealed class CardLevelUpDialogFinishedSample() : DialogSample<CardLevelUpDialog>(static token =>
    CardLevelUpDialog.Open(new(DomainModelManager.GetHasCardModelCollection().MaxBy(static card => (card.IsLevelMax, card.Evolution))!), token));

sealed class CardTrainingDialogSample() : DialogSample<CardTrainingDialog>(static token => CardTrainingDialog.Open(new(SampleCards.TwoFaced), token));

sealed class CardEvolutionDialogSample() : DialogSample<CardEvolutionDialog>(static token => CardEvolutionDialog.Open(new(SampleCards.Unbroken), token));

sealed class CardLevelUpItemConversionDialogSample() : DialogSample<CardLevelUpItemConversionDialog>(static token => CardLevelUpItemConversionDialog.Open(
    new([Specimens.Reward(CCommonRewardType.Item, 3, 32), Specimens.Reward(CCommonRewardType.Item, 4, 33)]), token));

sealed class CardLevelUpMaxItemConversionDialogSample() : DialogSample<CardLevelUpMaxItemConversionDialog>(static token =>
    CardLevelUpMaxItemConversionDialog.Open(new([Specimens.Reward(CCommonRewardType.Item, 4, 33)]), token));
