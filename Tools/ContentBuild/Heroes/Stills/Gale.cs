using System.Numerics;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hair and cloth in a wind that holds them: all of it streams along one line.</summary>
static class Gale
{
    const float Most = 72;

    /// <summary>Spikes whose tip is so far above the root lean with the wind.</summary>
    const float Standing = -40;

    /// <summary>Only locks of this length fly across the head.</summary>
    const float Long = 330;

    /// <summary>In the storms of the rarest cards, shorter ones behind the head fly as well.</summary>
    const float Stormy = 220;

    public static Rig In(this Rig rig, CardLook card)
    {
        // in the figure's own frame; the longer, the stronger
        var way = GloryPainter.Wind(card);
        var flies = card.Rarity == Rarity.Ssr ? Stormy : Long;
        if (way == default) return rig;
        return rig with { Bends = [.. rig.Bends, .. rig.Nodes.Index().Where(node => Gives(node.Item)).Select(node => Bend(node.Index, node.Item))] };

        RigBend Bend(int number, RigNode node)
        {
            var hanging = node.Spring!.Tip - node.Pivot;
            var turn = MathF.Atan2(way.Y, way.X) - MathF.Atan2(hanging.Y, hanging.X);
            turn = MathF.IEEERemainder(turn, MathF.Tau) * 180 / MathF.PI;
            // what hangs against the wind gives way to its own side
            if (MathF.Abs(turn) > 140) turn = -MathF.Sign(node.Spring.Tip.X == 0 ? way.X : node.Spring.Tip.X) * MathF.Abs(turn);
            var uneven = .85f + .3f * MathF.Abs(MathF.Sin(number * 1.7f));
            var amount = Math.Clamp(turn * Give(rig, node, hanging, way, flies) * way.Length * uneven * .62f, -Most, Most);
            return Always(number, amount);
        }
    }

    static bool Gives(RigNode node) => node.Spring is { } spring && (spring.Hang > .15f || spring.Tip.Y - node.Pivot.Y < Standing);

    /// <summary>Hair before the ears stays with the head, however it is tilted, and so never falls over the face.</summary>
    public static Rig Combed(this Rig rig) => rig with { Nodes = [.. rig.Nodes.Select(node => node.Spring is { } spring && IsInFront(rig, node)
        ? node with { Spring = spring with { Hang = 0 } } : node)] };

    static bool IsInFront(Rig rig, RigNode node)
    {
        for (var at = node.Parent; at >= 0; at = rig.Nodes[at].Parent)
            if (rig.Nodes[at].Name == "hairFront") return true;
        return false;
    }

    static RigBend Always(int node, float degrees) => new(0, node, RigChannel.Angle, [-1e4f, 1e4f], [degrees, degrees]);

    /// <summary>Skirts give way less than long hair, and what lies on the face or would be blown over it hardly at all.</summary>
    /// <param name="flies">from which length on hair behind the head goes against the wind</param>
    static float Give(Rig rig, RigNode node, Vector2 hanging, SKPoint way, float flies)
    {
        // the lower half of a lock goes as far as its upper one
        var length = hanging.Length() * (node.Parent >= 0 && node.Name == rig.Nodes[node.Parent].Name + "b" ? 2 : 1);
        for (var at = node.Parent; at >= 0; at = rig.Nodes[at].Parent)
            switch (rig.Nodes[at].Name)
            {
                case "hairFront" when hanging.Y < Standing: return .3f;
                case "hairFront": return length < Long ? .1f : node.Spring!.Tip.X * way.X > 0 ? .8f : .06f;
                case "hairBack" when length < flies && node.Spring!.Tip.X * way.X < 0: return .1f;
                case "hairBack": return Math.Clamp((length - 110) / 240, .2f, 1);
                case "hips": return length > 380 ? .42f : .24f;
            }
        return .8f;
    }
}
