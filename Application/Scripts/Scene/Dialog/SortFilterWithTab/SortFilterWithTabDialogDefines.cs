namespace Pelso.Scene.Dialog.SortFilterWithTab;

public static class SortFilterWithTabDialogDefines
{
    public enum ActiveType { None = -1, Filter, Sort }

    /// <summary>The groups of chaos skills, counted from 1.</summary>
    public enum BattleSkillType
    {
        TypeNone = 1, TypeChaostoneRed, TypeChaostoneBlue, TypeChaostoneYellow, TypeChaostoneGreen,
        TypeAdvantageRed, TypeAdvantageBlue, TypeAdvantageYellow, TypeAdvantageGreen,
        TypeClass1, TypeClass2, TypeClass3, TypeClass4, TypeClass5, TypeChara, TypeProbability, TypeOther,
    }
}
