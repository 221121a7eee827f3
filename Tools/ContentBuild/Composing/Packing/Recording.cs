using Pelso.ContentBuild.Composing.Synthesis;

namespace Pelso.ContentBuild.Composing.Packing;

/// <summary>A finished sound, as it goes into a bank.</summary>
/// <param name="LoopStart">where it goes on after its end, or -1</param>
/// <param name="Mouth">pairs of width and opening from 0 to 1, for a voice</param>
public sealed record Recording(Track Track, int LoopStart, IReadOnlyList<(double Width, double Open)>? Mouth = null)
{
    public bool IsVoice => Mouth != null;
}
