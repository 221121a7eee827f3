/*
 * Supplies the guide with the first panel's button and keeps taps from the model.
 */
namespace Pelso.Scene.Dialog.RentalSelect.Tutorial;

public sealed class RentalSelectDialogTutorialPresenter(Roles roles, RentalSelectDialogTutorialModel controlTutorial)
    : RentalSelectDialogPresenter(roles, controlTutorial)
{
    public override Task TaskUpdate()
    {
        // Must precede TaskUpdate; the argument is ignored because there is one target.
        controlTutorial.FuncGetRectTransform = _ => View.FirstPanel.Button.Rect;
        return controlTutorial.TaskUpdate(Token);
    }

    /// <summary>The tap that she lets through is hers to answer.</summary>
    protected override void ButtonAction(RentalSelectDialogDefines.ButtonActionType action, int index) { }
}
