using OskorUI.ColorManagement;
using Pelso.CommonComponent.BattleDeck;

namespace Pelso.Scene.Torix.TorixBattleDeck;

/// <summary>A value of a deck, tinted when it holds a bonus of affinity.</summary>
public sealed class TorixBattleDeckEmotion : Component
{
    [Field] BattleDeckNumEmotion _emotion = null!;
    [Field] OskorColorSetController _colorSetController = null!;

    public void SetValue(int val) => _emotion.SetValue(val);
    public void SetDeranessBonus(bool isBonus) => _colorSetController.applyingColorSetIndex = isBonus ? 1 : 0;
}
