using Pelso.Scene.Gasha.GashaHistory;
using Pelso.Scene.Gasha.GashaTop;
using Pelso.SystemManager.HttpRequest.Gasha;

namespace Pelso.Scene.Gasha;

/// <summary>The past draws by their times, fetched when they are first asked for.</summary>
public sealed class GashaHistoryLog
{
    readonly Dictionary<DateTimeOffset, List<APIGashaHistory.GashaLogInfo>> _historyLogData = [];
    bool _historyLoad;

    /// <summary>Lists them, and moves to the one that the player chooses.</summary>
    public async Task GashaHistoryDialogOpen(CancellationToken token)
    {
        if (!_historyLoad)
            foreach (var draw in (await APIGashaHistory.Request(token)).GashaLogInfo.GroupBy(static log => log.InsDate)) _historyLogData[draw.Key] = [.. draw];
        _historyLoad = true;
        if (await GashaHistoryDialog.Open(new(_historyLogData), token) is not { IsHistoryMove: true } chosen) return;
        GashaHistoryScene.ToNextScene(new()
        {
            History = this, Data = [.. _historyLogData[chosen.DateTaimeOffset].Select(GashaHistoryScene.GashaHistoryData.Of)],
        });
    }
}
