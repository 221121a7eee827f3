using OskorUI;

namespace Pelso.SystemManager;

/// <summary>Lets touches through only while nobody holds the gate closed.</summary>
public sealed class ScreenTapManager : SystemManagerBase<ScreenTapManager>
{
    IScreenTapController _screenTapController = null!;
    int _disableCount;

    /// <summary>The gate starts closed; the boot's last step opens it.</summary>
    public Task Initialize(IRequiredPrefab requiredPrefab)
    {
        _screenTapController = requiredPrefab.ScreenTapController;
        _disableCount = 0;
        SetReady(true);
        DisableTap();
        return Task.CompletedTask;
    }

    public static bool IsEnabledTap => IsReady && Manager._disableCount == 0;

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
        if (--Manager._disableCount < 1) EnableTapForce();
    }

    /// <summary>Opens the gate and forgets everyone who holds it.</summary>
    public static void EnableTapForce()
    {
        Manager._screenTapController.EnableTap();
        Manager._disableCount = 0;
    }

    /// <summary>Closes the gate until the result is disposed, however the work in between ends.</summary>
    public static IDisposable HoldTap() => new TapHold();

    public static void AddOverrideButton(OskorButton[] buttons) => Manager._screenTapController.AddOverrideButton(buttons);
    public static void AddOverrideButton(List<OskorButton> buttons) => Manager._screenTapController.AddOverrideButton(buttons);
    public static void ClearOverrideButtons() => Manager._screenTapController.ClearOverrideButtons();
    public static void OverrideReset() => Manager._screenTapController.OverrideReset();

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
