/*
 * Plays a button's animations and lets one press through per entrance. The canvas group's
 * BlocksRaycasts doubles as the armed flag: In sets it and every other state clears it. Real taps
 * and ManualClickAction both end in ButtonClick, which checks that flag first.
 */
using Pelso.Engine.Animation;
using static Pelso.Scene.ResearchBattle.ResearchBattleDefine;
using static Pelso.Utility.PelsoAnimatorUtility;

namespace Pelso.Scene.ResearchBattle;

/// <summary>Reports one press each time it has come in.</summary>
public sealed class ResearchBattleQuarvelButton : Component
{
    [Field] QuarvelDisplayType _displayType;
    [Field] OskorButton _button = null!;
    [Field] Animator _animator = null!;
    [Field(Optional = true)] Animator? _buttonAnimator;
    [Field] CanvasGroup _canvasGroup = null!;

    public QuarvelDisplayType DisplayType => _displayType;
    public Action<QuarvelDisplayType>? ActionButtonClick { get; set; }

    public void PlayAnimation(CommonAnimation state)
    {
        // ResearchBattleQuarvelView also calls this from a token callback, which can come after
        // the button is destroyed.
        if (IsDestroyed) return;
        _animator.Play(state.ToString());
        RaycastEnable(state == CommonAnimation.In);
    }

    public void ManualClickAction()
    {
        _buttonAnimator?.Play("Pressed");
        ButtonClick();
    }

    protected override void OnCreated()
    {
        RaycastEnable(false);
        _button.Clicked += ButtonClick;
    }

    void RaycastEnable(bool isEnabled) => _canvasGroup.BlocksRaycasts = isEnabled;

    void ButtonClick()
    {
        if (!_canvasGroup.BlocksRaycasts) return;
        // Out clears the flag before the handler runs, so a press made meanwhile stops at the
        // check above.
        PlayAnimation(CommonAnimation.Out);
        ActionButtonClick?.Invoke(_displayType);
    }
}
