namespace Pelso.Scene.Adv;

/// <summary>Holds the answers to a question; their buttons stay for the whole script.</summary>
public sealed class AdvCtrlChoice : AdvUIItemBase
{
    [Field] SceneObject _linkChoice = null!;
    readonly Dictionary<string, AdvChoice> _childItems = [];

    /// <summary>The number that the next answer gets, from 1.</summary>
    public int ChoiceNum { get; set; }

    public AdvChoice GetOrCreate(string label, string template)
    {
        if (_childItems.TryGetValue(label, out var button)) return button;
        button = _childItems[label] = AdvUtil.CreateObject<AdvChoice>(template, _linkChoice);
        button.Object.Name = label;
        return button;
    }

    public void AllDisable()
    {
        OrderFlagOn(OrderFlagType.Command);
        foreach (var button in _childItems.Values) button.SetActive(false);
        SetActive(false);
    }

    public void Release()
    {
        AllDisable();
        foreach (var button in _childItems.Values) button.Object.Destroy();
        _childItems.Clear();
    }
}
