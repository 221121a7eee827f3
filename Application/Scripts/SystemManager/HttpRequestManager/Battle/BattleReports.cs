namespace Pelso.SystemManager.HttpRequest.StandardBattle;

/// <summary>What the server says of one filled slot.</summary>
public sealed class DamageInfo(BattleReport battleReport)
{
    public CBattleDeckPosition Position => (CBattleDeckPosition)battleReport.No;
    public int CombatPower => battleReport.CombatPower;
    public int BattleDamage => battleReport.BattleDamage;
    public int BattleDamageCoefficient => battleReport.BattleDamageCoefficient;
}

/// <summary>The skills of one filled slot that fired.</summary>
public sealed class ActivatedChaoskillInfo(int no, List<long> chaoskillIdList)
{
    public CBattleDeckPosition Position => (CBattleDeckPosition)no;
    public ChaoskillModelCollection ChaoskillModelCollection { get; } = [.. chaoskillIdList.Select(static id => DomainModelManager.GetChaoskillModel(id)!)];
}

/// <summary>What the result of every staged battle has, in the server's order.</summary>
public abstract class BattleReports(bool isWin, int battleDamage, List<BattleReport> reports)
{
    public bool IsWin => isWin;
    public int BattleDamage => battleDamage;
    public List<DamageInfo> DamageInfoList { get; } = reports.ConvertAll(static report => new DamageInfo(report));

    public List<ActivatedChaoskillInfo> ActivatedChaoskillInfoList { get; } =
        reports.ConvertAll(static report => new ActivatedChaoskillInfo(report.No, report.ChaoskillIdList ?? []));
}
