/*
 * Writes what an event favours: four sets of the team's cards, the team's skill, and the link
 * skills of pairs within the team. Compile is called by Events once per event and finds the
 * heroes, cards and link skills among the master rows, so those must be added beforehand. Set
 * works out a card set's bonus for zero to four limit breaks.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;

namespace Pelso.ContentBuild.Worlds;

/// <summary>What counts more while a team is on duty: its cards, its way of speaking and its pairs.</summary>
static class EventBonuses
{
    /// <summary>
    /// The bonus counts in hundredths of a percent, so 500 reads as 5% in the text. Event texts
    /// start above 1000 because they share their categories with other entries; event 3 uses 1003.
    /// </summary>
    const int SkillBonus = 500, FirstText = 1000;

    // The four sets of cards by the variation of their picture, and the percent of points that each adds before any limit break.
    static readonly (int Variation, int Points)[] _sets = [(1, 40), (3, 20), (4, 20), (2, 10)];

    public static void Compile(World world, int id, int team)
    {
        // Collected into a set because each card and link is tested against it below.
        var members = world.Masters.Of<MChara>().Where(hero => hero.ClassId == team).Select(hero => hero.CharaId).ToHashSet();
        foreach (var (i, (variation, points)) in _sets.Index())
        {
            // The place in the list becomes both the category and the last digit: event 3 has the
            // sets 31 to 34, and the 40 percent set is 31. Reordering the list would therefore
            // change ids and categories.
            var set = id * 10 + i + 1;
            world.Masters.Add(Set(set, id, i + 1, points));
            // A set that finds no card of its variation still keeps its row, just without cards.
            foreach (var card in world.Masters.Of<MCard>().Where(card => members.Contains(card.CharaId) && card.CardImgVariationId == variation))
                world.Masters.Add(
                    new MEventSpecialEffectCard { EventSpecialEffectCardId = id * 1000 + card.CardId, EventSpecialEffectId = set, CardId = card.CardId });
        }
        var text = $"当番週のバトルでは、効果がさらに{SkillBonus / 100}%上がる。";
        world.Masters.Add(new MEventSpecialEffectChaoskill
        {
            EventSpecialEffectChaoskillId = id, EventId = id, ChaoskillId = Skills.OfTeam(team),
            DetailStringId = world.Texts.Add(StringCategory.ChaoskillDetail, FirstText + id, text), SpecialEffectValue = SkillBonus,
        });
        // One text serves all links of the event, since it names neither heroes nor skill.
        var linkText = world.Texts.Add(StringCategory.BattleLinkSkillDetail, FirstText + id, text);
        // Both heroes of the pair must be in the team; a link that reaches into another team gains
        // nothing.
        foreach (var link in world.Masters.Of<MBattleLinkSkill>().Where(link => members.Contains(link.CharaId1) && members.Contains(link.CharaId2)))
            world.Masters.Add(new MEventSpecialEffectBattleLinkSkill
            {
                EventSpecialEffectBattleLinkSkillId = id * 1000 + link.BattleLinkSkillId, EventId = id, BattleLinkSkillId = link.BattleLinkSkillId,
                DetailStringId = linkText, SpecialEffectValue = SkillBonus,
            });
    }

    /// <summary>Four limit breaks double the points; stickers and summons follow them in whole numbers.</summary>
    static MEventSpecialEffect Set(int set, int id, int category, int points)
    {
        // Multiplied before it is divided, so little is lost to rounding: 40 gives 40, 50, 60, 70
        // and 80, and 10 gives 10, 12, 15, 17 and 20.
        int Points(int breaks) => points + points * breaks / 4;
        // Rounded down from the points: the set of 40 gives 2, 2, 3, 3 and 4, and the set of 10
        // gives nothing until the fourth break brings 1.
        int Stickers(int breaks) => Points(breaks) / 20;
        // The set of 40 gives 1, 1, 2, 2 and 2, while the set of 10 stays at 0 throughout.
        int Tickets(int breaks) => Points(breaks) / 30;
        return new()
        {
            EventSpecialEffectId = set, EventId = id, EventSpecialEffectCategory = category,
            Evolution0EventPtSpecialEffectValue = Points(0), Evolution0StickerSpecialEffectValue = Stickers(0),
            Evolution0BossTicketSpecialEffectValue = Tickets(0),
            Evolution1EventPtSpecialEffectValue = Points(1), Evolution1StickerSpecialEffectValue = Stickers(1),
            Evolution1BossTicketSpecialEffectValue = Tickets(1),
            Evolution2EventPtSpecialEffectValue = Points(2), Evolution2StickerSpecialEffectValue = Stickers(2),
            Evolution2BossTicketSpecialEffectValue = Tickets(2),
            Evolution3EventPtSpecialEffectValue = Points(3), Evolution3StickerSpecialEffectValue = Stickers(3),
            Evolution3BossTicketSpecialEffectValue = Tickets(3),
            Evolution4EventPtSpecialEffectValue = Points(4), Evolution4StickerSpecialEffectValue = Stickers(4),
            Evolution4BossTicketSpecialEffectValue = Tickets(4),
        };
    }
}
