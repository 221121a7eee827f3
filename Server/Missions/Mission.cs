namespace Pelso.Server.Missions;

/// <summary>A row of any of the five tables.</summary>
/// <param name="Option">the hero's group, district, team, card or paragraph that it names</param>
/// <param name="Number">a rank or a level that must be reached</param>
/// <param name="Period">missions of one period count each other</param>
sealed record Mission(long Id, int Type, int Target, Reward Reward, long Option = 0, int Number = 0, long Period = 0)
{
    public bool CountsOthers => Type >= (int)CEventMissionType.MissionClear;
}

readonly record struct MissionState(int Count, bool IsCleared, bool IsReceived);
