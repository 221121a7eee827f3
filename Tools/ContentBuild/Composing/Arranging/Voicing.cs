using Pelso.ContentBuild.Composing.Notation;

namespace Pelso.ContentBuild.Composing.Arranging;

/// <summary>Lays a chord into the middle register so that each voice moves as little as possible.</summary>
public static class Voicing
{
    const int Low = 53, High = 74, Centre = 63;

    public static int[] Next(Chord chord, int[]? previous, int shift)
    {
        var tones = Colours(chord).Select(tone => (chord.Root + tone) % 12).Order().ToArray();
        return Inversions(tones, shift).MinBy(voices => Cost(voices, previous, shift))!;
    }

    /// <summary>The bass has the root. A hand on the keys takes the ninth for it, where a seventh is there and the scale allows it.</summary>
    static IEnumerable<int> Colours(Chord chord)
    {
        if (chord.Tones.Length > 4) return chord.Tones.Skip(1);
        var isRich = chord.Tones.Length == 4 && chord.Tones[3] >= 10 && chord.Scale.Contains((chord.Root + 2) % 12);
        return isRich ? [.. chord.Tones.Skip(1), 14] : chord.Tones;
    }

    static IEnumerable<int[]> Inversions(int[] tones, int shift)
    {
        for (var octave = 3; octave <= 6; octave++)
            for (var first = 0; first < tones.Length; first++)
            {
                var voices = Enumerable.Range(first, tones.Length).Select(i => tones[i % tones.Length] + 12 * (octave + i / tones.Length)).ToArray();
                if (voices[0] + shift >= Low && voices[^1] + shift <= High + 5) yield return voices;
            }
    }

    static double Cost(int[] voices, int[]? previous, int shift)
    {
        var place = Math.Abs(voices.Average() + shift - Centre) * (previous is null ? 4 : 1.2) + Math.Max(0, voices[^1] + shift - High) * 3;
        var rub = voices[1] - voices[0] == 1 || voices[^1] - voices[^2] == 1 ? 3 : 0;
        var way = previous is null ? 0 : voices.Sum(voice => previous.Min(old => Math.Abs(old - voice)));
        return place + rub + way;
    }
}
