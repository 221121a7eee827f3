namespace Pelso.ContentBuild.Heroes;

/// <summary>Outline and measures of a face without its eyes.</summary>
sealed class FaceShape(HeroLook look)
{
    static readonly Dictionary<FaceKind, (float Eyes, float Chin, float Mouth, float Smile, float Nose)> Measures = new()
    {
        [FaceKind.Round] = (29, 99.5f, 77, .92f, 62), [FaceKind.Heart] = (26, 105.5f, 81, .98f, 62), [FaceKind.Oval] = (25, 104, 80.5f, 1, 62),
        [FaceKind.Angular] = (22.5f, 106, 81, 1.1f, 62), [FaceKind.Long] = (19, 108, 82, 1, 62), [FaceKind.Square] = (20, 107, 80, 1.2f, 61),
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

    /// <summary>Cheeks stay full down to the mouth, and the chin is small.</summary>
    public SKPath Outline
    {
        get
        {
            const string skull = "94,-70 60,-130 0,-146";
            var (jaw, ear, l, chin) = (look.Jaw, (1 + look.Jaw) / 2, look.Long, Chin);
            return Kind switch
            {
                // low and wide, with full cheeks
                FaceKind.Round => Curve.Both(
                $"0,{chin} {12 * jaw},{chin - .9f} {40 * jaw},{90 + l * .9f} {73 * jaw},{71 + l * .7f} {92 * ear},{46 + l * .3f} 95,14 92,-28 {skull}"),
                // wide at the eyes, and a pointed chin
                FaceKind.Heart => Curve.Both(
                $"0,{chin + .5f} {9 * jaw},{chin - 1.2f} {34 * jaw},{93 + l * .9f} {65 * jaw},{73 + l * .7f} {85 * ear},{46 + l * .3f} 93,12 91,-28 {skull}"),
                FaceKind.Angular => Curve.Both(
                $"0,{chin + .5f} {13 * jaw},{chin - 1.8f} {34 * jaw},{93 + l * .9f} {61 * jaw},{73 + l * .8f} {79 * ear},{46 + l * .4f} 86,14 87,-28 {skull}"),
                // narrow, with flat cheeks
                FaceKind.Long => Curve.Both(
                $"0,{chin} {12 * jaw},{chin - 1} {29 * jaw},{96 + l} {53 * jaw},{77 + l * .9f} {72 * ear},{50 + l * .5f} 82,14 85,-28 {skull}"),
                // the jaw has a corner below the ear
                FaceKind.Square => Curve.Both(
                $"0,{chin} {15 * jaw},{chin - 1.2f} {37 * jaw},{96 + l * .95f} {65 * jaw},{76 + l * .85f} {80 * ear},{50 + l * .5f} 86,14 87,-28 {skull}"),
                _ => Curve.Both(
                $"0,{chin + .5f} {10 * jaw},{chin - 1} {33 * jaw},{94 + l * .9f} {63 * jaw},{74.5f + l * .7f} {83 * ear},{49 + l * .3f} 89,16 88,-28 {skull}"),
            };
        }
    }
}
