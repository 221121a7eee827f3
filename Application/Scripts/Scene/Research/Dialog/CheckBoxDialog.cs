/*
 * Shared parts of the dialogs that ask a question with a tick box. The presenter fills the box on
 * Start and later joins its state with the pressed button in GetResult.
 */
namespace Pelso.Scene.Research;

/// <summary>A question with two answers and one box to tick.</summary>
public abstract class CheckBoxDialog<TFacilitator>(string body) : DialogBase<TFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    ResearchDefinition.DialogPath(body)) where TFacilitator : DialogFacilitatorBase, new();

/// <param name="IsCheck">never set together with <paramref name="IsCancel"/></param>
public sealed record CheckBoxResult(bool IsCancel, bool IsCheck) : IDialogResult;

public abstract class CheckBoxDialogPresenter(Roles roles, CheckBoxDialogView view, bool isCheck) : PresenterBase(roles)
{
    public override Task Start(CancellationToken cancellationToken)
    {
        view.Set(isCheck);
        return Task.CompletedTask;
    }

    /// <summary>
    /// Button 0 cancels and drops the tick; another button confirms and returns the box as it
    /// stands.
    /// </summary>
    public CheckBoxResult GetResult(int button) => new(button == 0, button != 0 && view.IsOn);
}

public abstract class CheckBoxDialogView : ViewBase
{
    [Field] OskorToggle _toggle = null!;

    public bool IsOn => _toggle.IsOn;

    public void Set(bool isCheck)
    {
        // Set before the handler is attached, so filling the box plays no tap sound.
        _toggle.IsOn = isCheck;
        _toggle.ValueChanged += static _ => SoundManager.PlaySeTap();
    }
}
