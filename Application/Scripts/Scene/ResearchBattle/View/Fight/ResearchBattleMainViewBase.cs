using Pelso.Engine.Animation;

namespace Pelso.Scene.ResearchBattle;

/// <summary>A moving part of the fight. It can pause until somebody else lets it go on.</summary>
public abstract class ResearchBattleMainViewBase : Component
{
    [Field(Optional = true)] Animator? animator;
    Action? actionWaitRelease;

    public void SetPlay(string key) => animator!.Play(key);
    public Task TaskPlay(CancellationToken token) => animator!.WaitCurrentAnimation(token);
    public void WaitRelease() => actionWaitRelease?.Invoke();

    protected sealed override void OnCreated() => SubAwake();

    protected virtual void SubAwake() => Object.SetActive(false);

    /// <param name="announce">is called once the pause is open, so that it may end it at once</param>
    protected async Task TaskPause(Action announce, CancellationToken token)
    {
        var isWaiting = true;
        actionWaitRelease = () => isWaiting = false;
        try
        {
            announce();
            await Frames.While(() => isWaiting, token);
        }
        finally { actionWaitRelease = null; }
    }
}
