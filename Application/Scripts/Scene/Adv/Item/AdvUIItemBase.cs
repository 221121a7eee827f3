using System.Numerics;

namespace Pelso.Scene.Adv;

/// <summary>A part of the interface. The player may hide it and so may the script; neither undoes the other.</summary>
public abstract class AdvUIItemBase : AdvItemBase
{
    [Flags]
    public enum OrderFlagType { None = 0, FullScreen = 1, Command = 2 }

    /// <summary>Out of sight and of reach.</summary>
    protected static readonly Vector3 Away = new(0, 3000, 0);

    OrderFlagType orderFlag;

    protected bool IsHiddenByPlayer => orderFlag.HasFlag(OrderFlagType.FullScreen);
    protected bool IsHiddenByCommand => orderFlag.HasFlag(OrderFlagType.Command);

    public void OrderFlagOn(OrderFlagType flags) => orderFlag |= flags;

    public void OrderFlagOff(OrderFlagType flags) => orderFlag &= ~flags;

    public void UIOn() => Object.SetActive(true);

    public void UIOff() => Object.SetActive(false);

    public override void In(Action? finishCallback = null, Action? updateCallback = null) => Order("In", true, finishCallback, updateCallback);

    public override void On(Action? finishCallback = null, Action? updateCallback = null) => Order("On", true, finishCallback, updateCallback);

    public override void Out(Action? finishCallback = null, Action? updateCallback = null) => Order("Out", false, () =>
    {
        if (IsHiddenByCommand) Place(false);
        finishCallback?.Invoke();
    }, updateCallback);

    public override void Off(Action? finishCallback = null, Action? updateCallback = null)
    {
        OrderFlagOn(OrderFlagType.Command);
        Stop();
        Play("Off", finishCallback, updateCallback);
        Place(false);
    }

    public override void AdvEndProcess() { }

    public void ToggleFullScreen(bool isFullScreen, Action? finishCallBack = null)
    {
        if (isFullScreen) OrderFlagOn(OrderFlagType.FullScreen);
        else OrderFlagOff(OrderFlagType.FullScreen);
        // A command that waits for the motion must not lose its end.
        advAnimator?.Finish();
        if (IsHiddenByCommand) finishCallBack?.Invoke();
        else
        {
            Place(!isFullScreen);
            Play(isFullScreen ? "Off" : "On", finishCallBack);
        }
    }

    // Hidden, it stays awake: a line that is fed behind the hidden interface has to come to its end.
    void Place(bool isShown) => Transform.LocalPosition = isShown ? default : Away;

    void Order(string state, bool isShown, Action? finishCallback, Action? updateCallback)
    {
        if (isShown) OrderFlagOff(OrderFlagType.Command);
        else OrderFlagOn(OrderFlagType.Command);
        if (IsHiddenByPlayer) finishCallback?.Invoke();
        else
        {
            if (isShown) Place(true);
            Play(state, finishCallback, updateCallback);
        }
    }
}
