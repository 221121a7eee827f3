/*
 * Lists the icons and frames of chaos skills and part skills by walking through the values of
 * their enums, so a new enum value gets a picture without a change here. ChaosSkills and
 * PartSkills paint the icons, Frames the frames.
 */
using Pelso.ContentBuild.Signs.Logos;
using Pelso.Definitions;
using Pelso.Utility;

namespace Pelso.ContentBuild.Signs.Skills;

/// <summary>Icons and frames of chaos skills and part skills.</summary>
static class SkillMaker
{
    const int Size = 128;

    /// <summary>
    /// Classes are looked up as keys in the teams, so teams.tsv must hold each of them.
    /// </summary>
    static readonly int[] Attributes = [1, 2, 3, 4], Classes = [1, 2, 3, 4, 5];

    public static IEnumerable<Product> Products(string root)
    {
        var teams = Badge.Load(root, "teams.tsv");
        // One icon for each pair of type and condition: type 71 gives four, type 74 sixteen. Their
        // inputs hold the lines of all teams, whichever team is shown.
        foreach (var type in Enum.GetValues<CChaoskillEffectType>())
            foreach (var condition in Conditions(type))
                yield return Sign.Of(PelsoPathGetter.GetChaoskillIconPath(type, condition), Size, Size, string.Concat(teams.Values.Select(t => t.Source)),
                    c => ChaosSkills.Paint(c, type, condition, teams));
        // Frames uses the number less one as an index into three metals, so the values must run
        // from 1 to 3.
        foreach (var rarity in Enum.GetValues<CChaoskillRarity>())
            yield return Sign.Of(PelsoPathGetter.GetChaoskillFramePath(rarity), Size, Size, "", c => Frames.Cut(c, (int)rarity));
        foreach (var type in Enum.GetValues<CResearchPartSkillEffectType>())
            yield return Sign.Of(PelsoPathGetter.GetResearchPartSkillIconPath(type), Size, Size, "", c => PartSkills.Paint(c, type));
        foreach (var grade in Enum.GetValues<CResearchPartSkillEffectValueCategory>())
            yield return Sign.Of(PelsoPathGetter.GetResearchPartSkillFramePath(grade), Size, Size, "", c => Frames.Round(c, (int)grade));
    }

    /// <summary>The second number in the name of a skill's icon: an attribute, a class, how many characters are named, or 1.</summary>
    static IEnumerable<int> Conditions(CChaoskillEffectType type) => (int)type switch
    {
        >= 11 and < 50 => Attributes,
        >= 51 and < 70 => Classes,
        71 => [11, 21, 31, 41],
        74 => from named in Attributes from helped in Attributes select named * 10 + helped,
        _ => [1],
    };
}
