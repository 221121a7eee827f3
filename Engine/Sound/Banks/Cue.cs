namespace Pelso.Engine.Sound;

/// <summary>One sound of a <see cref="SoundBank"/>. Lengths and places are in samples, a sample being one for each channel.</summary>
/// <param name="Offset">of its first packet in the wave data; all its packets have the same size</param>
/// <param name="Lead">samples that the packets hold before the sound begins</param>
/// <param name="LoopStart">where it goes on after its end, or -1 when it plays once</param>
/// <param name="Mouth">for a voice: width and opening of the mouth from 0 to 255, <see cref="MouthRate"/> pairs a second</param>
public sealed record Cue(string Name, int Channels, long Offset, int PacketSize, int Lead, int Length, int LoopStart, byte[] Mouth)
{
    public const int MouthRate = 30;

    /// <summary>Samples that a loop's packets hold beyond its end: how it would go on.</summary>
    public const int Overhang = 240;

    public bool Loops => LoopStart >= 0;

    public int Packets => (Lead + Length + (Loops ? Overhang : 0) + SoundBank.PacketLength - 1) / SoundBank.PacketLength;
}
