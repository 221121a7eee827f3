/*
 * Digits for a predicted gain, tagged with the colour they serve.
 */
namespace Pelso.Scene.Research;

public sealed class ResearchMainBottomPredictionNumView : ResearchSpriteNumNum01UpView
{
    [Field] CAttributeType elementType;

    public CAttributeType ElementType => elementType;
}
