/*
 * Lends methods of this view and its parts to _classEvent as delegates, so InitializeClassEvent
 * has to run before they are called; SwitchResultView hands Result03ClassEvent to the right view.
 */
namespace Pelso.Scene.ResearchResult;

public sealed partial class ResearchResultMainView
{
    [Field] ResearchResultViewClassEvent _classEvent = null!;

    public ResearchResultViewClassEvent ResultClassEvent => _classEvent;

    public void SwitchResultView() => rightView.ViewSwitch(_classEvent.Result03ClassEvent);

    public void InitializeClassEvent()
    {
        (_classEvent.ActionDisplayResult05Off, _classEvent.ActionAutoStop) = (rightView.DisplayResult05Off, AutoStop);
        (_classEvent.FuncTaskRightBottomButtonAnimation, _classEvent.FuncTaskWaitButton) = (rightBottomView.TaskPlayAanimation, TaskWaitNextButton);
    }
}
