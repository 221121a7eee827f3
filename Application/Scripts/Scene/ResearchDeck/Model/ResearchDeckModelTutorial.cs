using Pelso.Scene.Dialog.ListCard01;
using Pelso.Scene.Research;
using Pelso.SystemManager.HttpRequest.Tutorial;
using static Pelso.SystemManager.TutorialManagerContoller;

namespace Pelso.Scene.ResearchDeck;

/// <summary>Before the practice run the guide picks the hero, and there is neither deck nor district to choose.</summary>
public sealed class ResearchDeckModelTutorial : ResearchDeckModelCharaSelect
{
    public override async Task Display()
    {
        await base.Display();
        TaskGuide().Launch();
    }

    /// <summary>There is no way back from the tutorial.</summary>
    public override void HeaderButtonClickAction() { }

    async Task TaskGuide()
    {
        await new Guide().FilterOn().Enter(LinkPosition.PositionD, 123, GuideMotion.Idol).Tap().Then(TaskOpenDialogCardList).Play(CancellationToken);
        using var hold = ScreenTapManager.HoldTap();
        await APITutorialMain.Request(CancellationToken);
        FadeResearchManager.SetColorByClassType(new TutorialCast().MainCard.CharaModel.ClassModel.ClassType);
        await FadeResearchManager.FadeIn(CancellationToken);
        await ResourceManager.WaitTutorialDownload(ResourceManager.TutorialDownloadProgress.ResearchIngame, CancellationToken);
        ResearchScene.ToNextScene();
    }

    static Task TaskOpenDialogCardList(CancellationToken token) => ListCard01Dialog.Open(new(ListCard01DialogDefines.DialogType.Tutorial), token);
}
