namespace Pelso.SystemManager;

/// <summary>Rows that answers bring beside the common changes.</summary>
public sealed partial class ServerDataManager
{
    public static void UpdateUUser(List<UUser>? rows) => UserDataHolder.UUserList.Update(rows);
    public static void MergeUDearnessLvChara(List<UDearnessLvChara>? rows) => UserDataHolder.UDearnessLvCharaList.Merge(rows);
    public static void MergeUExchangeReward(List<UExchangeReward>? rows) => UserDataHolder.UExchangeRewardList.Merge(rows);
}
