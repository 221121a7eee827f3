using OskorUI.ColorManagement;

namespace Pelso.CommonComponent.ResearchRequestList;

/// <summary>What a request asks of one colour; hidden when it asks nothing.</summary>
public sealed class ResearchRequestListConditionAttribute : Component
{
    [Field] CAttributeType _attributeType;
    [Field] ResearchRequestListResearchNum _researchNum = null!;
    [Field] OskorColorSetController _colorSetOver = null!;
    [Field] SceneObject _met = null!;

    public CAttributeType AttributeType => _attributeType;

    /// <param name="isCompared">not before a run, whose hero will have other values by then</param>
    public void Set(int target, int value, bool isCompared)
    {
        Object.SetActive(target > 0);
        _researchNum.SetValue(target);
        _colorSetOver.applyingColorSetIndex = isCompared && value < target ? 1 : 0;
        _met.SetActive(isCompared);
    }
}
