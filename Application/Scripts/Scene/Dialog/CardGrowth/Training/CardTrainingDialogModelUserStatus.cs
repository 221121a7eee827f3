/*
 * Gives the training presenter the player's coins, read afresh on each access.
 */
namespace Pelso.Scene.Dialog.CardTraining;

public sealed class CardTrainingDialogModelUserStatus : ModelBase
{
    readonly UserStatusModel _userStatusModel = DomainModelManager.GetUserStatusModel();

    public int CurrentCoin => _userStatusModel.Coin;
}
