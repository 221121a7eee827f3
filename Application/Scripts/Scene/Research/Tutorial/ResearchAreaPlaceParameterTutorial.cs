namespace Pelso.Scene.Research.Tutorial;

/// <summary>A place where nothing can fail, and where only the guide talks.</summary>
public sealed class ResearchAreaPlaceParameterTutorial : ResearchAreaPlaceParameter
{
    public ResearchAreaPlaceParameterTutorial(PlaceModel place, ResearchAreaPlacePosition position, ResearchLive2dParameter hero)
    {
        (AreaAttributeType, PlaceName, Place, Position) = (place.AttributeType, place.Name, place.Place, position);
        (MainChrLive2DParameter, SpotLevel, Probability) = (hero, 1, 100);
    }

    public override void SetMainLive2DSerif() { }

    public override void SetSupportChar((string Name, string Serif) serif, ResearchLive2dParameter live2D,
        (int Chara, string CueName, string Motion, string Face) pose) { }
}
