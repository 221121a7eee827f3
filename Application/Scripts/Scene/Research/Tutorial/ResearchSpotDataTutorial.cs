namespace Pelso.Scene.Research.Tutorial;

/// <summary>What the overlay's copy of a place shows.</summary>
public sealed record ResearchSpotDataTutorial(CAttributeType AttributeType, string SpotName, Sprite? Sprite, Sprite? Painting)
{
    public int SpotLevel => 1;
}
