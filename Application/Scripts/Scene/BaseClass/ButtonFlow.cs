namespace Pelso.Scene;

/// <summary>What a button sets going, for as long as its screen lives.</summary>
public static class ButtonFlow
{
    /// <summary>Each tap sounds and starts the flow, unless the last one is still running.</summary>
    public static void Bind(this Observable<Unit> taps, Func<Task> flow, CancellationToken cancellationToken,
        DialogButtonSEType sound = DialogButtonSEType.Tap)
    {
        var running = Task.CompletedTask;
        taps.Where(_ => running.IsCompleted).Bind(() => (running = Run(flow)).Forget("button"), cancellationToken, sound);
    }

    public static void Bind(this Observable<Unit> taps, Action action, CancellationToken cancellationToken,
        DialogButtonSEType sound = DialogButtonSEType.Tap) =>
        taps.Subscribe(_ =>
        {
            SoundManager.PlaySe(sound);
            action();
        }).RegisterTo(cancellationToken);

    /// <summary>For a button that reports an action in place of a stream of taps.</summary>
    public static void Start(Func<Task> flow) => Run(flow).Forget("button");

    /// <summary>What fails before its first wait fails in the task too.</summary>
    static async Task Run(Func<Task> flow) => await flow();
}
