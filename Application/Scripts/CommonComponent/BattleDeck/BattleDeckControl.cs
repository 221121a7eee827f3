using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;
using Pelso.Scene;
using Pelso.Scene.StandardBattle;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>The player's decks on a deck screen, which of them is on show, and the pictures and figures of their stones.</summary>
public sealed class BattleDeckControl : ResourceModel
{
    const string SelectedKey = nameof(PelsoLocalSaveKey.BattleDeckSelectedNo);
    const int JoiningVoice = 55;

    public BattleDeckControl(int effectiveAttribute = BattleCommon.NoAttribute, ClassEventModel? classEvent = null)
    {
        (EffectiveAttribute, ClassEvent) = (effectiveAttribute, classEvent);
        Decks = [.. DomainModelManager.AllBattleDeckModelCollection.Select(deck => new BattleDeckData(deck, effectiveAttribute, classEvent))];
        ActiveDeckIndex = Decks.FindIndex(deck => deck.BattleDeckModel == SelectedDeck);
        AddResources(Decks.SelectMany(static deck => deck.GetAllChaostoneModel()));
    }

    /// <summary>The deck that was on show when a deck screen was last left.</summary>
    public static BattleDeckModel SelectedDeck =>
        DomainModelManager.GetBattleDeckModel(LocalSaveManager.GetInt(SelectedKey, 1)) ?? DomainModelManager.AllBattleDeckModelCollection[0];

    public int EffectiveAttribute { get; }
    public ClassEventModel? ClassEvent { get; }
    public List<BattleDeckData> Decks { get; }
    public int ActiveDeckIndex { get; set; }
    public BattleDeckData ActiveDeckData => Decks[ActiveDeckIndex];

    /// <summary>The decks lie in a ring.</summary>
    public int IndexAt(int steps) => ((ActiveDeckIndex + steps) % Decks.Count + Decks.Count) % Decks.Count;

    public Rig? GetSkeletonDataAsset(CharaModel? chara) => chara == null ? null : Resources.Get<Rig>(chara.GetSpineSd02Path());

    public async Task TaskChoose(int col, BattleDeckChaostone stone, CancellationToken cancellationToken)
    {
        var deck = ActiveDeckData;
        await Load([stone], cancellationToken);
        if (deck.Choose(col, stone)) Greet(stone);
    }

    public async Task TaskSetRecommendEdit(CAttributeType attribute, bool isEvent, CancellationToken cancellationToken)
    {
        var deck = ActiveDeckData;
        var slots = BattleDeckRecommendation.Choose(DomainModelManager.AllChaostoneModelCollection, attribute, isEvent ? ClassEvent : null)
            .ConvertAll(static stone => new BattleDeckChaostone(stone));
        await Load(slots, cancellationToken);
        deck.SetChaostone(slots);
        if (slots is [var leader, ..]) Greet(leader);
    }

    public Task TaskUpdateAllDeck(CancellationToken cancellationToken) => Task.WhenAll(Decks.ConvertAll(deck => deck.TaskUpdateDeck(cancellationToken)));

    public void SaveDeckNo()
    {
        LocalSaveManager.SetInt(SelectedKey, ActiveDeckData.DeckNo);
        LocalSaveManager.Save();
    }

    static void Greet(BattleDeckChaostone stone) => SoundManager.PlayVoice01Type0101((int)stone.CharaModel.Chara, JoiningVoice, null);

    /// <summary>Nothing can be started with the deck until it has changed.</summary>
    async Task Load(List<BattleDeckChaostone> slots, CancellationToken cancellationToken)
    {
        using var hold = ScreenTapManager.HoldTap();
        AddResources(slots);
        await Resources.TaskAllLoad(cancellationToken);
    }

    void AddResources(IEnumerable<BattleDeckChaostone> slots)
    {
        foreach (var slot in slots.Where(static slot => !slot.IsBlank))
        {
            Resources.Add<Sprite>(slot.IconPath, sprite => slot.Sprite = sprite);
            Resources.Add<Rig>(slot.CharaModel.GetSpineSd02Path());
        }
    }
}
