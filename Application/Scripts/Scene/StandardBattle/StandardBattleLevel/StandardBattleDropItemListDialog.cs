/*
 * Shows a battle's drops as a row of icons in a dialog with a single close button. Open passes the
 * rewards with their pictures, the facilitator hands them to the view before the dialog comes in,
 * and the view makes the icons. Pictures are neither loaded nor released here; they belong to
 * whoever opened the dialog.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog.StandardBattleDropItemList;

/// <summary>All that a battle can drop; each thing tells of itself while it is held.</summary>
public sealed class StandardBattleDropItemListDialog() : DialogBase<StandardBattleDropItemListDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    "Application/Resource/UI/Scene/StandardBattleLevel/Prefab/PrefabParts/Dialog/Dialog_DropItemList.prefab")
{
    public override string TitleText => StringCategory.UIStandardBattle.Text("DialogTitle_DropItem");

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<StandardBattleDropItemListDialog>(args, token);

    public sealed record DialogArgs(List<(StandardBattleModel.DropRewardContent Reward, Sprite? Icon)> DropRewardData) : IDialogArgs;
}

public sealed class StandardBattleDropItemListDialogFacilitator : DialogFacilitatorBase<StandardBattleDropItemListDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // The pop-ups get the token of Roles, not that of this step, as they are needed after it
        // has ended.
        Roles.View<StandardBattleDropItemListDialogView>().SetDropData(Args, Roles.Token);
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }
}

public sealed class StandardBattleDropItemListDialogView : ViewBase
{
    [Field] Template _itemIcon = null!;
    [Field] Transform _content = null!, _popUpLink = null!;

    /// <summary>
    /// Makes one icon per entry, in the order of the list, and removes none, so a second call would
    /// show the drops twice. An empty list leaves the content empty.
    /// </summary>
    public void SetDropData(StandardBattleDropItemListDialog.DialogArgs args, CancellationToken cancellationToken)
    {
        foreach (var (reward, sprite) in args.DropRewardData)
        {
            var icon = _itemIcon.Create(_content).GetComponent<IconItemView>()!;
            icon.SetItemIconWithoutTexture(reward);
            // The reward was set without its texture, so the loaded picture follows separately.
            icon.SetItemSprite(sprite);
            icon.ButtonEnable();
            PopUpDialogItemDetail.SetUp(icon, reward, _popUpLink, cancellationToken);
        }
    }
}
