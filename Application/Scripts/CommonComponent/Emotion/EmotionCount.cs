using OskorUI.ColorManagement;

namespace Pelso.CommonComponent;

/// <summary>How many cards have the colour; pale when none has.</summary>
public sealed class EmotionCount : EmotionNumber
{
    [Field] OskorColorSetController _colorSetController = null!;

    public override void SetNum(int value)
    {
        base.SetNum(value);
        _colorSetController.applyingColorSetIndex = value == 0 ? 0 : 1;
    }
}
