using Pelso.Scene.Dialog;

namespace Pelso.Scene.Header;

public static class HeaderRefills
{
    /// <summary>The header's plus buttons open the lists of what refills the points, for as long as the screen lives.</summary>
    public static void Offer(CancellationToken token)
    {
        HeaderManager.SetBpRecoveryAction(() => Open(() => RecoveryItemListDialogBp.Open(token)));
        HeaderManager.SetRpRecoveryAction(() => Open(() => RecoveryItemListDialogRp.Open(token)));
    }

    static void Open(Func<Task> list)
    {
        SoundManager.PlaySeTap();
        ButtonFlow.Start(list);
    }
}
