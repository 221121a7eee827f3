namespace Pelso.Scene.Dialog.SortFilterWithTab;

public static class SortFilterWithTabDialogDefines
{
    /// <summary>The category of every sort panel, whose toggles thus are one choice.</summary>
    public const int SORT_CATEGORY = 0;

    public enum ActiveType { None = -1, Filter, Sort }
    public enum RectType { Sort, Filter }

    /// <summary>The groups of chaos skills, counted from 1.</summary>
    public enum BattleSkillType
    {
        TypeNone = 1, TypeChaostoneRed, TypeChaostoneBlue, TypeChaostoneYellow, TypeChaostoneGreen,
        TypeAdvantageRed, TypeAdvantageBlue, TypeAdvantageYellow, TypeAdvantageGreen,
        TypeClass1, TypeClass2, TypeClass3, TypeClass4, TypeClass5, TypeChara, TypeProbability, TypeOther,
    }
}
