namespace Pelso.Scene.Dialog;

/// <summary>For a story, picture or film that was asked for and cannot be shown, on a screen that goes on.</summary>
public static class LoadFailure
{
    public static Task Tell(Exception error, CancellationToken cancellationToken)
    {
        PelsoLogger.PrintWarningLog($"not loaded: {error}");
        return NormalDialog.Ask(StringCategory.UIStory.Text("Dialog_LoadFailed"), StringCategory.UIStory.Text("LoadFailed"),
            [BotButton.Close], cancellationToken);
    }
}
