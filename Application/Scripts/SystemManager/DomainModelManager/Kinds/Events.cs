/*
 * Builds class events, their point rewards and the repeating loop rewards that follow those, and
 * serves them by event, class event or story. An event model joins an MEventClass row with its
 * MEvent row, and its link step gathers rewards, battles, effects and items from other sets. The
 * loop rewards stand apart, because how many models exist depends on the player's points and loop
 * count: GiveLoops updates the known ones, adds the missing ones and relinks the events. It reads
 * the player's rows from the store, so they must be merged before UpdateEventPtRewardLoopModel
 * runs.
 */
namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    /// <summary>
    /// One model per MEventClass row, but the player's row, the texts and nearly all links are
    /// reached by EventId, which is not the id of the class event.
    /// </summary>
    public ModelSet<ClassEventModel, ClassEventModelCollection> ClassEvent { get; } = new(
        rows =>
        {
            var events = rows.By((MEvent e) => e.EventId);
            var mine = rows.MineBy((UEvent u) => u.EventId);
            return rows.All<MEventClass>().Select(m =>
            {
                // Fetched first because the string ids for name and detail are in MEvent and not
                // in MEventClass; an event class needs its event row.
                var master = events.Need(m.EventId);
                return new ClassEventModel(m, master, mine.Find(m.EventId), rows.Text(master.NameStringId), rows.Text(master.DetailStringId));
            });
        },
        (all, m) =>
        {
            // Filtered by event once and then divided into the four categories below; a card of
            // any other category would land in none of them.
            var cards = all.EventSpecialEffectCard.All.FilterByEventId(m.EventId);
            m.ClassModel = all.Class.Find(m.ClassId);
            m.EventPtRewardModelCollection = all.EventPtReward.All.FilterByEventId(m.EventId);
            // Loop rewards can be added while the game runs, which is why GiveLoops has this link
            // step run again.
            m.EventPtRewardLoopModelCollection = all.EventPtRewardLoop.All.FilterByEventId(m.EventId);
            m.StoryEventModel = all.StoryEvent.Find(m.EventStoryId);
            m.EventBattleModelCollection = all.EventBattle.All.FilterByEventId(m.EventId);
            m.ExchangeStickerModel = all.Sticker.Find(m.ExchangeStickerId);
            m.BossTicketItemModel = all.Item.Find(m.BossTicketItemId);
            m.SpecialEffectCardModelCollectionCategoryFirst = cards.FilterByEventSpecialEffectCategory(CEventSpecialEffectCategory.SpecialEffectCategoryFirst);
            m.SpecialEffectCardModelCollectionCategorySecond =
                cards.FilterByEventSpecialEffectCategory(CEventSpecialEffectCategory.SpecialEffectCategorySecond);
            m.SpecialEffectCardModelCollectionCategoryThird = cards.FilterByEventSpecialEffectCategory(CEventSpecialEffectCategory.SpecialEffectCategoryThird);
            m.SpecialEffectCardModelCollectionCategoryFourth =
                cards.FilterByEventSpecialEffectCategory(CEventSpecialEffectCategory.SpecialEffectCategoryFourth);
            m.SpecialEffectBattleLinkSkillModelCollection = all.EventSpecialEffectBattleLinkSkill.All.FilterByEventId(m.EventId);
            m.SpecialEffectChaoskillModelCollection = all.EventSpecialEffectChaoskill.All.FilterByEventId(m.EventId);
        });

    public ModelSet<EventPtRewardModel, EventPtRewardModelCollection> EventPtReward { get; } = new(rows =>
    {
        var mine = rows.MineBy((UEventPtRewardContent u) => u.EventPtRewardContentId);
        return rows.All<MEventPtRewardContent>().Select(m => new EventPtRewardModel(m, mine.Find(m.EventPtRewardContentId)));
    });

    /// <summary>
    /// The same method makes the first set and the later additions in GiveLoops, so both follow one
    /// rule. It has to be static, as a property initializer cannot use instance members.
    /// </summary>
    public ModelSet<EventPtRewardLoopModel, EventPtRewardLoopModelCollection> EventPtRewardLoop { get; } = new(LoopRewardsOf);

    public void Give(IEnumerable<UEvent> rows)
    {
        foreach (var row in rows)
        {
            // The row knows only its EventId, while the models' own id is that of the class event,
            // so the usual Give by key does not fit. Rows of events without a model are skipped by
            // the ?. operator.
            ClassEvent.All.FindByEventId(row.EventId)?.SetUEvent(row);
        }
    }

    public void Give(IEnumerable<UEventPtRewardContent> rows) =>
        EventPtReward.Give(rows, r => r.EventPtRewardContentId, (m, r) => m.SetUEventPtRewardContent(r));

    /// <summary>Every loop that the player has come to brings its rewards with it.</summary>
    public void GiveLoops()
    {
        var known = EventPtRewardLoop.All;
        // One loop row stands for all loops of its event, so each known loop reward of that event
        // receives it. Those added below need no such call, as they get the row when they are
        // made.
        EventPtRewardLoop.GiveEach(
            Rows.Mine<UEventPtLoopRewardContent>(), (r, m) => m.EventId == r.EventId, (m, r) => m.SetUEventPtLoopRewardContent(r));
        // LoopRewardsOf yields all loops reached so far, so the known ones are dropped by ID. With
        // 3 rewards per loop and loops 0 and 1 known, a LoopCount of 2 yields nine models, of
        // which three are new. The spread finishes the list before Add starts, so known is not
        // changed while it is being searched.
        EventPtRewardLoop.Add([.. LoopRewardsOf(Rows).Where(m => known.FindById(m.ID) == null)]);
        // Must come last: only now does the set hold the new loops for the events to collect.
        ClassEvent.LinkAllAgain();
    }

    /// <summary>Loops begin once the last of the event's other rewards is reached.</summary>
    static IEnumerable<EventPtRewardLoopModel> LoopRewardsOf(ModelRows rows)
    {
        // This is an iterator, so nothing here is read until the result is enumerated.
        var mine = rows.MineBy((UEvent u) => u.EventId);
        var myLoops = rows.MineBy((UEventPtLoopRewardContent u) => u.EventId);
        var rewards = rows.Groups((MEventPtRewardContent r) => r.EventId);
        var loopRewards = rows.Groups((MEventPtLoopRewardContent r) => r.EventId);
        foreach (var master in rows.All<MEvent>())
        {
            // Leaves out events for which the player has no row and events without ordinary
            // rewards; the second test also keeps Max below from running on an empty group.
            if (mine.Find(master.EventId) is not { } joined || !rewards.Contains(master.EventId))
            {
                continue;
            }
            var last = rewards[master.EventId].Max(r => r.MinEventPt);
            var loop = loopRewards[master.EventId].ToList();
            var reached = myLoops.Find(master.EventId);
            // Runs from 0 up to and including LoopCount, one round more than the count: LoopCount
            // 2 gives rounds 0, 1 and 2, and no loop row gives round 0 alone. The test on points
            // does not change between rounds and acts as a gate: if last is 5000, 4999 points
            // yield nothing and 5000 open round 0.
            for (var count = 0; joined.EventPt >= last && count <= (reached?.LoopCount ?? 0); count++)
            {
                foreach (var reward in loop)
                {
                    yield return new EventPtRewardLoopModel(count, last, loop.Count, reward, master, reached);
                }
            }
        }
    }
}

