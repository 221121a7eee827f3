/*
 * Hands the canvas group's alpha on to particles and switches their objects off at 0.
 */
using Pelso.Engine.Animation;

namespace Pelso.CommonComponent;

public sealed class CanvasAlphaMonitorParticle : CanvasAlphaMonitorBase
{
    [Field] Particles[] _particleSystems = null!;

    public override void SetAlpha(float alpha)
    {
        // First, because Fade reads the Alpha stored here.
        base.SetAlpha(alpha);
        foreach (var particles in _particleSystems)
        {
            Fade(particles);
            particles.Object.SetActive(alpha != 0);
        }
    }
}
