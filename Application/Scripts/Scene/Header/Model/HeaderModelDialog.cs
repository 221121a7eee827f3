/*
 * Keeps one action each for the BP, RP and shop buttons, set through HeaderFacilitator and run by
 * the active layout's taps. A later action replaces the earlier one, and a tap without an action
 * does nothing.
 */
namespace Pelso.Scene.Header;

/// <summary>What the scenes want the plus buttons to do.</summary>
public sealed class HeaderModelDialog : ModelBase
{
    Action? _bpRecoveryAction, _rpRecoveryAction, _shopAction;

    public void SetBpRecoveryAction(Action action) => _bpRecoveryAction = action;
    public void SetRpRecoveryAction(Action action) => _rpRecoveryAction = action;
    public void SetShopAction(Action action) => _shopAction = action;

    /// <summary>The shop's action stays.</summary>
    public void ClearAllActions() => _bpRecoveryAction = _rpRecoveryAction = null;

    public void OnClickBpRecoveryButton() => _bpRecoveryAction?.Invoke();
    public void OnClickRpRecoveryButton() => _rpRecoveryAction?.Invoke();
    public void OnClickShopButton() => _shopAction?.Invoke();
}
