namespace Pelso.Scene;

/// <summary>The steps of one opening, as they run when a dialog adds nothing of its own.</summary>
public abstract class DialogFacilitatorBase : FacilitatorBase, IDialogFacilitator
{
    readonly CancellationTokenSource _cancellationTokenSourceOnDialogUnload = new();

    protected IDialogArgs? CurrentArgs { get; private set; }
    protected IDialogFrame CurrentFrame { get; private set; } = null!;

    protected CancellationToken GetCancellationTokenOnDialogUnload() => _cancellationTokenSourceOnDialogUnload.Token;

    public void SetDialogArgs(IDialogArgs? dialogArgs) => CurrentArgs = dialogArgs;
    public void SetDialogFrame(IDialogFrame dialogFrame) => CurrentFrame = dialogFrame;

    public virtual Task Download(CancellationToken cancellationToken) =>
        WithModels(static (model, token) => model.Download(token), cancellationToken);

    public virtual Task Load(CancellationToken cancellationToken) =>
        WithModels(static (model, token) => model.Load(token), cancellationToken);

    public virtual Task OnCreate(SceneObject dialogBody, CancellationToken cancellationToken) =>
        WithPresenters(static (presenter, token) => presenter.Prepare(token), cancellationToken);

    public virtual Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken) =>
        WithPresenters(static (presenter, token) => presenter.Start(token), cancellationToken);

    public virtual Task AfterDialogIn(CancellationToken cancellationToken) => Task.CompletedTask;

    public abstract Task<IDialogResult> DialogMain(CancellationToken cancellationToken);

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
}
