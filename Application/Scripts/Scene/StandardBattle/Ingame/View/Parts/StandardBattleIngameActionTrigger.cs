namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Hands an event of the motion beside it to a view further up.</summary>
public sealed class StandardBattleIngameActionTrigger : Component
{
    public Action? ActionTrigger { get; set; }

    public void Trigger() => ActionTrigger?.Invoke();
}
