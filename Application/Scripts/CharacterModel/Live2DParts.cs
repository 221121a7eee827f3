namespace Pelso.Live2D;

/// <summary>A part of a model on its way to another value.</summary>
sealed class Live2DParts(int parameter, float usual, float from, float to, float fadeTime)
{
    float _time;

    public int Parameter => parameter;
    public float DefaultValue => usual;

    public float Advance(float seconds)
    {
        if (_time >= fadeTime) return to;
        _time += seconds;
        return from + Math.Clamp(_time / fadeTime, 0, 1) * (to - from);
    }
}
