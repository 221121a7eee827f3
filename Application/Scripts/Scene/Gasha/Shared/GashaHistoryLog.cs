using Pelso.Scene.Gasha.GashaHistory;
using Pelso.Scene.Gasha.GashaTop;
using Pelso.SystemManager.HttpRequest.Gasha;

namespace Pelso.Scene.Gasha;

/// <summary>The past draws by their times, fetched when they are first asked for.</summary>
public sealed class GashaHistoryLog
{
    Dictionary<DateTimeOffset, List<APIGashaHistory.GashaLogInfo>>? _draws;

    /// <summary>Lists them, and moves to the one that the player chooses.</summary>
    public async Task Browse(CancellationToken token)
    {
        _draws ??= (await APIGashaHistory.Request(token)).GashaLogInfo.GroupBy(static log => log.InsDate)
            .ToDictionary(static draw => draw.Key, static draw => draw.ToList());
        if (await GashaHistoryDialog.Open(new(_draws), token) is not { IsHistoryMove: true } chosen) return;
        GashaHistoryScene.ToNextScene(new()
        {
            History = this, Data = [.. _draws[chosen.DateTaimeOffset].Select(GashaHistoryScene.GashaHistoryData.Of)],
        });
    }
}
