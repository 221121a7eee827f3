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
                $"0,{chin} {10 * jaw},{chin - 1} {37 * jaw},{93 + l * .9f} {69 * jaw},{75 + l * .7f} {87 * (1 + jaw) / 2},{49 + l * .3f} 92,16 91,-28 94,-70 60,-130 0,-146"),
                FaceKind.Angular => Curve.Both(
                $"0,{chin} {14 * jaw},{chin - 1.2f} {37 * jaw},{92 + l * .95f} {66 * jaw},{70 + l * .72f} {82 * (1 + jaw) / 2},{44 + l * .4f} 87,12 87,-28 94,-70 60,-130 0,-146"),
                _ => Curve.Both(
                $"0,{chin} {9 * jaw},{chin - 1.4f} {35 * jaw},{93 + l * .9f} {66 * jaw},{73 + l * .7f} {85 * (1 + jaw) / 2},{47 + l * .3f} 90,14 89,-28 94,-70 60,-130 0,-146"),
            };
        }
    }
}
