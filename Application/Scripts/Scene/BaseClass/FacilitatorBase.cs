/*
 * Keeps the parts of a screen in three holders and runs a lifecycle step across all models or all
 * active presenters. Subclasses fill the holders first, then call WithModels or WithPresenters for
 * each step. Both end in Together, whose task completes when every started step has.
 */
namespace Pelso.Scene;

/// <summary>Owns the models, views and presenters of a scene, a dialog or the header.</summary>
public abstract class FacilitatorBase
{
    protected ModelHolder ModelHolder { get; } = new();
    protected ViewHolder ViewHolder { get; } = new();
    protected PresenterHolder PresenterHolder { get; } = new();

    public void ActivatePresenter(PresenterBase presenter) => PresenterHolder.Activate(presenter);
    public void DeactivatePresenter(PresenterBase presenter) => PresenterHolder.Deactivate(presenter);

    protected void AddModels(params ModelBase[] models) => ModelHolder.AddModels(models);
    protected TModel? GetModel<TModel>() where TModel : ModelBase => ModelHolder.GetModel<TModel>();
    protected bool TrySetModel<TModel>(ref TModel model) where TModel : ModelBase => ModelHolder.TrySetModel(ref model);
    protected void AddViews(params ViewBase[] views) => ViewHolder.AddViews(views);
    protected TView? GetView<TView>() where TView : ViewBase => ViewHolder.GetView<TView>();
    protected bool TrySetView<TView>(ref TView view) where TView : ViewBase => ViewHolder.TrySetView(ref view);

    /// <summary>Starts a step on every model before the first one is awaited, so that their loads overlap.</summary>
    protected Task WithModels(Func<ModelBase, CancellationToken, Task> step, CancellationToken cancellationToken) =>
        Together(ModelHolder.Models, step, cancellationToken);

    /// <summary>
    /// Deactivated presenters are passed over, so a presenter takes part only in steps that begin
    /// while it is active.
    /// </summary>
    protected Task WithPresenters(Func<PresenterBase, CancellationToken, Task> step, CancellationToken cancellationToken) =>
        Together(PresenterHolder.ActivePresenterList, step, cancellationToken);

    /// <summary>
    /// With a token already cancelled no step starts. Otherwise the roles are copied first, so a
    /// step may activate or deactivate a presenter without upsetting the loop. The steps start in
    /// list order, and one failed task does not cut short the wait for the others.
    /// </summary>
    static Task Together<TRole>(IReadOnlyList<TRole> roles, Func<TRole, CancellationToken, Task> step, CancellationToken cancellationToken) =>
        cancellationToken.IsCancellationRequested
            ? Task.FromCanceled(cancellationToken)
            : Task.WhenAll(roles.ToArray().Select(role => step(role, cancellationToken)).ToArray());
}
