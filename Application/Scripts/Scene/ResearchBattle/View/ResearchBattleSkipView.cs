using Pelso.Engine.Animation;
using Pelso.Engine.Templates;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The button that ends the staged fight.</summary>
public sealed class ResearchBattleSkipView : ViewBase
{
    [Field] Animator animator = null!;
    [Field] OskorButton buttonSkip = null!;

    public Action? ActionSkip { get; set; }

    public Task TaskPlayOnOff(bool isOn)
    {
        animator.Object.SetActive(true);
        return isOn ? animator.On() : animator.Off();
    }

    protected override void OnCreated() => buttonSkip.Clicked += () => ActionSkip?.Invoke();
}
