/*
 * Holds the parts of a stone's icon and offers one small setter for each, which subclasses combine
 * into layouts. Most setters only switch an object, choose a sprite by number or pick a colour set
 * by index, so the numbers of the enums must agree with the sprite names and the order of the
 * colour sets. Pictures come either at once through SetChaostoneImg or by path through Load, and
 * both use _picture, so that a newer picture is not overwritten by an older load.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;

namespace Pelso.CommonComponent;

/// <summary>The picture of a chaostone with all the marks that may lie on it. It keeps each mark as it was last set.</summary>
public abstract class ChaostoneIconViewBase : Component
{
    /// <summary>
    /// Indexes into the colour sets of the combat power number. An attribute uses its own number
    /// there, so these two must stay apart from the coloured attributes.
    /// </summary>
    const int TotalColor = 0, NoAttributeColor = 5;

    [Field] Image chaostoneImg = null!;
    [Field] OskorImage rankImg = null!;
    [Field] SceneObject newIcon = null!;
    [Field] SceneObject favorite = null!;
    [Field] SceneObject iconLock = null!;
    [Field] SceneObject friend = null!;
    [Field] SceneObject _colour = null!;
    [Field] OskorImage _emo = null!;
    [Field] OskorColorSetController colorSetControllerTotalCombatPower = null!;
    [Field] OskorColorSetController _colorSetControllerSettingRemove = null!;
    [Field] ChaostoneInheritanceBonusSpriteNumView inheritanceBonusNum = null!;
    [Field] ChaostoneTotalCombatPowerSpriteNumView totalCombatPowerNum = null!;
    [Field] OskorButton iconButton = null!;
    [Field] Animator iconAnimation = null!;
    [Field] Text _txtSpEff = null!;
    [Field] OskorColorSetController _colorSetControllerSpEff = null!;
    [Field] OskorColorSetController _socketColors = null!;

    readonly LatestLoad _picture = new();

    /// <summary>
    /// The position is the colour set index: None is 0, Setting 1, Same 4. Reordering the members
    /// changes the colours.
    /// </summary>
    public enum IconDisplayType { None, Setting, Remove, Filter, Same }

    /// <summary>
    /// The names are themselves the names of the animator's poses, so renaming a member here breaks
    /// its pose.
    /// </summary>
    public enum IconAnimationKey { Off, All, SpEff, Move, DearnessBonus, Move_SpEff, SpEff_DearnessBonus, DearnessBonus_Move }

    public abstract string ChaostoneFrameSpriteFormat { get; }
    public abstract string ChaostoneRankSpriteFormat { get; }

    public Observable<Unit> OnClickIcon => iconButton.OnClickAsObservable();
    public Observable<Unit> OnClickIconWithoutLongTap => iconButton.OnClickWithoutLongTapAsObservable();
    public Observable<Unit> OnLongTapIcon => iconButton.OnLongTapAsObservable();
    public Observable<Unit> OnLongTapEndIcon => iconButton.OnLongTapEndAsObservable();

    public static int GetTotalCombatPower(ChaostoneModel chaostoneModel)
    {
        var values = chaostoneModel.AttributeValueSet;
        // Values of 100, 200, 50 and 25 give 375.
        return values.Red.Value + values.Blue.Value + values.Yellow.Value + values.Green.Value;
    }

    public void SetChaostoneImg(Sprite? sprite)
    {
        // Dropped first, since a load that ended later would put its own sprite and marks over
        // this one.
        _picture.Drop();
        chaostoneImg.Sprite = sprite;
    }

    /// <summary>The socket shines in the stone's colour.</summary>
    public void SetEmo(CAttributeType attribute)
    {
        // Two digits, so attribute 3 gives CommonUI_Emo_03.
        _emo.ChangeSprite($"CommonUI_Emo_{(int)attribute:D2}");
        _socketColors.applyingColorSetIndex = (int)attribute;
    }

    public void SetRank(CChaostoneRank rank) => rankImg.ChangeSprite($"IconChaostoneRank_{(int)rank:D2}");

    /// <summary>
    /// Switches _colour, not the _emo image whose sprite SetEmo changes.
    /// </summary>
    public void ShowEmo(bool isShown) => _colour.SetActive(isShown);
    public void ShowRank(bool isShown) => rankImg.Object.SetActive(isShown);
    public void ShowNewIcon(bool isShown) => newIcon.SetActive(isShown);
    public void ShowFavorite(bool isShown) => favorite.SetActive(isShown);
    public void ShowLock(bool isShown) => iconLock.SetActive(isShown);
    public void ShowFriend(bool isShown) => friend.SetActive(isShown);
    /// <summary>
    /// Switches the number's parent, so that whatever stands beside the number goes with it. The
    /// number must therefore have a parent.
    /// </summary>
    public void ShowInheritanceBonus(bool isShown) => inheritanceBonusNum.Transform.Parent!.Object.SetActive(isShown);
    public void ShowTotalCombatPower(bool isShown) => totalCombatPowerNum.Transform.Parent!.Object.SetActive(isShown);

    public void SetInheritanceBonus(IAttributeValue inheritanceBonus)
    {
        inheritanceBonusNum.SetColorIndex(inheritanceBonus.AttributeType);
        inheritanceBonusNum.SetValue(inheritanceBonus.Value);
    }

    /// <summary>The value of the stone's own attribute.</summary>
    public void SetEmotionPower(IAttributeValueSet values, CAttributeType attribute)
    {
        // Non is none of the four attributes, so the set is not asked and 0 is shown in colour set
        // 5.
        if (attribute == CAttributeType.Non) SetPower(0, NoAttributeColor);
        else SetPower(values.GetAttributeValue(attribute).Value, (int)attribute);
    }

    public void SetTotalCombatPower(int value) => SetPower(value, TotalColor);
    public void SetTotalCombatPower(ChaostoneModel chaostoneModel) => SetTotalCombatPower(GetTotalCombatPower(chaostoneModel));

    /// <summary>
    /// A number outside the enum falls back to 0, the index of None.
    /// </summary>
    public void SetIconColorSetController(IconDisplayType type) =>
        _colorSetControllerSettingRemove.applyingColorSetIndex = Enum.IsDefined(type) ? (int)type : 0;

    public void IconAnimation(IconAnimationKey key)
    {
        // An undefined key would turn into a bare number, which names no pose, so the present pose
        // is kept.
        if (Enum.IsDefined(key)) iconAnimation.Pose(key.ToString());
    }

    public void SetSpEffOverlap(bool isOverlap) => _colorSetControllerSpEff.applyingColorSetIndex = isOverlap ? 1 : 0;
    public void SetSpEff(int value) => _txtSpEff.Value = StringCategory.UICommon.Text("Num_SpEffect", value);

    /// <summary>The marks are set only with the picture, so that the two never tell of different stones.</summary>
    protected Task Load(string path, Action setMarks, CancellationToken cancellationToken) => _picture.Show(this, path, sprite =>
    {
        // Until the sprite is handed over, the icon goes on showing the previous picture with its
        // marks.
        chaostoneImg.Sprite = sprite;
        setMarks();
    }, cancellationToken);

    /// <summary>
    /// The total and the value of a single attribute share this number and its colour, so the later
    /// call wins.
    /// </summary>
    void SetPower(int value, int color)
    {
        totalCombatPowerNum.SetValue(value);
        colorSetControllerTotalCombatPower.applyingColorSetIndex = color;
    }
}
