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
    [Field] OskorButton _minButton = null!;
    [Field] OskorButton _minusButton = null!;
    [Field] OskorButton _plusButton = null!;
    [Field] OskorButton _maxButton = null!;
    [Field] OskorButton _transactionsLawButton = null!;

    public Observable<Unit> OnClickMin => _minButton.OnClickAsObservable();
    public Observable<Unit> OnClickMinus => _minusButton.OnClickAsObservable();
    public Observable<Unit> OnClickPlus => _plusButton.OnClickAsObservable();
    public Observable<Unit> OnClickMax => _maxButton.OnClickAsObservable();
    public Observable<Unit> OnClickTransactionsLaw => _transactionsLawButton.OnClickAsObservable();

    public Task SetRecoveryData(RecoverySource source, int currentValue, CancellationToken cancellationToken)
    {
        _txtItemName.Value = source.ItemName;
        _txtRevoeryEffectType.Value = source.Kind.EffectText;
        _txtEffectInfo.Value = source.TextUseNotice;
        _txtEffectInfo.Object.SetActive(source.EffectValue != 0);
        _effectAmountNum.SetValue(source.EffectValue);
        _possessionNum.SetValue(source.Num);
        _imageRpBp.ChangeSprite(source.Kind.IconName);
        _valuePointCurrentNum.SetValue(currentValue);
        ShowDiamonds(source.IsDia, DomainModelManager.GetUserStatusModel());
        _itemView.HideItemNum();
        return _itemView.SetItemIcon(source.AsReward, cancellationToken);
    }

    public void SetUseItemData(RecoveryDialogUseStatus status)
    {
        _useNum.SetValue(status.UseNum);
        _valuePointAfterNum.SetValue(status.ValuePointAfter);
        _minButton.Interactable = _minusButton.Interactable = !status.IsMin;
        _maxButton.Interactable = _plusButton.Interactable = !status.IsMax;
    }

    void ShowDiamonds(bool isShown, UserStatusModel status)
    {
        _txtNumDia.Value = string.Format(_txtNumDia.Value, status.DiamondPaid, status.DiamongFree);
        _txtNumDia.Object.SetActive(isShown);
        _transactionsLawButton.Object.SetActive(isShown);
        _objectDiaNotice.SetActive(isShown && status.DiamondTotal > 0);
        _objectDiaNotHave.SetActive(isShown && status.DiamondTotal < 1);
    }
}
