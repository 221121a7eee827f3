/*
 * Lays out both groups of stones in one grid and reports taps as an action with an index.
 * SetButtonAction must come before any tap, since the panels call the handler it stores.
 */
using Pelso.Scene.Dialog.RentalCommon;
using Pelso.SystemManager.HttpRequest.User;
using static Pelso.Scene.Dialog.RentalSelect.RentalSelectDialogDefines;

namespace Pelso.Scene.Dialog.RentalSelect;

public sealed class RentalSelectDialogView : ViewBase
{
    [Field] IconGrid _grid = null!;
    [Field] RentalSortButtons _sortButtons = null!;
    [Field] RentalSelectDialogButton _chaostoneListButton = null!;

    Action<ButtonActionType, int> _actionButton = null!;

    public RentalSortButtons SortButtons => _sortButtons;
    /// <summary>
    /// The cell with the lowest index among those drawn; it needs at least one.
    /// </summary>
    public RentalSelectDialogPanelAgent FirstPanel => _grid.Shown<RentalSelectDialogPanelAgent>().MinBy(static cell => cell.Index).Icon;

    public void SetButtonAction(Action<ButtonActionType, int> action) => _chaostoneListButton.ActionSetButtonEvent = _actionButton = action;

    /// <summary>The story's stones, a line, and those of other players. A tap tells the place within its group.</summary>
    public void SetPanel(IReadOnlyList<LentChaostoneInfo> rentals, IReadOnlyList<LentChaostoneInfo> friends,
        Action<RentalSelectDialogPanelAgent, LentChaostoneInfo> fill) =>
        _grid.Show<(int Index, LentChaostoneInfo Stone), RentalSelectDialogPanelAgent>([.. rentals.Index(), .. friends.Index()], (panel, entry, cell) =>
        {
            var isFriend = entry.Stone is APIFriendChaostone.FriendChaostoneInfo;
            fill(panel, entry.Stone);
            // Indexes restart in each group, so with three story stones the line lies under index
            // 2. Without story stones there is none.
            panel.ShowLine(!isFriend && entry.Index == rentals.Count - 1);
            panel.SetButtonAction(() => _actionButton(isFriend ? ButtonActionType.Friend : ButtonActionType.Rental, entry.Index), cell);
            // Only other players' stones have a detail, because FriendDetail looks the index up in
            // the model's Shown.
            if (isFriend) panel.SetChaostoneLongTap(() => _actionButton(ButtonActionType.FriendDetail, entry.Index), cell);
            return Task.CompletedTask;
        });
}
