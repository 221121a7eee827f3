/*
 * Turns note numbers into frequencies, from 440 Hz at 69, and into names: 61 is C#4.
 */
namespace Pelso.ContentBuild.Composing.Notation;

/// <summary>Notes as numbers: 60 is middle C.</summary>
public static class Pitches
{
    public static double Hertz(double note) => 440 * Math.Pow(2, (note - 69) / 12);

    public static string Name(int note) => "C C# D D# E F F# G G# A A# B".Split(' ')[note % 12] + (note / 12 - 1);
}
