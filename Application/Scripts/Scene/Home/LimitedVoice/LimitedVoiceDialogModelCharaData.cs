/*
 * Collects, on construction, the birthday lines open at the date of the last request and groups
 * them by hero into dictionaries keyed by the hero's id. Texts and costume paths are ready at
 * once, while the icons arrive through a callback during Load, so IconDic must not be read before
 * that.
 */
using Pelso.Live2D;
using static Pelso.Scene.Home.HomeTop.HomeTopDefinitions;

namespace Pelso.Scene.Home.HomeTop;

/// <summary>The heroes who have a birthday line just now, by their ids.</summary>
public sealed class LimitedVoiceDialogModelCharaData : ResourceModel
{
    const int ButtonNum = 2;

    public LimitedVoiceDialogModelCharaData()
    {
        var now = HomeTopCommon.LastRequestDate;
        // The start belongs to the term and the end does not: a line that ends at 10:00 is gone at
        // 10:00 sharp.
        var lines = ServerDataManager.GetDHomePeformanceList().Where(line => IsCelebrated((SituationType)line.SituationId) &&
            HomeTopCommon.ReadLineDate(line.StartDate) <= now && now < HomeTopCommon.ReadLineDate(line.EndDate));
        foreach (var own in lines.GroupBy(static line => line.CharaId))
        {
            // A hero unknown to the domain model is skipped before anything is stored, so each key
            // of AnimDic has a costume path too.
            if (DomainModelManager.GetCharaModel(own.Key) is not { } chara) continue;
            // Keeps the first two rows in the order given, one for each voice button. The row's
            // text is a number that looks up the real words, and int.Parse throws if it is not
            // one.
            AnimDic[own.Key] = [.. own.Take(ButtonNum).Select(line =>
                new AnimationData(chara.CharaName, StringManager.GetString(int.Parse(line.Text)), line.Face, line.Motion, line.Voice))];
            CostumePathDic[own.Key] = chara.DefaultCostumeLive2DModel.GetLive2DLoadPath();
            Resources.Add<Sprite>(chara.GetIconChrPath(), icon => IconDic[own.Key] = icon);
        }
    }

    public OrderedDictionary<long, List<AnimationData>> AnimDic { get; } = [];
    public Dictionary<long, string> CostumePathDic { get; } = [];

    /// <summary>Filled by the load.</summary>
    public Dictionary<long, Sprite> IconDic { get; } = [];

    public override Task Load(CancellationToken cancellationToken) =>
        Task.WhenAll(base.Load(cancellationToken), Live2dController.LoadHeightData(cancellationToken));

    /// <summary>No row can be dated for the player's own birthday.</summary>
    static bool IsCelebrated(SituationType situation) =>
        situation == SituationType.BirthdayVoiceNonPlayer || situation == SituationType.BirthdayVoicePlayer && HomeTopCommon.IsPlayerBirthday();

    public sealed record AnimationData(string CharaName, string Text, string Face, string Motion, string CueName);
}
