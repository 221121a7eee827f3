using Pelso.ServerData;

namespace Pelso.SystemManager;

/// <summary>All texts of one content, by table and key or by table and entry.</summary>
sealed class StringTableHolder
{
    readonly Dictionary<(int Table, string Key), string> _byKey = [];
    readonly Dictionary<(int Table, int Id), string> _byId = [];

    public string? GetString(int tableId, string key) => _byKey.GetValueOrDefault((tableId, key));
    public string? GetString(int tableId, int id) => _byId.GetValueOrDefault((tableId, id));

    public void Set(int tableId, StringRecord record) => _byKey[(tableId, record.Key)] = _byId[(tableId, record.Id)] = record.Value;

    /// <summary>Reads every table that there is. The assets are let go afterwards; their texts stay.</summary>
    public static async Task<StringTableHolder> CreateStringTableHolder(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        using var unload = CancellationTokenSource.CreateLinkedTokenSource(cancellationToken);
        try
        {
            var paths = PelsoEnumUtility.GetAllEnumValues<StringCategory>().Select(PelsoPathGetter.GetStringTablePath);
            var holder = new StringTableHolder();
            foreach (var asset in await ResourceManager.LoadAll<StringTableAsset>(paths, cancellationToken, unload.Token))
                if (asset != null) holder.Add(asset);
            return holder;
        }
        finally
        {
            unload.Cancel();
        }
    }

    // One wrong row must not cost the player every text of the game.
    void Add(StringTableAsset asset)
    {
        foreach (var record in asset.GetStringRecordList())
            if (!_byKey.TryAdd((asset.TableId, record.Key), record.Value) | !_byId.TryAdd((asset.TableId, record.Id), record.Value))
                Log.Warning($"text table {asset.TableId}: '{record.Key}' or entry {record.Id} stands twice");
    }
}
