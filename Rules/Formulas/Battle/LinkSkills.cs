using Api.App.Classes.PartsResponse;

namespace Pelso.Rules.Battle;

public static class LinkSkills
{
    /// <summary>The link skills that these characters open: of each group the one with the highest priority.</summary>
    public static IEnumerable<T> Open<T>(IEnumerable<T> skills, Func<T, MBattleLinkSkill> row, IReadOnlyCollection<long> charaIds) =>
        skills.Where(s => IsOpen(row(s), charaIds)).GroupBy(s => row(s).BattleLinkSkillGroupId).Select(g => g.MaxBy(s => row(s).Priority)!);

    public static bool IsOpen(MBattleLinkSkill skill, IReadOnlyCollection<long> charaIds) =>
        new[] { skill.CharaId1, skill.CharaId2, skill.CharaId3, skill.CharaId4 }.All(c => c == -1 || charaIds.Contains(c));
}
