/*
 * Plays the panel for learnt skills under the SkillLevelUp key.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

public sealed class ResearchEffectSkilLevelUplView() : ResearchEffectGetSkillView(PlayEffect.SkillLevelUp);
