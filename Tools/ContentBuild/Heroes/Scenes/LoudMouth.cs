using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>In a scene a mouth may be larger than life, which would be too much where it speaks.</summary>
static class LoudMouth
{
    /// <summary>The value of a scene's row: 1 is half as large again.</summary>
    public const string Value = "Loud";

    public static Rig WithLoudMouth(this Rig rig)
    {
        // who is seen from behind has none
        if (rig.FindNode("mouth") is not (>= 0 and var mouth)) return rig;
        RigBend Wider(RigChannel channel) => new(rig.Parameters.Count, mouth, channel, [0, 1], [0, .5f]);
        return rig with
        {
            Parameters = [.. rig.Parameters, new(Value, 0, 1, 0)], Bends = [.. rig.Bends, Wider(RigChannel.ScaleX), Wider(RigChannel.ScaleY)],
        };
    }
}
