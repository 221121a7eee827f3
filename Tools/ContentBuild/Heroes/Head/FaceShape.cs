namespace Pelso.ContentBuild.Heroes;

/// <summary>Outline and measures of a face without its eyes.</summary>
sealed class FaceShape(HeroLook look)
{
    static readonly Dictionary<FaceKind, (float Eyes, float Chin, float Mouth, float Smile, float Nose)> Measures = new()
    {
        [FaceKind.Round] = (26, 101, 79, .94f, 62), [FaceKind.Oval] = (25, 104, 80.5f, 1, 62), [FaceKind.Angular] = (22.5f, 106, 81, 1.1f, 62),
    };

    public FaceKind Kind => look.Face;

    /// <summary>Height of the eyes' middle; the older, the higher.</summary>
    public float Eyes => Measures[Kind].Eyes - look.Long * .2f;

    public float Chin => Measures[Kind].Chin + look.Long;
    public float Mouth => Measures[Kind].Mouth + look.Long * .72f;

    /// <summary>How wide the mouth is.</summary>
    public float Smile => Measures[Kind].Smile;

    /// <summary>Lower edge of the nose.</summary>
    public float Nose => Measures[Kind].Nose + look.Long * .4f;

    /// <summary>Cheeks that stay full down to the mouth, and a small chin; an angular one has a corner of the jaw.</summary>
    public SKPath Outline
    {
        get
        {
            var (jaw, l, chin) = (look.Jaw, look.Long, Chin);
            return Kind switch
            {
                FaceKind.Round => Curve.Both(
                $"0,{chin} {10 * jaw},{chin - 1} {34 * jaw},{93 + l * .9f} {64 * jaw},{76 + l * .7f} {85 * (1 + jaw) / 2},{50 + l * .3f} 92,18 91,-28 94,-70 60,-130 0,-146"),
                FaceKind.Angular => Curve.Both(
                $"0,{chin} {13 * jaw},{chin - 1.2f} {36 * jaw},{93 + l * .95f} {64 * jaw},{72 + l * .75f} {81 * (1 + jaw) / 2},{46 + l * .4f} 88,12 88,-28 94,-70 60,-130 0,-146"),
                _ => Curve.Both(
                $"0,{chin} {8 * jaw},{chin - 1.4f} {31 * jaw},{93 + l * .9f} {61 * jaw},{74 + l * .7f} {82 * (1 + jaw) / 2},{49 + l * .3f} 90,16 89,-28 94,-70 60,-130 0,-146"),
            };
        }
    }
}
