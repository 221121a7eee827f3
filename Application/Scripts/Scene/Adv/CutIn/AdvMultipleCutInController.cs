namespace Pelso.Scene.Adv;

/// <summary>Where the panels of multiple cut-ins hang, and which belong together.</summary>
public sealed class AdvMultipleCutInController : Component
{
    [Field] SceneObject parentCenter = null!, parentTop = null!, parentLeft = null!, parentRight = null!;

    readonly Dictionary<string, List<AdvMultipleCutIn>> cutInDatas = [];

    public SceneObject GetAnchor(string name) => name switch { "Top" => parentTop, "Left" => parentLeft, "Right" => parentRight, _ => parentCenter };

    /// <summary>Later panels lie over earlier ones.</summary>
    public void SetCutInData(string label, AdvMultipleCutIn panel)
    {
        if (!cutInDatas.TryGetValue(label, out var group)) cutInDatas[label] = group = [];
        panel.SetSortLayer(group.Count);
        group.Add(panel);
    }

    public IReadOnlyList<AdvMultipleCutIn> GetGroup(string label) => cutInDatas.GetValueOrDefault(label) ?? [];

    public AdvMultipleCutIn? GetCutIn(string label, int index) => GetGroup(label).ElementAtOrDefault(index);

    public void Release() => cutInDatas.Clear();
}
