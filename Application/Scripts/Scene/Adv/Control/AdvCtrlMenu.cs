/*
 * Adds auto, skip, log and continuous-play buttons to the folding menu, and can move the menu's
 * inner part away and back. Taps and colours pass straight to the buttons, so the caller decides
 * what they mean. Initialize has to run before ResetMenuView, because it records the position that
 * the reset restores.
 */
using System.Numerics;

namespace Pelso.Scene.Adv;

/// <summary>The menu of a story.</summary>
public sealed class AdvCtrlMenu : AdvMenuBase
{
    [Field] AdvButton _menuBtnAuto = null!, _menuBtnSkip = null!, _menuBtnLog = null!, _menuBtnContinuousPlay = null!;
    Vector3 _basePos;

    public override void Initialize(Action<bool> screenTap)
    {
        base.Initialize(screenTap);
        // Read while the menu is in its place; read after AdvAutoViewMode, it would make
        // ResetMenuView leave the menu away.
        _basePos = _menuCtrl.Transform.LocalPosition;
        RaycastTargetBtnLog(false);
    }

    public void RaycastTargetBtnLog(bool takesTaps) => _menuBtnLog.RaycastTarget(takesTaps);

    public void AddListenerBtnAuto(Action tap) => _menuBtnAuto.AddListener(tap);

    public void AddListenerBtnSkip(Action tap) => _menuBtnSkip.AddListener(tap);

    public void AddListenerBtnLog(Action tap) => _menuBtnLog.AddListener(tap);

    public void AddListenerContinuousPlay(Action tap) => _menuBtnContinuousPlay.AddListener(tap);

    public void ChangeColorBtnAuto(bool isActive) => _menuBtnAuto.ChangeIconColor(isActive);

    public void ChangeColorBtnSkip(bool isActive) => _menuBtnSkip.ChangeIconColor(isActive);

    public void ChangeColorBtnContinuousPlay(bool isActive) => _menuBtnContinuousPlay.ChangeIconColor(isActive);

    /// <summary>Moves an inner part, so that neither the script nor the player brings it back before auto mode ends.</summary>
    public void AdvAutoViewMode() => _menuCtrl.Transform.LocalPosition = Away;

    public void ResetMenuView() => _menuCtrl.Transform.LocalPosition = _basePos;
}
