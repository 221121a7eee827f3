/*
 * Checks a request for a run, pays for it and sets up its rows, or hands back the rows of a run
 * already under way. Start replaces any earlier run with a new row, wraps it in a Run and lets
 * Equip bring in supporters, colours, skills, places and requests. It then reads the stored rows
 * through Return, so a new run and a resumed one are described from the same source. Refusals are
 * thrown as exceptions built by Cannot.
 */
using Api.App.Classes.Research;
using Pelso.Server.Areas;

namespace Pelso.Server.Runs;

/// <summary>How a run begins, and how it is taken up again.</summary>
static class Departure
{
    /// <summary>Goes up when a stored run can no longer be played on.</summary>
    const long Version = 1;
    /// <summary>
    /// Caps how many of the stone's skills, in list order, a new run begins with.
    /// </summary>
    const int InheritedSkills = 2;

    static readonly CSupportEffectType[] Lasting =
        [CSupportEffectType.InitialAttributeBonus, CSupportEffectType.DropProbabilityBonus, CSupportEffectType.RequestTargetPtBonus];

    public static StartResponse Start(Visit visit, StartRequest request)
    {
        var deck = request.UResearchDeck ?? throw Refusal.Unreadable("no deck");
        if (visit.FindMaster<MResearchArea>(request.ResearchAreaId) is not { } area || !Ranks.IsOpen(visit, area)) throw Cannot("the district is not open");
        // The main card comes first and the four supports follow; Equip relies on this order. The
        // fourth support is the player's own unless a lender is named, and then that lender must
        // offer exactly this card.
        UCard[] cards =
        [
            Own(deck.MainCardId), Own(deck.SupportCardId1), Own(deck.SupportCardId2), Own(deck.SupportCardId3),
            request.RentalUserId == Run.None ? Own(deck.SupportCardId4) : Lent(deck.SupportCardId4),
        ];
        // The two heroes of one body are one group.
        if (cards.DistinctBy(card => visit.Master<MChara>(visit.Master<MCard>(card.CardId).CharaId).CharaGroupId).Count() < cards.Length)
            throw Cannot("a hero stands twice");
        if (!visit.Rows<UChaostone>().Has(deck.ChaostoneNo)) throw Cannot("the stone is not the player's");
        // Deck cards, groups and stone are checked before this, so a request that fails there
        // costs no RP.
        visit.PayRP(CResearchConsumeRP.ResearchConsumeRP, Cannot("too little RP"));

        // The request's deck is also kept as the player's saved one. The fourth support is left
        // out of it, as it may be a lent card.
        var saved = visit.Rows<UResearchDeck>().Find(request.UseDeckNo) ?? throw Cannot("there is no such deck");
        (saved.DeckName, saved.MainCardId, saved.ChaostoneNo) = (DeckArea.NameOf(deck.DeckName), deck.MainCardId, deck.ChaostoneNo);
        (saved.SupportCardId1, saved.SupportCardId2, saved.SupportCardId3) = (deck.SupportCardId1, deck.SupportCardId2, deck.SupportCardId3);

        // The old run's rows have to go before the new one is stored, and Run is built only after
        // that, since it works on the stored row.
        Run.Drop(visit);
        visit.Rows<UResearch>().Put(new UResearch
        {
            ResearchAreaId = area.ResearchAreaId, UseDeckNo = saved.DeckNo, MainCardId = deck.MainCardId, MainCardEvolution = cards[0].Evolution,
            ResearchPart = (int)CResearchPart.Part0, ResearchTurn = 1, Energy = CResearchEnergy.StartEnergy, Mental = (int)CResearchMentalType.Normal,
            ChaostoneNo = deck.ChaostoneNo, RentalUserId = request.RentalUserId, ResearchVersionId = Version,
        });
        var run = new Run(visit);
        // Has to come before Return, which lists the places, requests and skills that Equip
        // stores.
        var gains = Equip(run, cards);
        var rows = Return(visit);
        return new()
        {
            ResearchRewardEventInfo = gains.Info, SupportEffectEventInfo = run.Announced, UResearchDeck = [saved], UResearchLog = rows.UResearchLog,
            UResearchResearchPlace = rows.UResearchResearchPlace, UResearchResearchRequest = rows.UResearchResearchRequest,
            UResearchChaoskill = rows.UResearchChaoskill,
        };

        UCard Own(long id) => visit.Rows<UCard>().Find(id) ?? throw Cannot($"card {id} is not the player's");

        UCard Lent(long id) => visit.World.Lenders.Find(lender => lender.User.UserId == request.RentalUserId && lender.Card.CardId == id)?.Card
            ?? throw Cannot($"card {id} is not lent");
    }

