namespace Pelso.SystemManager;

public static partial class BootManager
{
    static bool _isReporting;

    /// <summary>Tells the player that something went wrong and offers a way on: back to the title, or to stay where that is possible.</summary>
    public static async Task ReportFailure(Exception fault, bool canStay)
    {
        // A refused request has had its own dialog already.
        if (fault is PelsoHttpRequestException or OperationCanceledException || _isReporting) return;
        Log.Error("the player is told", fault);
        if (!DialogManager.IsReady)
        {
            await FirstScene.ShowFailure();
            return;
        }
        _isReporting = true;
        try
        {
            ScreenTapManager.EnableTapForce();
            using var covers = ResourceManager.SetCoversAside();
            var toTitle = (DialogButtonColor.Pink, DialogButtonSEType.Confirm, Text(StringCategory.NormalDialogButtonText, 12));
            var stay = (DialogButtonColor.Gray, DialogButtonSEType.Cancel, StringManager.GetDialogStringClose());
            var answer = await DialogManager.OpenTextDialogS(Text(StringCategory.NormalDialogTitle, 28), Text(StringCategory.NormalDialogText, 133),
                canStay ? DialogButtonType.Double : DialogButtonType.Single, canStay ? [stay, toTitle] : [toTitle], CancellationToken.None);
            _isReporting = false;
            if (!canStay || ((IDialogButtonResult)answer).ButtonIndex == 1) await RebootApplication();
        }
        finally
        {
            _isReporting = false;
        }

        static string Text(StringCategory category, int number) => StringManager.GetString(category, $"{category}{number}");
    }
}
