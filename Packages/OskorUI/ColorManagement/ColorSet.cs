/*
 * Paints a fixed list of targets on demand: ApplyColor walks the list in order and sets the colour
 * property that fits each target's type, so of two entries for one target the later wins.
 */
using OskorUI.Effects;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace OskorUI.ColorManagement;

/// <summary>A named list of things with the colour that each gets.</summary>
public sealed class ColorSet(string name, ColorSet.ColoredTarget[] coloredTargets)
{
    public string name { get; } = name;
    public ColoredTarget[] coloredTargets { get; } = coloredTargets;

    public void ApplyColor()
    {
        foreach (var painted in coloredTargets)
        {
            switch (painted.target)
            {
                case Graphic graphic: graphic.Color = painted.color; break;
                case OskorShadow effect: effect.effectColor = painted.color; break;
            }
        }
    }

    public sealed class ColoredTarget
    {
        public ColoredTarget(Component? target, SKColor color)
        {
            // Other kinds, and null, leave the target null; ApplyColor matches no case for it and
            // passes on.
            if (target is not (Graphic or OskorShadow)) return;
            this.target = target;
            this.color = color;
        }

        public Component? target { get; }
        public SKColor color { get; }
    }
}
