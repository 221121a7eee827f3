using System.Globalization;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How a hand is held. Without any of it, the palm faces us with straight fingers down and the thumb on the left.</summary>
/// <param name="Turn">degrees round the wrist: 90 turns the thumb to us, 180 the back</param>
/// <param name="Pitch">by how many the fingers come towards us</param>
/// <param name="Fingers">from the first to the little one: how far it is spread to the right, and how far each of its joints is bent</param>
/// <param name="Thumb">of each of its three bones: how far it stands off to the left, and how far out of the palm</param>
/// <param name="Eye">how near we are to a hand that comes at us, so that what is nearer looks larger; 0: too far for that</param>
sealed record HandPose(float Turn, float Pitch, float[][] Fingers, float[] Thumb, float Eye = 0)
{
    /// <summary>"turn pitch [eye] | spread joint joint joint | ... | off out off out off out", with one finger for all four or one for each.</summary>
    public static HandPose Of(string text)
    {
        var cells = text.Split('|').Select(cell => cell.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(word => float.Parse(word, CultureInfo.InvariantCulture)).ToArray()).ToArray();
        return new(cells[0][0], cells[0][1], cells[1..^1], cells[^1], cells[0].ElementAtOrDefault(2));
    }
}
