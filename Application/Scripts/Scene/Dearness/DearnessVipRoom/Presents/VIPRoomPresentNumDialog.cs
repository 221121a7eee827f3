/*
 * Lets the player choose a number of pieces and returns it to the strip of gifts. The view's count
 * buttons report to the presenter, which stores the number and has the view redraw it. On closing,
 * the facilitator turns the pressed button into a result: the stored number, or 0 for cancel.
 * Nothing is given here; the caller sends the request.
 */
namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>Asks how many pieces of a gift are given.</summary>
public sealed class VIPRoomPresentNumDialog() : DialogBase<VIPRoomPresentNumFacilitator>(DialogSize.DialogS, DialogButtonType.Double,
    DearnessCommon.Dialogs + "Dialog_PresentNum.prefab")
{
    public override string TitleText => "プレゼント";

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<VIPRoomPresentNumDialog, DialogResult>(args, token);

    public sealed record DialogArgs(DearnessItemModel ItemModel) : IDialogArgs;

    /// <param name="UseCount">0 when cancelled</param>
    public sealed record DialogResult(int UseCount) : IDialogResult;
}

public sealed class VIPRoomPresentNumFacilitator : DialogFacilitatorBase<VIPRoomPresentNumDialog.DialogArgs>
{
    VIPRoomPresentNumPresenterMain _presenterMain = null!;

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Ok];

    /// <summary>
    /// Kept in a field so that Answer can ask for the number.
    /// </summary>
    protected override PresenterBase CreatePresenter() => _presenterMain = new(Roles, Args.ItemModel);

    /// <summary>
    /// Button 0 is Cancel, the first in Buttons. The number starts at 1, so it must be replaced by
    /// 0 here or a cancelled dialog would still give one piece.
    /// </summary>
    protected override IDialogResult Answer(int button) => new VIPRoomPresentNumDialog.DialogResult(button == 0 ? 0 : _presenterMain.GetUseCount());
}

public sealed class VIPRoomPresentNumPresenterMain(Roles roles, DearnessItemModel gift) : PresenterBase(roles)
{
    readonly VIPRoomPresentNumViewMain _viewMain = roles.View<VIPRoomPresentNumViewMain>();
    int _useItemCount = 1;

    public int GetUseCount() => _useItemCount;

    public override async Task Start(CancellationToken cancellationToken)
    {
        // Stores the new number and redraws in one step, so what is shown and what is returned
        // stay equal.
        await _viewMain.SetUp(gift, count => _viewMain.UpdateView(_useItemCount = count, gift.Num), cancellationToken);
        // Draws the stored number and not a fixed 1, because the buttons are bound before the icon
        // has loaded and may already have changed it.
        _viewMain.UpdateView(_useItemCount, gift.Num);
    }
}

public sealed class VIPRoomPresentNumViewMain : ViewBase
{
    [Field] IconItemView _iconView = null!;
    [Field] OskorButton _minBtn = null!, _minusBtn = null!, _plusBtn = null!, _maxBtn = null!;
    [Field] Text _itemText = null!;
    [Field] CommonUISptiteNum01View _beforeSpriteNum = null!, _afterSpriteNum = null!;

    public Task SetUp(DearnessItemModel gift, Action<int> changed, CancellationToken token)
    {
        _itemText.Value = gift.ItemName;
        _beforeSpriteNum.SetValue(gift.Num);
        // The number owned goes to the picker along with the four buttons.
        new CountPicker(_minBtn, _minusBtn, _plusBtn, _maxBtn, gift.Num, leapsToMost: true).Bind(changed, Object.Token);
        return _iconView.SetItemIcon(gift, token);
    }

    public void UpdateView(int count, int owned)
    {
        _iconView.SetItemNum(count);
        // Shows what would be left: 5 owned and 2 chosen gives 3.
        _afterSpriteNum.SetValue(owned - count);
    }
}
