namespace Pelso.Scene.Adv;

/// <summary>Opens and closes a mouth for about as long as a line takes to read, or holds it still.</summary>
public sealed class AdvTextLipSync
{
    const float TextLipSyncTime = .18f;

    static readonly float[] _textLipSyncData = [.9f, .1f, .3f, .1f, .5f, .1f, .7f, .1f];

    float _textLipSyncDalayTime, _frozenAt, _frozenAfter;
    int _textTargetCount;

    public float Value { get; private set; }
    public bool IsFrozen => _frozenAt != 0;

    /// <param name="freezeValue">anything but 0 holds the mouth there, after the delay</param>
    public void Start(int textCount, float freezeValue, float delayTime) =>
        (_textLipSyncDalayTime, _textTargetCount, _frozenAt, _frozenAfter) = (0, textCount / 2 + 2, freezeValue, delayTime);

    public void Stop() => (_textTargetCount, _frozenAt, Value) = (0, 0, 0);

    /// <returns>none while the mouth is left alone</returns>
    public float? Advance(float seconds)
    {
        _textLipSyncDalayTime += seconds;
        if (IsFrozen) return _textLipSyncDalayTime < _frozenAfter ? null : Value = _frozenAt;
        var step = (int)(_textLipSyncDalayTime / TextLipSyncTime);
        if (step >= _textTargetCount) return null;
        var from = step == 0 ? 0 : _textLipSyncData[(step - 1) % _textLipSyncData.Length];
        return Value = float.Lerp(from, _textLipSyncData[step % _textLipSyncData.Length], _textLipSyncDalayTime / TextLipSyncTime - step);
    }
}
