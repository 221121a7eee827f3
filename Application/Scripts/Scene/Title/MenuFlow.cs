namespace Pelso.Scene.Title;

/// <summary>What a menu's button sets going; the menu stays open beneath it.</summary>
static class MenuFlow
{
    public static void Bind(Observable<Unit> taps, Func<Task> flow, CancellationToken cancellationToken) =>
        taps.Subscribe(_ => Run(flow).Forget("menu")).RegisterTo(cancellationToken);

    static async Task Run(Func<Task> flow)
    {
        SoundManager.PlaySeTap();
        try { await flow(); }
        // The player has read of it and has chosen the title.
        catch (PelsoHttpRequestException) { }
    }
}
