/*
 * Turns text tables about characters and their models into lookups. Live2dTables.Load fetches a
 * table by name and parses its rows; the caller hands them to one of the three classes, whose
 * constructor reads them through at once, so a malformed row fails there and not at a later
 * question.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.Engine.Assets;

namespace Pelso.Live2D;

/// <summary>Which faces are winks: eyes that must not blink.</summary>
public sealed class Live2dFaceAsset(IEnumerable<TextRow> rows)
{
    /// <summary>
    /// One cell may name several faces: chara 12 with "3 7" gives (12, 3) and (12, 7), and an empty
    /// cell gives none.
    /// </summary>
    readonly HashSet<(int Chara, int Face)> _winks =
        [.. rows.SelectMany(static row => row["winks"].Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(face => (row.Int("chara"), int.Parse(face))))];

    public bool CheckWinkFaceId(int charaId, int faceId) => _winks.Contains((charaId, faceId));
}

/// <summary>How high characters stand on a screen.</summary>
public sealed class Live2dHeightAsset(IEnumerable<TextRow> rows)
{
    public const float Usual = -150;

    /// <summary>
    /// A second row for the same scene and character makes this throw.
    /// </summary>
    readonly Dictionary<(SceneType Scene, int Chara), float> _heights =
        rows.ToDictionary(static row => (row.Enum<SceneType>("scene"), row.Int("chara")), static row => row.Float("height"));

    public float GetHeightValue(int charaId, SceneType sceneType) => _heights.GetValueOrDefault((sceneType, charaId), Usual);
}

/// <summary>The parts of models that screens may fade, with the values they have by themselves.</summary>
public sealed class Live2dPartsAsset(IEnumerable<TextRow> rows)
{
    readonly ILookup<string, (string Name, float Value)> _parts = rows.ToLookup(static row => row["model"],
        static row => (row["parameter"], row.Float("value")));

    public IReadOnlyList<(string Name, float Value)> Find(string model) => [.. _parts[model]];
}

static class Live2dTables
{
    public static async Task<IEnumerable<TextRow>> Load(string name, CancellationToken loading)
    {
        var path = $"{PelsoPathGetter.Live2DBasePath}{name}.asset";
        using var read = new CancellationTokenSource();
        var table = await ResourceManager.Load<TextAsset>(path, loading, read.Token);
        read.Cancel();
        // Without a table there are no rows: no winks, no parts, and the usual height for
        // everyone.
        return table == null ? [] : TextTable.Parse(path, table.Text).Rows;
    }
}
