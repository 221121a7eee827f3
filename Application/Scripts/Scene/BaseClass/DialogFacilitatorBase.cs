namespace Pelso.Scene;

/// <summary>The steps of one opening, as they run when a dialog adds nothing of its own.</summary>
public abstract class DialogFacilitatorBase : FacilitatorBase, IDialogFacilitator
{
    readonly CancellationTokenSource _cancellationTokenSourceOnDialogUnload = new();

    protected IDialogArgs? CurrentArgs { get; private set; }
    protected IDialogFrame CurrentFrame { get; private set; } = null!;

    protected Roles Roles => new(ModelHolder, ViewHolder, GetCancellationTokenOnDialogUnload());

    /// <summary>The buttons at the foot, from the left; none leaves the frame as it is.</summary>
    protected virtual BotButton[] Buttons => [];

    /// <summary>Called when the body stands and its views are known.</summary>
    protected virtual PresenterBase? CreatePresenter() => null;

    /// <summary>What a tap on that button at the foot, from 0, amounts to.</summary>
    protected virtual IDialogResult Answer(int button) => new ButtonAnswer(button);

    protected CancellationToken GetCancellationTokenOnDialogUnload() => _cancellationTokenSourceOnDialogUnload.Token;

    public void SetDialogArgs(IDialogArgs? dialogArgs) => CurrentArgs = dialogArgs;
    public void SetDialogFrame(IDialogFrame dialogFrame) => CurrentFrame = dialogFrame;

    public virtual Task Download(CancellationToken cancellationToken) =>
        WithModels(static (model, token) => model.Download(token), cancellationToken);

    public virtual Task Load(CancellationToken cancellationToken) =>
        WithModels(static (model, token) => model.Load(token), cancellationToken);

    public virtual Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken)
    {
        AddViews(dialogBody.GetComponent<ViewRoot>()?.Views ?? []);
        if (CreatePresenter() is { } created) ActivatePresenter(created);
        return WithPresenters(static (presenter, token) => presenter.Prepare(token), cancellationToken);
    }

    public virtual Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        if (Buttons is [_, ..] buttons) dialogFrame.BotButtonSet!.SetBotButtonContents([.. buttons]);
        return WithPresenters(static (presenter, token) => presenter.Start(token), cancellationToken);
    }

    public virtual Task AfterDialogIn(CancellationToken cancellationToken) => Task.CompletedTask;

    public virtual async Task<IDialogResult> DialogMain(CancellationToken cancellationToken) =>
        Answer(await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken));

    /// <summary>The back key answers as the first button does.</summary>
    public virtual void SetBackKeyAction(CancellationToken cancellationToken) =>
        BackActionManager.SetBackKeyAction(() => CurrentFrame.BotButtonSet?.BotButton1?.Press(), cancellationToken);

    public virtual Task BeforeDialogOut(CancellationToken cancellationToken) => Task.CompletedTask;

    public virtual Task AfterDialogOut(CancellationToken cancellationToken) =>
        WithPresenters(static (presenter, token) => presenter.Leave(token), cancellationToken);

    /// <summary>Runs to its end also when a model fails, so that no presenter's task stays behind.</summary>
    public virtual async Task Unload(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        try
        {
            await WithModels(static (model, token) => model.Unload(token), cancellationToken);
        }
        finally
        {
            _cancellationTokenSourceOnDialogUnload.Cancel();
            _cancellationTokenSourceOnDialogUnload.Dispose();
        }
    }

    sealed record ButtonAnswer(int ButtonIndex) : IDialogButtonResult;
}

public abstract class DialogFacilitatorBase<TArgs> : DialogFacilitatorBase where TArgs : IDialogArgs
{
    /// <summary>Known from the download on, not yet in the constructor.</summary>
    protected TArgs Args => (TArgs)CurrentArgs!;
}
