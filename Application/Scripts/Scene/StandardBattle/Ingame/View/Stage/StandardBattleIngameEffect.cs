using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A lettering that plays once. Its motion says when the heroes move, and how much of the scenery is seen meanwhile.</summary>
public sealed class StandardBattleIngameEffect : StandardBattleIngameAnimationBase
{
    Action? _trigger;
    Action<float>? _scenery;

    public float Scenery
    {
        get;
        set => _scenery?.Invoke(field = value);
    }

    public Task TaskPlayEffect(Action trigger, Action<float> scenery, CancellationToken token)
    {
        (_trigger, _scenery) = (trigger, scenery);
        return TaskPlay(PlayKey.InOut, token);
    }

    public void Trigger() => _trigger?.Invoke();
}
