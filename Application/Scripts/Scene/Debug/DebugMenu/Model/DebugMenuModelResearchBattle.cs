/*
 * Drives the page that stages a research battle with a dummy chaostone. Initialize builds one
 * CharaData per hero and can restore a choice from a given stone. ButtonAction then changes the
 * choice, and Show sends all the levels to the view through ActionSetLevels. The move creates a
 * stone from the chosen card and colour and opens the battle scene with it. ActionMove and
 * ActionSetLevels are called without a null test, so they must be set beforehand.
 */
using Pelso.Scene.ResearchBattle;
using static Pelso.Scene.Debug.DebugMenu.DebugMenuDefines;

namespace Pelso.Scene.Debug.DebugMenu;

/// <summary>Hero, rarity, card and colour: a choice on one level clears those below it.</summary>
public sealed class DebugMenuModelResearchBattle : ModelBase, IDebugMenuModel
{
    const int DummyValue = 1000;

    List<CharaData> _charaDatas = [];
    CharaData? _selectedCharaData;
    CancellationToken _cancellation;
    /// <summary>
    /// Set when the move begins, so a second press while the stone is being created does nothing.
    /// </summary>
    bool _isLeaving;

    public Action<MenuType> ActionMove { get; set; } = null!;

    /// <summary>Gets what each level offers, and which of it is chosen.</summary>
    public Action<(List<string> Texts, int Selected)[]> ActionSetLevels { get; set; } = null!;

    /// <summary>
    /// Gives -1 while no hero is chosen, because the list holds no null for IndexOf to find.
    /// </summary>
    public int SelectedCharaIndex => _charaDatas.IndexOf(_selectedCharaData!);

    public void Initialize(ChaostoneModel? stone, CancellationToken cancellationToken)
    {
        _cancellation = cancellationToken;
        // OfType drops the heroes for whom no model was found, so a place in this list is not the
        // hero's enum value.
        _charaDatas = [.. Enum.GetValues<CChara>().Select(DomainModelManager.GetCharaModel).OfType<CharaModel>().Select(static chara => new CharaData(chara))];
        // Without a stone, or when its card is not found, the page starts with nothing chosen.
        if (stone != null && DomainModelManager.GetCardModel(stone.CardId) is { } card)
        {
            var chosen = _selectedCharaData = _charaDatas.First(data => data.CharaModel == card.CharaModel);
            // The order must stay rarity, card, colour: each setter clears the levels below it,
            // and each list of options depends on the level above.
            chosen.SetSelectedRarity(chosen.CardRarities.IndexOf(card.Rarity));
            chosen.SetSelectedCardModel(chosen.SelectedRarityCardModels.IndexOf(card));
            chosen.SetSelectedAttributeType(chosen.AttributeTypes.IndexOf(stone.AttributeType));
        }
        Show();
    }

    /// <summary>
    /// The index is a row in the list of the level pressed; Back and Move ignore it. Those two
    /// return early, so they play their own sound and skip the redraw.
    /// </summary>
    public void ButtonAction(ResearchBattleButtonAction action, int index)
    {
        switch (action)
        {
            case ResearchBattleButtonAction.Back:
                SoundManager.PlaySeCancel();
                ActionMove(MenuType.MenuTop);
                return;
            case ResearchBattleButtonAction.Move:
                SoundManager.PlaySeConfirm();
                TaskMoveResearchBattle().Forget("staged card");
                return;
            // Pressing the chosen hero again matches no case, so the choices below it stay. For
            // another hero, -1 clears whatever that hero still held from an earlier visit.
            case ResearchBattleButtonAction.CharaSelect when _charaDatas[index] != _selectedCharaData:
                (_selectedCharaData = _charaDatas[index]).SetSelectedRarity(-1);
                break;
            // A hero is already chosen here, since Show leaves this level and those below it empty
            // until then.
            case ResearchBattleButtonAction.RaritySelect: _selectedCharaData!.SetSelectedRarity(index); break;
            case ResearchBattleButtonAction.CardSelect: _selectedCharaData!.SetSelectedCardModel(index); break;
            case ResearchBattleButtonAction.AttributeSelect: _selectedCharaData!.SetSelectedAttributeType(index); break;
        }
        SoundManager.PlaySeTap();
        Show();
    }

