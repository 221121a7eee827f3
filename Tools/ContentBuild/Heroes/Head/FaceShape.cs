namespace Pelso.ContentBuild.Heroes;

/// <summary>Outline and measures of a face without its eyes.</summary>
sealed class FaceShape(HeroLook look)
{
    static readonly Dictionary<FaceKind, (float Eyes, float Chin, float Mouth, float Smile, float Nose)> Measures = new()
    {
        [FaceKind.Round] = (30, 98.5f, 77, .9f, 63), [FaceKind.Broad] = (21, 107, 79.5f, 1.42f, 64), [FaceKind.Oval] = (25.5f, 104.5f, 78.5f, 1.08f, 63),
        [FaceKind.Slender] = (23, 109, 81.5f, .88f, 65), [FaceKind.Angular] = (21, 106, 79, 1.28f, 63.5f),
        [FaceKind.Long] = (10.5f, 112, 84, 1.18f, 68), [FaceKind.Square] = (13, 109, 80.5f, 1.5f, 65),
    };

    public FaceKind Kind => look.Face;

    /// <summary>Height of the eyes' middle; the older, the higher.</summary>
    public float Eyes => Measures[Kind].Eyes - look.Long * .2f;

    public float Chin => Measures[Kind].Chin + look.Long;
    public float Mouth => Measures[Kind].Mouth + look.Long * .72f;

    /// <summary>How far out the ears are: a narrow face has them closer.</summary>
    public float Ear => Kind switch { FaceKind.Long => 82, FaceKind.Square => 85, FaceKind.Slender or FaceKind.Angular => 87, _ => 91 };

    /// <summary>How wide the mouth is.</summary>
    public float Smile => Measures[Kind].Smile;

    /// <summary>Lower edge of the nose.</summary>
    public float Nose => Measures[Kind].Nose + look.Long * .4f;

    /// <summary>Whether the nose has a side in the shade from the brows down.</summary>
    public bool IsGrown => Kind is FaceKind.Long or FaceKind.Square;

    /// <summary>Cheeks stay full down to the mouth, and the chin is small.</summary>
    public SKPath Outline
    {
        get
        {
            const string skull = "94,-70 60,-130 0,-146";
            var (jaw, ear, l, chin) = (look.Jaw, (1 + look.Jaw) / 2, look.Long, Chin);
            return Kind switch
            {
                // short, with soft cheeks that run into a small chin
                FaceKind.Round => Curve.Both(
                $@"0,{chin + .5f} {8 * jaw},{chin - 1.4f} {29 * jaw},{88.5f + l * .9f} {59 * jaw},{68 + l * .7f} {82 * ear},{43 + l * .3f} 90,14
                    91,-28 {skull}"),
                // widest at the cheekbones, and from there down to a firm chin
                FaceKind.Broad => Curve.Both(
                $@"0,{chin + .5f} {12 * jaw},{chin - 1.2f} {32 * jaw},{93 + l * .9f} {58 * jaw},{71 + l * .7f} {80 * ear},{44 + l * .3f} 88,15
                    88,-28 {skull}"),
                // hollow below the cheeks, with a pointed chin
                FaceKind.Slender => Curve.Both(
                $"0,{chin} {8 * jaw},{chin - 1.6f} {31 * jaw},{95 + l * .9f} {55 * jaw},{75 + l * .8f} {75 * ear},{46 + l * .4f} 85,15 88,-28 {skull}"),
                // straight from the cheekbone to the chin
                FaceKind.Angular => Curve.Both(
                $@"0,{chin + .5f} {10 * jaw},{chin - 1.6f} {31 * jaw},{92 + l * .9f} {54 * jaw},{71 + l * .8f} {74 * ear},{45 + l * .4f} 83,15
                    87,-28 {skull}"),
                // narrow, with flat cheeks and a firm jaw far down
                FaceKind.Long => Curve.Both(
                $"0,{chin} {11 * jaw},{chin - 1.2f} {30 * jaw},{98 + l * .9f} {52 * jaw},{76 + l * .8f} {69 * ear},{48 + l * .5f} 77,14 83,-28 {skull}"),
                // broad cheekbones, from which the jaw runs straight to a firm chin
                FaceKind.Square => Curve.Both(
                $@"0,{chin} {17 * jaw},{chin - .8f} {29 * jaw},{chin - 5.5f} {47 * jaw},{89 + l * .9f} {60 * jaw},{73 + l * .8f} {69 * ear},{55 + l * .6f}
                    {76 * ear},{36 + l * .4f} 86,12 86,-28 82,-66 50,-116 0,-132"),
                _ => Curve.Both(
                $@"0,{chin + .5f} {8 * jaw},{chin - 1.5f} {32 * jaw},{93 + l * .9f} {59.5f * jaw},{73 + l * .7f} {79 * ear},{46 + l * .3f} 87,16
                    88,-28 {skull}"),
            };
        }
    }
}
