/*
 * Names the abilities that a view of a run can offer, one small interface for each, so that a
 * caller can address views without knowing their classes.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

public interface IResearchMainViewButton
{
    /// <summary>
    /// Can only be set: the view is handed the action that receives the command of a button.
    /// </summary>
    Action<CommandAction> ButtonSubscribeAction { set; }
    void SetClickObserverAction();
}

public interface IResearchViewBackKey
{
    /// <param name="bind">is given what the back key shall do while the view waits for a tap</param>
    void SetBackKeyOneshotAction(Action<Action> bind);
    void SetBackKeyReleaseAction(Action release);
}

public interface IResearchMainViewUiAnimator { Task TaskUiPlay(PlayKey key); }
public interface IResearchViewBonusZoneActive { void BonusZoneActive(bool isActive); }
public interface IResearchViewDoubleSpeed { void SetPlaySpeed(bool isDoubleSpeed); }
public interface IResearchViewIntoValue { void SetParameterValue(ResearchParameter parameter); }
public interface IResearchViewLive2DHide { void Live2DHide(bool isHide); }
