/*
 * Supplies the prefab of a follow dialog and fills the lender's panel with the stone that was
 * lent.
 */
using Pelso.Scene.Dialog.LenderFollow;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame.FriendFollow;

/// <summary>After a battle with a borrowed stone.</summary>
public sealed class FriendFollowDialog() : LenderFollowDialog<FriendFollowDialog>(
    "Application/Resource/UI/Scene/StoryBattle/Prefab/PrefabParts/Dialog/Dialog_Follow.prefab");

public sealed class FriendFollowDialogPanelAgent : LenderFollowDialogPanelAgent
{
    [Field] ChaostoneIcon01View _chaostone = null!;

    /// <summary>
    /// Attribute and rank are set at once and the image follows when loaded; the load takes the
    /// caller's token and the object's own.
    /// </summary>
    protected override async Task SetLoan(FriendModel lender, CancellationToken cancellationToken)
    {
        var stone = lender.RentalChaostoneInfo;
        _chaostone.SetChaostoneType1WithoutSprite(stone.AttributeType);
        _chaostone.SetRank(stone.ChaostoneRank);
        _chaostone.ShowRank(true);
        _chaostone.SetChaostoneImg(await ResourceManager.Load<Sprite>(stone.GetChaostone01Path(), cancellationToken, Object.Token));
    }
}
