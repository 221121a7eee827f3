namespace Pelso.Scene.Research;

/// <summary>A question with two answers and one box to tick.</summary>
public abstract class CheckBoxDialog<TFacilitator>(string body) : DialogBase<TFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    ResearchDefinition.DialogPath(body)) where TFacilitator : CheckBoxDialogFacilitator, new();

public sealed class CheckBoxArgs : IDialogArgs
{
    public bool IsCheck { get; init; }

    /// <summary>Filled in by the dialog when it begins to wait.</summary>
    public Action? ActionAutoIgnition { get; set; }

    /// <summary>Is told when the dialog begins to wait.</summary>
    public Action? ActionAutoResume { get; init; }

    /// <summary>Confirms without a tap.</summary>
    public void AutoIgnition() => ActionAutoIgnition?.Invoke();
}

/// <param name="IsCheck">never set together with <paramref name="IsCancel"/></param>
public sealed record CheckBoxResult(bool IsCancel, bool IsCheck) : IDialogResult;

public abstract class CheckBoxDialogFacilitator : DialogFacilitatorBase<CheckBoxArgs>
{
    CheckBoxDialogView View => Roles.View<CheckBoxDialogView>();

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        View.Set(Args.IsCheck);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        var ignition = new TaskCompletionSource<IDialogResult>();
        Args.ActionAutoIgnition = () => ignition.TrySetResult(Answer(1));
        Args.ActionAutoResume?.Invoke();
        return await await Task.WhenAny(base.DialogMain(cancellationToken), ignition.Task);
    }

    protected override IDialogResult Answer(int button) => new CheckBoxResult(button == 0, button != 0 && View.IsOn);
}

public sealed class CheckBoxDialogView : ViewBase
{
    [Field] OskorToggle _toggle = null!;

    public bool IsOn => _toggle.IsOn;

    public void Set(bool isCheck)
    {
        _toggle.IsOn = isCheck;
        _toggle.ValueChanged += static _ => SoundManager.PlaySeTap();
    }
}