    /// <summary>
    /// Sends four entries in the order hero, rarity, card, colour, where -1 means nothing chosen. A
    /// colour of Non gives -1 too, because AttributeTypes leaves Non out.
    /// </summary>
    void Show() => ActionSetLevels(_selectedCharaData is { } chosen
        ?
        [
            (_charaDatas.ConvertAll(static data => data.CharaModel.CharaName), SelectedCharaIndex),
            (chosen.CardRarities.ConvertAll(static rarity => $"{rarity}"), chosen.SelectedRarityIndex),
            (chosen.SelectedRarityCardModels.ConvertAll(static card => $"{card.CardId}:{card.CardName}"),
                chosen.SelectedRarityCardModels.IndexOf(chosen.SelectedCardModel!)),
            (chosen.AttributeTypes.ConvertAll(static colour => $"{colour}"), chosen.AttributeTypes.IndexOf(chosen.SelectedAttributeType)),
        ]
        : [(_charaDatas.ConvertAll(static data => data.CharaModel.CharaName), -1), ([], -1), ([], -1), ([], -1)]);

    async Task TaskMoveResearchBattle()
    {
        // Does nothing once a move has begun, or without both a hero and a card.
        if (_isLeaving || _selectedCharaData is not { SelectedCardModel: { } card } chosen) return;
        _isLeaving = true;
        ResearchBattleScene.ToNextScene(await DomainModelManager.CreateDummyChaostoneModel(CChaostoneRank.SS, DummyValue, card.ID, chosen.SelectedAttributeType,
            new AttributeValueSet(DummyValue, DummyValue, DummyValue, DummyValue), [], 1, 2, CAttributeType.Red, 10, _cancellation));
    }

    /// <summary>One hero's cards, and the choice made among them.</summary>
    sealed class CharaData(CharaModel chara)
    {
        /// <summary>
        /// Filtered and sorted once when the hero is built; the lists below are worked out from it
        /// at each read.
        /// </summary>
        readonly List<CardModel> _cardModels =
            [.. DomainModelManager.GetAllCardModelCollection().Where(card => card.CharaModel == chara).OrderBy(static card => card.ID)];

        public CharaModel CharaModel => chara;
        public int SelectedRarityIndex { get; private set; } = -1;
        public CardModel? SelectedCardModel { get; private set; }
        public CAttributeType SelectedAttributeType { get; private set; }

        /// <summary>
        /// Distinct rarities, highest first: cards of rarity values 3, 5 and 5 give 5, 3, so index
        /// 0 stands for 5.
        /// </summary>
        public List<CCardRarity> CardRarities => [.. _cardModels.Select(static card => card.Rarity).Distinct().OrderDescending()];
        /// <summary>
        /// Empty while the index is -1, since the rarity of each card is found in CardRarities and
        /// never yields -1.
        /// </summary>
        public List<CardModel> SelectedRarityCardModels => _cardModels.FindAll(card => CardRarities.IndexOf(card.Rarity) == SelectedRarityIndex);

        /// <summary>
        /// Except works on sets, so besides dropping Non it merges repeats: Red and Red, or Red and
        /// Non, both give just Red.
        /// </summary>
        public List<CAttributeType> AttributeTypes =>
            SelectedCardModel is { } card ? [.. new[] { card.AttributeType1, card.AttributeType2 }.Except([CAttributeType.Non])] : [];

        public void SetSelectedRarity(int index)
        {
            // Choosing the same rarity again keeps the card and colour.
            if (index != SelectedRarityIndex) (SelectedRarityIndex, SelectedCardModel, SelectedAttributeType) = (index, null, CAttributeType.Non);
        }

        public void SetSelectedCardModel(int index)
        {
            // The index counts within the chosen rarity's cards, so the rarity must be set first.
            var card = SelectedRarityCardModels[index];
            if (card != SelectedCardModel) (SelectedCardModel, SelectedAttributeType) = (card, CAttributeType.Non);
        }

        public void SetSelectedAttributeType(int index) => SelectedAttributeType = AttributeTypes[index];
    }
}
