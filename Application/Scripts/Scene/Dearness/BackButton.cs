namespace Pelso.Scene.Dearness;

static class BackButton
{
    /// <summary>Takes the header's back button until its next press.</summary>
    public static Task Pressed(CancellationToken token)
    {
        var pressed = new TaskCompletionSource();
        BackActionManager.SetBackButtonAction(() => pressed.TrySetResult());
        return pressed.Task.WaitAsync(token);
    }
}
