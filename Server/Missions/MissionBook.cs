namespace Pelso.Server.Missions;

/// <summary>The missions of one kind and the player's rows for them.</summary>
sealed class MissionBook<TRow> where TRow : class
{
    public required CAllItemGetRouteType Route { get; init; }
    public required Func<Visit, IEnumerable<Mission>> Missions { get; init; }
    public required Func<Visit, Mission, long> Measure { get; init; }
    public required Func<TRow, MissionState> Get { get; init; }
    public required Func<long, MissionState, TRow> Make { get; init; }

    /// <summary>Whether deeds still count; rewards can be taken for as long as a mission is listed.</summary>
    public Func<Visit, Mission, bool> IsRunning { get; init; } = static (_, _) => true;

    /// <summary>What is cleared stays so. A gauge is full only at equality, so no count passes its target.</summary>
    public void Update(Visit visit)
    {
        List<Mission> missions = [.. Missions(visit).Where(mission => IsRunning(visit, mission)).OrderBy(static mission => mission.CountsOthers)];
        foreach (var mission in missions)
        {
            var state = StateOf(visit, mission);
            if (state.IsCleared) continue;
            var reached = mission.CountsOthers
                ? missions.Count(other => !other.CountsOthers && other.Period == mission.Period && StateOf(visit, other).IsCleared)
                : Measure(visit, mission);
            var count = (int)Math.Min(reached, mission.Target);
            if (count != state.Count) visit.Rows<TRow>().Put(Make(mission.Id, new(count, count == mission.Target, false)));
        }
    }

    /// <summary>Devices only merge, so the rows stay and are zeroed.</summary>
    public void Reset(Visit visit)
    {
        foreach (var mission in Missions(visit).Where(mission => visit.Rows<TRow>().Has(mission.Id))) visit.Rows<TRow>().Put(Make(mission.Id, default));
    }

    /// <summary>One that is not done, or paid already, refuses them all.</summary>
    public CommonRewardList Claim<TEntry>(Visit visit, List<TEntry>? entries, Func<TEntry, long> idOf) where TEntry : class
    {
        var listed = Missions(visit).ToDictionary(static mission => mission.Id);
        var isOutdated = visit.Rows<TRow>().HasNews;
        List<Reward> rewards = [];
        foreach (var id in Refusal.Listed(entries).Select(idOf).Distinct())
        {
            var mission = listed.GetValueOrDefault(id) ?? throw Refusal.Unknown($"mission as {id}");
            if (StateOf(visit, mission) is not { IsCleared: true, IsReceived: false } state)
                throw isOutdated ? Refusal.NewDay() : Refusal.NotNow($"mission {id} has no reward to take");
            visit.Rows<TRow>().Put(Make(id, state with { IsReceived = true }));
            rewards.Add(mission.Reward);
        }
        return visit.Give(Route, rewards);
    }

    MissionState StateOf(Visit visit, Mission mission) => visit.Rows<TRow>().Find(mission.Id) is { } row ? Get(row) : default;
}
