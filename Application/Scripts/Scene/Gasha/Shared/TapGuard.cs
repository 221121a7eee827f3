namespace Pelso.Scene.Gasha;

/// <summary>Lets one flow of a screen run at a time, whichever of its buttons starts it.</summary>
public sealed class TapGuard(CancellationToken token)
{
    public bool IsLocked { get; set; }

    public void Bind(OskorButton button, Func<Task> flow, DialogButtonSEType sound = DialogButtonSEType.Tap) => Bind(button.OnClickAsObservable(), flow, sound);

    public void Bind(Observable<Unit> taps, Func<Task> flow, DialogButtonSEType sound = DialogButtonSEType.Tap) =>
        taps.Where(_ => !IsLocked && !SceneManager.IsMoving).Bind(() => Run(flow), token, sound);

    /// <summary>Every press of the back key from now on, unless a dialog takes it.</summary>
    public Observable<Unit> BackKey()
    {
        var presses = new Subject<Unit>();
        Arm();
        return presses;

        void Arm() => BackActionManager.SetBackKeyAction(() =>
        {
            Arm();
            presses.OnNext(default);
        }, token);
    }

    async Task Run(Func<Task> flow)
    {
        IsLocked = true;
        try { await flow(); }
        finally { IsLocked = false; }
    }
}
