namespace Pelso.Scene.Adv;

/// <summary>A wait in the game's time, ticked by its owner. The frame in which it starts counts already.</summary>
public sealed class WaitProcedure
{
    float[]? _waitTimes;
    Action?[] _finishCallBacks = [];
    Action<float>? _updateCallBack;
    float _deltaTime;
    int _index;

    /// <param name="updateCallBack">gets the seconds that have passed, in every tick but the last</param>
    public void WaitStart(float waitTime, Action? finishCallBack, Action<float>? updateCallBack = null) =>
        WaitStart([waitTime], [finishCallBack], updateCallBack);

    /// <summary>Several waits in a row, each counted from 0.</summary>
    public void WaitStart(float[] waitTimes, Action?[] finishCallBacks, Action<float>? updateCallBack = null)
    {
        (_waitTimes, _finishCallBacks, _updateCallBack, _deltaTime, _index) = (waitTimes, finishCallBacks, updateCallBack, 0, 0);
        Update();
    }

    public void Update()
    {
        if (_waitTimes == null) return;
        _deltaTime += Clock.Delta;
        if (_deltaTime < _waitTimes[_index])
        {
            _updateCallBack?.Invoke(_deltaTime);
            return;
        }
        var finish = _finishCallBacks[_index];
        _deltaTime = 0;
        if (++_index == _waitTimes.Length) Stop();
        finish?.Invoke();
    }

    public void Stop() => (_waitTimes, _finishCallBacks, _updateCallBack) = (null, [], null);
}
