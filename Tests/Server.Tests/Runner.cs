/*
 * Draws a start request that the player can afford and whose cards do not clash. Ready fills up
 * RP, picks lender, cards, area and stone with the inherited Dice, and leaves sending the request
 * to the caller.
 */
using Api.App.Classes.Research;
using Pelso.Rules;

namespace Pelso.Server.Tests;

/// <summary>Runs of a device's player, with decks drawn by lot.</summary>
sealed class Runner(Device device, int seed = 1) : RunSteps(device.Server, seed)
{
    /// <summary>Any deck that the player may take, with full RP.</summary>
    public StartRequest Ready(bool borrows = true) => device.Look(visit =>
    {
        Stamina.AddRP(visit.Player.Status, CRPMax.RPMax - Stamina.RP(visit.Player.Status, visit.Now), visit.Now);
        var lender = Dice.OneOf(visit.World.Lenders);
        // The lender's card goes in front of the shuffled own cards, so DistinctBy keeps it and
        // drops own cards of the same CharaGroupId. Index 0 is thus the loan; the deck needs five
        // groups with it, or six without.
        long[] cards = [.. visit.Rows<UCard>().Select(static card => card.CardId).OrderBy(_ => Dice.Next()).Prepend(lender.Card.CardId)
            .DistinctBy(id => visit.Master<MChara>(visit.Master<MCard>(id).CharaId).CharaGroupId)];
        return new StartRequest
        {
            ResearchAreaId = Dice.OneOf(visit.Masters<MResearchArea>().FindAll(area => Ranks.IsOpen(visit, area))).ResearchAreaId,
            UseDeckNo = 4, RentalUserId = borrows ? lender.User.UserId : -1,
            UResearchDeck = new()
            {
                DeckNo = 4, DeckName = "夜勤", MainCardId = cards[1], SupportCardId1 = cards[2], SupportCardId2 = cards[3], SupportCardId3 = cards[4],
                SupportCardId4 = cards[borrows ? 0 : 5], ChaostoneNo = Dice.OneOf([.. visit.Rows<UChaostone>()]).ChaostoneNo,
            },
        };
    });
}
