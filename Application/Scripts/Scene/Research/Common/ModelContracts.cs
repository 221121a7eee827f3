using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

// No model of a run knows another. Each names what it needs by these contracts, and the presenter serves all who name one in a single pass.

public interface IResearchCancelletion : ICancellable;

public interface IResearchModelCommandAction
{
    CommandAction Command { get; }
    void CommandAction();
}

/// <summary>One kind of step of auto mode.</summary>
public interface IResearchModelAuto
{
    AutoCommandType AutoCommandType { get; }
    Action ActionResumeAuto { set; }

    /// <param name="count">how often it has acted for this command</param>
    /// <returns>who acts next</returns>
    AutoCommandType AutoAction(int count);

    /// <returns>who should act under these settings</returns>
    AutoCommandType SetAutoConditions(ResearchAutoSkipData.SettingAuto setting) => AutoCommandType;
}

public interface IResearchModelProgress
{
    Action ActionTurnEnd { set; }
    ResearchProgressUserData ResearchProgressUserData { set; }
}

public interface IResearchModelBackKey
{
    Action<BackKeyType> ActionSetBackKeyType { set; }
    Action ActionDisposeBackKeyAction { set; }
}

public interface IResearchModelLog
{
    long MainCardId { get; set; }
    Task TaskLogResume(CancellationToken token);
}

public interface IResearchModelAdv { Func<ResearchProgressUserData.DataAdv, Task<EpChoiceType>> FuncTaskAdvPlay { set; } }
public interface IResearchModelAutoSkipData { ResearchAutoSkipData ResearchAutoSkipData { set; } }
public interface IResearchModelCommandEndAction { Action ActionCommandEndAction { set; } }
public interface IResearchModelEffectController { Func<ResearchParameter, Task> FuncTaskPlayParameter { set; } }
public interface IResearchModelLive2D { Action<ResearchLive2dParameter> ActionSetChrLive2D { set; } }
public interface IResearchModelLoopConfirm { Action<bool> ActionLoopConfirmLock { set; } }
public interface IResearchModelParamValue { Action<ResearchParameter> SetParamValue { set; } }
public interface IResearchModelProgressMonitorControl { Action<ChrMonitorControlType> ActionProgressMonitorControl { set; } }
public interface IResearchModelUIController { Func<UIDisplayType, PlayKey, Task> FuncTaskUIController { set; } }
