namespace Pelso.Engine.Rigs;

/// <summary>When a figure blinks, and how far its eyes are open meanwhile.</summary>
sealed class RigBlink(int seed)
{
    const float Closing = .05f, Shut = .09f, Opening = .07f, Whole = Closing + Shut + Opening;

    /// <summary>Lids that hang lower than this make the friendliest face sneer, so that the next picture shows them shut.</summary>
    const float Lowered = .7f;

    /// <summary>How long the eyes stay open when a motion begins, so that one sees who comes.</summary>
    const float Awake = 1.9f;

    readonly Random _random = new(seed);
    float _time = -1 - seed % 7 * .3f;

    public float Open => _time switch
    {
        < 0 => 1,
        < Closing => 1 - (1 - Lowered) * _time / Closing,
        < Closing + Shut => 0,
        _ => MathF.Min(1, Lowered + (1 - Lowered) * (_time - Closing - Shut) / Opening),
    };

    public void Wait() => _time = _time < 0 ? MathF.Min(_time, -Awake) : _time;

    public void Advance(float seconds)
    {
        _time += seconds;
        if (_time < Whole) return;
        _time = _random.Next(6) == 0 ? -.08f : -2.5f - 3.5f * _random.NextSingle();
    }
}
