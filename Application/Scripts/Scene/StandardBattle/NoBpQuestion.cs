using Pelso.Scene.Dialog;

namespace Pelso.Scene.StandardBattle;

/// <summary>What stands between a player without BP and a battle.</summary>
public static class NoBpQuestion
{
    /// <returns>whether there is BP, if need be after a refill</returns>
    public static async Task<bool> Ask(CancellationToken cancellationToken) =>
        DomainModelManager.GetUserStatusModel().BP > 0
        || await NormalDialog.Ask(NormalDialog.Title(22), NormalDialog.Body(28), [BotButton.No, BotButton.Yes], cancellationToken) == 1
        && (await RecoveryItemListDialogBp.Open(cancellationToken)).IsExecuted;
}
