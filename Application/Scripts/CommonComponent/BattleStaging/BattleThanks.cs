/*
 * Sends lights from one point to several others, and is done when the last has burnt out. TaskFly
 * pairs places and lights by their order and starts each flight .07 s after the one before. Fly
 * moves its light along a bent path, then lets it swell and fade where it arrives; outside a
 * flight the light stays disabled.
 */
using System.Numerics;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>What a beaten enemy had kept shut flies out of it to the heroes, as light.</summary>
public sealed class BattleThanks : Component
{
    const double Seconds = .95, Apart = .07;
    const float Arrival = .78f, Height = 7, Length = 3.4f, Breadth = .62f, Bloom = 2.2f;
    const int OverFighters = 12;

    [Field] SpriteRenderer[] _lights = null!;

    /// <summary>
    /// Places beyond the number of lights get none.
    /// </summary>
    public Task TaskFly(Vector2 from, IReadOnlyList<Vector2> to, CancellationToken token) =>
        Task.WhenAll(to.Take(_lights.Length).Select((place, i) => Fly(_lights[i], from, place, Apart * i, token)));

    protected override void OnCreated()
    {
        foreach (var light in _lights) (light.SortingOrder, light.Enabled) = (OverFighters, false);
    }

    static async Task Fly(SpriteRenderer light, Vector2 from, Vector2 to, double delay, CancellationToken token)
    {
        try
        {
            await Frames.Delay(delay, token);
            light.Enabled = true;
            var bend = (from + to) / 2 + new Vector2(0, Height);
            await StagingMoves.Over(Seconds, share =>
            {
                var t = MathF.Min(1, share / Arrival);
                // Squared for a slow start: halfway to Arrival, t is only .25.
                t *= t;
                // The line from one to other touches the curve at t, so it also gives the light
                // its angle.
                var (one, other) = (Vector2.Lerp(from, bend, t), Vector2.Lerp(bend, to, t));
                var bloom = MathF.Max(0, share - Arrival) / (1 - Arrival);
                light.Transform.LocalPosition = new(Vector2.Lerp(one, other, t), 0);
                light.Transform.Angle = bloom > 0 ? 0 : MathF.Atan2(other.Y - one.Y, other.X - one.X) * 180 / MathF.PI;
                light.Transform.LocalScale = bloom > 0 ? new(Bloom * bloom, Bloom * bloom, 1) : new(Breadth + Length * t * (1 - t), Breadth, 1);
                light.Color = light.Color.WithAlpha((byte)(255 * (1 - bloom)));
            }, token);
        }
        finally { light.Enabled = false; }
    }
}
