/*
 * Shows what a player's stone and a ranking entry have in common: names, pictures, rank, score and
 * attribute values. Each public Set method handles what only its own kind has, then both meet in
 * the generic SetChaostone, which writes the texts at once and returns a task for the two
 * pictures. The properties hand child views and button taps to the presenter, which binds them.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Dialog.ChaostoneDetail;

/// <summary>What the details of every stone have, whoever's it is.</summary>
public abstract class ChaostoneDetailViewBase : ViewBase
{
    const string AttributeIconBase = "Card_Emo_{0:D2}";

    [Field] Text _cardName = null!, _charaName = null!;
    [Field] OskorImage _cardImage = null!, _attributeIcon1 = null!, _chaoStoneRankImage = null!;
    [Field] OskorColorSetController _attributeColortSetController = null!;
    [Field] StoneRim _stoneRim = null!;
    [Field] CommonUISptiteNum02View _scoreValue = null!;
    [Field] AttributeValuesView _values = null!;
    [Field] SceneObject _specialObj = null!, _followIcon = null!;
    [Field] OskorButton _cardImageBtn = null!, _cardAnimationImageBtn = null!, _animationSwitchButton = null!;
    [Field] MovingPicture _movingPicture = null!;
    [Field] ChaostoneDetailDialogViewTab _viewTab = null!;
    [Field] ChaostoneDetailDialogViewChaoskillList _viewChaoskillList = null!;
    [Field] ChaostoneDetailDialogViewResearchPartSkillList _viewResearchPartSkillList = null!;
    [Field] ChaostoneDetailDialogViewResearchInfo _viewResearchInfo = null!;
    [Field] DialogBotButton _closeButton = null!;
    [Field] Transform _popupSkillLink = null!;

    public MovingPicture MovingPicture => _movingPicture;
    public ChaostoneDetailDialogViewTab ViewTab => _viewTab;
    public ChaostoneDetailDialogViewChaoskillList ViewChaoskillList => _viewChaoskillList;
    public ChaostoneDetailDialogViewResearchPartSkillList ViewResearchPartSkillList => _viewResearchPartSkillList;
    public ChaostoneDetailDialogViewResearchInfo ViewResearchInfo => _viewResearchInfo;
    public DialogBotButton CloseButton => _closeButton;
    public Transform PopupSkillLink => _popupSkillLink;
    public Observable<Unit> OnClickEnlargeCardButton => _cardImageBtn.OnClickAsObservable();
    public Observable<Unit> OnClickEnlargeAnimationCardButton => _cardAnimationImageBtn.OnClickAsObservable();
    public Observable<Unit> OnClickAnimationSwitchButton => _animationSwitchButton.OnClickAsObservable();

    public virtual Task SetChaostoneModel(ChaostoneModel stone, CancellationToken token)
    {
        // Grades are set only for a player's stone; a ranking entry gets just the plain values
        // from SetChaostone.
        _values.SetGrades(color => stone.AttributeValueSet.GetAttributeValue(color).Value);
        // A virtual call: in ChaostoneDetailDialogViewMain it also recolours the rental button.
        SetRental(stone.IsRental);
        return SetChaostone(stone, token);
    }

    public Task SetChaostoneRankingModel(ChaostoneRankingModel entry, CancellationToken token)
    {
        // Only a ranking entry sets this object, from its card. The follow icon is left untouched
        // on this path.
        _specialObj.SetActive(OpenEvents.Favor(entry.CardModel));
        return SetChaostone(entry, token);
    }

    public virtual void SetRental(bool isRental) => _followIcon.SetActive(isRental);

    public void ShowAnimationSwitch(bool isShown) => _animationSwitchButton.Object.SetActive(isShown);

    /// <summary>
    /// Each model names itself as TModel, which lets one body serve both kinds without a cast.
    /// </summary>
    Task SetChaostone<TModel>(ChaostoneModelBase<TModel> stone, CancellationToken token) where TModel : ChaostoneModelBase<TModel>
    {
        SetCardName(stone.CardModel.CardName);
        _charaName.Value = stone.CardModel.CharaModel.CharaName;
        SetAttributeType(stone.AttributeType);
        _scoreValue.SetValue(stone.Score);
        _values.SetValues(color => stone.AttributeValueSet.GetAttributeValue(color).Value);
        // The texts already stand while the two pictures load; the task ends when both are in
        // place.
        return Task.WhenAll(LoadChaostone05(stone.GetChaostone05Path(), token), LoadRankIcon(stone.GetIconChaostoneRankPath(), token));
    }

    void SetCardName(string name) => _cardName.Value = $"「{name}」";

    void SetAttributeType(CAttributeType attributeType)
    {
        // Non hides the icon, but the sprite, colour set and rim are still set for it, so the
        // lines below run for that value too.
        _attributeIcon1.Object.SetActive(attributeType != CAttributeType.Non);
        // D2 pads to two digits: an attribute with the number 3 gives "Card_Emo_03".
        _attributeIcon1.ChangeSprite(string.Format(AttributeIconBase, (int)attributeType));
        // The enum's number is the index itself, so the colour sets must keep the order of
        // CAttributeType.
        _attributeColortSetController.applyingColorSetIndex = (int)attributeType;
        _stoneRim.SetColor(attributeType);
    }

    /// <summary>
    /// The sprite is assigned only after the load returns; if the load throws, the old picture
    /// stays and the error travels up through SetChaostone's task.
    /// </summary>
    async Task LoadChaostone05(string path, CancellationToken token) => _cardImage.Sprite = await ResourceManager.Load<Sprite>(path, token, Object.Token);

    async Task LoadRankIcon(string path, CancellationToken token) => _chaoStoneRankImage.Sprite = await ResourceManager.Load<Sprite>(path, token, Object.Token);
}
