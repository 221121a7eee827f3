namespace Pelso.Scene.Adv;

/// <summary>The menu of a story.</summary>
public sealed class AdvCtrlMenu : AdvMenuBase
{
    [Field] AdvButton _menuBtnAuto = null!, _menuBtnContinuousPlay = null!;
    [Field] OskorButton _menuBtnSkip = null!, _menuBtnLog = null!;

    public OskorButton AutoBtn => _menuBtnAuto.Button;
    public OskorButton ContinuousPlayBtn => _menuBtnContinuousPlay.Button;
    public OskorButton SkipBtn => _menuBtnSkip;
    public OskorButton LogBtn => _menuBtnLog;

    public override void Initialize(Action<bool> screenTap)
    {
        base.Initialize(screenTap);
        RaycastTargetBtnLog(false);
    }

    public void RaycastTargetBtnLog(bool takesTaps) => _menuBtnLog.Interactable = takesTaps;

    public void ChangeColorBtnAuto(bool isActive) => _menuBtnAuto.ChangeColor(isActive);

    public void ChangeColorBtnContinuousPlay(bool isActive) => _menuBtnContinuousPlay.ChangeColor(isActive);

    /// <summary>Moves an inner part, so that neither the script nor the player brings it back before auto mode ends.</summary>
    public void AdvAutoViewMode() => menuCtrl.Transform.LocalPosition = Away;

    public void ResetMenuView() => menuCtrl.Transform.LocalPosition = default;
}
