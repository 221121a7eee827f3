using Pelso.SystemManager.HttpRequest.Research;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>A run during an event: its drops fly to a counter of their own.</summary>
public sealed class ReserachPresenterClassEvent(Roles roles, ResearchScene.SceneArgs sceneArgs) : ResearchPresenter(roles, sceneArgs)
{
    public override async Task Prepare(CancellationToken cancellationToken)
    {
        await base.Prepare(cancellationToken);
        var (normal, rare) = Main.GetDropItemTransform();
        Effects.SetClassEventDropItemTransform(normal, rare, Main.ActiveClassEvent());
        ((ResearchModelAreaClassEvent)Area).ShowEventDropCount();
    }
}

public sealed class ResearchModelAreaClassEvent : ResearchModelArea
{
    public void ShowEventDropCount() => SetParamValue(CreateClassEventDropItemUI(Run.DropItemNumEvent));

    protected override async Task TaskGetRewardDropItem(APIResearchArea.Result result)
    {
        var (drop, isEvent) = (result.ItemDropInfo, result.ItemDropInfoEvent is { Num: > 0 });
        if (drop == null && !isEvent) return;
        var effect = CreateClassEventDropItemEffect(() =>
        {
            if (drop != null) ShowDropCount(drop.DropRarity);
            if (isEvent) ShowEventDropCount();
        });
        var finds = effect.Effect!.ClassEventDropItem!;
        if (drop != null) finds.SetDefaultDropRarity(drop.DropRarity);
        finds.IsEventDrop = isEvent;
        await FuncTaskPlayParameter(effect);
    }
}

public sealed class ResearchModelSettingClassEvent(long eventId) : ResearchModelSetting
{
    protected override void AddDialogArgs(ResearchSettingDialog.DialogArgs args) => args.ClassEventId = eventId;
}