public sealed partial class DomainModelManager
{
    public static ClassEventModelCollection AllClassEventModelCollection => Models.ClassEvent.All;
    public static ClassEventModel? GetClassEventModelByEventId(long eventId) => AllClassEventModelCollection.FindByEventId(eventId);
    /// <summary>
    /// Takes the id of the class event, where the method above takes that of the event; both are
    /// long and easily confused.
    /// </summary>
    public static ClassEventModel? GetClassEventModelByEventClassId(long eventClassId) => AllClassEventModelCollection.FindById(eventClassId);
    public static ClassEventModelCollection GetAllClassEventModelCollection() => [.. AllClassEventModelCollection];
    public static Task UpdateClassEventModel(List<UEvent>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateClassEventRelations(CancellationToken token) => Relate(token);

    public static IEventModel? GetEventModelByEventId(long eventId) => GetClassEventModelByEventId(eventId);
    public static IEventModel? GetEventModelByEventStoryId(long eventStoryId) => AllClassEventModelCollection.FindByEventStoryId(eventStoryId);
    /// <summary>
    /// The caller supplies the time, so one moment applies to all events in the answer. The list is
    /// new and empty if none is open.
    /// </summary>
    public static List<IEventModel> GetOpenEventModels(DateTimeOffset now) => [.. AllClassEventModelCollection.Where(e => e.IsOpen(now))];

    public static EventPtRewardModelCollection AllEventPtRewardModelCollection => Models.EventPtReward.All;
    public static EventPtRewardModel? GetEventPtRewardModel(long id) => AllEventPtRewardModelCollection.FindById(id);
    public static EventPtRewardModelCollection GetAllEventPtRewardModelCollection() => [.. AllEventPtRewardModelCollection];
    public static Task UpdateEventPtRewardModel(List<UEventPtRewardContent>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateEventPtRewardRelations(CancellationToken token) => Relate(token);

    public static EventPtRewardLoopModelCollection AllEventPtRewardLoopModelCollection => Models.EventPtRewardLoop.All;
    public static EventPtRewardLoopModelCollection GetEventPtRewardLoopModelCollectionByEventId(long eventId) =>
        AllEventPtRewardLoopModelCollection.FilterByEventId(eventId);
    public static EventPtRewardLoopModelCollection GetAllEventPtRewardLoopModelCollection() => [.. AllEventPtRewardLoopModelCollection];

    /// <summary>Reads the player's rows of all events, with which the answer has already been merged.</summary>
    public static Task UpdateEventPtRewardLoopModel(List<UEventPtLoopRewardContent>? rows, CancellationToken token) =>
        Refresh(rows, (m, _) => m.GiveLoops(), token);
    public static Task UpdateEventPtRewardLoopRelations(CancellationToken token) => Relate(token);
}
