namespace Pelso.Scene;

/// <summary>Joins models to views.</summary>
public abstract class PresenterBase(CancellationToken cancellationTokenOnSceneUnload)
{
    protected PresenterBase(Roles roles) : this(roles.Token) => Roles = roles;

    /// <summary>For what is looked up while the screen runs; a field takes its model or view from the constructor's argument.</summary>
    protected Roles Roles { get; } = new(new(), new(), cancellationTokenOnSceneUnload);

    protected CancellationToken CancellationTokenOnSceneUnload { get; } = cancellationTokenOnSceneUnload;

    /// <summary>Ends with the screen.</summary>
    protected CancellationToken Token => CancellationTokenOnSceneUnload;

    protected CancellationToken GetCancellationTokenOnSceneUnload() => CancellationTokenOnSceneUnload;

    public virtual Task Prepare(CancellationToken cancellationToken) => Task.CompletedTask;
    public virtual Task Start(CancellationToken cancellationToken) => Task.CompletedTask;
    public virtual Task Leave(CancellationToken cancellationToken) => Task.CompletedTask;

    /// <summary>Each tap sounds and starts the flow, unless the last one is still running.</summary>
    protected void Bind(Observable<Unit> taps, Func<Task> flow, DialogButtonSEType sound = DialogButtonSEType.Tap) => taps.Bind(flow, Token, sound);

    protected void Bind(Observable<Unit> taps, Action action, DialogButtonSEType sound = DialogButtonSEType.Tap) => taps.Bind(action, Token, sound);

    protected void Watch<T>(Observable<T> changes, Action<T> action) => changes.Subscribe(action).RegisterTo(Token);
}
