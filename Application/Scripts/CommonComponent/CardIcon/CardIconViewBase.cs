/*
 * Holds the picture and marks of a card icon and offers one small setter or switch for each, from
 * which the derived icons build their layouts. Set methods fill a mark and Show methods mostly
 * switch its object on or off, so a mark can be filled while hidden. Derived classes supply the
 * sprite name formats and hand Load their marks as an action, to be run when the picture arrives.
 * Pictures from Load and from SetCardImg meet in the same image, so SetCardImg first drops the
 * pending load.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;

namespace Pelso.CommonComponent;

/// <summary>The picture of a card with all the marks that may lie on it. It keeps each mark as it was last set.</summary>
public abstract class CardIconViewBase : Component
{
    /// <summary>
    /// These serve both as the look that SetHologram chooses and as the index into the colour sets
    /// of _frameHologram, so their values must match the order of those sets.
    /// </summary>
    const int PlainFrame = 0, HologramFrame = 1, TwinklingFrame = 2;

    [Field] Image cardImg = null!;
    [Field] OskorImage frameImg = null!;
    [Field] OskorImage _rarityImg = null!;
    [Field] OskorImage mainAttributeImg = null!;
    [Field] OskorImage subAttributeImg = null!;
    [Field] CardSpriteNumView levelSpriteNum = null!;
    [Field] OskorImage _classIconImg = null!;
    [Field] SceneObject _favoIcon = null!;
    [Field] SceneObject _maskBase = null!;
    [Field] SceneObject _selected = null!;
    [Field] OskorColorSetController _evolutionColorSet = null!;
    [Field] OskorColorSetController _exclusionColorSet = null!;
    [Field] OskorButton iconButton = null!;
    /// <summary>
    /// Switched by ShowJoin, as _set2 is by ShowSameCharacter; the two are independent and can be
    /// on together.
    /// </summary>
    [Field] SceneObject _set1 = null!;
    [Field] SceneObject _set2 = null!;
    [Field] CardSpriteNumView _emotionSpriteNum = null!;
    [Field] OskorColorSetController _emotionColorSet = null!;
    [Field] SceneObject _gashaEvolution = null!;
    [Field] OskorColorSetController _gashaEvolutionColorSet = null!;
    [Field] Text _gashaEvolutionText = null!;
    [Field] IconItemView _evolutionItemView = null!;
    [Field] SceneObject _newIcon = null!;
    [Field] OskorColorSetController _trainingColorSetController = null!;
    [Field] CardSupportEffectView _supportEffect = null!;
    [Field] SceneObject _cardHologram = null!;
    [Field] OskorColorSetController _frameHologram = null!;
    [Field] SceneObject _twinkle = null!;
    [Field] SceneObject _friend = null!;
    [Field] SceneObject _numBase = null!;
    [Field] CommonUISptiteNum01View _num = null!;
    /// <summary>
    /// Needs poses named "Move", "SpEff", "All" and "Off", which SetPlayCtrlAnimation asks for by
    /// name.
    /// </summary>
    [Field] Animator _ctrlIcon = null!;

    /// <summary>
    /// Shared by Load and SetCardImg, so that a picture set by hand can call off one that is still
    /// on its way.
    /// </summary>
    readonly LatestLoad _picture = new();

    /// <summary>
    /// The values are single bits: Move and SpEff together make 3, which has a pose of its own, and
    /// a mask with &amp; leaves only the marks that apply.
    /// </summary>
    [Flags]
    public enum CtrlIconType { None = 0, Move = 1, SpEff = 2 }

    /// <summary>
    /// A format with one place for the number of the rarity, as CardEmoSpriteFormat has one for the
    /// number of the attribute.
    /// </summary>
    public abstract string CardFrameSpriteFormat { get; }
    public abstract string CardEmoSpriteFormat { get; }

    public Observable<Unit> OnClickIcon => iconButton.OnClickAsObservable();
    public Observable<Unit> OnClickIconWithoutLongTap => iconButton.OnClickWithoutLongTapAsObservable();
    public Observable<Unit> OnLongTapIcon => iconButton.OnLongTapAsObservable();
    public Observable<Unit> OnLongTapEndIcon => iconButton.OnLongTapEndAsObservable();

    public abstract Task SetCardModel(CardModel cardModel, CancellationToken cancellationToken);

    public void SetCardImg(Sprite? sprite)
    {
        // Comes before the assignment, or a load begun earlier could still finish and put its
        // picture and marks over this one.
        _picture.Drop();
        cardImg.Sprite = sprite;
    }

    public void SetFrame(CCardRarity rarity)
    {
        // Both names carry the rarity's number in two digits: with the format
        // "Card01_Frame_{0:00}", a rarity of value 3 gives "Card01_Frame_03" and "Card_Rarity03".
        frameImg.ChangeSprite(string.Format(CardFrameSpriteFormat, (int)rarity));
        _rarityImg.ChangeSprite($"Card_Rarity{(int)rarity:00}");
    }

    public void SetMainAttribute(CAttributeType attribute) => mainAttributeImg.ChangeSprite(string.Format(CardEmoSpriteFormat, (int)attribute));
    public void SetSubAttribute(CAttributeType attribute) => subAttributeImg.ChangeSprite(string.Format(CardEmoSpriteFormat, (int)attribute));

    public void SetAttribute(CAttributeType mainAttribute, CAttributeType subAttribute)
    {
        SetMainAttribute(mainAttribute);
        SetSubAttribute(subAttribute);
    }

    public void SetLevel(int level) => levelSpriteNum.SetValue(level);
    /// <summary>
    /// The number goes in unchecked as an index, so the caller must keep it within the colour sets;
    /// the same holds for SetTraining.
    /// </summary>
    public void SetEvolution(int evolution) => _evolutionColorSet.applyingColorSetIndex = evolution;
    public void SetTraining(int trainingLevel) => _trainingColorSetController.applyingColorSetIndex = trainingLevel;

    /// <summary>
    /// The value and its colour are set together, since the colour tells which attribute the number
    /// belongs to.
    /// </summary>
    public void SetEmotion(int value, int colorIndex)
    {
        _emotionSpriteNum.SetValue(value);
        _emotionColorSet.applyingColorSetIndex = colorIndex;
    }

    public void SetClassLog(CClassType classType) => _classIconImg.ChangeSprite($"Card_ClassLogo_{(int)classType:D2}");
    public void SetSupportEffect(IEnumerable<int> levels) => _supportEffect.Set(levels);
    public void SetSupportEffect(int level1, int level2, int level3, int level4) => _supportEffect.Set(level1, level2, level3, level4);
    public void SetNumValue(int value) => _num.SetValue(value);

    public void SetHologram(CardModel cardModel) => SetHologram(cardModel.Rarity, cardModel.Evolution, cardModel.EvolutionMax);

    /// <summary>
    /// Evolution below 1 is tested first and is plain for every rarity. With a maximum of 4, an SSR
    /// card is plain at 0, has the hologram from 1 to 3 and twinkles at 4, while other rarities
    /// keep the hologram at 4.
    /// </summary>
    public void SetHologram(CCardRarity rarity, int evolution, int evolutionMax)
    {
        var look = evolution < 1 ? PlainFrame : rarity == CCardRarity.SSR && evolution >= evolutionMax ? TwinklingFrame : HologramFrame;
        // The hologram is on for the twinkling look too; the twinkle is added to it.
        _cardHologram.SetActive(look != PlainFrame);
        _twinkle.SetActive(look == TwinklingFrame);
        _frameHologram.applyingColorSetIndex = look;
    }

    public Task SetEvolutionItemView(ItemModel itemModel, CancellationToken cancellationToken)
    {
        // The view is active before its icon is there, and the returned task ends with the icon's,
        // so a caller can wait before setting the count.
        _evolutionItemView.Object.SetActive(true);
        return _evolutionItemView.SetItemIcon(itemModel, cancellationToken);
    }

    public void SetItemIconValue(int value) => _evolutionItemView.SetItemIconValue(value);
    public void SetGashaEvolutionApplyingColorSetIndex(int index) => _gashaEvolutionColorSet.applyingColorSetIndex = index;
    public void SetGashaEvolutionTextNum(int number) => _gashaEvolutionText.Value = $"+{number}";

    /// <summary>
    /// Virtual, as is ShowSameCharacter, so that a derived icon can change its look along with the
    /// mark.
    /// </summary>
    public virtual void ShowJoin(bool isShown) => _set1.SetActive(isShown);
    public virtual void ShowSameCharacter(bool isShown) => _set2.SetActive(isShown);
    /// <summary>
    /// This mark is switched by colour set, not by its object: 1 shows it and 0 takes it away.
    /// </summary>
    public void ShowExclusion(bool isShown) => _exclusionColorSet.applyingColorSetIndex = isShown ? 1 : 0;
    public void ShowMaskBase(bool isShown) => _maskBase.SetActive(isShown);
    /// <summary>
    /// Only the object is switched; the index from SetEvolution stays and is seen again when the
    /// mark returns.
    /// </summary>
    public void ShowEvolution(bool isShown) => _evolutionColorSet.Object.SetActive(isShown);
    public void ShowLevelSpriteNum(bool isShown) => levelSpriteNum.SetActive(isShown);
    public void ShowMainAttributeImg(bool isShown) => mainAttributeImg.Object.SetActive(isShown);
    public void ShowSubAttributeImg(bool isShown) => subAttributeImg.Object.SetActive(isShown);
    public void ShowFavoIcon(bool isShown) => _favoIcon.SetActive(isShown);
    public void ShowEmotion(bool isShown) => _emotionSpriteNum.SetActive(isShown);
    public void ShowClassIconImg(bool isShown) => _classIconImg.Object.SetActive(isShown);
    public void ShowSupportEffect(bool isShown) => _supportEffect.Object.SetActive(isShown);
    public void ShwNewIcon(bool isShown) => _newIcon.SetActive(isShown);
    public void ShowTraining(bool isShown) => _trainingColorSetController.Object.SetActive(isShown);
    public void ShowNum(bool isShown) => _numBase.SetActive(isShown);
    public void ShowSelected(bool isShown) => _selected.SetActive(isShown);
    public void ShowFriend(bool isShown) => _friend.SetActive(isShown);
    public void ShowGashaEvolution(bool isShown) => _gashaEvolution.SetActive(isShown);

    /// <summary>Of the marks that are asked for, shows those that the card has.</summary>
    public void SetCtrlIcon(CardModel cardModel, long eventId, CtrlIconType type) => SetPlayCtrlAnimation(type & (
        (cardModel.HasChaostoneMovie ? CtrlIconType.Move : CtrlIconType.None) |
        (eventId > 0 && cardModel.HasEventSpecialEffect(eventId) ? CtrlIconType.SpEff : CtrlIconType.None)));

    /// <summary>
    /// For a card with a movie but no effect in the event, the mask 3 &amp; 1 leaves 1, and the
    /// pose is "Move".
    /// </summary>
    public void SetCtrlIconAll(CardModel cardModel, long eventId) => SetCtrlIcon(cardModel, eventId, CtrlIconType.Move | CtrlIconType.SpEff);
    /// <summary>
    /// The event id -1 fails the test for ids above 0, so the card is not asked about event
    /// effects.
    /// </summary>
    public void SetCtrlIconMove(CardModel cardModel) => SetCtrlIcon(cardModel, -1, CtrlIconType.Move);
    public void SetCtrlIconSpEff(CardModel cardModel, long eventId) => SetCtrlIcon(cardModel, eventId, CtrlIconType.SpEff);
    public void ShowCtrlIconOff() => SetPlayCtrlAnimation(CtrlIconType.None);
    /// <summary>
    /// Takes the caller's word and asks no card, unlike SetCtrlIconSpEff.
    /// </summary>
    public void ShowCtrlIconSpEff(bool isShown) => SetPlayCtrlAnimation(isShown ? CtrlIconType.SpEff : CtrlIconType.None);

    /// <summary>
    /// Replaces the whole pose, so a mark not contained in the type disappears, and None leads to
    /// "Off".
    /// </summary>
    public void SetPlayCtrlAnimation(CtrlIconType type) => _ctrlIcon.Pose(type switch
    {
        CtrlIconType.Move => "Move",
        CtrlIconType.SpEff => "SpEff",
        CtrlIconType.Move | CtrlIconType.SpEff => "All",
        _ => "Off",
    });

    /// <summary>The marks are set only with the picture, so that the two never tell of different cards.</summary>
    protected Task Load(string path, Action setMarks, CancellationToken cancellationToken) => _picture.Show(this, path, sprite =>
    {
        cardImg.Sprite = sprite;
        // Runs on arrival of the picture, so the marks read the model as it is then, not as it was
        // when the load began.
        setMarks();
    }, cancellationToken);

    /// <summary>
    /// Fills the sprites only; whether the attributes can be seen is left to their Show methods.
    /// </summary>
    protected void SetFrameAndAttribute(CardModel cardModel)
    {
        SetFrame(cardModel.Rarity);
        SetAttribute(cardModel.AttributeType1, cardModel.AttributeType2);
    }
}
