/*
 * An all-pass filter that mixes its input with what it stored delay calls earlier; the line lives
 * on between calls, so each signal needs an instance of its own.
 */
namespace Pelso.ContentBuild.Composing.Synthesis;

/// <summary>Smears a click into many without colouring the sound.</summary>
public sealed class Diffuser(int delay)
{
    const double Share = 0.62;

    readonly double[] _line = new double[delay];
    int _place;

    public double Push(double input)
    {
        var old = _line[_place];
        var fresh = input - Share * old;
        _line[_place] = fresh;
        if (++_place == delay) _place = 0;
        return old + Share * fresh;
    }
}