    /// <summary>
    /// Refuses a run stored under another Version instead of playing it on. Within Start this check
    /// passes, because the row has just been written with the current one.
    /// </summary>
    public static ReturnResponse Return(Visit visit) => new Run(visit).Row.ResearchVersionId != Version
        ? throw new Refusal(480, 21, "the run began under other rules")
        : new()
        {
            UResearchResearchPlace = [.. visit.Rows<UResearchResearchPlace>()], UResearchChaoskill = [.. visit.Rows<UResearchChaoskill>()],
            UResearchResearchRequest = [.. visit.Rows<UResearchResearchRequest>()], UResearchEventItemBox = [.. visit.Rows<UResearchEventItemBox>()],
            UResearchActivatedSupportEffect = [.. visit.Rows<UResearchActivatedSupportEffect>()], UResearchLog = [.. visit.Rows<UResearchLog>()],
        };

    /// <param name="cards">the main card, then the supports</param>
    static Gains Equip(Run run, UCard[] cards)
    {
        var (visit, gains) = (run.Visit, new Gains(run));
        // Skipping the main card pairs the supporters with the supports in deck order. They join
        // before the effects are gathered below, so that their cards can count.
        foreach (var (supporter, card) in run.Supporters.Zip(cards.Skip(1)))
        {
            supporter.Join(card);
            supporter.Wander(run.Places);
        }

        foreach (var effect in Lasting.SelectMany(type => run.Effects(type))) run.Announce(effect);
        foreach (var colour in Run.Colours)
        {
            // The main card's own value is set directly, while the supporters' starting bonus goes
            // through gains and so shows up in the answer's reward info.
            run[colour] = ValueOf(visit, cards[0], colour);
            gains.Colour(colour, run.Lasting(CSupportEffectType.InitialAttributeBonus));
        }

        // Inherited skills start at level 1, whatever level they have on the stone.
        foreach (var skill in run.Stone.ChaoskillList!.Take(InheritedSkills)) gains.Skill(skill.ChaoskillId, 1);
        visit.Rows<UResearchResearchPlace>().Put(run.Places.Select(static place => new UResearchResearchPlace { ResearchPlaceId = place.ResearchPlaceId }));
        Requests.PutUp(run);
        run.OfferOwnEpisode(1);
        return gains;
    }

    /// <summary>
    /// Adds three parts: the card's base value for the colour, a training gain that is the same for
    /// each colour, and this colour's share of the level gain. The share follows a weight that sums
    /// what the card's two attributes and the hero's two give the colour.
    /// </summary>
    static int ValueOf(Visit visit, UCard owned, CAttributeType colour)
    {
        var card = visit.Master<MCard>(owned.CardId);
        var hero = visit.Master<MChara>(card.CharaId);
        var weight = CardGrowth.CardWeight(colour, (CAttributeType)card.Attribute1, (CAttributeType)card.Attribute2)
            + CardGrowth.CharaWeight(colour, (CAttributeType)hero.Attribute1, (CAttributeType)hero.Attribute2);
        return colour.Among(card.Red, card.Blue, card.Yellow, card.Green) + CardGrowth.TrainingGain(owned.Training)
            + CardGrowth.ColorGain(CardGrowth.TotalGain((CCardRarity)card.CardRarity, owned.CardLv), weight);
    }

    /// <summary>
    /// Only builds the refusal; callers throw it themselves or hand it to PayRP for the case of too
    /// little RP.
    /// </summary>
    static Refusal Cannot(string reason) => new(480, 11, reason);
}
