using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>In a scene a mouth may be larger than life, which would be too much where it speaks.</summary>
static class LoudMouth
{
    /// <summary>The value of a scene's row: 1 is half as large again.</summary>
    public const string Value = "Loud";

    /// <summary>Another one: 1 lets the jaw drop with it, by a tenth of the face.</summary>
    public const string Jaw = "Jaw";

    public static Rig WithLoudMouth(this Rig rig)
    {
        // who is seen from behind has none
        if (rig.FindNode("mouth") is not (>= 0 and var mouth)) return rig;
        RigBend Wider(RigChannel channel) => new(rig.Parameters.Count, mouth, channel, [0, 1], [0, .5f]);
        var (open, jaw) = (rig.FindParameter("MouthOpen"), rig.Parameters.Count + 1);
        return rig with
        {
            Parameters = [.. rig.Parameters, new(Value, 0, 1, 0), new(Jaw, 0, 1, 0)],
            Bends = [.. rig.Bends, Wider(RigChannel.ScaleX), Wider(RigChannel.ScaleY), new(jaw, mouth, RigChannel.Y, [0, 1], [0, 4])],
            // what sinks a little when somebody speaks sinks further
            Morphs = [.. rig.Morphs, .. rig.Morphs.Where(morph => morph.Parameter == open).Select(morph => morph with
            {
                Parameter = jaw, Moves = [.. morph.Moves.Select(static moves => moves?.Select(static move => move * 2.4f).ToArray())],
            })],
        };
    }
}
