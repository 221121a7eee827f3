/*
 * Gives the result's views and presenters their sounds, the filling of a stone's icon, the easing
 * of gauges and the choice of rank colours. It keeps no state, so the methods can be called in any
 * order.
 */
namespace Pelso.Scene.ResearchResult;

/// <summary>Sounds, a curve and colour tables that the parts of the result share.</summary>
public static class ResearchResultCommon
{
    public const int LevelUpSound = 29, GaugeSound = 35;

    /// <summary>
    /// The index for ranks below A, next after the colours 0 to 2. From A on, two neighbouring
    /// ranks share a colour: offsets 0 and 1 from A give 2, offsets 2 and 3 give 1, offsets 4 and 5
    /// give 0. Ranks above SSPlus give -1.
    /// </summary>
    const int PlainTwinkle = 3;

    public static void PlaySE(int number, Action? finished = null) =>
        SoundManager.Play(SoundManager.PlayType.Se, "SE/Sound01_0001_0001", GetSeCueName(number), finished, null);

    /// <summary>
    /// Pads to four digits, so 29 becomes Sound01_0001_0029.
    /// </summary>
    public static string GetSeCueName(int number) => $"Sound01_0001_{number:0000}";
    public static void PlayBGM() => SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0024");
    public static void StopBGM() => SoundManager.Stop(SoundManager.PlayType.BGM);
    public static void StopSE() => SoundManager.Stop(SoundManager.PlayType.Se);
    public static void StopSE(int number) => SoundManager.StopSe01Common(number);

    /// <summary>
    /// Returns the icon it was given, so a caller can create, fill and keep it in one expression.
    /// </summary>
    public static ChaostoneIcon01View ShowChaostone(ChaostoneIcon01View icon, Sprite? sprite, ChaostoneModel stone)
    {
        icon.SetChaostoneType2WithoutSpriteTexture(stone);
        icon.SetChaostoneImg(sprite);
        return icon;
    }

    /// <summary>
    /// Rises fast and then slows: from 100 to 200, a tenth of the total time already gives 150, as
    /// 1 - 2^-1 is a half. The curve alone would stop at about 0.999 of the way, so the end is
    /// returned outright once the time is up. That also keeps a total of zero from being divided
    /// by.
    /// </summary>
    public static float GaugeExpoOut(double time, double total, float start, float end) =>
        time >= total ? end : (float)((1 - Math.Pow(2, -10 * time / total)) * (end - start) + start);

    /// <summary>A rank with a plus goes with its letter.</summary>
    public static int GetChaostoneRankSetColorIndex(CChaostoneRank rank) =>
        rank < CChaostoneRank.A ? PlainTwinkle : rank > CChaostoneRank.SSPlus ? -1 : 2 - (rank - CChaostoneRank.A) / 2;

    /// <summary>Only a letter that has just been reached twinkles in its colour.</summary>
    public static int GetTwinkleColorIndex(CChaostoneRank rank) =>
        rank is CChaostoneRank.A or CChaostoneRank.S or CChaostoneRank.SS ? GetChaostoneRankSetColorIndex(rank) : PlainTwinkle;
}
