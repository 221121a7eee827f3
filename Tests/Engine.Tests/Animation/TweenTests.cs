/*
 * Checks what a tween writes and how its task ends, with time moved on only by Step. Each tween
 * writes into the same field, so the field shows the last value written.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Events;

namespace Pelso.Engine.Tests.Animation;

public sealed class TweenTests
{
    readonly FrameLoop _loop = new();
    /// <summary>
    /// Starts outside the values that are written, so that a first write of 0 can be told from
    /// none.
    /// </summary>
    float _value = -1;

    void Step(double seconds) => _loop.Step(seconds, InputState.None);

    [Fact]
    public void A_tween_writes_its_first_value_at_once_and_its_last_before_it_ends()
    {
        var task = Tween.Run(0, 10, 1, Ease.Linear, value => _value = value);
        Assert.Equal(0, _value);
        Step(.25);
        Assert.Equal(2.5f, _value);
        // Far beyond the one second of the tween, and still the last value is exactly 10.
        Step(60);
        Assert.Equal((10, true), (_value, task.IsCompletedSuccessfully));
    }

    [Fact]
    public void Without_time_it_is_at_its_end_at_once()
    {
        Assert.True(Tween.Run(0, 10, 0, Ease.Linear, value => _value = value).IsCompletedSuccessfully);
        Assert.Equal(10, _value);
    }

    [Fact]
    public void A_cancelled_tween_stands_where_it_was()
    {
        using var source = new CancellationTokenSource();
        var task = Tween.Run(0, 10, 1, Ease.Linear, value => _value = value, source.Token);
        Step(.5);
        source.Cancel();
        Step(.25);
        Assert.Equal((5, true), (_value, task.IsCanceled));
        // With a token that is already cancelled not even the first value, 7, is written.
        Assert.True(Tween.Run(7, 8, 1, Ease.Linear, value => _value = value, source.Token).IsCanceled);
        Assert.Equal(5, _value);
    }
}
