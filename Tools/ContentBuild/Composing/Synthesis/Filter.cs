namespace Pelso.ContentBuild.Composing.Synthesis;

/// <summary>A state-variable filter: low, band and high output at once, safe to move while it runs.</summary>
public struct Filter
{
    double _first, _second, _g, _k, _scale;

    public Filter(double hertz, double resonance) => Tune(hertz, resonance);

    public double Low { get; private set; }
    public double Band { get; private set; }
    public double High { get; private set; }

    public void Tune(double hertz, double resonance)
    {
        _g = Math.Tan(Math.PI * Math.Clamp(hertz, 15, Track.Rate * 0.45) / Track.Rate);
        _k = 1 / Math.Max(0.3, resonance);
        _scale = 1 / (1 + _g * (_g + _k));
    }

    public void Push(double input)
    {
        High = (input - (_g + _k) * _first - _second) * _scale;
        Band = _g * High + _first;
        Low = _g * Band + _second;
        _first = _g * High + Band;
        _second = _g * Band + Low;
    }
}
