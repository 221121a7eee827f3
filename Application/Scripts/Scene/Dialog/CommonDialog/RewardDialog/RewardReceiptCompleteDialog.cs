/*
 * Shows received rewards as panels, large on a stage when they are few and in a list otherwise.
 * Open turns the rewards into RewardInfo entries, the facilitator hands them to the presenter, and
 * the presenter picks the layout by their count and has the view create a panel for each. ShowFew
 * has to come before the panels' icons are awaited, so the layout stands while they load.
 */
using System.Numerics;
using Pelso.Engine.Templates;
using static Pelso.Scene.Dialog.Reward.RewardReceiptCompleteCommon;

namespace Pelso.Scene.Dialog.Reward;

/// <summary>Confirms what has been received, of presents, missions and bonuses.</summary>
public sealed class RewardReceiptCompleteDialog() : DialogBase<RewardReceiptCompleteDialogFacilitatorMain>(DialogSize.DialogL, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog/Present/Dialog_ReceiptComplete.prefab")
{
    public override string TitleText => StringCategory.UIMission.Text("Dialog_ReceiptComplete");

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<RewardReceiptCompleteDialog, DialogResult>(args, token);
    public static Task<DialogResult> Open(IEnumerable<ICommonItemRewardInfo> rewards, CancellationToken token) => Open(new DialogArgs(rewards), token);
    public static Task<DialogResult> Open(ICommonItemRewardInfo reward, CancellationToken token) => Open(new DialogArgs(reward), token);

    public sealed class DialogArgs(params IEnumerable<ICommonItemRewardInfo> rewards) : IDialogArgs
    {
        /// <summary>
        /// A RewardInfo passes through untouched and so keeps its CardInfo; other kinds of reward
        /// are copied into one whose CardInfo is null.
        /// </summary>
        public List<RewardInfo> ItemInfoList { get; } =
            [.. rewards.Select(static reward => reward as RewardInfo ?? new(reward.RewardType, reward.Num, reward.OptionId))];
    }

    public sealed record DialogResult : IDialogResult;
}

public sealed class RewardReceiptCompleteDialogFacilitatorMain : DialogFacilitatorBase<RewardReceiptCompleteDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Ok];
    protected override PresenterBase CreatePresenter() => new RewardReceiptCompleteDialogPresenter(Roles, Args.ItemInfoList);
    protected override IDialogResult Answer(int button) => new RewardReceiptCompleteDialog.DialogResult();
}

sealed class RewardReceiptCompleteDialogPresenter(Roles roles, List<RewardInfo> rewards) : PresenterBase(roles)
{
    readonly RewardReceiptCompleteDialogView _rewardDialogView = roles.View<RewardReceiptCompleteDialogView>();

    public override Task Start(CancellationToken cancellationToken)
    {
        // The count decides for all panels together, so large and small ones are never mixed.
        var isLarge = rewards.Count <= Giver.MostThings;
        if (isLarge) _rewardDialogView.ShowFew(rewards.Count);
        // ConvertAll creates the panels in list order before anything is awaited; only the icons
        // load side by side, and Start ends when the last one is there.
        return Task.WhenAll(rewards.ConvertAll(reward => _rewardDialogView.SetItemIcon(reward, isLarge, Token)));
    }
}

public sealed class RewardReceiptCompleteDialogView : ViewBase
{
    /// <summary>What few leave of the sheet, which makes room for the guide who presents them.</summary>
    static readonly Vector2 Spare = new(140, -46);

    /// <summary>As many as have room are a little smaller, and begin beside the guide's head.</summary>
    const float Narrow = .86f, Beside = 44;

    [Field] Template _itemView = null!, _largeItemView = null!;
    [Field] Template _cardView = null!, _largeCardView = null!;
    [Field] Transform _linkObj = null!, _linkLarge = null!;
    [Field] Transform _linkPopUp = null!;
    [Field] SceneObject _list = null!, _stage = null!;
    [Field] SceneObject[] _guide = null!;

    /// <summary>Few stand large on a stage, which needs no list and no sheet.</summary>
    public void ShowFew(int count)
    {
        Giver.MakeRoom(count, _guide);
        if (count == Giver.MostThings)
        {
            // Only a full stage is narrowed, to 86 percent, and moved 44 to the side; fewer
            // rewards keep the prefab's size and place. The move is added to the current position,
            // so a second call would shift the stage again.
            _linkLarge.LocalScale = new(Narrow);
            _linkLarge.Object.Rect!.AnchoredPosition += new Vector2(Beside, 0);
        }
        _list.SetActive(false);
        _stage.SetActive(true);
        // Outside a DialogFrame the stage is still shown, and there is no sheet to hide.
        if (Object.GetComponentInParent<DialogFrame>() is not { } frame) return;
        frame.HideSheet();
        frame.Spare = Spare;
    }

    /// <summary>Adds a panel after those there are.</summary>
    public Task SetItemIcon(RewardInfo reward, bool isLarge, CancellationToken cancellationToken)
    {
        var isCard = reward.RewardType == CCommonRewardType.Card;
        // A card among few rewards takes _largeCardView under _linkLarge; a coin in a long list
        // takes _itemView under _linkObj.
        var template = isLarge ? isCard ? _largeCardView : _largeItemView : isCard ? _cardView : _itemView;
        var panel = template.Create(isLarge ? _linkLarge : _linkObj).GetComponent<RewardReciptCompletePanelViewBase>()!;
        panel.SetText(GetItemName(reward.RewardType, reward.OptionId));
        panel.SetPopUp(reward, _linkPopUp, cancellationToken);
        return panel.SetRewardIcon(reward, cancellationToken);
    }
}
