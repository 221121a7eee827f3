/*
 * Fills the dialog that spends items to recover points, and keeps its use counter in step with a
 * RecoveryDialogUseStatus. SetRecoveryData writes what stays fixed while the dialog is open, and
 * SetUseItemData is called again whenever the chosen count changes. Taps go to the one handler
 * that SetButtonAction hands to the buttons; the view itself decides nothing.
 */
using static Pelso.Scene.Dialog.RecoveryDialogDefines;

namespace Pelso.Scene.Dialog;

public sealed class RecoveryDialogView : ViewBase
{
    [Field] IconItemView _itemView = null!;
    [Field] Text _txtItemName = null!;
    /// <summary>Its words in the template have places for the paid and the free diamonds.</summary>
    [Field] Text _txtNumDia = null!;
    [Field] Text _txtEffectInfo = null!;
    [Field] Text _txtRevoeryEffectType = null!;
    [Field] CommonUISptiteNum03View _effectAmountNum = null!;
    [Field] CommonUISptiteNum03View _possessionNum = null!;
    [Field] CommonUISptiteNum03View _useNum = null!;
    [Field] CommonUISptiteNum03View _valuePointCurrentNum = null!;
    [Field] CommonUISptiteNum01View _valuePointAfterNum = null!;
    [Field] OskorImage _imageRpBp = null!;
    [Field] SceneObject _objectDiaNotice = null!;
    [Field] SceneObject _objectDiaNotHave = null!;
    [Field] RecoveryDialogButton[] _buttons = [];

    public void SetButtonAction(Action<ButtonActionType, int> action)
    {
        foreach (var button in _buttons) button.ActionSetButtonEvent = action;
    }

    /// <summary>
    /// The texts, numbers and diamond notices are set at once; the returned task covers only the
    /// item's icon.
    /// </summary>
    public Task SetRecoveryData(RecoveryDialogData data, CancellationToken cancellationToken)
    {
        _txtItemName.Value = data.ItemName;
        _txtRevoeryEffectType.Value = data.TextRecoveryType;
        _txtEffectInfo.Value = data.TextUseNotice;
        // An effect of 0 points hides the notice, though its text has been set.
        _txtEffectInfo.Object.SetActive(data.EffectValuePoint != 0);
        _effectAmountNum.SetValue(data.EffectValuePoint);
        _possessionNum.SetValue(data.NumMax);
        _imageRpBp.ChangeSprite(data.TextSpriteNameRpBp);
        _valuePointCurrentNum.SetValue(data.ValuePointCurrent);
        ShowDiamonds(data);
        _itemView.HideItemNum();
        return _itemView.SetItemIcon(data.Icon, cancellationToken);
    }

    /// <summary>
    /// With 30 units owned, 10 per use, 20 points per use and 50 of 100 points, one use shows 10
    /// and 70 and disables only the minus side. Two uses show 20 and 90 and disable the plus side,
    /// since a third would pass 100.
    /// </summary>
    public void SetUseItemData(RecoveryDialogUseStatus status)
    {
        _useNum.SetValue(status.UseNum);
        _valuePointAfterNum.SetValue(status.ValuePointAfter);
        foreach (var action in (ButtonActionType[])[ButtonActionType.MinMax, ButtonActionType.IncreamentDecrement])
        {
            GetDialogButton(action, -1).SetDisable(status.IsMin);
            GetDialogButton(action, 1).SetDisable(status.IsMax);
        }
    }

    /// <summary>
    /// Throws when no button carries the action and argument, so the prefab needs the four counter
    /// buttons and the TransactionsLaw one, even for items that are not diamonds.
    /// </summary>
    RecoveryDialogButton GetDialogButton(ButtonActionType action, int arg) => _buttons.First(button => button.IsTypeMatch(action, arg));

    void ShowDiamonds(RecoveryDialogData data)
    {
        // The text is its own template: formatting replaces the places for the numbers, so this
        // has to run once per view.
        _txtNumDia.Value = string.Format(_txtNumDia.Value, data.DiaPaid, data.DiaFree);
        _txtNumDia.Object.SetActive(data.IsDia);
        GetDialogButton(ButtonActionType.TransactionsLaw, 0).Object.SetActive(data.IsDia);
        // At most one of the two notices shows, and neither does for an ordinary item.
        _objectDiaNotice.SetActive(data is { IsDia: true, NumMax: > 0 });
        _objectDiaNotHave.SetActive(data is { IsDia: true, NumMax: < 1 });
    }
}
