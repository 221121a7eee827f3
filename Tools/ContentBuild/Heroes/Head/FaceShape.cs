namespace Pelso.ContentBuild.Heroes;

/// <summary>Outline and measures of a face without its eyes.</summary>
sealed class FaceShape(HeroLook look)
{
    static readonly Dictionary<FaceKind, (float Chin, float Mouth, float Smile, float Nose)> Measures = new()
    {
        [FaceKind.Round] = (104, 78, .94f, 0), [FaceKind.Oval] = (108, 80, 1, 1), [FaceKind.Angular] = (111, 82, 1.12f, 3),
    };

    public FaceKind Kind => look.Face;
    public float Chin => Measures[Kind].Chin + look.Long;
    public float Mouth => Measures[Kind].Mouth + look.Long * .75f;

    /// <summary>How wide the mouth is.</summary>
    public float Smile => Measures[Kind].Smile;

    /// <summary>Lower edge of the nose.</summary>
    public float Nose => 60 + Measures[Kind].Nose + look.Long * .45f;

    public SKPath Outline
    {
        get
        {
            var (jaw, l, chin) = (look.Jaw, look.Long, Chin);
            return Kind switch
            {
                FaceKind.Round => Curve.Both(
                $"0,{chin} {14 * jaw},{chin - 1.8f} {45 * jaw},{90 + l * .9f} {76 * jaw},{67 + l * .6f} 90,{38 + l * .3f} 93,2 91,-28 94,-70 60,-130 0,-146"),
                FaceKind.Angular => Curve.Both(
                $"0,{chin} {15 * jaw},{chin - 1.5f} {41 * jaw},{95 + l * .95f} {69 * jaw},{71 + l * .8f} 85,{38 + l * .4f} 90,0 88,-28 94,-70 60,-130 0,-146"),
                _ => Curve.Both(
                $"0,{chin} {11 * jaw},{chin - 2.6f} {38 * jaw},{92 + l * .9f} {70 * jaw},{67 + l * .6f} 87,{39 + l * .3f} 91,2 89,-28 94,-70 60,-130 0,-146"),
            };
        }
    }
}
