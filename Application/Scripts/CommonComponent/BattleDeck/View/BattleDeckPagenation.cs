using OskorUI.ColorManagement;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>The dot of one deck under the strip.</summary>
public sealed class BattleDeckPagenation : Component
{
    [Field] OskorColorSetController _colorSetController = null!;
    [Field] int _number;

    public void SetApplyIndex(int number) => _colorSetController.applyingColorSetIndex = number == _number ? 0 : 1;
}
