namespace Pelso.Scene.Gasha;

/// <summary>Lets one flow of a screen run at a time, whichever of its buttons starts it.</summary>
public sealed class TapGuard
{
    bool _isButtonTap;

    /// <summary>Every press of the back key from now on, unless a dialog takes it.</summary>
    public static void OnBackKey(Action act, CancellationToken token) => BackActionManager.SetBackKeyAction(() =>
    {
        OnBackKey(act, token);
        act();
    }, token);

    /// <summary>Sounds and starts the flow, unless another one runs or the scene is being left.</summary>
    public void Start(Func<Task> flow, DialogButtonSEType sound = DialogButtonSEType.Tap)
    {
        if (_isButtonTap || SceneManager.IsMoving) return;
        SoundManager.PlaySe(sound);
        Run(flow).Forget("button");
    }

    public void Start(Action action, DialogButtonSEType sound = DialogButtonSEType.Tap) => Start(() =>
    {
        action();
        return Task.CompletedTask;
    }, sound);

    /// <summary>Ignores every tap until the flow has ended, well or badly.</summary>
    public async Task Run(Func<Task> flow)
    {
        _isButtonTap = true;
        try { await flow(); }
        finally { _isButtonTap = false; }
    }
}
