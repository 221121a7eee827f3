/*
 * Paints the icon of one part skill: a round plate, a large motif and mostly a small arrow at the
 * lower right. SkillMaker calls Paint for each effect type, and the plate must come first because
 * the rest lies on it.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Definitions;

namespace Pelso.ContentBuild.Signs.Skills;

/// <summary>Habits of listening: which colour grows, or that it costs less strength.</summary>
static class PartSkills
{
    public static void Paint(SKCanvas c, CResearchPartSkillEffectType type)
    {
        switch (type)
        {
            case CResearchPartSkillEffectType.EnergyCostDown:
                Frames.Plate(c, Tone.Mint);
                c.Icon("bolt", 58, 62, 66, Tone.White, Tone.Mint.Edge(), 7);
                // The same "up" icon, turned by 180 degrees, points down for a cost that falls.
                c.Move(98, 92, () => c.Icon("up", 0, 0, 34, Tone.Blue, Tone.White, 12), turn: 180);
                break;
            case CResearchPartSkillEffectType.EmotionBonusAll:
                Frames.Plate(c, Tone.Hex("8C78E0"));
                foreach (var (a, x, y) in new[] { (Attr.Red, 64f, 34f), (Attr.Yellow, 36f, 60f), (Attr.Green, 92f, 60f), (Attr.Blue, 64f, 86f) })
                    c.Gem(a, x, y, 17);
                break;
            default:
                // Types without a case of their own are read as attributes, so their numbers must
                // match those of Attr.
                var colour = (Attr)type;
                Frames.Plate(c, colour.Color().Mix(Tone.White, .3f));
                c.Gem(colour, 58, 60, 34);
                c.Icon("up", 98, 92, 34, Tone.Pink, Tone.White, 12);
                break;
        }
    }
}
