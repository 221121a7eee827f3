namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public interface IStandardBattleIngameViewInitialize
{
    /// <summary>Once, before the battle is handed over.</summary>
    Task TaskInitialize(CancellationToken cancellationToken);
}
