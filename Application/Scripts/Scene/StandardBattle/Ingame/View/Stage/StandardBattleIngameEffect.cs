using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A lettering that plays once. Its motion says when the fighters move, and how much of the scenery is seen meanwhile.</summary>
public abstract class StandardBattleIngameEffect : StandardBattleIngameMainAnimationBase, IStandardBattleIngameViewInitialize, IStandardBattleIngameSkip
{
    [Field] StandardBattleIngameActionTrigger _actionTrigger = null!;

    public Action<float>? ActionSetAplha { get; set; }

    /// <summary>Set by the motion.</summary>
    public float Scenery
    {
        get;
        set => ActionSetAplha?.Invoke(field = value);
    }

    public Task TaskInitialize(CancellationToken token)
    {
        _actionTrigger.ActionTrigger = ActionEventTrigger;
        return Task.CompletedTask;
    }

    public Task TaskPlayEffect(CancellationToken token) => TaskPlay(PlayKey.InOut, token);
    public void StangingSkip(bool isFinish) => Hide();

    protected abstract void ActionEventTrigger();
}
