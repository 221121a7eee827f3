/*
 * Shows a single box: AddBox sets its picture, queues its flight and returns the sound to play,
 * and TaskFly then brings it to its counter.
 */
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

public sealed class ResearchEffectDropItemView() : ResearchEffectDropViewBase(PlayEffect.DropItem)
{
    protected override void PlayEffectPrepare(DataEffect effect) => ResearchCommon.PlaySE(AddBox(effect.DropItem!.Rarity));
    protected override Task TaskPlayAfter(DataEffect effect) => TaskFly(effect.DropItem!.ActionEffectEnd);
}
