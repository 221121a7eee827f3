namespace Pelso.Live2D;

/// <summary>A part of a model on its way to another value.</summary>
sealed class Live2DParts(int parameter, float usual, float from, float to, float fadeTime)
{
    float _time;

    public int Parameter => parameter;
    public float DefaultValue => usual;
    public bool IsMoving { get; private set; } = true;

    public float Advance(float seconds)
    {
        IsMoving = _time < fadeTime;
        if (!IsMoving) return to;
        _time += seconds;
        return from + Math.Clamp(_time / fadeTime, 0, 1) * (to - from);
    }
}
