namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public static class ExpOut
{
    /// <summary>Fast at first, then ever slower; both ends are exact.</summary>
    public static float Of(float share) => share >= 1 ? 1 : 1 - MathF.Pow(2, -10 * share);
}
