namespace Pelso.Scene.Dialog;

/// <summary>A message box: title, text and one to three buttons. The family differs in size, body and whether a title is shown.</summary>
public abstract class TextDialogBase : DialogBase
{
    public sealed override DialogButtonType TopButtonType => DialogButtonType.None;
    public sealed override DialogButtonType BotButtonType => DialogButtonType.Triple;
    public override IDialogFacilitator CreateFacilitator() => new TextDialogFacilitator();

    /// <summary>Opens one of the family; taps answer with the place of the button, from 0.</summary>
    protected static async Task<DialogResult> Open<TDialog>(DialogArgs args, CancellationToken cancellationToken) where TDialog : TextDialogBase, new()
    {
        cancellationToken.ThrowIfCancellationRequested();
        return (DialogResult)await DialogManager.Open<TDialog>(args, cancellationToken);
    }

    public sealed class DialogArgs(string titleText, string bodyText, DialogButtonType botButtonType,
        IReadOnlyList<(DialogButtonColor Color, DialogButtonSEType SE, string Text)> botButtonContents) : IDialogArgs
    {
        /// <summary>Silent buttons.</summary>
        public DialogArgs(string titleText, string bodyText, DialogButtonType botButtonType,
            IReadOnlyList<(DialogButtonColor Color, string Text)> botButtonContents)
            : this(titleText, bodyText, botButtonType,
                [.. botButtonContents.Select(static button => (button.Color, DialogButtonSEType.None, button.Text))]) { }

        public string TitleText => titleText;
        public string BodyText => bodyText;
        public DialogButtonType BotButtonType => botButtonType;
        public IReadOnlyList<(DialogButtonColor Color, DialogButtonSEType SE, string Text)> BotButtonContents => botButtonContents;
    }

    public sealed class DialogResult(int buttonIndex) : IDialogButtonResult
    {
        public int ButtonIndex => buttonIndex;
    }
}

public sealed class TextDialogFacilitator : DialogFacilitatorBase
{
    IDialogBotButtonSet _currentBotButtonSet = null!;

    public override Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        AddViews(dialogBody.GetComponent<ViewRoot>()!.Views);
        return Task.CompletedTask;
    }

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var args = (TextDialogBase.DialogArgs)dialogArgs!;
        dialogFrame.Title?.SetTitleText(args.TitleText);
        _currentBotButtonSet = dialogFrame.BotButtonSet!;
        _currentBotButtonSet.SetButtonType(args.BotButtonType);
        _currentBotButtonSet.SetBotButtonContents(args.BotButtonContents);
        GetView<TextDialogViewBody>()!.SetText(args.BodyText);
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken) =>
        new TextDialogBase.DialogResult(await _currentBotButtonSet.WhenButtonTap(cancellationToken));
}
