/*
 * Moves, turns or scales its object, or feeds it a changing value, frame by frame. Init hands over
 * a tween and its callback; Play plans it from the present pose and registers a function that runs
 * in the update phase until the time is over. Each channel holds one tween in _running: a newer
 * one on the same channel takes its place, and the older function notices this and ends without a
 * callback. Stop and unreadable types go through ForceEndTween, which ends all channels.
 */
using System.Globalization;
using System.Numerics;
using Pelso.Engine.Animation;

namespace Pelso.Scene.Adv;

/// <summary>Plays a script's tweens on its object. A move, a turn and a change of size can run side by side.</summary>
public sealed class AdvTweenPlayer : Component
{
    public readonly record struct AfterTransform(Vector3 Position, Vector3 Angles, Vector3 Scale);

    enum Channel { Position, Angles, Scale, Value }

    readonly Dictionary<Channel, AdvTweenData> _running = [];
    AdvTweenData tweenData = null!;
    Action? callbackComplete;

    public bool IsPlaying => _running.Count > 0;

    /// <summary>The pose that the object has when all that runs has ended.</summary>
    public AfterTransform afterTransform { get; private set; }

    /// <summary>
    /// Replaces the callback as well, so an earlier one that is still waiting is dropped uncalled.
    /// </summary>
    public void Init(AdvTweenData data, Action? complete) => (tweenData, callbackComplete) = (data, complete);

    public void Play()
    {
        var data = tweenData;
        if (data.Type is TweenType.Stop or TweenType.Max)
        {
            ForceEndTween();
            return;
        }
        // Read from the object only while nothing runs. Otherwise the ends already planned are
        // kept: with a move to x=100 under way, a new scale tween leaves that 100 in Position.
        if (!IsPlaying) afterTransform = new(Transform.LocalPosition, Transform.LocalAngles, Transform.LocalScale);
        var channel = ChannelOf(data.Type);
        var (valueAt, end, distance) = Plan(data, Read(channel));
        afterTransform = channel switch
        {
            Channel.Position => afterTransform with { Position = end },
            Channel.Angles => afterTransform with { Angles = end },
            Channel.Scale => afterTransform with { Scale = end },
            _ => afterTransform,
        };
        // A positive speed wins over time: 100 units at speed 50 take 2 seconds. Without either it
        // is 1 second.
        var seconds = data.Number("speed") is > 0 and var speed ? distance / speed : data.Number("time") ?? 1;
        var begin = Clock.Time + (data.Number("delay") ?? 0);
        _running[channel] = data;
        // Written at once, even before a delay, so that a From tween does not first show the
        // object at its final place.
        Write(channel, data, valueAt(0));
        // Not in the update of this component: a story waits for the end also while the object is hidden.
        Frames.Each(FramePhase.Update, () =>
        {
            if (Object.IsDestroyed || _running.GetValueOrDefault(channel) != data) return false;
            // Tested before the share is worked out, so a length of 0 writes the end and never
            // divides by it.
            var isOver = Clock.Time >= begin + seconds;
            if (Clock.Time >= begin) Write(channel, data, isOver ? end : valueAt((float)(Clock.Time - begin) / seconds));
            if (!isOver) return true;
            _running.Remove(channel);
            // Only the tween last given to Init reports. After a move and then a scale, the end of
            // the scale calls back even if the move still runs.
            if (data == tweenData) TweenOnComplete();
            return false;
        });
    }

    /// <summary>Leaves the object where it stands.</summary>
    public void ForceEndTween()
    {
        _running.Clear();
        TweenOnComplete();
    }

    void TweenOnComplete()
    {
        // Taken out before the call, so that the callback can Init and Play the next tween without
        // its own being cleared.
        var complete = callbackComplete;
        callbackComplete = null;
        complete?.Invoke();
    }

    static Channel ChannelOf(TweenType type) => type switch
    {
        TweenType.MoveFrom or TweenType.MoveTo or TweenType.PunchPosition or TweenType.ShakePosition => Channel.Position,
        TweenType.RotateFrom or TweenType.RotateTo or TweenType.PunchRotation or TweenType.ShakeRotation => Channel.Angles,
        TweenType.ValueTo => Channel.Value,
        _ => Channel.Scale,
    };

    /// <summary>
    /// The path cases must stand before the plain moves. A single path point gets the present place
    /// as its start, while a longer path of a MoveTo begins at its own first point. Punches and
    /// shakes end where they began; a shake of 10 reaches at most 7.5 either way at t=0.25, since
    /// it fades with 1 - t.
    /// </summary>
    static (Func<float, Vector3> ValueAt, Vector3 End, float Distance) Plan(AdvTweenData data, Vector3 present)
    {
        var amount = data.Over(Vector3.Zero);
        return data.Type switch
        {
            TweenType.MoveTo when data.Path.Count > 0 => Along(data.Path.Count == 1 ? [present, data.Path[0]] : data.Path),
            TweenType.MoveFrom when data.Path.Count > 0 => Along([.. data.Path, present]),
            TweenType.MoveTo or TweenType.RotateTo or TweenType.ScaleTo => Straight(present, data.Over(present)),
            TweenType.MoveFrom or TweenType.RotateFrom or TweenType.ScaleFrom => Straight(data.Over(present), present),
            TweenType.ValueTo => Straight(new(data.Number("from") ?? 0, 0, 0), new(data.Number("to") ?? 0, 0, 0)),
            TweenType.PunchPosition or TweenType.PunchRotation or TweenType.PunchScale => (t => present + amount * Ease.Find("punch")!.At(t), present, 0),
            _ => (t => present + amount * new Vector3(Jolt(), Jolt(), Jolt()) * (1 - t), present, 0),
        };

        (Func<float, Vector3>, Vector3, float) Straight(Vector3 from, Vector3 to) =>
            (t => Vector3.Lerp(from, to, data.Ease.At(t)), to, Vector3.Distance(from, to));

        (Func<float, Vector3>, Vector3, float) Along(IReadOnlyList<Vector3> points)
        {
            var route = new Route(points);
            return (t => route.At(data.Ease.At(t)), points[^1], route.Length);
        }

        static float Jolt() => Dice.Shared.NextSingle() * 2 - 1;
    }

    Vector3 Read(Channel channel) => channel switch
    {
        Channel.Angles => Transform.LocalAngles,
        Channel.Scale => Transform.LocalScale,
        _ => Transform.LocalPosition,
    };

    void Write(Channel channel, AdvTweenData data, Vector3 value)
    {
        switch (channel)
        {
            case Channel.Position: Transform.LocalPosition = value; break;
            case Channel.Angles: Transform.LocalAngles = value; break;
            case Channel.Scale: Transform.LocalScale = value; break;
            case Channel.Value when data.OnUpdate is { } method: EventCalls.Call(Object, new(0, method, value.X.ToString(CultureInfo.InvariantCulture))); break;
        }
    }
}
