using Pelso.SystemManager;

namespace Pelso.Scene.Title;

/// <summary>Keeps the screen from taking taps while a sequence runs, except where the sequence itself waits for the player.</summary>
sealed class TapGate : IDisposable
{
    IDisposable _hold = ScreenTapManager.HoldTap();

    public async Task<T> Open<T>(Func<Task<T>> dialog)
    {
        _hold.Dispose();
        try { return await dialog(); }
        finally { _hold = ScreenTapManager.HoldTap(); }
    }

    public void Dispose() => _hold.Dispose();
}
