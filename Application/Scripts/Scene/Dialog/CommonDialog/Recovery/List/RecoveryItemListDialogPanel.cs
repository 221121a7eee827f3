/*
 * Shows one entry of the recovery list: icon, name, effect, points gained and number owned.
 * TaskSetData fills it and returns the icon's task; the count can later be set alone through
 * SetPossessionNum.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;

namespace Pelso.Scene.Dialog;

public sealed class RecoveryItemListDialogPanel : Component
{
    [Field] IconItemView _itemView = null!;
    [Field] Text _textItemName = null!;
    [Field] Text _textEffect = null!;
    [Field] OskorButton _button = null!;
    [Field] OskorColorSetController _colorSet = null!;
    [Field] CommonUISptiteNum03View _recoveryAmountNum = null!;
    [Field] CommonUISptiteNum03View _possessionNum = null!;
    [Field] Animator _animator = null!;

    public Observable<Unit> OnClickButton => _button.OnClickAsObservable();

    public void SetPossessionNum(int num) => _possessionNum.SetValue(num);

    public Task TaskSetData(RecoveryItemListData entry, Transform popUpLink, CancellationToken cancellationToken)
    {
        // Takes the place among the siblings, so the panel must already be under its parent.
        _animator.Follow("In", Transform.SiblingIndex);
        _button.Interactable = entry.IsEnable;
        // The color follows the button: 0 for an entry that can be used, 1 for one that cannot.
        _colorSet.applyingColorSetIndex = entry.IsEnable ? 0 : 1;
        _textItemName.Value = entry.ItemName;
        _textEffect.Value = entry.Kind.TextRecoveryEffect;
        _recoveryAmountNum.SetValue(entry.EffectValue);
        SetPossessionNum(entry.Num);
        // The count has its own field here, so the icon's is hidden.
        _itemView.HideItemNum();
        PopUpDialogItemDetail.SetUp(_itemView, entry.AsReward, popUpLink, cancellationToken);
        return _itemView.SetItemIcon(entry.AsReward, cancellationToken);
    }
}
