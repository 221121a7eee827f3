using OskorUI.ColorManagement;

namespace Pelso.Scene.Adv;

/// <summary>The button of one answer, plain or special.</summary>
public sealed class AdvChoice : AdvItemBase
{
    [Field] OskorButton _button = null!;
    [Field] Text _text = null!;
    /// <summary>Marks an answer that has been given in an earlier reading.</summary>
    [Field(Optional = true)] SceneObject? _read;
    [Field(Optional = true)] OskorColorSetController[] _icons = [];

    public Action? Chosen { get; set; }

    /// <summary>The kinds of reward in the order in which they get an icon: skill, red, blue, yellow, green, energy, mood.</summary>
    public static IEnumerable<int> RewardKinds(ChoiceRewardInfo reward) =>
        from kind in ((bool[])
        [
            reward.RewardChaoskill.Count > 0,
            .. ((CAttributeType[])[CAttributeType.Red, CAttributeType.Blue, CAttributeType.Yellow, CAttributeType.Green])
                .Select(color => reward.RewardAttribute.Exists(value => value.AttributeType == color)),
            reward.RewardEnergy.Count > 0, reward.RewardMental.Count > 0,
        ]).Index()
        where kind.Item
        select kind.Index;

    public void Invoke() => Chosen?.Invoke();

    public void SetText(string text) => _text.Value = text;

    public void ReadIconEnable(bool enable) => _read?.SetActive(enable);

    public void ChangeIconImage(ChoiceRewardInfo? reward)
    {
        int[] kinds = reward == null ? [] : [.. RewardKinds(reward)];
        foreach (var (i, icon) in _icons.Index())
        {
            icon.Object.SetActive(i < kinds.Length);
            if (i < kinds.Length) icon.applyingColorSetIndex = kinds[i];
        }
    }

    protected override void OnCreated() => _button.Clicked += Invoke;
}
