/*
 * Gives the gacha's screens one set of rules for telling kinds of gacha apart, next to shared
 * paths, music and the tutorial's question. The tests work on category, end date, free count and
 * event data. GashaTopView sorts, lists and picks panels by them, and GashaOffer chooses price and
 * request, so a change to a test here reaches both.
 */
using System.Globalization;
using Pelso.Rules;
using Pelso.Scene.Dialog;

namespace Pelso.Scene.Gasha;

/// <summary>Paths, music and words that the gacha's screens share.</summary>
public static class GashaCommon
{
    public const string Prefabs = "Application/Resource/UI/Scene/Gasha/Prefab/", Dialogs = Prefabs + "PrefabParts/Dialog/";
    public const string Pictures = "Application/Resource/UI/Scene/Gasha/Img/";

    public static void PlayBGM() => SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");
    public static void PlayEffectBGM() => SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0025");

    /// <summary>
    /// Shifts the time to the game's zone before it is written. The invariant culture keeps the
    /// slashes of "yyyy/MM/dd", which other cultures may replace with their own separator.
    /// </summary>
    public static string Time(DateTimeOffset time, string pattern) => time.ToOffset(GameCalendar.Zone).ToString(pattern, CultureInfo.InvariantCulture);

    public static bool IsEndless(this GashaModel gasha) => GameCalendar.IsNever(gasha.EndDate);
    public static bool IsEvent(this GashaModel gasha) => gasha.GashaCategory == CGashaCategory.Event;
    public static bool IsFree(this GashaModel gasha) => gasha.GashaCategory is CGashaCategory.FreeSingle or CGashaCategory.FreeTenShot;
    /// <summary>
    /// An event without an end. IsEvent is therefore true for it too, so callers that treat it
    /// apart must ask this first.
    /// </summary>
    public static bool IsStartDash(this GashaModel gasha) => gasha.IsEvent() && gasha.IsEndless();
    public static bool IsUsedUp(this GashaModel gasha) => gasha.IsGashaFree && gasha.CountFree >= gasha.LimitCountFree;
    /// <summary>
    /// An event needs its master data and the flag, so a missing EventInfo gives false; of the
    /// others, all but the free categories have a gauge.
    /// </summary>
    public static bool HasGauge(this GashaModel gasha) => gasha.IsEvent() ? gasha.EventInfo is { HasMasterData: true, NeedGauge: true } : !gasha.IsFree();
    public static bool HasPoints(this GashaModel gasha) => gasha.IsEvent() && gasha.EventInfo is { HasMasterData: true, NeedGashaPt: true };

    /// <summary>
    /// Only button index 1 counts as a yes; any other result gives false.
    /// </summary>
    public static async Task<bool> AskTutorialDraw(CancellationToken cancellationToken) => (await TextDialogM.Open(
        NormalDialog.Title(3), string.Format(NormalDialog.Body(3), 1, 1), DialogButtonType.Double,
        [BotButton.Gray(NormalDialog.Button(2)), BotButton.Pink(NormalDialog.Button(1))], cancellationToken)).ButtonIndex == 1;
}
