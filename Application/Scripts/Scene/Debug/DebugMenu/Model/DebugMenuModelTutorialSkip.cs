/*
 * Requests the end of the main tutorial for the current player.
 */
using Pelso.SystemManager.HttpRequest.Tutorial;

namespace Pelso.Scene.Debug.DebugMenu;

public sealed class DebugMenuModelTutorialSkip : ModelBase
{
    public async Task SkipMainTutorial(CancellationToken cancellationToken)
    {
        // Readiness is tested first because the user status comes from the domain models. A
        // finished tutorial sends no request.
        if (!DomainModelManager.IsReady || DomainModelManager.GetUserStatusModel().IsMainTutorialEnd) return;
        using (ScreenTapManager.HoldTap()) await APITutorialMainSkip.Request(CMainTutorialProgress.TutorialEnd, cancellationToken);
    }
}
