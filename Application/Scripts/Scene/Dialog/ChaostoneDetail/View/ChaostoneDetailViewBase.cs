using OskorUI.ColorManagement;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Dialog.ChaostoneDetail;

/// <summary>What the details of every stone have, whoever's it is.</summary>
public abstract class ChaostoneDetailViewBase : ViewBase
{
    [Field] Text _cardName = null!, _charaName = null!;
    [Field] OskorImage _cardImage = null!, _attributeIcon1 = null!, _chaoStoneRankImage = null!;
    [Field] OskorColorSetController _attributeColortSetController = null!;
    [Field] CommonUISptiteNum02View _scoreValue = null!;
    [Field] AttributeValuesView _values = null!;
    [Field] SceneObject _specialObj = null!;
    [Field] OskorButton _cardImageBtn = null!, _animationSwitchButton = null!;
    [Field] MovingPicture _movingPicture = null!;
    [Field] EnlargeChaostoneView _enlargeChaostoneView = null!;
    [Field] RowList _chaoskillList = null!, _researchPartSkillList = null!;
    [Field] ChaostoneDetailDialogViewResearchInfo _researchInfo = null!;
    [Field] DialogBotButton _closeButton = null!;
    [Field] Transform _popupSkillLink = null!;
    [Field] Template _chaoskillPanel = null!, _researchSkillPanel = null!;

    public MovingPicture MovingPicture => _movingPicture;
    public EnlargeChaostoneView EnlargeChaostoneView => _enlargeChaostoneView;
    public ChaostoneDetailDialogViewResearchInfo ResearchInfo => _researchInfo;
    public OskorButton AnimationSwitchButton => _animationSwitchButton;
    public DialogBotButton CloseButton => _closeButton;
    public Transform PopupSkillLink => _popupSkillLink;
    public Observable<Unit> OnClickEnlargeCardButton => _cardImageBtn.OnClickAsObservable();

    /// <summary>An entry of a ranking has no grades.</summary>
    public async Task SetChaostone<TModel>(ChaostoneModelBase<TModel> stone, CancellationToken token) where TModel : ChaostoneModelBase<TModel>
    {
        (_cardName.Value, _charaName.Value) = ($"【{stone.CardModel.CardName}】", stone.CardModel.CharaModel.CharaName);
        _attributeIcon1.Object.SetActive(stone.AttributeType != CAttributeType.Non);
        _attributeIcon1.ChangeSprite($"Card_Emo_{(int)stone.AttributeType:D2}");
        _attributeColortSetController.applyingColorSetIndex = (int)stone.AttributeType;
        _scoreValue.SetValue(stone.Score);
        _values.SetValues(ValueOf);
        if (stone is ChaostoneModel) _values.SetGrades(ValueOf);
        var sprites = await ResourceManager.LoadAll<Sprite>([stone.GetChaostone05Path(), stone.GetIconChaostoneRankPath()], token, Object.Token);
        (_cardImage.Sprite, _chaoStoneRankImage.Sprite) = (sprites[0], sprites[1]);

        int ValueOf(CAttributeType attribute) => stone.AttributeValueSet.GetAttributeValue(attribute).Value;
    }

    public void ShowSpecialEffect(bool isShown) => _specialObj.SetActive(isShown);
    public ChaoskillPanel03View CreateChaoskillPanel03() => _chaoskillList.Add<ChaoskillPanel03View>(_chaoskillPanel);
    public ResearchSkillPanel03View CreateResearchSkillPanel03() => _researchPartSkillList.Add<ResearchSkillPanel03View>(_researchSkillPanel);
}
