using Pelso.Rules;

namespace Pelso.Utility;

public static class PelsoResearchEmotionGradeUitlity
{
    /// <summary>The letter from F to SS+ that a training value has earned.</summary>
    public static string GetGradeSpriteName(int value) => $"CommonUI_ParamaterRank_{(int)ParameterGrade.Of(value):00}";
}
