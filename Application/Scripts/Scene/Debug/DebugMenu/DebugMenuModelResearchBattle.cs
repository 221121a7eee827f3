/*
 * Keeps a choice of hero, rarity, card and colour in one array, by level, and starts a research
 * battle with it. Options derives the values of a level from what is chosen above it, and Choose
 * stores one of them. TaskMoveResearchBattle needs a card and a colour, makes a dummy stone from
 * them and moves to the battle with it.
 */
using Pelso.Scene.ResearchBattle;

namespace Pelso.Scene.Debug.DebugMenu;

/// <summary>Hero, rarity, card and colour: a choice on one level clears those below it.</summary>
public sealed class DebugMenuModelResearchBattle : ModelBase
{
    public const int Levels = 4;
    const int DummyValue = 1000;

    readonly object?[] _chosen = new object?[Levels];
    bool _isLeaving;

    /// <summary>
    /// A choice higher up clears the colour, so with values taken from Options a colour means that
    /// all levels are filled.
    /// </summary>
    public bool CanMove => _chosen[^1] != null;

    /// <summary>
    /// The array holds plain objects, so == compares references: the hero has to be the same
    /// instance that the card refers to.
    /// </summary>
    IEnumerable<CardModel> Cards => DomainModelManager.GetAllCardModelCollection().Where(card => card.CharaModel == _chosen[0]).OrderBy(static card => card.ID);

    public void Initialize(ChaostoneModel? stone)
    {
        if (stone == null) return;
        var card = DomainModelManager.GetCardModel(stone.CardId)!;
        new object[] { card.CharaModel, card.Rarity, card, stone.AttributeType }.CopyTo(_chosen, 0);
    }

    public List<(object Value, string Text)> Options(int level) => level switch
    {
        0 => [.. Enum.GetValues<CChara>().Select(DomainModelManager.GetCharaModel).OfType<CharaModel>().Select(static chara => ((object)chara, chara.CharaName))],
        1 => [.. Cards.Select(static card => card.Rarity).Distinct().OrderDescending().Select(static rarity => ((object)rarity, $"{rarity}"))],
        2 => [.. Cards.Where(card => card.Rarity.Equals(_chosen[1])).Select(static card => ((object)card, $"{card.CardId}:{card.CardName}"))],
        _ => _chosen[2] is CardModel card ? [(card.AttributeType1, $"{card.AttributeType1}"), (card.AttributeType2, $"{card.AttributeType2}")] : [],
    };

    public bool IsChosen(int level, object value) => value.Equals(_chosen[level]);

    public void Choose(int level, object value)
    {
        // Taking the present value again ends here, before the clearing, and so keeps the levels
        // below.
        if (IsChosen(level, value) || value is CAttributeType.Non) return;
        // A new rarity, level 1, clears places 1 to 3 and leaves the hero in place 0.
        Array.Clear(_chosen, level, Levels - level);
        _chosen[level] = value;
    }

    public async Task TaskMoveResearchBattle(CancellationToken cancellationToken)
    {
        if (_isLeaving || _chosen is not [_, _, CardModel card, CAttributeType colour]) return;
        var stone = await DomainModelManager.CreateDummyChaostoneModel(CChaostoneRank.SS, DummyValue, card.ID, colour,
            new AttributeValueSet(DummyValue, DummyValue, DummyValue, DummyValue), [], 1, 2, CAttributeType.Red, 10, cancellationToken);
        // Set only once the stone exists, so a failed or cancelled creation can be tried again.
        _isLeaving = true;
        ResearchBattleScene.ToNextScene(stone);
    }
}
