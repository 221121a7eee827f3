using OskorUI.ColorManagement;

namespace Pelso.Scene.Research;

/// <summary>The panel of the replay command, which takes the colour of whichever place it shows.</summary>
public sealed class ResearchMainBottomCommandReplayView : ResearchMainRightAreaPanelView
{
    [Field] OskorColorSetController _colorSetEmotion = null!;

    public override void SetBaseData(ResearchAreaPlaceParameter place)
    {
        base.SetBaseData(place);
        _colorSetEmotion.applyingColorSetIndex = (int)place.AreaAttributeType - 1;
    }
}
