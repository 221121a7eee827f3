/*
 * Saves the battle, research and affinity decks. Each handler first runs the sent slots through
 * Check, which skips gaps, looks up the rest among the player's rows and refuses repeats, and only
 * then writes to the stored row. Battle and research answer with the rows as stored, while the
 * affinity deck also puts costumes on its heroes and counts as a deed.
 */
using Api.App.Classes.Deck;
using UResearchDeck = Api.App.Classes.PartsResponse.UResearchDeck;

namespace Pelso.Server.Areas;

/// <summary>Saved decks may have gaps, but hold only what the player owns, and nothing twice. An empty slot is -1 or 0.</summary>
sealed class DeckArea : IArea
{
    public void Add(Routes routes) => routes.Add(DeckApi.Battle, Battle).Add(DeckApi.Research, Research).Add(DeckApi.Dearness, Dearness);

    /// <summary>
    /// Returns the stored row rather than the sent deck, so a caller goes on with what was really
    /// saved. The stones are checked before the row is touched.
    /// </summary>
    public static UBattleDeck Save(Visit visit, Api.App.Classes.PartsRequest.UBattleDeck deck)
    {
        Check<UChaostone>(visit, deck.ChaostoneNo1, deck.ChaostoneNo2, deck.ChaostoneNo3, deck.ChaostoneNo4);
        var row = visit.Rows<UBattleDeck>().Need(deck.DeckNo);
        (row.DeckName, row.ChaostoneNo1, row.ChaostoneNo2) = (NameOf(deck.DeckName), deck.ChaostoneNo1, deck.ChaostoneNo2);
        (row.ChaostoneNo3, row.ChaostoneNo4) = (deck.ChaostoneNo3, deck.ChaostoneNo4);
        return row;
    }

    static BattleResponse Battle(Visit visit, BattleRequest request) =>
        new() { UBattleDeck = [.. Refusal.Listed(request.UBattleDeck).Select(deck => Save(visit, deck)).Distinct()] };

    static ResearchResponse Research(Visit visit, ResearchRequest request) => new()
    {
        UResearchDeck = [.. Refusal.Listed(request.UResearchDeck).Select(deck =>
        {
            // The editor lets a support lead as well. Only a run cannot begin with such a deck.
            Check<UCard>(visit, deck.MainCardId);
            // Only the three supports are compared with one another: 7, 7, 0 is refused, but a
            // support 7 under a main card 7 passes.
            Check<UCard>(visit, deck.SupportCardId1, deck.SupportCardId2, deck.SupportCardId3);
            Check<UChaostone>(visit, deck.ChaostoneNo);
            var row = visit.Rows<UResearchDeck>().Need(deck.DeckNo);
            (row.DeckName, row.MainCardId, row.ChaostoneNo) = (NameOf(deck.DeckName), deck.MainCardId, deck.ChaostoneNo);
            (row.SupportCardId1, row.SupportCardId2, row.SupportCardId3) = (deck.SupportCardId1, deck.SupportCardId2, deck.SupportCardId3);
            // A deck number sent twice leads to the same row. The later entry wins, and Distinct
            // lists the row once.
            return row;
        }).Distinct()],
    };

    static DearnessResponse Dearness(Visit visit, DearnessRequest request)
    {
        // The request carries a list, but only a list of exactly one deck is accepted. An empty
        // one is refused too.
        var deck = Refusal.Listed(request.CharaCostumeSDList) is [var only] ? only : throw Refusal.Unreadable("there is one affinity deck");
        Check<UDearnessChara>(visit, deck.CharaId1, deck.CharaId2, deck.CharaId3, deck.CharaId4);
        (long Hero, long Costume)[] places =
            [(deck.CharaId1, deck.CostumeSDId1), (deck.CharaId2, deck.CostumeSDId2), (deck.CharaId3, deck.CostumeSDId3), (deck.CharaId4, deck.CostumeSDId4)];
        // The costume belongs to the hero's row, not to the deck, so the deck saved below holds
        // heroes alone. A costume sent with an empty slot is ignored.
        foreach (var (hero, costume) in places.Where(static place => IsFilled(place.Hero)))
        {
            if (visit.Master<MCostumeSd>(costume).CharaId != hero) throw Refusal.Unknown($"costume of hero {hero}");
            visit.Rows<UDearnessChara>().Need(hero).CostumeSDId = visit.Rows<UCostumeSD>().Need(costume).CostumeSDId;
        }
        visit.Rows<UDearnessDeck>().Put(new UDearnessDeck
        {
            CharaId1 = deck.CharaId1, CharaId2 = deck.CharaId2, CharaId3 = deck.CharaId3, CharaId4 = deck.CharaId4, IsPrivate = deck.IsPrivate,
        });
        visit.Report(Deed.DearnessDeckChange);
        return new();
    }

    public static bool IsFilled(long slot) => slot is not (-1 or 0);

    /// <summary>
    /// A missing name counts as an empty one, and IsDeckName judges both alike.
    /// </summary>
    public static string NameOf(string? name) => PlayerTexts.IsDeckName(name ??= "") ? name : throw Refusal.Unreadable("the deck's name cannot be shown");

    static void Check<TRow>(Visit visit, params long[] slots) where TRow : class
    {
        // Gaps are dropped before the comparison, so several empty slots are no repeat. The slots
        // 5, -1, 0, 5 leave two rows, of which one is distinct, and the deck is refused.
        var held = slots.Where(IsFilled).Select(id => visit.Rows<TRow>().Need(id)).ToList();
        if (held.Distinct().Count() < held.Count) throw Refusal.Unreadable($"a {typeof(TRow).Name} stands in two slots");
    }
}
