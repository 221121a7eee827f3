/*
 * Gathers the lines the hero may speak and deals them out. SetList loads the hero's rows, queues
 * one line for each due occasion and collects the rest for random picks; the properties then draw
 * from these lists. It works on the lists of the HomeTopModelPriorityVoice passed in and removes
 * occasions for which there is no line.
 */
using Pelso.ServerData;
using static Pelso.Scene.Home.HomeTop.HomeTopDefinitions;

namespace Pelso.Scene.Home.HomeTop;

/// <summary>The lines of the hero at home. A pick from an empty list gives none, and the hero keeps silent.</summary>
public sealed class HomeTopModelVoice : ModelBase
{
    long _charaId, _costumeId;

    public List<DHomePeformance> DHomePeformanceList { get; set; } = [];
    public List<DHomePeformance> LeaveScreenList { get; set; } = [];
    public List<DHomePeformance> PriorityList { get; set; } = [];
    public Queue<DHomePeformance> PriorityQueue { get; set; } = [];
    public List<DHomePeformance> BasicList { get; set; } = [];

    /// <summary>Takes the line out of the queue.</summary>
    public DHomePeformance? DHomePeformancePriority => PriorityQueue.TryDequeue(out var line) ? line : null;
    public DHomePeformance? DHomePeformanceBasicRandom => Pick(BasicList);
    public DHomePeformance? DHomePeformanceLeaveScreenRandom => Pick(LeaveScreenList);

    public void SetList(long charaId, long costumeId, HomeTopModelPriorityVoice occasions)
    {
        // A change of hero or costume is noticed only while IsUpdateList is set, so whoever
        // changes them must set it too.
        if (!occasions.IsUpdateList) return;
        if ((charaId, costumeId) != (_charaId, _costumeId))
        {
            (_charaId, _costumeId) = (charaId, costumeId);
            var level = DomainModelManager.GetCharaModel(charaId)!.DearnessLv;
            // Keeps rows up to the hero's present level: at level 4, a row of step 4 stays and one
            // of step 5 goes.
            DHomePeformanceList = [.. ServerDataManager.GetDHomePeformanceList().Where(line =>
                line.CharaId == charaId && line.DearnessStep <= level && IsOpen(line))];
            LeaveScreenList = LinesOf(SituationType.LeaveVoice);
        }
        // Must come before the next step, which takes the first line of each occasion and would
        // throw on an empty list.
        occasions.PriorityList.RemoveAll(situation => LinesOf(situation).Count == 0);
        PriorityList = occasions.PriorityList.ConvertAll(situation => LinesOf(situation)[0]);
        PriorityQueue = new(PriorityList);
        // Done before BasicList is built, so that no card line gets into it unless at least one
        // fits.
        if (!HasCardLine()) occasions.NonPriorityList.Remove(SituationType.CardVoiceSSR);
        BasicList = DHomePeformanceList.FindAll(line => occasions.NonPriorityList.Contains((SituationType)line.SituationId));
        occasions.IsUpdateList = false;
    }

    static DHomePeformance? Pick(List<DHomePeformance> lines) => lines.Count == 0 ? null : lines[Dice.Shared.Next(lines.Count)];

    /// <summary>
    /// Compares whole days, so a line is open on both its first and its last day.
    /// </summary>
    static bool IsOpen(DHomePeformance line) =>
        HomeTopCommon.ReadLineDate(line.StartDate) <= HomeTopCommon.LastRequestDate.Date &&
        HomeTopCommon.LastRequestDate.Date <= HomeTopCommon.ReadLineDate(line.EndDate);

    List<DHomePeformance> LinesOf(SituationType situation) => DHomePeformanceList.FindAll(line => line.SituationId == (int)situation);

    /// <summary>
    /// One and the same line must match both an SSR card and a costume found for this hero.
    /// </summary>
    bool HasCardLine() => LinesOf(SituationType.CardVoiceSSR).Exists(line =>
        HomeTopCommon.HasSSRCardList(_charaId).Exists(card => card.ID == line.CardId) &&
        DomainModelManager.GetCostumeLive2DModelsByCharaId(_charaId).Exists(costume => costume.ID == line.CostumeId));
}
