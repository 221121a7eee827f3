/*
 * Drives the choice of an event battle. Prepare files the battles under their difficulties and
 * queues the pictures; once these are loaded, Initialize fills in the icons and sends the figures
 * to the view. TaskDisplayDefault opens the first list, and ButtonAction then leads from a
 * difficulty to its levels and on to the deck scene. The four delegates must be set before
 * Initialize and the display tasks run.
 */
using Pelso.Scene.Event.EventTop;
using Pelso.Scene.StandardBattle;

namespace Pelso.Scene.Event.ClassEvent;

/// <summary>Which of the two lists is on show, and where a tap in it leads.</summary>
public sealed class ClassEventBattleLevelModel(ClassEventModel classEvent, CEventBattleDifficulty defaultDifficulty) : CancellableModel
{
    /// <summary>
    /// One entry for each value of the enum, so the lookup by difficulty succeeds even where the
    /// event has no battle.
    /// </summary>
    readonly List<ClassEventBattleLevelData> _entries =
        [.. Enum.GetValues<CEventBattleDifficulty>().Select(static kind => new ClassEventBattleLevelData(kind))];
    ClassEventBattleLevelResourceHandler? _resourceHandler;
    /// <summary>
    /// Set on entering a level list, before its panels exist; a tap on a level relies on it.
    /// </summary>
    EventBattleModel _currentEventBattle = null!;

    public Action<ClassEventBattleLevelInfo> ActionSetEventInfo { get; set; } = null!;
    public Action<bool> ActionSetBonusEnabled { get; set; } = null!;
    public Func<Task> FuncTaskDisplayDifficulty { get; set; } = null!;
    public Func<ClassEventBattleLevelData, Task> FuncTaskDisplayLevel { get; set; } = null!;

    ItemModel Ticket => classEvent.BossTicketItemModel!;
    ClassEventBattleLevelData Bonus => GetClassEventData(CEventBattleDifficulty.Bonus);

    public void Prepare(ClassEventBattleLevelResourceHandler resourceHandler)
    {
        _resourceHandler = resourceHandler;
        // Add replaces the battle before it, so the lowest SortNo of a difficulty stays: of 3, 2
        // and 1, the battle with 1 is kept. Icons are queued for the replaced ones too.
        foreach (var battle in classEvent.EventBattleModelCollection.OrderByDescending(static battle => battle.SortNo))
        {
            GetClassEventData(battle.EventBattleDifficulty).Add(battle);
            resourceHandler.CreateEnemeisSdIcon(battle);
        }
        resourceHandler.CreateItemIcon(Ticket);
        resourceHandler.CreateBackground(classEvent);
        Bonus.SetBonusOccured(classEvent);
    }

    public void Initialize(BattleDeckModel deck)
    {
        // Needs Prepare for the handler and a finished load for its pictures.
        var ticket = _resourceHandler!.GetItemIcon(Ticket);
        foreach (var entry in _entries)
            (entry.IconTicket, entry.IconEnemy) = (ticket, entry.EventBattleModel is { } battle ? _resourceHandler.GetEnemeisSdIcon(battle) : null);
        ActionSetEventInfo(new(deck.DeckName, BattleCommon.CalcChaostoneDeckPower(deck, classEvent), classEvent.CurrentEventPt, Ticket.Num, ticket,
            _resourceHandler.GetBackground()));
        ActionSetBonusEnabled(Bonus.IsBonusOccured);
    }

    /// <summary>
    /// The bonus opens directly on its levels if it has a battle, whatever the state of that
    /// battle. Otherwise the choice of difficulty comes first.
    /// </summary>
    public Task TaskDisplayDefault() =>
        defaultDifficulty == CEventBattleDifficulty.Bonus && Bonus.EventBattleModel != null ? TaskDisplayLevel(Bonus) : TaskDisplayDifficulty();

    public void ButtonAction(ClassEventBattleLevelDefines.ButtonAction action, int arg)
    {
        // The meaning of arg depends on the action: a level for Level, a difficulty for
        // Difficulty. A closed difficulty gives no flow, so the tap has neither sound nor effect.
        Func<Task>? flow = action switch
        {
            ClassEventBattleLevelDefines.ButtonAction.Level => () => TaskMoveNextScene(arg),
            ClassEventBattleLevelDefines.ButtonAction.Difficulty when GetClassEventData((CEventBattleDifficulty)arg) is { IsOpen: true } entry =>
                () => TaskDisplayLevel(entry),
            _ => null,
        };
        if (flow == null) return;
        SoundManager.PlaySeTap();
        flow().Forget("event battles");
    }

    public override Task Unload(CancellationToken cancellationToken)
    {
        _resourceHandler?.Dispose();
        return base.Unload(cancellationToken);
    }

    static void SetBackButtonAction(Action action) => BackActionManager.SetBackButtonAction(() =>
    {
        SoundManager.PlaySeCancel();
        action();
    });

    ClassEventBattleLevelData GetClassEventData(CEventBattleDifficulty difficulty) => _entries.First(entry => entry.BattleDiffilculty == difficulty);

    void BackButtonActionEventTop() => EventTopScene.ToNextScene(classEvent);

    async Task TaskDisplayDifficulty()
    {
        // Taps are held until the view's task ends, and the hold is released even if that task
        // fails. The back button gets its new target only after success.
        using (ScreenTapManager.HoldTap()) await FuncTaskDisplayDifficulty();
        SetBackButtonAction(BackButtonActionEventTop);
    }

    async Task TaskDisplayLevel(ClassEventBattleLevelData entry)
    {
        _currentEventBattle = entry.EventBattleModel!;
        using (ScreenTapManager.HoldTap()) await FuncTaskDisplayLevel(entry);
        // Back leads to the difficulties, and showing those points the back button at the event
        // top again.
        SetBackButtonAction(() => TaskDisplayDifficulty().Forget("event battles"));
    }

    async Task TaskMoveNextScene(int level)
    {
        // The end of the event is checked before the tickets; if it applies, the flow stops here.
        if (await BattleClasssEventCommon.IsLeftAtEnd(classEvent, Token)) return;
        // Having just enough will do: at a cost of 3, 3 tickets lead to the deck and 2 to the
        // shortage dialog, after which the list stays.
        if (Ticket.Num >= _currentEventBattle.GetBossTicketConsumeNum(level))
            ClassEventBattleDeckScene.ToNextScene(new(classEvent, _currentEventBattle, level));
        else await BattleClasssEventCommon.TaskDialogOpenTicketShortage(Token);
    }
}
