namespace Pelso.Scene.StandardBattle.StandardBattleDeck;

public static class StandardBattleDeckDefines
{
    /// <summary>The arrow's argument is 0 for one battle more.</summary>
    public enum ButtonAction { None, BpArrow, BattleStart }
}
