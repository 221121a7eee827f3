using Pelso.ServerData;

namespace Pelso.Scene.Gasha.GashaTop;

/// <param name="PlayNum">its place among its gacha's backgrounds, from 1</param>
/// <param name="Type">1 slides in, any other fades in; less one, it is the colour set of the strip</param>
/// <param name="Resource">the picture's path</param>
public sealed record GashaBgData(long GashaId, long PlayNum, int Type, string Resource)
{
    public const int Sliding = 1, Fading = 2;

    public static async Task<List<GashaBgData>> LoadAll(ResourceSet batch, CancellationToken cancellationToken)
    {
        var table = await batch.Load<DirectionDataAsset<DGashaBg>>(DirectionDataAsset<DGashaBg>.AssetPath, cancellationToken);
        return
        [
            .. from row in table!.GetDirectionDataList()
               select new GashaBgData(row.GashaId, row.PlayNo, row.Type, $"{PelsoPathGetter.GetGashaBasePath()}BG/{row.GashaBgIma}.png"),
        ];
    }
}
