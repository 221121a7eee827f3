namespace Pelso.ContentBuild.Heroes;

/// <summary>Outline and measures of a face without its eyes.</summary>
sealed class FaceShape(HeroLook look)
{
    static readonly Dictionary<FaceKind, (float Eyes, float Chin, float Mouth, float Smile, float Nose)> Measures = new()
    {
        [FaceKind.Round] = (31, 99.5f, 76.5f, .90f, 61), [FaceKind.Heart] = (27, 105.5f, 81, .98f, 62), [FaceKind.Oval] = (24.5f, 104.5f, 81, 1, 63),
        [FaceKind.Angular] = (21, 106, 81.5f, 1.12f, 64), [FaceKind.Long] = (14.5f, 108, 83, 1.12f, 66), [FaceKind.Square] = (15.5f, 107.5f, 81, 1.3f, 64),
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

    /// <summary>Whether the nose has a bridge that is seen; children's have none.</summary>
    public bool IsGrown => Kind is FaceKind.Long or FaceKind.Square && look.Long > 2;

    /// <summary>Cheeks stay full down to the mouth, and the chin is small.</summary>
    public SKPath Outline
    {
        get
        {
            const string skull = "94,-70 60,-130 0,-146";
            var (jaw, ear, l, chin) = (look.Jaw, (1 + look.Jaw) / 2, look.Long, Chin);
            return Kind switch
            {
                // low and wide, with full cheeks round a small chin
                FaceKind.Round => Curve.Both(
                $@"0,{chin + .5f} {10 * jaw},{chin - .9f} {36 * jaw},{90.5f + l * .9f} {69 * jaw},{71 + l * .7f} {90 * ear},{44 + l * .3f} 95,12
                    92,-28 {skull}"),
                // wide at the eyes, and a pointed chin
                FaceKind.Heart => Curve.Both(
                $"0,{chin} {8.5f * jaw},{chin - 1.6f} {33 * jaw},{92.5f + l * .9f} {62 * jaw},{72 + l * .7f} {84 * ear},{45 + l * .3f} 95,12 92,-28 {skull}"),
                // straight from the cheekbone to the chin
                FaceKind.Angular => Curve.Both(
                $"0,{chin + .5f} {13 * jaw},{chin - 1.4f} {34 * jaw},{93 + l * .9f} {58 * jaw},{72 + l * .8f} {80 * ear},{44 + l * .4f} 85,14 87,-28 {skull}"),
                // narrow, with flat cheeks and a firm jaw far down
                FaceKind.Long => Curve.Both(
                $"0,{chin} {13 * jaw},{chin - 1} {33 * jaw},{97 + l * .9f} {57 * jaw},{78 + l * .8f} {71 * ear},{52 + l * .5f} 78,14 83,-28 {skull}"),
                // the jaw has a corner below the ear, and from there runs straight to a firm chin
                FaceKind.Square => Curve.Both(
                $@"0,{chin} {20 * jaw},{chin - .6f} {31 * jaw},{chin - 5} {49 * jaw},{90 + l * .9f} {65 * jaw},{75 + l * .8f} {72 * ear},{60 + l * .6f}
                    {78 * ear},{38 + l * .4f} 83,10 86,-28 84,-68 52,-128 0,-146"),
                _ => Curve.Both(
                $"0,{chin + .5f} {10 * jaw},{chin - 1} {33 * jaw},{94 + l * .9f} {63 * jaw},{74.5f + l * .7f} {83 * ear},{49 + l * .3f} 89,16 88,-28 {skull}"),
            };
        }
    }
}
