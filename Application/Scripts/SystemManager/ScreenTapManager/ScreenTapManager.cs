namespace Pelso.SystemManager;

/// <summary>Lets touches through only while nobody holds the gate closed.</summary>
public sealed class ScreenTapManager : SystemManagerBase<ScreenTapManager>
{
    IScreenTapController _screenTapController = null!;
    int _disableCount;
    /// <summary>So many of the holds do not count at present.</summary>
    int _suspendedCount;

    /// <summary>The gate starts closed; the boot's last step opens it.</summary>
    public Task Initialize(IRequiredPrefab requiredPrefab)
    {
        _screenTapController = requiredPrefab.ScreenTapController;
        _disableCount = 0;
        SetReady(true);
        DisableTap();
        return Task.CompletedTask;
    }

    public static bool IsEnabledTap => IsReady && Manager._disableCount <= Manager._suspendedCount;

    public static bool IsButtonOverride
    {
        get => IsReady && Manager._screenTapController.IsButtonOverride;
        set => Manager._screenTapController.IsButtonOverride = value;
    }

    public static void DisableTap()
    {
        Manager._disableCount++;
        Manager._screenTapController.DisableTap();
    }

    public static void EnableTap()
    {
        Manager._disableCount = Math.Max(Manager._disableCount - 1, 0);
        Manager.Suspend(Manager._suspendedCount);
    }

    /// <summary>Opens the gate and forgets everyone who holds it.</summary>
    public static void EnableTapForce()
    {
        Manager._disableCount = 0;
        Manager.Suspend(0);
    }

    /// <summary>Closes the gate until the result is disposed, however the work in between ends.</summary>
    public static IDisposable HoldTap() => new TapHold();

    /// <summary>Opens the gate in the middle of work that holds it; when the result is disposed, those holds count again.</summary>
    public static IDisposable SuspendHolds()
    {
        var manager = Manager;
        var before = manager._suspendedCount;
        manager.Suspend(manager._disableCount);
        return Disposable.Create(() =>
        {
            if (ReferenceEquals(Instance, manager)) manager.Suspend(Math.Min(before, manager._suspendedCount));
        });
    }

    public static void AddOverrideButton(OskorButton[] buttons) => Manager._screenTapController.AddOverrideButton(buttons);
    public static void AddOverrideButton(List<OskorButton> buttons) => Manager._screenTapController.AddOverrideButton(buttons);
    public static void ClearOverrideButtons() => Manager._screenTapController.ClearOverrideButtons();
    public static void OverrideReset() => Manager._screenTapController.OverrideReset();

    void Suspend(int holds)
    {
        _suspendedCount = Math.Min(holds, _disableCount);
        if (_disableCount > _suspendedCount) _screenTapController.DisableTap();
        else _screenTapController.EnableTap();
    }

    sealed class TapHold : IDisposable
    {
        readonly ScreenTapManager _manager = Manager;
        bool _isOver;

        public TapHold() => DisableTap();

        public void Dispose()
        {
            if (_isOver) return;
            _isOver = true;
            // A reboot in between has made another gate, which owes nothing to this hold.
            if (ReferenceEquals(Instance, _manager)) EnableTap();
        }
    }
}
