/*
 * Shows a chaoskill's name, detail, level, rarity colour and icon while its panel is held. SetUp
 * wires a panel so that a long tap calls Open, which packs skill, anchor and tap state into
 * DialogArgs; the facilitator then hands the skill to the view.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Dialog;

public sealed class PopUpDialogChaoskillDetail() : PopUpDialogBase<PopUpDialogChaoskillDetailFacilitator>("Dialog_PopUpChaoskill")
{
    /// <summary>
    /// The skill and anchor are captured at wiring time, so a panel that comes to show another
    /// skill needs wiring again.
    /// </summary>
    public static void SetUp(ChaoskillPanel03View panel, IChaoskillWithLevel chaoskillInfo, Transform popUpLink, CancellationToken token) =>
        PopUpWiring.OfPanel(panel.PanelTransform, panel.OnLongTap, panel.OnLongTapEnd, isLongTap => Open(chaoskillInfo, popUpLink, isLongTap, token), token);

    public static Task<DialogResult> Open(IChaoskillWithLevel chaoskillInfo, Transform popUpLink, ReadOnlyReactiveProperty<bool> isLongTap,
        CancellationToken token) => Open<PopUpDialogChaoskillDetail>(new DialogArgs(chaoskillInfo, popUpLink, isLongTap), token);

    /// <summary>
    /// PopUpLink and IsLongTap are passed to the base record, whose properties the shared
    /// facilitator reads.
    /// </summary>
    public sealed record DialogArgs(IChaoskillWithLevel ChaoskillInfo, Transform PopUpLink, ReadOnlyReactiveProperty<bool> IsLongTap)
        : PopUpDialogArgs(PopUpLink, IsLongTap);
}

public sealed class PopUpDialogChaoskillDetailFacilitator
    : PopUpDialogFacilitatorBase<PopUpDialogChaoskillDetail.DialogArgs, PopUpDialogChaoskillDetailViewMain>
{
    protected override Task Fill(PopUpDialogChaoskillDetailViewMain view, CancellationToken token) => view.SetChaoskillInfo(Args.ChaoskillInfo, token);
}

public sealed class PopUpDialogChaoskillDetailViewMain : PopUpDialogSkillViewBase
{
    [Field] IconChaoskilView _iconItem = null!;
    [Field] CommonUISptiteNum01View _textSkillLv = null!;
    [Field] OskorColorSetController _colorSetController = null!;

    public Task SetChaoskillInfo(IChaoskillWithLevel chaoskillInfo, CancellationToken cancellationToken)
    {
        // Words, level and colour are set at once; only the icon is waited for, through the
        // returned task.
        SetWords(chaoskillInfo.SkillName, chaoskillInfo.GetSkillDetail());
        _textSkillLv.SetValue(chaoskillInfo.ChaoskillLv);
        _colorSetController.applyingColorSetIndex = SetOf(chaoskillInfo.Rarity, "chaoskillInfo.Rarity");
        return _iconItem.SetIconFrame(chaoskillInfo.ChaoskillModel, cancellationToken);
    }
}
