/*
 * Plays one effect at the pointer for each press while the effects are enabled. Init activates
 * their objects; EnableEffect then lets OnUpdate react, beginning with the first effect.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using Pelso.Engine.Events;

namespace Pelso.SystemManager;

/// <summary>A burst of particles where a finger comes down; the effects take turns.</summary>
public sealed class TapEffectController : Component
{
    const int MaxTapEffect = 5;

    [Field(Optional = true)] Particles[] _tapEffects = [];
    [Field] Camera _targetCamera = null!;
    bool _isTapEffect;
    int _targetEffect;

    public void Init()
    {
        foreach (var effect in _tapEffects) effect.Object.SetActive(true);
    }

    public void EnableEffect()
    {
        _isTapEffect = true;
        _targetEffect = 0;
        StopAll();
    }

    public void DisableEffect()
    {
        _isTapEffect = false;
        StopAll();
    }

    protected override void OnUpdate()
    {
        // Only the lowest bit of the pressed buttons counts.
        if (!_isTapEffect || (Input.Current.ButtonsDown & 1) == 0) return;
        var effect = _tapEffects[_targetEffect];
        // The effect moves in X and Y but keeps its own depth.
        effect.Transform.Position = new(_targetCamera.ScreenToWorld(Input.Current.Mouse), effect.Transform.Position.Z);
        effect.Play();
        // Runs 0, 1, 2, 3, 4, then 0 again.
        _targetEffect = (_targetEffect + 1) % MaxTapEffect;
    }

    void StopAll()
    {
        foreach (var effect in _tapEffects) effect.Stop();
    }
}
