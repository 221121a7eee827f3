/*
 * Colours one dot, with set 0 for the current deck and set 1 for the others.
 */
using OskorUI.ColorManagement;

namespace Pelso.CommonComponent.ResearchSupportDeck;

/// <summary>A deck's dot.</summary>
public sealed class ResearchSupportDeckPagenation : Component
{
    [Field] OskorColorSetController _colorSetController = null!;

    public void SetActive(bool isCurrent) => _colorSetController.applyingColorSetIndex = isCurrent ? 0 : 1;
}
