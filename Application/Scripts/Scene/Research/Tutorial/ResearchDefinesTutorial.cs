namespace Pelso.Scene.Research.Tutorial;

public static class ResearchDefinesTutorial
{
    /// <summary>The controls of the overlay.</summary>
    public enum TargetType { None, CommandSelect, AreaBtn, Attribute, Enegy, RightBottom, TextBox, Request, RequestList, Setting }

    /// <summary>What the script can have lit.</summary>
    public enum MaskTargetType
    {
        None, CommandSelectArea, CommandSelectHoliday, AreaBtnCheck, AreaBtnConfirm, Attribute, Enegy, RightBottomAuto, SpotGreenOnly, TextBox,
        SpotAllHidden, SpotRedOnly, CommandSelectReplay, CommandSelectReplayConfirm, Request, RequestList, Setting,
    }

    /// <summary>The outcomes of the practice run, in their order.</summary>
    public enum AreaEffectType { Spot = 1, Skill, Replay, ResearchRequest, Bond }

    /// <summary>The supporters' faces at the place of that colour.</summary>
    public enum UnMaskTargetType { None, SdRed, SdBlue, SdYellow, SdGreen }

    public enum CommandSelectFingerType { None, Area, Holiday, Replay }
    public enum UnMaskRequestListTargetType { None, List, InfoUpper, Info }

    [Flags]
    public enum RequestListFingerType { Reward = 1, Params = 2, ParamsChara = 4, Recive = 8 }
}
