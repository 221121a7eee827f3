using Api.App.Classes.PartsResponse;
using Pelso.Definitions;

namespace Pelso.ContentBuild.Worlds;

/// <summary>The slips on the counter: those that a card brings along, and those of a district.</summary>
static class Requests
{
    // The program's own first run writes entries of its own below this one.
    const int FirstTextId = 100;

    // One of a hero's two SR cards teaches nothing, but makes support episodes likelier by so many percent.
    const int InvitingVariation = 4, SupportEpBonus = 20;

    // What a request asks for in its two colours, what it gives, and how surely it teaches the finisher.
    static readonly Dictionary<CCardRarity, (CResearchRequestDifficulty Difficulty, int First, int Second, int Gain, int Teaches)> _ofCards = new()
    {
        [CCardRarity.R] = (CResearchRequestDifficulty.Easy, 150, 100, 15, 0),
        [CCardRarity.SR] = (CResearchRequestDifficulty.Normal, 250, 180, 20, 55),
        [CCardRarity.SSR] = (CResearchRequestDifficulty.Hard, 380, 280, 30, 75),
    };

    public static void Compile(World world)
    {
        var texts = new Dictionary<(string, int), List<(int Title, int Text, string Reward)>>();
        foreach (var (i, row) in world.Sheets["requests"].Index())
        {
            var owner = (row.OneOf("kind", "hero", "area"), row.Int("owner"));
            if (!texts.TryGetValue(owner, out var slips)) texts[owner] = slips = [];
            slips.Add((world.Texts.Add(StringCategory.ResearchRequestTitle, FirstTextId + i, row["title"]),
                world.Texts.Add(StringCategory.ResearchRequestDetail, FirstTextId + i, row["text"]), row["reward"].Length > 0
                    ? row.OneOf("reward", "skill", "place", "bond") : ""));
        }
        foreach (var card in world.Masters.Of<MCard>()) AddOfCard(world, card, Of("hero", card.CharaId)[0]);
        foreach (var area in world.Masters.Of<MResearchArea>())
            foreach (var (i, slip) in Of("area", area.ResearchAreaId).Index())
                AddOfArea(world, area, i + 1, slip);

        List<(int, int, string)> Of(string kind, long owner) =>
            texts.GetValueOrDefault((kind, (int)owner)) ?? throw new ContentException($"World/requests.tsv: no request of {kind} {owner}");
    }

    static void AddOfCard(World world, MCard card, (int Title, int Text, string) slip)
    {
        var level = _ofCards[(CCardRarity)card.CardRarity];
        var id = card.CardId * 10 + 1;
        var teaches = card.CardImgVariationId != InvitingVariation && card.CardRarity != (int)CCardRarity.R;
        int Condition(CAttributeType type) => (int)type == card.Attribute1 ? level.First : (int)type == card.Attribute2 ? level.Second : 0;
        world.Masters.Add(new MResearchRequestCard
        {
            ResearchRequestCardId = id,
            CardId = card.CardId,
            NameStringId = slip.Title,
            DetailStringId = slip.Text,
            IsFeatureRequest = card.CardRarity == (int)CCardRarity.SSR,
            Difficulty = (int)level.Difficulty,
            ConditionRed = Condition(CAttributeType.Red),
            ConditionBlue = Condition(CAttributeType.Blue),
            ConditionYellow = Condition(CAttributeType.Yellow),
            ConditionGreen = Condition(CAttributeType.Green),
            ChaoskillAcquireProbability = teaches ? level.Teaches : 0,
            OrderCount = 2,
            SortNo = id,
        });
        if (teaches)
            world.Masters.Add(new MResearchRequestCardRewardChaoskill
            {
                ResearchRequestCardRewardChaoskillId = id, ResearchRequestCardId = id, ChaoskillId = Skills.FinisherOf(card.CharaId), ChaoskillLv = 1,
            });
        (int Type, int Num) first = (Episodes.ParameterOf(card.Attribute1), level.Gain), second = (Episodes.ParameterOf(card.Attribute2), level.Gain);
        (int Type, int Num)[] gains = teaches ? [first, second]
            : card.CardRarity == (int)CCardRarity.R ? [first with { Num = 2 * level.Gain }]
            : [first, second, ((int)CResearchParameterType.SupportEpOccurrenceBonus, SupportEpBonus)];
        foreach (var (i, (type, num)) in gains.Index())
            world.Masters.Add(new MResearchRequestCardRewardParameter
            {
                ResearchRequestCardRewardParameterId = id * 10 + i + 1, ResearchRequestCardId = id, ParameterType = type, Num = num,
            });
    }

    static void AddOfArea(World world, MResearchArea area, int number, (int Title, int Text, string Reward) slip)
    {
        var id = area.ResearchAreaId * 10 + number;
        var second = area.Attribute2 > 0 ? area.Attribute2 : area.Attribute1 % 4 + 1;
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
        foreach (var (i, colour) in new[] { area.Attribute1, second }.Index())
            world.Masters.Add(new MResearchRequestResearchAreaRewardParameter
            {
                ResearchRequestResearchAreaRewardParameterId = id * 10 + i + 1, ResearchRequestResearchAreaId = id,
                ParameterType = Episodes.ParameterOf(colour), Num = 10 + 5 * number,
            });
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
