using Pelso.ContentBuild.Composing.Notation;

namespace Pelso.ContentBuild.Composing.Arranging;

/// <summary>
/// A note or, with a drum's name, a hit. Start and length in seconds, force from 0 to 1.
/// </summary>
/// <param name="Seed">decides the note's chance, the same in each pass of the loop</param>
public readonly record struct Note(double Start, double Length, int Pitch, double Force, int Seed, string Drum = "");

/// <summary>A chord and the second at which it begins, as written.</summary>
public readonly record struct Harmony(double Start, Chord Chord);

/// <summary>What is played: notes by part, and the samples at which the loop begins and the piece ends.</summary>
public sealed record Performance(Dictionary<string, List<Note>> Parts, List<Harmony> Harmonies, int LoopStart, int End);
