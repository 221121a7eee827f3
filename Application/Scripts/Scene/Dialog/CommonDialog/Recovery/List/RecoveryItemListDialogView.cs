using OskorUI.ColorManagement;
using Pelso.Engine.Animation;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog;

public sealed class RecoveryItemListDialogView : ViewBase
{
    [Field] Template _recoveryItemPanel = null!;
    [Field] Transform _content = null!;
    [Field] Transform _linkPopUp = null!;
    [Field] Text _txtNg = null!;

    public void SetNgText(string text)
    {
        _txtNg.Value = text;
        _txtNg.Object.SetActive(text.Length > 0);
    }

    public Task AddEntry(RecoverySource source, bool isEnable, Func<Task> choose, CancellationToken cancellationToken)
    {
        var panel = _recoveryItemPanel.Create(_content).GetComponent<RecoveryItemListDialogPanel>()!;
        panel.OnClickButton.Bind(choose, cancellationToken);
        return panel.TaskSetData(source, isEnable, _linkPopUp, cancellationToken);
    }
}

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

    public Task TaskSetData(RecoverySource source, bool isEnable, Transform popUpLink, CancellationToken cancellationToken)
    {
        _animator.Follow("In", Transform.SiblingIndex);
        _button.Interactable = isEnable;
        _colorSet.applyingColorSetIndex = isEnable ? 0 : 1;
        _textItemName.Value = source.ItemName;
        _textEffect.Value = source.Kind.EffectText;
        _recoveryAmountNum.SetValue(source.EffectValue);
        _possessionNum.SetValue(source.Num);
        _itemView.HideItemNum();
        PopUpDialogItemDetail.SetUp(_itemView, source.AsReward, popUpLink, cancellationToken);
        return _itemView.SetItemIcon(source.AsReward, cancellationToken);
    }
}
