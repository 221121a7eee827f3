using Pelso.SystemManager.HttpRequest.Tutorial;

namespace Pelso.Scene.Dialog.Carousel;

public static class FirstVisitHelp
{
    /// <summary>Shows a screen's help until the server knows that it was read, also while the screen itself holds the taps.</summary>
    public static async Task Show(CSubTutorialType screen, int helpGroupId, CancellationToken token)
    {
        if (DomainModelManager.GetUserStatusModel().IsEnd(screen)) return;
        using var free = ScreenTapManager.SuspendHolds();
        await CarouselDialog.OpenHelpCarouselDialog(helpGroupId, true, token);
        await APITutorialSub.Request(screen, token);
    }
}
