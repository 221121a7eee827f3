namespace Pelso.ContentBuild.Composing.Synthesis;

/// <summary>The shapes a generator can have; a pulse is a narrow square.</summary>
public enum Wave
{
    Sine,
    Tri,
    Saw,
    Square,
    Pulse,
    Noise,
}
