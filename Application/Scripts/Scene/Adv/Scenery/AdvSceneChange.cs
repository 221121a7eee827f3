using OskorUI.ColorManagement;

namespace Pelso.Scene.Adv;

/// <summary>A wipe that covers the screen between two scenes.</summary>
public sealed class AdvSceneChange : AdvStatefulItem
{
    [Field] OskorColorSetController _colorSetController = null!;

    public int GetColorIndex() => _colorSetController.applyingColorSetIndex;

    public void SetColor(int colorIndex) => _colorSetController.applyingColorSetIndex = colorIndex;
}
