/*
 * Builds an editable deck from each stored deck model, keeps track of the active one, and answers
 * questions about it by slot number. The calculators, the effective attribute and the class event
 * feed the figures that Initialize computes, so they are set before it. InitResouceLoadBeforeSet
 * follows once the handler has loaded the assets that Initialize named. SaveDeckNo stores the
 * active deck's number, and SelectedDeck reads it back when the next editor starts.
 */
using Pelso.Scene.StandardBattle;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>The editor of the player's decks. Its screen supplies the dialogs, and the view through callbacks.</summary>
public partial class BattleDeckControl
{
    const string SelectedKey = nameof(PelsoLocalSaveKey.BattleDeckSelectedNo);

    List<BattleDeckData> _decks = [];
    BattleDeckResourceHandler _resourceHandler = null!;
    CancellationToken _cancellationToken;
    ClassEventModel? _classEvent;

    /// <summary>The deck that was on show when a deck screen was last left.</summary>
    public static BattleDeckModel SelectedDeck =>
        DomainModelManager.GetBattleDeckModel(LocalSaveManager.GetInt(SelectedKey, 1)) ?? DomainModelManager.AllBattleDeckModelCollection[0];

    /// <summary>
    /// Each deck takes this delegate over when it is created, so a replacement set after Initialize
    /// does not reach existing decks. The two skill calculators below are looked up again at each
    /// calculation.
    /// </summary>
    public Func<IReadOnlyList<BattleDeckChaostone>, int> FuncGetChaostoneTotalPower { get; set; } = BattleCommon.CalcChaostoneTotalPowerWithOutEffectiveValue;
    public Func<IReadOnlyList<BattleDeckChaostone>, int, int> FuncGetChaostoneConfirmedSkillCount { get; set; } = BattleCommon.CalcChaostoneConfirmedSkillCount;

    public Func<IReadOnlyList<BattleDeckChaostone>, int, int> FuncGetChaostoneConfirmedSkill { get; set; } =
        static (slots, attribute) => BattleCommon.CalcChaostoneConfirmedSkill(slots, attribute);

    public int EffectiveAttribute { get; private set; } = BattleCommon.NoAttribute;
    /// <summary>
    /// Counts from 0, while tabs and slots count from 1.
    /// </summary>
    public int ActiveDeckIndex { get; protected set; }
    public int DeckCount => _decks.Count;
    /// <summary>
    /// Throws while there are no decks, hence the count check in SaveDeckNo.
    /// </summary>
    public BattleDeckData ActiveDeckData => _decks[ActiveDeckIndex];

    /// <summary>
    /// Recalculates nothing: a deck's skill figures follow the new attribute only when its stones
    /// next change.
    /// </summary>
    public void SetEffectiveAttribute(int attribute) => EffectiveAttribute = attribute;
    public void SetClassEventModel(ClassEventModel classEvent) => _classEvent = classEvent;

    /// <summary>Names the assets of all decks to the handler, and loads none.</summary>
    public void Initialize(BattleDeckResourceHandler resourceHandler, CancellationToken cancellationToken)
    {
        (_resourceHandler, _cancellationToken) = (resourceHandler, cancellationToken);
        _decks = [.. DomainModelManager.AllBattleDeckModelCollection.Select(CreateDeck)];
        // A saved number without a deck makes SelectedDeck fall back to the first model, which
        // gives index 0 here.
        ActiveDeckIndex = _decks.FindIndex(static deck => deck.BattleDeckModel == SelectedDeck);
        Register(_decks.SelectMany(static deck => deck.GetAllChaostoneModel()));
    }

    public void InitResouceLoadBeforeSet() => _decks.ForEach(static deck => deck.SetSpriteResource());
    public BattleDeckData GetActiveDeckData() => ActiveDeckData;
    public long GetActiveDeckChaostoneNo(int col) => ActiveDeckData.GetChaostoneNo(col);
    /// <summary>
    /// Gives -1 for a blank slot, and also for a hero who already stands on an earlier slot.
    /// </summary>
    public int GetActiveDeckCharaId(int col) => ActiveDeckData.GetCharaId(col);
    /// <summary>
    /// Has an entry for each slot, blank ones included.
    /// </summary>
    public List<long> GetActiveDeckExistsChaostoneNos() => ActiveDeckData.GetAllChaostoneModel().ConvertAll(static slot => slot.ChaostoneNo);
    /// <summary>
    /// Skips blank slots but keeps a hero who appears twice, unlike GetActiveDeckCharaId.
    /// </summary>
    public List<long> GetActiveDeckExistsCharaIds() => [.. ActiveDeckData.GetAllCharaModel().Select(static chara => chara.CharaId)];
    /// <summary>
    /// Leaves out the slot itself: with four filled slots, col 2 gives the cards of slots 1, 3 and
    /// 4.
    /// </summary>
    public List<long> GetActiveDeckChaostoneCardIdExsistCol(int col) => ActiveDeckData.GetAllChaostoneCardId(col);

    /// <summary>The leader can be replaced, but neither taken out nor moved to a blank slot.</summary>
    public bool GetActiveDeckIsChangeDisableChaostone(int col) => col == 1 || ActiveDeckData.GetChaostoneModel(col).IsBlank;

    /// <summary>
    /// Sends one request per deck, changed or not, without waiting for one before starting the
    /// next.
    /// </summary>
    public Task TaskUpdateAllDeck(CancellationToken cancellationToken) => Task.WhenAll(_decks.ConvertAll(deck => deck.TaskUpdateDeck(cancellationToken)));

    /// <summary>A screen that has failed to come in has no deck to remember.</summary>
    public void SaveDeckNo()
    {
        if (_decks.Count == 0) return;
        LocalSaveManager.SetInt(SelectedKey, ActiveDeckData.DeckNo);
        LocalSaveManager.SaveBeside();
    }

    BattleDeckData CreateDeck(BattleDeckModel model)
    {
        // Each deck needs its own event value, because that object keeps the total of a single
        // deck.
        var deck = new BattleDeckData { ClassEvent = _classEvent == null ? null : new(_classEvent) };
        deck.SetGetChaostoneTotalPower(FuncGetChaostoneTotalPower);
        deck.SetGetChaostoneConfirmedSkill(slots => FuncGetChaostoneConfirmedSkill(slots, EffectiveAttribute));
        deck.SetGetChaostoneConfirmedSkillCount(slots => FuncGetChaostoneConfirmedSkillCount(slots, EffectiveAttribute));
        // Comes last, since it fills the slots and so runs the calculators at once.
        deck.Initialize(model, _resourceHandler);
        return deck;
    }

    void Register(IEnumerable<BattleDeckChaostone> slots)
    {
        // Made into a list because it is read twice below.
        var stones = slots.Where(static slot => !slot.IsBlank).ToList();
        _resourceHandler.CreateHandlerSprite(stones.Select(static stone => stone.IconPath));
        _resourceHandler.CreateHandlerSpineSkeleton(stones.Select(static stone => stone.CharaModel.GetSpineSd02Path()));
    }
}
