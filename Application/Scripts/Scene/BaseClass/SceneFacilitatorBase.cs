/*
 * Carries a scene through its life with default steps that a subclass may override. Download, Load
 * and Unload go to the models, while Start and End go to the presenters. Init stands between them:
 * it turns prefab models into views and then makes the presenters that use those views. One
 * cancellation source spans all of this, and its token is what Roles, the Live2D controller and
 * the presenters' longer work hold on to until Unload cancels it.
 */
using Pelso.Live2D;

namespace Pelso.Scene;

/// <summary>The steps of a scene's life, as they run when a screen adds nothing of its own.</summary>
public abstract class SceneFacilitatorBase : FacilitatorBase, ISceneFacilitator
{
    readonly CancellationTokenSource _cancellationTokenSourceOnSceneUnload = new();

    protected SceneFacilitatorBase(SceneObject sceneRoot, params ModelBase[] models)
    {
        AddModels(models);
        SceneRoot = sceneRoot;
        FadeController = sceneRoot.GetComponent<FadeController>();
    }

    protected SceneObject SceneRoot { get; }
    protected FadeController? FadeController { get; }
    protected Roles Roles => new(ModelHolder, ViewHolder, GetCancellationTokenOnSceneUnload());

    public virtual HeaderType HeaderType => HeaderType.None;
    public virtual string CurrentHeaderTitle => "";
    public virtual List<string> CurrentHeaderTicker { get; } = [];
    public virtual bool CanStay => true;

    public CancellationToken GetCancellationTokenOnSceneUnload() => _cancellationTokenSourceOnSceneUnload.Token;

    public virtual Task Download(CancellationToken cancellationToken) =>
        WithModels(static (model, token) => model.Download(token), cancellationToken);

    public virtual Task Load(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // Uses the scene's token and not the step's, because Unload undoes and releases the Live2D
        // side by this same token. It is set before the models begin to load.
        Live2dController.SetCurrentToken(GetCancellationTokenOnSceneUnload());
        return WithModels(static (model, token) => model.Load(token), cancellationToken);
    }

    /// <summary>Builds the screen of each <see cref="PrefabModel"/>, lets it wake, then makes and prepares the presenters.</summary>
    public virtual async Task Init(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var screens = ModelHolder.Models.OfType<PrefabModel>().ToList();
        foreach (var screen in screens) AddViews(screen.CreateViewRoot().Views);
        if (screens.Count > 0) await Frames.Next(cancellationToken);
        // All presenters are registered before the first one is prepared, since WithPresenters
        // starts only after this loop.
        foreach (var created in CreatePresenters()) ActivatePresenter(created);
        await WithPresenters(static (presenter, token) => presenter.Prepare(token), cancellationToken);
    }

    /// <summary>
    /// Init calls this once the views are registered, so an override can build presenters that take
    /// theirs through Roles.View, which throws for a view that is not there yet.
    /// </summary>
    protected virtual PresenterBase[] CreatePresenters() => [];

    public virtual Task FadeIn(CancellationToken cancellationToken) => Fade(cancellationToken).FadeIn(cancellationToken);

    public virtual Task Start(CancellationToken cancellationToken) =>
        WithPresenters(static (presenter, token) => presenter.Start(token), cancellationToken);

    public virtual Task BeforeSceneChange(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        return Task.CompletedTask;
    }

    public virtual Task End(CancellationToken cancellationToken) =>
        WithPresenters(static (presenter, token) => presenter.Leave(token), cancellationToken);

    public virtual Task FadeOut(CancellationToken cancellationToken) => Fade(cancellationToken).FadeOut(cancellationToken);

    /// <summary>Runs to its end also when a model fails, so that neither the screen nor its tasks stay behind.</summary>
    public virtual async Task Unload(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // A move that failed at the very end leaves an unloaded scene as the current one.
        if (SceneRoot.IsDestroyed) return;
        try
        {
            await WithModels(static (model, token) => model.Unload(token), cancellationToken);
        }
        finally
        {
            SceneRoot.Destroy();
            Live2dController.UndoCurrentToken(GetCancellationTokenOnSceneUnload());
            Live2dController.Release(GetCancellationTokenOnSceneUnload(), true);
            // Comes last, so that the two Live2D calls above still get a live token; work that
            // took the scene's token ends only here.
            _cancellationTokenSourceOnSceneUnload.Cancel();
        }
    }

    /// <summary>
    /// A fade is optional until a fade step runs: a root without a FadeController gets through the
    /// other steps, but FadeIn and FadeOut throw. They do so at the call itself, not through the
    /// returned task, as neither is async.
    /// </summary>
    FadeController Fade(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        return FadeController ?? throw new InvalidOperationException($"{SceneRoot.Name} has no fade");
    }
}
