/*
 * Offers to follow the lender of a borrowed card, with the shared follow dialog doing the work and
 * the panel agent here adding the picture of the lender's leader card.
 */
using Pelso.Scene.Dialog.LenderFollow;

namespace Pelso.Scene.ResearchResult;

/// <summary>After a run with a borrowed card.</summary>
public sealed class RentalFollowDialog() : LenderFollowDialog<RentalFollowDialog>(
    "Application/Resource/UI/Scene/ResearchResult/Prefab/PrefabParts/Dialog/Dialog_Follow_Card.prefab");

public sealed class RentalFollowDialogPanelAgent : LenderFollowDialogPanelAgent
{
    [Field] CardIcon01View _cardIcon = null!;

    protected override async Task SetLoan(FriendModel lender, CancellationToken cancellationToken)
    {
        // The picture is awaited before the icon is touched, so a failed or cancelled load changes
        // nothing on it.
        _cardIcon.SetCardImg(await ResourceManager.Load<Sprite>(lender.LeaderCardInfo.GetCard01Path(), cancellationToken, Object.Token));
        _cardIcon.SetCardIconNo01WithoutSprite(lender.LeaderCardInfo);
    }
}
