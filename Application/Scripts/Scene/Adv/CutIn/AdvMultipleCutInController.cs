/*
 * Keeps cut-in panels in named groups, in the order they were added, and maps anchor names to
 * parents. SetCutInData opens a group with its first panel; lookups of an unknown group find
 * nothing. CutInAllOff returns the panels it hid, which the caller keeps and hands to CutInAllOn
 * for a step back.
 */
namespace Pelso.Scene.Adv;

/// <summary>Where the panels of multiple cut-ins hang, and which belong together.</summary>
public sealed class AdvMultipleCutInController : Component
{
    sealed record MultipleCutInData(List<AdvMultipleCutIn> cutInList);

    [Field] SceneObject parentCenter = null!, parentTop = null!, parentLeft = null!, parentRight = null!;

    readonly Dictionary<string, MultipleCutInData> cutInDatas = [];

    public SceneObject GetAnchor(string name) => name switch { "Top" => parentTop, "Left" => parentLeft, "Right" => parentRight, _ => parentCenter };

    /// <summary>Later panels lie over earlier ones.</summary>
    public void SetCutInData(string label, AdvMultipleCutIn panel)
    {
        if (!cutInDatas.TryGetValue(label, out var group)) cutInDatas[label] = group = new([]);
        // Taken before the panel is added, so the first gets order 0, the second 1.
        panel.SetSortLayer(group.cutInList.Count);
        group.cutInList.Add(panel);
    }

    public AdvMultipleCutIn? GetCutIn(string label, int index) => GetGroup(label).ElementAtOrDefault(index);

    /// <returns>those that were shown</returns>
    public List<AdvMultipleCutIn> CutInAllOff(string label)
    {
        // FindAll builds a new list, which still names these panels after they are hidden.
        var shown = GetGroup(label).FindAll(static panel => panel.ActiveSelf);
        shown.ForEach(static panel => panel.SetActive(false));
        return shown;
    }

    /// <summary>As their last motion has left them.</summary>
    public static void CutInAllOn(IEnumerable<AdvMultipleCutIn> panels)
    {
        foreach (var panel in panels)
        {
            panel.SetActive(true);
            panel.PlayLastAnimEnd();
        }
    }

    /// <summary>
    /// Forgets the groups but neither hides nor destroys the panels.
    /// </summary>
    public void Release() => cutInDatas.Clear();

    /// <summary>
    /// The empty list for an unknown label is not stored, so a panel added to it would be lost.
    /// </summary>
    List<AdvMultipleCutIn> GetGroup(string label) => cutInDatas.GetValueOrDefault(label)?.cutInList ?? [];
}
