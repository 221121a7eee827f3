namespace Pelso.Scene.Research;

public sealed class ResearchModelHelp() : ResearchCommandModel(ResearchDefinition.CommandAction.Help)
{
    const int RunHelp = 27, RequestHelp = 28;

    int _caruselNum = RunHelp;

    public void SetCarouselType(bool isRequestList) => _caruselNum = isRequestList ? RequestHelp : RunHelp;

    public override void CommandAction()
    {
        SoundManager.PlaySeTap();
        ResearchCommon.SystemScreenTapEnable(false);
        CarouselDialog.OpenHelpCarouselDialog(_caruselNum, false, Token).Launch();
    }
}
