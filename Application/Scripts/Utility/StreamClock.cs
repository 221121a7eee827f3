/*
 * Installs, when the module is initialized, default frame and time providers for streams, both
 * driven by Clock and Frames. Streams that wait for frames register with GameFrames; those that
 * wait for time get a FrameTimer from GameTime, which compares Clock.UnscaledTime in the update
 * phase. A timer therefore rings on a frame, not between two.
 */
using System.Runtime.CompilerServices;

namespace Pelso.Utility;

/// <summary>Feeds streams from the frame loop: their frames are the game's, and so is their time.</summary>
static class StreamClock
{
#pragma warning disable CA2255 // No stream may be made before this, whoever starts the game.
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Install()
    {
        ObservableSystem.DefaultFrameProvider = new GameFrames();
        ObservableSystem.DefaultTimeProvider = new GameTime();
        ObservableSystem.RegisterUnhandledExceptionHandler(static fault =>
        {
            if (fault is not OperationCanceledException) Log.Error("stream", fault);
        });
    }

    sealed class GameFrames : FrameProvider
    {
        public override long GetFrameCount() => Clock.Frame;
        public override void Register(IFrameRunnerWorkItem callback) => Frames.Each(FramePhase.Update, () => callback.MoveNext(Clock.Frame));
    }

    sealed class GameTime : TimeProvider
    {
        public override long TimestampFrequency => TimeSpan.TicksPerSecond;
        /// <summary>
        /// Seconds become ticks to match the frequency above: 1.5 gives 15,000,000.
        /// </summary>
        public override long GetTimestamp() => (long)(Clock.UnscaledTime * TimeSpan.TicksPerSecond);
        public override DateTimeOffset GetUtcNow() => Clock.Calendar.GetUtcNow();

        public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
        {
            var timer = new FrameTimer(() => callback(state));
            timer.Change(dueTime, period);
            return timer;
        }
    }

    sealed class FrameTimer(Action ring) : ITimer
    {
        int _setting;

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            // Each watcher keeps the number it began with; a later Change or Dispose raises
            // _setting, and the older watcher ends at its next look.
            var (setting, due) = (++_setting, Clock.UnscaledTime + dueTime.TotalSeconds);
            if (dueTime != Timeout.InfiniteTimeSpan) Frames.Each(FramePhase.Update, Watch);
            return true;

            bool Watch()
            {
                if (setting != _setting) return false;
                if (Clock.UnscaledTime < due) return true;
                // Counts on from the due time, not from now: due at 1.0 with a period of 0.5 and
                // rung at 1.02, it is due again at 1.5.
                due += period.TotalSeconds;
                ring();
                return period > TimeSpan.Zero;
            }
        }

        public void Dispose() => _setting++;

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
