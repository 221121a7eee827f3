/*
 * Turns effectsType into a set of direction bits and multiplies the inherited effectDistance by
 * the side of each chosen direction. The distances go to AddCopies of the shadow, which makes one
 * coloured copy for each and puts the graphic on top. Colour and alpha therefore follow the
 * shadow's rules.
 */
using System.Numerics;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI.Effects;

/// <summary>Copies of the graphic beneath it, moved to several sides.</summary>
public sealed class OskorOutline : OskorShadow
{
    [Field] EffectsType effectsType = EffectsType.XCross;

    [Flags]
    public enum EffectsDirection
    {
        Top = 1, Bottom = 2, Left = 4, Right = 8, LeftTop = 16, RightTop = 32, LeftBottom = 64, RightBottom = 128,
    }

    public enum EffectsType { Horizontal, Vertical, Cross, XCross, DoubleCross }

    /// <summary>In the order of drawing.</summary>
    static readonly (EffectsDirection Direction, Vector2 Side)[] Sides =
    [
        (EffectsDirection.RightTop, new(1, 1)), (EffectsDirection.RightBottom, new(1, -1)),
        (EffectsDirection.LeftTop, new(-1, 1)), (EffectsDirection.LeftBottom, new(-1, -1)),
        (EffectsDirection.Top, new(0, 1)), (EffectsDirection.Bottom, new(0, -1)),
        (EffectsDirection.Left, new(-1, 0)), (EffectsDirection.Right, new(1, 0)),
    ];

    public static int getDirectionCount(EffectsDirection directions) => BitOperations.PopCount((uint)directions & 255);

    public override void ModifyMesh(MeshBuilder mesh)
    {
        // Sums of the flags: 12 is Left 4 and Right 8, 15 the four sides, 240 the four corners 16,
        // 32, 64 and 128.
        var chosen = (EffectsDirection)(effectsType switch
        {
            EffectsType.Horizontal => 12,
            EffectsType.Vertical => 3,
            EffectsType.Cross => 15,
            EffectsType.DoubleCross => 255,
            _ => 240,
        });
        Span<Vector2> distances = stackalloc Vector2[Sides.Length];
        var count = 0;
        // Signs multiply: with the distance (1, -1), RightTop gives (1, -1) and RightBottom (1,
        // 1).
        foreach (var (direction, side) in Sides)
            if (chosen.HasFlag(direction)) distances[count++] = effectDistance * side;
        AddCopies(mesh, distances[..count]);
    }
}
