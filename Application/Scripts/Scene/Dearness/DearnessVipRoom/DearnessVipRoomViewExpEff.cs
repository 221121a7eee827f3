using Pelso.Engine.Animation;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>The hearts and sparks that fly from a gift.</summary>
public sealed class DearnessVipRoomViewExpEff : Component
{
    [Field] Particles[] _particles = null!;

    public void Play() => Array.ForEach(_particles, static particles => particles.Play());
    public void Stop() => Array.ForEach(_particles, static particles => particles.Stop());
}
