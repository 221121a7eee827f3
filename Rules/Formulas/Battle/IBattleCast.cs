namespace Pelso.Rules.Battle;

/// <summary>All characters of the game, which some skills ask for.</summary>
public interface IBattleCast
{
    IEnumerable<long> GroupsOfClass(long classId);

    long? GroupOfChara(long charaId);
}
