/*
 * Adds the event's finds to the area step of a run: it fills their counter from the run and plays
 * one shared effect for ordinary and event drops.
 */
using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

public sealed class ResearchModelAreaClassEvent : ResearchModelArea
{
    public override void SetAreaModelDefaultData() => SetParamValue(CreateClassEventDropItemUI(Run.DropItemNumEvent));

    protected override async Task TaskGetRewardDropItem(APIResearchArea.Result result)
    {
        // An event drop of zero counts as none, and a result with neither kind plays no effect.
        var (drop, isEvent) = (result.ItemDropInfo, result.ItemDropInfoEvent is { Num: > 0 });
        if (drop == null && !isEvent) return;
        // The counters are written in this callback, so they change when the effect invokes it,
        // not when the result arrives.
        var effect = CreateClassEventDropItemEffect(() =>
        {
            if (drop != null) ShowDropCount(drop.DropRarity);
            if (isEvent) SetAreaModelDefaultData();
        });
        var finds = effect.Effect!.ClassEventDropItem!;
        if (drop != null) finds.SetDefaultDropRarity(drop.DropRarity);
        finds.IsEventDrop = isEvent;
        await FuncTaskPlayParameter(effect);
    }
}
