/*
 * Creates the episodes of cards, hero groups and districts, and the rewards for their two answers.
 * Compile walks the compiled cards and areas and the hero rows of the episodes sheet, so heroes,
 * cards and areas must be in the masters before it runs. Each Add method writes the episode and
 * its title, then loops over Answers, which pairs the first answer with the first colour and the
 * second with the second. For each answer it writes a reward, the parameters from Gifts and a
 * skill. Ids nest: a reward's id is the episode's with the answer appended.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Worlds;

/// <summary>What happens on a run, and what its two answers give: one acts, one asks.</summary>
static class Episodes
{
    const int SecondAnswersEnergy = 10, EndingNeeds = 500, MoreDrops = 91;

    /// <summary>
    /// Maps a colour to its parameter by counting on from Red, so colour 1 is Red itself; this
    /// relies on both enums listing the colours in the same order without gaps.
    /// </summary>
    public static int ParameterOf(int colour) => (int)CResearchParameterType.Red - 1 + colour;

    public static void Compile(World world)
    {
        foreach (var card in world.Masters.Of<MCard>())
        {
            var hero = (int)card.CharaId;
            // Titles are looked up by hero and not by card, so all cards of a hero share them and
            // the sheet needs three runs, two endings and one support episode per hero who has a
            // card.
            for (var number = 1; number <= 3; number++) AddRun(world, card, number, Title(world, "run", hero, number), false);
            for (var number = 1; number <= 2; number++) AddRun(world, card, number, Title(world, "ending", hero, number), true);
            AddSupport(world, card, Title(world, "support", hero, 1));
        }
        foreach (var row in world.Sheets["episodes"].Where(row => row["kind"] == "hero")) AddOfHero(world, row);
        foreach (var area in world.Masters.Of<MResearchArea>()) AddOfArea(world, area);
    }

    /// <summary>
    /// Takes the first row that matches and stops the build when there is none, so a missing title
    /// cannot slip through as an empty text.
    /// </summary>
    static string Title(World world, string kind, int owner, int number) =>
        (world.Sheets["episodes"].FirstOrDefault(r => r["kind"] == kind && r.Int("owner") == owner && r.Int("number") == number)
            ?? throw new ContentException($"World/episodes.tsv: no {kind} episode {number} of {owner}"))["title"];

    static void AddRun(World world, MCard card, int number, string title, bool isEnding)
    {
        // Tens keep the kinds apart under one card: card 12 has the runs 1201 to 1203 and the
        // endings 1211 and 1212, and AddSupport takes 1221.
        var id = card.CardId * 100 + (isEnding ? 10 : 0) + number;
        world.Masters.Add(new MResearchEp
        {
            ResearchEpId = id,
            CardId = card.CardId,
            CharaId = card.CharaId,
            AdvVariationId = card.CardImgVariationId,
            Num = number,
            StringId = world.Texts.Add(StringCategory.ResearchEpTitle, id, title),
            IsEdEp = isEnding,
            SortNo = id,
        });
        if (isEnding)
        {
            // The first ending asks for 500 in the card's first colour and the second for 500 in
            // its second; the other colours need 0.
            var colour = number == 1 ? card.Attribute1 : card.Attribute2;
            int Needs(CAttributeType type) => (int)type == colour ? EndingNeeds : 0;
            world.Masters.Add(new MResearchEdEpCondition
            {
                ResearchEdEpConditionId = id, ResearchEpId = id,
                Red = Needs(CAttributeType.Red), Blue = Needs(CAttributeType.Blue), Yellow = Needs(CAttributeType.Yellow), Green = Needs(CAttributeType.Green),
            });
        }
        // The team is wanted for the third run alone, whose first answer teaches the team's skill.
        var team = (int)world.Masters.Of<MChara>().Find(c => c.CharaId == card.CharaId)!.ClassId;
        foreach (var (answer, colour) in Answers(card.Attribute1, card.Attribute2))
        {
            // Continuing the example, run 1201 has the rewards 12011 and 12012, and their
            // parameters append a digit that counts from 0, such as 120110.
            var reward = id * 10 + answer;
            world.Masters.Add(new MResearchEpReward { ResearchEpRewardId = reward, ResearchEpId = id, ChoiceNo = answer, Weight = 100 });
            foreach (var (i, (type, num)) in Gifts(answer, colour, 20).Index())
                world.Masters.Add(new MResearchEpRewardParameter { ResearchEpRewardParameterId = reward * 10 + i, ResearchEpRewardId = reward,
                    ParameterType = type, Num = num });
            // Both answers of an ending teach the hero's finisher. The first run teaches 10 +
            // colour and the second 20 + colour, by the colour of the answer; the third teaches
            // the team's skill for answer 1 and skill 2 for answer 2.
            var skill = isEnding ? Skills.FinisherOf(card.CharaId) : number switch { 1 => 10 + colour, 2 => 20 + colour, _ =>
                answer == 1 ? Skills.OfTeam(team) : 2 };
            world.Masters.Add(new MResearchEpRewardChaoskill { ResearchEpRewardChaoskillId = reward, ResearchEpRewardId = reward, ChaoskillId = skill });
        }
    }

    /// <summary>
    /// Works like AddRun with one episode per card, gifts of 15 instead of 20 and tables of its
    /// own.
    /// </summary>
    static void AddSupport(World world, MCard card, string title)
    {
        var id = card.CardId * 100 + 21;
        world.Masters.Add(new MSupportEp
        {
            SupportEpId = id, CardId = card.CardId, CharaId = card.CharaId, AdvVariationId = card.CardImgVariationId, Num = 1,
            StringId = world.Texts.Add(StringCategory.SupportEpTitle, id, title), SortNo = id,
        });
        foreach (var (answer, colour) in Answers(card.Attribute1, card.Attribute2))
        {
            var reward = id * 10 + answer;
            world.Masters.Add(new MSupportEpReward { SupportEpRewardId = reward, SupportEpId = id, ChoiceNo = answer, Weight = 100 });
            foreach (var (i, (type, num)) in Gifts(answer, colour, 15).Index())
                world.Masters.Add(new MSupportEpRewardParameter { SupportEpRewardParameterId = reward * 10 + i, SupportEpRewardId = reward,
                    ParameterType = type, Num = num });
            // The first answer teaches 30 + colour. The second depends on rarity: an R card
            // teaches skill 91, and any other the skill of the hero's pair.
            var skill = answer == 1 ? 30 + colour : card.CardRarity == (int)CCardRarity.R ? MoreDrops : Skills.OfPair(world, card.CharaId);
            world.Masters.Add(new MSupportEpRewardChaoskill { SupportEpRewardChaoskillId = reward, SupportEpRewardId = reward, ChaoskillId = skill });
        }
    }

    /// <summary>
    /// These episodes belong to a group, so the owner must be the first of one, and that hero's
    /// colours decide the answers. Group 3 with number 2 gets the id 302.
    /// </summary>
    static void AddOfHero(World world, TextRow row)
    {
        var (group, number) = (Cast.KnownGroup(world, row.Int("owner"), row), row.Int("number"));
        var hero = world.Masters.Of<MChara>().Find(chara => chara.CharaId == group)!;
        var id = group * 100 + number;
        world.Masters.Add(new MCharaEp
        {
            CharaEpId = id, CharaGroupId = group, Num = number, StringId = world.Texts.Add(StringCategory.CharaEpTitle, id, row["title"]), SortNo = id,
        });
        foreach (var (answer, colour) in Answers(hero.Attribute1, hero.Attribute2))
        {
            var reward = id * 10 + answer;
            world.Masters.Add(new MCharaEpReward { CharaEpRewardId = reward, CharaEpId = id, ChoiceNo = answer, Weight = 100 });
            // On top of the usual gifts each answer gives one Mental, appended last so that it
            // takes the highest index: 1 after answer 1, and 2 after answer 2, which already has
            // Energy.
            foreach (var (i, (type, num)) in Gifts(answer, colour, 10).Append(((int)CResearchParameterType.Mental, 1)).Index())
                world.Masters.Add(new MCharaEpRewardParameter { CharaEpRewardParameterId = reward * 10 + i, CharaEpRewardId = reward, ParameterType = type,
                    Num = num });
            // The skill follows the answer and not the colour here: 81 for the first and 82 for
            // the second.
            world.Masters.Add(
                new MCharaEpRewardChaoskill { CharaEpRewardChaoskillId = reward, CharaEpRewardId = reward, ChaoskillId = 80 + answer, ChaoskillLv = 1 });
        }
    }

    /// <summary>
    /// Each district has one episode, numbered 1, whose title must be in the sheet under the kind
    /// "area".
    /// </summary>
    static void AddOfArea(World world, MResearchArea area)
    {
        var id = area.ResearchAreaId * 100 + 1;
        world.Masters.Add(new MResearchAreaEp
        {
            ResearchAreaEpId = id, ResearchAreaId = area.ResearchAreaId, Num = 1, SortNo = id,
            StringId = world.Texts.Add(StringCategory.ResearchAreaEpTitle, id, Title(world, "area", (int)area.ResearchAreaId, 1)),
        });
        // A district with one colour holds -1 as its second, which is no parameter, so both
        // answers then use the first colour.
        foreach (var (answer, colour) in Answers(area.Attribute1, area.Attribute2 > 0 ? area.Attribute2 : area.Attribute1))
        {
            var reward = id * 10 + answer;
            world.Masters.Add(new MResearchAreaEpReward { ResearchAreaEpRewardId = reward, ResearchAreaEpId = id, ChoiceNo = answer, Weight = 100 });
            foreach (var (i, (type, num)) in Gifts(answer, colour, 10).Index())
                world.Masters.Add(new MResearchAreaEpRewardParameter { ResearchAreaEpRewardParameterId = reward * 10 + i, ResearchAreaEpRewardId = reward,
                    ParameterType = type, Num = num });
            // The skill is 40 + colour, so in a district with one colour both answers teach the
            // same one.
            world.Masters.Add(new MResearchAreaEpRewardChaoskill { ResearchAreaEpRewardChaoskillId = reward, ResearchAreaEpRewardId = reward,
                ChaoskillId = 40 + colour, ChaoskillLv = 1 });
        }
    }

    static (int Answer, int Colour)[] Answers(int colour1, int colour2) => [(1, colour1), (2, colour2)];

    /// <summary>
    /// Answer 1 gives the full amount in its colour. Answer 2 gives half, rounded down, and 10
    /// Energy: 20 becomes 10, and the 15 of a support episode becomes 7.
    /// </summary>
    static IEnumerable<(int Type, int Num)> Gifts(int answer, int colour, int num)
    {
        yield return (ParameterOf(colour), answer == 1 ? num : num / 2);
        if (answer == 2) yield return ((int)CResearchParameterType.Energy, SecondAnswersEnergy);
    }
}
