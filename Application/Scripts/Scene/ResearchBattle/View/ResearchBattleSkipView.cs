/*
 * Passes the inner button's taps to its own ActionSkip, looked up at each tap, and ties the
 * button's animations to this view's Token.
 */
namespace Pelso.Scene.ResearchBattle;

/// <summary>Lets the player end the staged fight.</summary>
public sealed class ResearchBattleSkipView : CancellableView
{
    [Field] ResearchBattleSkipButtonView skipButtonView = null!;

    public Action? ActionSkip { get; set; }

    public Task TaskPlayOnOff(bool isOn) => skipButtonView.TaskPlayOnOff(isOn, Token);

    protected override void OnCreated() => skipButtonView.ActionSkip = () => ActionSkip?.Invoke();
}
