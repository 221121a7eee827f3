/*
 * Writes the support effects with their values and the table of effect levels by card rarity and
 * level, and picks the four effects that a given card has. Compile fills the master tables from
 * the supporteffects sheet and _levels. Of reads the sheets alone, so it does not depend on
 * Compile having run.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;

namespace Pelso.ContentBuild.Worlds;

/// <summary>What a card does for others while it supports them.</summary>
static class SupportEffects
{
    // From a card's level on: the levels of its four effects.
    static readonly (CCardRarity Rarity, int CardLv, int[] Effects)[] _levels =
    [
        (CCardRarity.R, 1, [1, 1, 0, 0]), (CCardRarity.R, 25, [2, 1, 1, 0]), (CCardRarity.R, 50, [2, 2, 1, 1]),
        (CCardRarity.SR, 1, [1, 1, 1, 0]), (CCardRarity.SR, 40, [2, 2, 2, 1]), (CCardRarity.SR, 70, [3, 3, 2, 2]),
        (CCardRarity.SSR, 1, [2, 2, 1, 1]), (CCardRarity.SSR, 50, [3, 3, 3, 2]), (CCardRarity.SSR, 90, [5, 5, 4, 3]),
    ];

    public static void Compile(World world)
    {
        foreach (var row in world.Sheets["supporteffects"])
        {
            var id = row.Int("id");
            world.Masters.Add(new MSupportEffect
            {
                SupportEffectId = id,
                NameStringId = world.Texts.Add(StringCategory.SupportEffectName, id, row["name"]),
                DetailStringId = world.Texts.Add(StringCategory.SupportEffectDetail, id, row["text"]),
                SupportEffectType = id,
            });
            // The position of a value is its level: the third value of effect 7 is level 3 with
            // the id 73. All levels share the row's one chance. _levels goes up to 5, so an effect
            // that can stand first or second needs five values.
            foreach (var (lv, value) in row.Numbers("values").Index())
                world.Masters.Add(new MSupportEffectValue
                {
                    SupportEffectValueId = id * 10 + lv + 1, SupportEffectId = id, SupportEffectLv = lv + 1, SupportEffectValue = value,
                    TriggerProbability = row.Int("chance"),
                });
        }
        // Ids follow the position in _levels, so a line put in the middle renumbers those after
        // it. An effect level of 0 has no value row, as those begin at 1.
        foreach (var (i, (rarity, cardLv, effects)) in _levels.Index())
            world.Masters.Add(new MSupportEffectLv
            {
                SupportEffectLvId = i + 1, CardRarity = (int)rarity, CardLv = cardLv,
                SupportEffect1Lv = effects[0], SupportEffect2Lv = effects[1], SupportEffect3Lv = effects[2], SupportEffect4Lv = effects[3],
            });
    }

    /// <summary>The four effects of a card: two that all have, one of the hero's team, one that its picture decides.</summary>
    public static int[] Of(World world, int hero, int variation)
    {
        // The team word is in lower case and is compared exactly, so the card column must have it
        // in lower case too. The result keeps the order of the places: '1', '2', the team, then
        // for example 'variation 2'.
        var team = Skills.TeamWord(world, world.Sheets["characters"].First(r => r.Int("id") == hero).Int("team"));
        return [.. ((string[])["1", "2", team, $"variation {variation}"]).Select(place =>
            (world.Sheets["supporteffects"].FirstOrDefault(r => r["card"] == place)
                ?? throw new ContentException($"World/supporteffects.tsv: no effect for the place '{place}'")).Int("id"))];
    }
}
