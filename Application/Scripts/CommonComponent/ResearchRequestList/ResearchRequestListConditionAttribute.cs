using OskorUI.ColorManagement;

namespace Pelso.CommonComponent.ResearchRequestList;

/// <summary>What a request asks of one colour; hidden when it asks nothing.</summary>
public sealed class ResearchRequestListConditionAttribute : Component
{
    [Field] CAttributeType _attributeType;
    [Field] ResearchRequestListResearchNum _researchNum = null!;
    [Field] OskorColorSetController _colorSetOver = null!;

    public CAttributeType AttributeType => _attributeType;

    public void Set(int target, int value, bool marksLack)
    {
        Object.SetActive(target > 0);
        _researchNum.SetValue(target);
        _colorSetOver.applyingColorSetIndex = marksLack && value < target ? 1 : 0;
    }
}
