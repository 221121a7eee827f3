using System.Numerics;

namespace Pelso.Scene.Adv;

/// <summary>A glow that stays with a character.</summary>
public abstract class AdvAuraBase : AdvItemBase
{
    [Field] protected AdvParticleSystem aura = null!;

    Transform? _followTarget;

    public Vector2 Offset { get; set; }

    /// <param name="ahead">seconds for which it seems to have been there</param>
    public void AuraPlay(Transform followTarget, float ahead)
    {
        _followTarget = followTarget;
        Follow();
        SetActive(true);
        aura.Play(ahead);
    }

    /// <summary>Stays behind, and lets no more out.</summary>
    public void AuraStop(Action? finishCallback = null)
    {
        _followTarget = null;
        aura.Stop(finishCallback);
    }

    protected override void OnLateUpdate() => Follow();

    void Follow()
    {
        if (_followTarget != null) SetPosition(_followTarget.LocalPosition + new Vector3(Offset, 0));
    }
}

public sealed class AdvAura : AdvAuraBase
{
    public SKColor ParticleColor
    {
        get;
        set => aura.ColorChange(field = value);
    } = SKColors.White;
}

public sealed class AdvChaosAura : AdvAuraBase;
