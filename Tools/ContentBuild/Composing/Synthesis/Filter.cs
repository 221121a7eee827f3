using System.Runtime.CompilerServices;

namespace Pelso.ContentBuild.Composing.Synthesis;

/// <summary>A state-variable filter: low, band and high output at once, safe to move while it runs.</summary>
public struct Filter
{
    double _first, _second, _g, _k, _still, _swing, _turn, _across, _stay, _push;

    public Filter(double hertz, double resonance) => Tune(hertz, resonance);

    public double Low { get; private set; }
    public double Band { get; private set; }
    public double High { get; private set; }

    public void Tune(double hertz, double resonance)
    {
        _g = Math.Tan(Math.PI * Math.Clamp(hertz, 15, Track.Rate * 0.45) / Track.Rate);
        _k = 1 / Math.Max(0.3, resonance);
        _still = 1 / (1 + _g * (_g + _k));
        _swing = _g * _still;
        (_turn, _across) = (2 * _still - 1, 2 * _swing);
        (_stay, _push) = (1 - _g * _across, _g * _across);
    }

    /// <summary>Each sample waits for the one before it, so the way from state to state is short, and stays out of memory.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Push(double input)
    {
        Band = _still * _first + _swing * (input - _second);
        Low = _second + _g * Band;
        High = input - _k * Band - Low;
        (_first, _second) = (double.MultiplyAddEstimate(_turn, _first, double.MultiplyAddEstimate(-_across, _second, _across * input)),
            double.MultiplyAddEstimate(_stay, _second, double.MultiplyAddEstimate(_across, _first, _push * input)));
    }
}
