using System.Numerics;

namespace Pelso.Scene.Adv;

/// <summary>A glow that stays with a character.</summary>
public abstract class AdvAuraBase : AdvItemBase
{
    [Field] protected AdvParticleSystem _aura = null!;

    Transform? _followTarget;
    Vector3 _pos;

    /// <summary>How far beside its character it stays.</summary>
    public void Init(float x, float y) => _pos = new(x, y, 0);

    public void SetFollowTransform(Transform target)
    {
        _followTarget = target;
        Follow();
    }

    public void FollowTransformOff() => _followTarget = null;

    public void SetPrewarm(bool prewarm) => _aura.Prewarm(prewarm);

    /// <param name="seconds">for which it seems to have been there</param>
    public void Sumilate(float seconds) => _aura.Simulate(seconds);

    public void AuraPlay() => _aura.Play();

    /// <summary>Lets no more out.</summary>
    public void AuraStop(Action? finishCallback = null) => _aura.Stop(finishCallback);

    public void AuraStopAndEffectClear() => _aura.StopAndEffectClear();

    protected override void OnLateUpdate() => Follow();

    void Follow()
    {
        if (_followTarget != null) SetPosition(_followTarget.LocalPosition + _pos);
    }
}

public sealed class AdvAura : AdvAuraBase
{
    public SKColor ParticleColor { get; private set; } = SKColors.White;

    public void SetParticleColor(SKColor color) => _aura.ColorChange(ParticleColor = color);
}

public sealed class AdvChaosAura : AdvAuraBase;
