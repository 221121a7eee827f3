/*
 * Shows, hides and colours a heart; attribute type 1 takes colour set 0, type 2 set 1.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Research;

public sealed class ResearchEffectHeartIcon : Component
{
    [Field] OskorColorSetController _colorSetController = null!;

    public void Active(bool isActive) => Object.SetActive(isActive);
    public void Set(CAttributeType type) => _colorSetController.applyingColorSetIndex = (int)type - 1;
}
