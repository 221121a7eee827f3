/*
 * Small parts that the rows and the detail are built from: a button that reports its action type,
 * the condition and player value of one colour, and the number both draw with. The colour parts
 * carry their type from the layout, so the view can look up the matching value and pass it to Set.
 */
using OskorUI.ColorManagement;
using static Pelso.CommonComponent.ResearchRequestList.ResearchRequestListDefines;

namespace Pelso.CommonComponent.ResearchRequestList;

public sealed class ResearchRequestListButton : Component
{
    [Field] OskorButton _button = null!;
    [Field] ButtonActionType _actionType;

    public ButtonActionType ActionType => _actionType;
    public Action<ButtonActionType>? ActionButtonClick { get; set; }

    public void SetButton(Action<OskorButton> take) => take(_button);

    /// <summary>
    /// Subscribes once on creation and reads the delegate at each press, so replacing it does not
    /// stack handlers.
    /// </summary>
    protected override void OnCreated() => _button.Clicked += () => ActionButtonClick?.Invoke(_actionType);
}

/// <summary>What a request asks of one colour; hidden when it asks nothing.</summary>
public sealed class ResearchRequestListConditionAttribute : Component
{
    [Field] CAttributeType _attributeType;
    [Field] ResearchRequestListResearchNum _researchNum = null!;
    [Field] OskorColorSetController _colorSetOver = null!;

    public CAttributeType AttributeType => _attributeType;

    public void Set(int target, int value, bool marksLack)
    {
        // A colour with a target of zero is hidden, so the number set next is not seen.
        Object.SetActive(target > 0);
        _researchNum.SetValue(target);
        // Meeting the target exactly is enough: 300 against 300 keeps colour set 0, while 299
        // gives 1.
        _colorSetOver.applyingColorSetIndex = marksLack && value < target ? 1 : 0;
    }
}

public sealed class ResearchRequestListUserParamNum : Component
{
    [Field] CAttributeType _attributeType;
    [Field] ResearchRequestListResearchNum _researchNum = null!;
    [Field(Optional = true)] OskorImage? _imageGrade;

    public CAttributeType AttributeType => _attributeType;

    public void Set(int value)
    {
        _researchNum.SetValue(value);
        // The grade image is optional in the layout; without it only the number is shown.
        _imageGrade?.ChangeSprite(PelsoResearchEmotionGradeUitlity.GetGradeSpriteName(value));
    }
}

public sealed class ResearchRequestListResearchNum : SpriteNumRow
{
    /// <summary>
    /// Sprite numbers are padded to two digits, so 7 becomes "07".
    /// </summary>
    public override string SpriteSumFormat => "Research_Num01_{0:D2}";

    public void SetValue(int value)
    {
        ShowCommas(value);
        ShowDigits(value);
    }
}
