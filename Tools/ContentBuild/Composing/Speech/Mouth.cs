/*
 * Collects the mouth's positions at a fixed rate while Talker goes through a line. Move must be
 * called in order of time, pauses included, because the number of moments so far serves as the
 * clock.
 */
namespace Pelso.ContentBuild.Composing.Speech;

/// <summary>The mouth's movement along a line, drawn mora by mora: width and opening from 0 to 1.</summary>
public sealed class Mouth(Voices voices)
{
    public const int PerSecond = 30;

    readonly List<(double Width, double Open)> _moments = [];

    public IReadOnlyList<(double Width, double Open)> Moments => _moments;

    public void Move(Mora mora, double from, double seconds, double force)
    {
        // Counting from the line's start keeps rounding from adding up: two beats of 0.125 seconds
        // end at 3.75 and 7.5, giving 4 moments and then 4 more.
        while (_moments.Count < (from + seconds) * PerSecond)
        {
            var part = Math.Clamp(((double)_moments.Count / PerSecond - from) / seconds, 0, 1);
            if (mora.IsPause) Close();
            else
            {
                var vowel = voices.Vowels[mora.Vowel];
                // Lips stay shut for the first quarter of m, b and p. Otherwise the opening goes
                // from 0.59 up to 1 and down to 0.31.
                var lips = "mbp".Contains(mora.Consonant) && part < 0.25 ? 0 : Math.Sin(Math.PI * Math.Clamp(0.2 + part * 0.7, 0, 1));
                _moments.Add((vowel.Width, Math.Min(1, vowel.Open * lips * (0.6 + 0.4 * force))));
            }
        }
    }

    public void Close() => _moments.Add((0.5, 0));
}
