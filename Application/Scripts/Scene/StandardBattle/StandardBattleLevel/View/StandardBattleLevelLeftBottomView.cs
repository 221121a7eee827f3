/*
 * Shows a deck's name and its power, which BattleCommon works out anew from the deck at each call
 * of SetDeckData.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

/// <summary>The deck that was used last.</summary>
public sealed class StandardBattleLevelLeftBottomView : Component
{
    [Field] Text _textDeckName = null!;
    [Field] StandardBattleLevelNum _numTotalCombatPower = null!;

    public void SetDeckData(BattleDeckModel deck)
    {
        _textDeckName.Value = deck.DeckName;
        _numTotalCombatPower.SetValue(BattleCommon.CalcChaostoneDeckPower(deck));
    }
}
