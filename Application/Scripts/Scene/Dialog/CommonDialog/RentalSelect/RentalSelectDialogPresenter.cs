/*
 * Links the picker's view to its model. Taps go to the model, and each change of sort or filter
 * redraws the panels through SetPanel.
 */
using static Pelso.Scene.Dialog.RentalSelect.RentalSelectDialogDefines;

namespace Pelso.Scene.Dialog.RentalSelect;

public class RentalSelectDialogPresenter(Roles roles, RentalSelectDialogModel modelControl) : PresenterBase(roles)
{
    protected RentalSelectDialogView View { get; } = roles.View<RentalSelectDialogView>();

    public override Task Start(CancellationToken cancellationToken)
    {
        // Comes before the buttons are wired, because opening a stone's detail uses this token.
        modelControl.SetCancellationToken(Token);
        View.SetButtonAction(ButtonAction);
        View.SortButtons.Connect(modelControl, SetPanel, Token);
        return Task.CompletedTask;
    }

    /// <summary>What the picker does by itself once it is in.</summary>
    public virtual Task TaskUpdate() => Task.CompletedTask;

    /// <summary>
    /// Virtual so that the tutorial can withhold taps from the model.
    /// </summary>
    protected virtual void ButtonAction(ButtonActionType action, int index) => modelControl.ButtonAction(action, index);

    void SetPanel() => View.SetPanel(modelControl.RentalChaostoneInfos, modelControl.Shown,
        (panel, stone) => panel.Set(stone, modelControl.IsSame(stone), modelControl.Resources));
}
