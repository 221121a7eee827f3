using System.Numerics;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.Engine.Templates;

namespace Pelso.CommonComponent;

/// <summary>A light and its ghosts, which lie on the line from it through the middle of its parent.</summary>
public sealed class LensFlare : Component
{
    [Field] Image[] _ghosts = null!;
    float[] _places = [];

    /// <param name="table">a row for each ghost: its place (0 at the light, 1 in the middle), size and colour</param>
    public void SetData(TextAsset table)
    {
        var rows = table.Text.Split('\n', StringSplitOptions.RemoveEmptyEntries)[1..].Select(static row => row.Split('\t')).ToArray();
        _places = Array.ConvertAll(rows, static row => Values.Numbers(row[0], 1)![0]);
        foreach (var (ghost, row) in _ghosts.Zip(rows))
            (ghost.Rect.SizeDelta, ghost.Color) = (new Vector2(Values.Numbers(row[1], 1)![0]), Values.Color(row[2])!.Value);
    }

    protected override void OnLateUpdate()
    {
        foreach (var (ghost, place) in _ghosts.Zip(_places)) ghost.Rect.AnchoredPosition = -Rect.AnchoredPosition * place;
    }
}
