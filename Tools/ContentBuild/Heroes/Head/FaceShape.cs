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
            const string skull = "94,-70 60,-130 0,-146";
            var (jaw, ear, l, chin) = (look.Jaw, (1 + look.Jaw) / 2, look.Long, Chin);
            return Kind switch
            {
                FaceKind.Round => Curve.Both(
                $"0,{chin} {10 * jaw},{chin - 1} {36 * jaw},{93 + l * .9f} {68 * jaw},{75.5f + l * .7f} {86 * ear},{50 + l * .3f} 91.5,17 91,-28 {skull}"),
                FaceKind.Angular => Curve.Both(
                $"0,{chin + .5f} {13 * jaw},{chin - 1.8f} {34 * jaw},{93 + l * .9f} {61 * jaw},{73 + l * .8f} {79 * ear},{46 + l * .4f} 86,14 87,-28 {skull}"),
                _ => Curve.Both(
                $"0,{chin + .5f} {10 * jaw},{chin - 1} {33 * jaw},{94 + l * .9f} {63 * jaw},{74.5f + l * .7f} {83 * ear},{49 + l * .3f} 89,16 88,-28 {skull}"),
            };
        }
    }
}
