/*
 * Opens a help carousel as a side command. SetCarouselType picks the carousel beforehand; until it
 * is called, RunHelp is used.
 */
using Pelso.Scene.Dialog.Carousel;
using Command = Pelso.Scene.Research.ResearchDefinition.CommandAction;

namespace Pelso.Scene.Research;

public sealed class ResearchModelHelp() : ResearchSideCommand(Command.Help)
{
    const int RunHelp = 27, RequestHelp = 28;

    int _caruselNum = RunHelp;

    public void SetCarouselType(bool isRequestList) => _caruselNum = isRequestList ? RequestHelp : RunHelp;

    protected override Task TaskOpen() => CarouselDialog.OpenHelpCarouselDialog(_caruselNum, false, Token);
}
