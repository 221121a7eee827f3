using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>A model of the run screen. The presenter serves every contract before the first turn, so each model simply uses what it needs.</summary>
public abstract class ResearchModelBase : CancellableModel, IResearchCancelletion, IResearchModelProgress, IResearchModelProgressMonitorControl,
    IResearchModelUIController, IResearchModelEffectController, IResearchModelParamValue, IResearchModelLive2D, IResearchModelBackKey,
    IResearchModelLoopConfirm, IResearchModelCommandEndAction, IResearchModelAutoSkipData
{
    public ResearchProgressUserData ResearchProgressUserData { protected get; set; } = null!;
    public ResearchAutoSkipData ResearchAutoSkipData { protected get; set; } = null!;
    public Action ActionTurnEnd { protected get; set; } = null!;
    public Action ActionCommandEndAction { protected get; set; } = null!;
    public Action ActionResumeAuto { protected get; set; } = null!;
    public Action<bool> ActionLoopConfirmLock { protected get; set; } = null!;
    public Action<ChrMonitorControlType> ActionProgressMonitorControl { protected get; set; } = null!;
    public Func<UIDisplayType, PlayKey, Task> FuncTaskUIController { protected get; set; } = null!;
    public Func<ResearchParameter, Task> FuncTaskPlayParameter { protected get; set; } = null!;
    public Action<ResearchParameter> SetParamValue { protected get; set; } = null!;
    public Action<ResearchLive2dParameter> ActionSetChrLive2D { protected get; set; } = null!;
    public Action<BackKeyType> ActionSetBackKeyType { protected get; set; } = null!;
    public Action ActionDisposeBackKeyAction { protected get; set; } = null!;

    protected ResearchProgressUserData State => ResearchProgressUserData;
    protected ResearchModel Run => State.ResearchModel;

    /// <summary>The turn's command is chosen for good: nothing else may start until the next turn.</summary>
    protected void Commit()
    {
        ActionCommandEndAction();
        ActionLoopConfirmLock(true);
        ActionDisposeBackKeyAction();
    }

    /// <summary>Takes the server's energy and shows it, without a band.</summary>
    protected void ShowEnergy()
    {
        State.Enegy.SetEnegyFromStatus();
        SetParamValue(ResearchParameter.CreateEnegyUI(State.Enegy, true, 0));
    }

    protected Task TaskSay(object text) => FuncTaskPlayParameter(ResearchParameter.CreateTextBox($"{text}".TrimEnd(), false));

    protected async Task TaskPlaySupportSkills(IEnumerable<ISupportEffectInfoWithCardModel> effects)
    {
        foreach (var effect in effects) await FuncTaskPlayParameter(State.CreateSupportSkill(effect));
    }

    /// <summary>The characters keep quiet while something lies over them.</summary>
    protected async Task<T> WhileTalkWaits<T>(Func<Task<T>> cover)
    {
        ActionProgressMonitorControl(ChrMonitorControlType.Wait);
        var answer = await cover();
        ActionProgressMonitorControl(ChrMonitorControlType.WaitRelease);
        return answer;
    }
}
