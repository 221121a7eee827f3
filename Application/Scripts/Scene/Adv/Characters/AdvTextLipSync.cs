namespace Pelso.Scene.Adv;

/// <summary>Opens and closes a mouth for about as long as a line takes to read, or holds it still.</summary>
public sealed class AdvTextLipSync
{
    const float TextLipSyncTime = .18f;

    static readonly float[] Openings = [.9f, .1f, .3f, .1f, .5f, .1f, .7f, .1f];

    float _time, _frozenAt, _frozenAfter;
    int _steps;

    public float Value { get; private set; }
    public bool IsFrozen => _frozenAt != 0;

    /// <param name="freezeValue">anything but 0 holds the mouth there, after the delay</param>
    public void Start(int textCount, float freezeValue, float delayTime) =>
        (_time, _steps, _frozenAt, _frozenAfter) = (0, textCount / 2 + 2, freezeValue, delayTime);

    public void Stop() => (_steps, _frozenAt, Value) = (0, 0, 0);

    /// <returns>none while the mouth is left alone</returns>
    public float? Advance(float seconds)
    {
        _time += seconds;
        if (IsFrozen) return _time < _frozenAfter ? null : Value = _frozenAt;
        var step = (int)(_time / TextLipSyncTime);
        if (step >= _steps) return null;
        return Value = float.Lerp(step == 0 ? 0 : Openings[(step - 1) % Openings.Length], Openings[step % Openings.Length], _time / TextLipSyncTime - step);
    }
}
