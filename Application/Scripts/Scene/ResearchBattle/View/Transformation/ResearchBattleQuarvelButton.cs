using Pelso.Engine.Animation;
using Pelso.Engine.Templates;
using static Pelso.Scene.ResearchBattle.ResearchBattleDefine;

namespace Pelso.Scene.ResearchBattle;

/// <summary>Reports one press each time it has come in.</summary>
public sealed class ResearchBattleQuarvelButton : Component
{
    [Field] QuarvelDisplayType _displayType;
    [Field] OskorButton _button = null!;
    [Field] Animator _animator = null!;
    [Field] CanvasGroup _canvasGroup = null!;

    public QuarvelDisplayType DisplayType => _displayType;
    public Action<QuarvelDisplayType>? ActionButtonClick { get; set; }

    public void In(CancellationToken until)
    {
        Show(PelsoAnimatorUtility.CommonAnimation.In);
        until.Register(() =>
        {
            if (!IsDestroyed) Show(PelsoAnimatorUtility.CommonAnimation.Off);
        });
    }

    public void Out() => Show(PelsoAnimatorUtility.CommonAnimation.Out);

    public void ManualClickAction()
    {
        if (!_canvasGroup.BlocksRaycasts) return;
        Out();
        ActionButtonClick?.Invoke(_displayType);
    }

    protected override void OnCreated()
    {
        _canvasGroup.BlocksRaycasts = false;
        _button.Clicked += ManualClickAction;
    }

    void Show(PelsoAnimatorUtility.CommonAnimation state)
    {
        _animator.Play(state.ToString());
        _canvasGroup.BlocksRaycasts = state == PelsoAnimatorUtility.CommonAnimation.In;
    }
}
