using Pelso.Engine.Animation;

namespace Pelso.Scene.Adv;

/// <summary>
/// Plays a state and tells when it has ended. A state that cannot be played, or is cut short by hiding, has ended too: a script waits for it.
/// </summary>
public sealed class AdvAnimator : Component
{
    public enum AnimeStatus { None = 0, Playing = 1, Stop = 2 }

    [Field] Animator _animator = null!;
    Action? _finishCallback, _updateCallback;
    string _stateName = "";
    int _loopCount;
    bool _isWatched;

    public Animator Animator => _animator;

    /// <param name="loopCount">after so many rounds a looping state has ended; 0: never</param>
    public void Play(string stateName, Action? finishCallback = null, Action? updateCallback = null, int loopCount = 0) =>
        Play(stateName, 0, finishCallback, updateCallback, loopCount);

    /// <summary>Refused while somebody waits for another state.</summary>
    public void Play(string stateName, float normalizedTime, Action? finishCallback = null, Action? updateCallback = null, int loopCount = 0)
    {
        if (!_animator.Object.IsActive || _finishCallback != null)
        {
            finishCallback?.Invoke();
            return;
        }
        (_stateName, _loopCount, _isWatched) = (stateName, loopCount, true);
        _animator.SetLayerWeight(0, 1);
        _animator.Play(stateName, 0, normalizedTime);
        _animator.Update(0);
        (_finishCallback, _updateCallback) = (finishCallback, updateCallback);
        updateCallback?.Invoke();
    }

    public AnimeStatus IsPlaying()
    {
        var state = _animator.GetState();
        if (!_animator.Object.IsActive || state.Name != _stateName) return AnimeStatus.None;
        if (state.Loop && _loopCount < 1) return AnimeStatus.Playing;
        return state.Time >= (state.Loop ? _loopCount : 1) ? AnimeStatus.Stop : AnimeStatus.Playing;
    }

    /// <summary>Leaves the object as it stands and calls nobody back.</summary>
    public void Stop()
    {
        if (IsPlaying() == AnimeStatus.Playing) _animator.SetLayerWeight(0, 0);
        (_finishCallback, _updateCallback, _isWatched) = (null, null, false);
    }

    /// <summary>Tells whoever waits that the state has ended.</summary>
    public void Finish()
    {
        var finish = _finishCallback;
        (_finishCallback, _updateCallback, _isWatched) = (null, null, false);
        finish?.Invoke();
    }

    protected override void OnLateUpdate()
    {
        if (!_isWatched) return;
        if (IsPlaying() == AnimeStatus.Playing) _updateCallback?.Invoke();
        else Finish();
    }

    protected override void OnDisabled()
    {
        if (!Object.IsDestroyed) Finish();
    }
}
