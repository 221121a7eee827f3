using System.Numerics;

namespace Pelso.Engine.Animation;

/// <summary>Moves a value by itself, beside any animator. A cancelled tween leaves the value where it stands.</summary>
public static class Tween
{
    public static Task Run(float from, float to, float seconds, Ease ease, Action<float> write, CancellationToken token = default) =>
        Play(new(new(from), new(to), seconds, ease), value => write(value.X), token);

    /// <summary>Writes the first value at once and the last one before it completes.</summary>
    /// <param name="unscaled">runs by the clock on the wall</param>
    public static Task Play(Curve curve, Action<Vector4> write, CancellationToken token = default, bool unscaled = false)
    {
        if (token.IsCancellationRequested) return Task.FromCanceled(token);
        var start = Now(unscaled);
        write(curve.At(0));
        if (curve.Length <= 0) return Task.CompletedTask;
        var source = new TaskCompletionSource();
        Frames.Each(FramePhase.Animate, () =>
        {
            if (token.IsCancellationRequested)
            {
                source.TrySetCanceled(token);
                return false;
            }
            var time = Now(unscaled) - start;
            try { write(curve.At(time)); }
            catch (Exception fault)
            {
                source.TrySetException(fault);
                return false;
            }
            if (time < curve.Length) return true;
            source.TrySetResult();
            return false;
        });
        return source.Task;
    }

    static double Now(bool unscaled) => unscaled ? Clock.UnscaledTime : Clock.Time;
}
