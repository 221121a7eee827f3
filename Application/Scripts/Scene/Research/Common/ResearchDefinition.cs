/*
 * Supplies the constants, enums and two string helpers that the code of a run shares. Some members
 * leave the code as numbers or text, such as a sound number or the name of a key, so their order
 * and spelling matter beyond this class.
 */
namespace Pelso.Scene.Research;

/// <summary>The words in which the models and views of a run speak to one another.</summary>
public static class ResearchDefinition
{
    public const ushort MAX_ENEGY = 100;
    /// <summary>
    /// DOUBLE_SPEED is a factor of 2.5, not 2. ResearchCommon.SetAnimationPlaySpeed casts it to
    /// float for the animator.
    /// </summary>
    public const double MAX_BOND = 100, DOUBLE_SPEED = 2.5;
    public const int RENDER_MAIN_ROW = 0, RENDER_SUPPORT_ROW = 1;

    /// <summary>
    /// KeyToString tests the range from None to InOut, so a new key has to stand between the two,
    /// or it yields an empty string.
    /// </summary>
    public enum PlayKey { None, In, Out, Off, InOut }

    public enum PlayEffect
    {
        None, PartStart, Inheritance, supportSkill, Heal, Mental, TurnStart, StatusUpDown, TargetCheck, Point, Next, Request, ResearchStart, InheritanceBonus,
        StartSkillGet, RSkill, AreaPlaceResult, AreaSupportEpisode, ChrBondExp, DropItem, GetSkill, AmuletChaostone, Heart, BonusZone, SupportEpUp,
        PlaceLevelUp, SkillLevelUp, ClassEventDrop,
    }

    public enum PlayUi { None, Mental, TextBox }

    public enum CommandAction
    {
        None, ResearchArea, Holiday, Chaoskill, Auto, Skip, Log, Request, Help, Setting, BackBtn, AreaReplay, MentalDetail, BattleSkillList, LoopDialog,
    }

    public enum PointType { None, Total, Goal }
    public enum UIDisplayType { None, Normal, Adv, TextBox, Inheritance, Area, AreaBack, TurnConfirm, TurnStart, RequestList }
    public enum ParamValueType { None, Heal }
    public enum DialogBotButtonType { Button1 = 1, Button2, Button3 }
    /// <summary>
    /// ResearchCommon.PlayCommonSE passes the value on as the sound number, so Tap has to stay 1
    /// and TabSe 4.
    /// </summary>
    public enum PlayCommonSE { Tap = 1, Confirm, Cancel, TabSe }
    public enum AreaPlaceEffectType { GreatSuccessWithBond = 1, SuccessWithBond, GreaatSuccess, Success, Failure }
    public enum ChrMonitorControlType { Move = 1, Back, Wait, WaitRelease, MonitorEnd }
    public enum AutoCommandType { None, Holiday, CommandSelect, AreaSelect, BackBtn, Replay, TargetCheck }
    public enum ResumeCategory { None, ResearchEp1, ResearchStartEffect, ResearchStartPrepare, PartTurnStart, ReadEp, TargetCheck }
    public enum ResumeType { None, Resume, End }
    public enum BondLevel { None, Level1, Level2, Level3 }
    public enum ZoneType { None, Start, Continuation, End, Finally }
    public enum BackKeyType { None, Back, ToHome, Pause, Resume, ViewActionn }

    /// <summary>
    /// The name has to match the end of the prefab's file name: "ChaoskillList" leads to
    /// Dialog_ChaoskillList.prefab.
    /// </summary>
    public static string DialogPath(string name) => $"Application/Resource/UI/Scene/Research/Prefab/PrefabParts/Dialog/Dialog_{name}.prefab";

    /// <summary>
    /// In gives "In", while None and undefined values give an empty string instead of "None" or a
    /// number.
    /// </summary>
    public static string KeyToString(PlayKey key) => key is > PlayKey.None and <= PlayKey.InOut ? key.ToString() : "";
}
