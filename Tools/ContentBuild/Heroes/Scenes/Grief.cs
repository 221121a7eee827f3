using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>On a still that lasts, tears alone would leave a face calm: the brows' inner ends rise, further than in a figure that moves.</summary>
static class Grief
{
    /// <summary>The value of a scene's row: 1 is how somebody looks who can no longer hold back.</summary>
    public const string Value = "Grief";

    public static Rig WithGrief(this Rig rig)
    {
        var grief = rig.Parameters.Count;
        return rig with
        {
            Parameters = [.. rig.Parameters, new(Value, 0, 1, 0)],
            Bends = [.. rig.Bends, .. Brow("browL", -1), .. Brow("browR", 1)],
        };

        // who is seen from behind has none
        RigBend[] Brow(string name, int side) => rig.FindNode(name) is >= 0 and var brow
            ? [new(grief, brow, RigChannel.Angle, [0, 1], [0, side * 27]), new(grief, brow, RigChannel.X, [0, 1], [0, side * -4])]
            : [];
    }
}
