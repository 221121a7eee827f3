/*
 * Pairs one stone icon with the place it stands for, both assigned in the scene, so that other
 * code can find the icon for a given ChaostonePosition.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>A place in the row of stones.</summary>
public sealed class StandardBattleIngameMainInGameLinkChaostone : Component
{
    [Field] ChaostonePosition _chaostonePosition;
    [Field] StandardBattleIngameMainInGameIconChaostone _iconChaostone = null!;

    public ChaostonePosition ChaostonePosition => _chaostonePosition;
    public StandardBattleIngameMainInGameIconChaostone IconChaostone => _iconChaostone;
}
