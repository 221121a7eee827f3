/*
 * Makes the requests that come with each card and each area, with their conditions and rewards.
 * Compile first gathers the texts of the "requests" sheet by kind and owner, then gives every card
 * the slips of its hero through AddOfCard and every area its own through AddOfArea. A slip's place
 * among those of its owner becomes its number, which goes into the ids and, for areas, sets how
 * hard it is and how much it gives. Cards and areas must be in world.Masters before Compile is
 * called.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;

namespace Pelso.ContentBuild.Worlds;

/// <summary>The slips on the counter: those that a card brings along, and those of a district.</summary>
static class Requests
{
    // The program's own first run writes entries of its own below this one.
    const int FirstTextId = 100;

    /// <summary>
    /// Words of the "reward" column for heroes' slips and keys of _ofHeroes. On an area's slip
    /// "skill" means something else: a higher level of the skill instead of learning it.
    /// </summary>
    const string Finisher = "skill", Episode = "episode";
    /// <summary>
    /// Added as a third gain to the slips that bring an episode.
    /// </summary>
    const int SupportEpBonus = 20;

    // What a slip of a hero asks for in the card's two colours, and what it gives of each.
    static readonly Dictionary<string, (CResearchRequestDifficulty Difficulty, int First, int Second, int Gain)> _ofHeroes = new()
    {
        [""] = (CResearchRequestDifficulty.Easy, 150, 100, 15),
        [Episode] = (CResearchRequestDifficulty.Normal, 250, 180, 20),
        [Finisher] = (CResearchRequestDifficulty.Hard, 480, 350, 40),
    };

    // How surely a card's run teaches the finisher, in percent.
    static readonly Dictionary<CCardRarity, int> _teaches = new() { [CCardRarity.R] = 30, [CCardRarity.SR] = 55, [CCardRarity.SSR] = 75 };

    public static void Compile(World world)
    {
        // Filled completely before any request is made, since the slips of an owner may be
        // scattered over the sheet. Their order there is kept.
        var texts = new Dictionary<(string, int), List<(int Title, int Text, string Reward)>>();
        foreach (var (i, row) in world.Sheets["requests"].Index())
        {
            // The kind belongs to the key because a hero and an area may have the same number.
            var owner = (row.OneOf("kind", "hero", "area"), row.Int("owner"));
            if (!texts.TryGetValue(owner, out var slips)) texts[owner] = slips = [];
            slips.Add((world.Texts.Add(StringCategory.ResearchRequestTitle, FirstTextId + i, row["title"]),
                world.Texts.Add(StringCategory.ResearchRequestDetail, FirstTextId + i, row["text"]),
                row.OneOf("reward", owner.Item1 == "hero" ? ["", Finisher, Episode] : ["", "skill", "place", "bond"])));
        }
        // Slips are written for the hero, not the card: a hero with three slips and two cards
        // makes six requests, which share three pairs of texts.
        foreach (var card in world.Masters.Of<MCard>())
            foreach (var (i, slip) in Of("hero", card.CharaId).Index())
                AddOfCard(world, card, i + 1, slip);
        foreach (var area in world.Masters.Of<MResearchArea>())
            foreach (var (i, slip) in Of("area", area.ResearchAreaId).Index())
                AddOfArea(world, area, i + 1, slip);

        // Every card's hero and every area must have at least one slip; without any the build
        // stops here.
        List<(int, int, string)> Of(string kind, long owner) =>
            texts.GetValueOrDefault((kind, (int)owner)) ?? throw new ContentException($"World/requests.tsv: no request of {kind} {owner}");
    }

    static void AddOfCard(World world, MCard card, int number, (int Title, int Text, string Reward) slip)
    {
        var (difficulty, first, second, gain) = _ofHeroes[slip.Reward];
        // Card 57, second slip: 572. The rewards add one more digit, 5721 and up, so a card can
        // have nine slips at most.
        var id = card.CardId * 10 + number;
        // What the slip asks in one colour. A finisher's slip on a red and blue card asks 480 red,
        // 350 blue and 0 of the others. If both attributes were the same colour, only the first
        // number would count.
        int Condition(CAttributeType type) => (int)type == card.Attribute1 ? first : (int)type == card.Attribute2 ? second : 0;
        world.Masters.Add(new MResearchRequestCard
        {
            ResearchRequestCardId = id,
            CardId = card.CardId,
            NameStringId = slip.Title,
            DetailStringId = slip.Text,
            IsFeatureRequest = slip.Reward == Finisher,
            Difficulty = (int)difficulty,
            ConditionRed = Condition(CAttributeType.Red),
            ConditionBlue = Condition(CAttributeType.Blue),
            ConditionYellow = Condition(CAttributeType.Yellow),
            ConditionGreen = Condition(CAttributeType.Green),
            ChaoskillAcquireProbability = slip.Reward == Finisher ? _teaches[(CCardRarity)card.CardRarity] : 0,
            OrderCount = 2,
            SortNo = id,
        });
        if (slip.Reward == Finisher)
            world.Masters.Add(new MResearchRequestCardRewardChaoskill
            {
                ResearchRequestCardRewardChaoskillId = id, ResearchRequestCardId = id, ChaoskillId = Skills.FinisherOf(card.CharaId), ChaoskillLv = 1,
            });
        // The card's two colours gain equally, whatever the slip asks of each.
        List<(int Type, int Num)> gains = [(Episodes.ParameterOf(card.Attribute1), gain), (Episodes.ParameterOf(card.Attribute2), gain)];
        if (slip.Reward == Episode) gains.Add(((int)CResearchParameterType.SupportEpOccurrenceBonus, SupportEpBonus));
        foreach (var (i, (type, num)) in gains.Index())
            world.Masters.Add(new MResearchRequestCardRewardParameter
            {
                ResearchRequestCardRewardParameterId = id * 10 + i + 1, ResearchRequestCardId = id, ParameterType = type, Num = num,
            });
    }

    static void AddOfArea(World world, MResearchArea area, int number, (int Title, int Text, string Reward) slip)
    {
        var id = area.ResearchAreaId * 10 + number;
        // An area with one colour borrows the next as its second, going round after the fourth: 1
        // gives 2 and 4 gives 1. For colours 1 to 4 the two thus always differ.
        var second = area.Attribute2 > 0 ? area.Attribute2 : area.Attribute1 % 4 + 1;
        // Grows with the slip's number: the first asks 200 and 140, the second 280 and 200, in the
        // first and second colour.
        int Condition(CAttributeType type) => (int)type == area.Attribute1 ? 120 + 80 * number : (int)type == second ? 80 + 60 * number : 0;
        world.Masters.Add(new MResearchRequestResearchArea
        {
            ResearchRequestResearchAreaId = id,
            ResearchAreaId = area.ResearchAreaId,
            NameStringId = slip.Title,
            DetailStringId = slip.Text,
            Difficulty = number + 1,
            ConditionRed = Condition(CAttributeType.Red),
            ConditionBlue = Condition(CAttributeType.Blue),
            ConditionYellow = Condition(CAttributeType.Yellow),
            ConditionGreen = Condition(CAttributeType.Green),
            ChaoskillLvUpNum = slip.Reward == "skill" ? 1 : 0,
            OrderCount = 2,
            SortNo = id,
        });
        // Each of the two colours gains 15 from the first slip, 20 from the second and so on. This
        // includes a borrowed second colour.
        foreach (var (i, colour) in new[] { area.Attribute1, second }.Index())
            world.Masters.Add(new MResearchRequestResearchAreaRewardParameter
            {
                ResearchRequestResearchAreaRewardParameterId = id * 10 + i + 1, ResearchRequestResearchAreaId = id,
                ParameterType = Episodes.ParameterOf(colour), Num = 10 + 5 * number,
            });
        // Raises only the first of the area's places.
        if (slip.Reward == "place")
            world.Masters.Add(new MResearchRequestResearchAreaRewardResearchPlaceLv
            {
                ResearchRequestResearchAreaRewardResearchPlaceLvId = id, ResearchRequestResearchAreaId = id, ResearchPlaceId = area.ResearchPlaceId1, Num = 1,
            });
        if (slip.Reward == "bond")
            world.Masters.Add(new MResearchRequestResearchAreaRewardBond { ResearchRequestResearchAreaRewardBondId = id, ResearchRequestResearchAreaId = id,
                AddBond = 10, Num = 4 });
    }
}
