namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public static class StandardBattleIngameDefines
{
    /// <summary>Named as the states of the animators.</summary>
    public enum PlayKey { In, InOut, Out, On01, On02, Activation_In, Activation_Out, Off, On, In01, In02 }

    public enum CharaPosition { Chara1, Chara2, Chara3, Chara4 }
    public enum ChaostonePosition { Position1, Position2, Position3, Position4 }
    public enum ButtonAction { None, Finish, Skip, Next, Report, Replay, ClassEventRewardList }
    public enum SkillTarget { None, Self, All, Chara }

    /// <summary>Named as the states of the stamps.</summary>
    public enum TypeJudge { Win, Lose, Continue }

    /// <summary>In the order in which a stone's skills are shown.</summary>
    public static readonly SkillTarget[] ShownTargets = [SkillTarget.Self, SkillTarget.All, SkillTarget.Chara];

    public static SkillTarget TargetOf(ChaoskillModel.ChaoskillInfoWithLevel skill) => BattleCommon.GetSkillTarget(skill.EffectType) switch
    {
        BattleCommon.TargetType.Self => SkillTarget.Self,
        BattleCommon.TargetType.All => SkillTarget.All,
        BattleCommon.TargetType.Other or BattleCommon.TargetType.Target => SkillTarget.Chara,
        _ => SkillTarget.None,
    };
}
