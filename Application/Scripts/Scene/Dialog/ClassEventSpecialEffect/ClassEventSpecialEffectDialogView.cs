/*
 * Builds the dialog's three lists in one shared RowList, which is emptied and refilled whenever
 * one of the Show methods runs. Headings, lines and cards come from templates, and all but the
 * totals row go through Add, which puts a text on the left and one on the right. Skills, bonus
 * cards and deck worth are read from the models at the time of the call, so a change in them
 * appears only after the next Show.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Engine.Templates;
using Pelso.Scene.Dialog.BattleLinkSkill;
using Pelso.Scene.ResearchDeck.ClassEvent;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>Every tab is one list of headings, lines and cards.</summary>
public sealed class ClassEventSpecialEffectDialogView : ViewBase
{
    [Field] RowList _rows = null!;
    [Field] ScrollView _scrollRect = null!;
    [Field] Template _heading = null!, _line = null!, _card = null!, _totals = null!;

    public void ShowSkills(ClassEventModel classEvent)
    {
        Clear();
        foreach (var effect in classEvent.SpecialEffectBattleLinkSkillModelCollection)
        {
            var link = new BattleLinkSkillDialogData(effect);
            // The count of characters picks the text: two give the key LinkSkill_Chr02, which is
            // then formatted with both names. A text with more places than names would make
            // string.Format throw.
            var heroes = link.CharaModels.Select(static chara => (object)chara.CharaName).ToArray();
            Add(_heading, link.SkillName, string.Format(Words($"LinkSkill_Chr{heroes.Length:D2}"), heroes));
            Add(_line, link.SkillDetail, Words("LinkSkill_After", effect.BattleLinkSkillModel!.GetSkillDetail()));
        }
        foreach (var skill in classEvent.SpecialEffectChaoskillModelCollection.Select(static effect => effect.ChaoskillModel!))
        {
            Add(_heading, Words("BattleSkillName", skill.SkillName), "");
            // Both texts are for level 1, the left one with the event's effect and the right one
            // without it. The right one loses its line breaks so that it runs on as one line.
            Add(_line, Words("BattleSkill_Lv01", skill.GetSkillDetailWithEventEffect(1, (int)classEvent.EventId)),
                Words("BattleSkill_After", skill.GetSkillDetail(1).ReplaceLineEndings("")));
            var cards = DomainModelManager.GetAllCardModelCollection();
            // Compares ids only, so a card counts whatever level of the skill it teaches.
            bool Teaches(List<IChaoskillWithLevel> taught) => taught.Exists(one => one.ChaoskillModel.ChaoskillId == skill.ChaoskillId);
            // Cards that teach the skill in a research episode come first, then those that do so
            // in a support episode. Union drops repeats, so a card that does both is listed once.
            foreach (var card in cards.Where(card => Teaches(card.GetChaoskillListInResearchEp()))
                .Union(cards.Where(card => Teaches(card.GetChaoskillListInSupportEp())))) AddCard(card, "");
        }
    }

    public void ShowCards(ClassEventModel classEvent)
    {
        Clear();
        // The order here decides the heading keys below, from EventSpEff01 to EventSpEff04.
        EventSpecialEffectCardModelCollection[] categories =
        [
            classEvent.SpecialEffectCardModelCollectionCategoryFirst, classEvent.SpecialEffectCardModelCollectionCategorySecond,
            classEvent.SpecialEffectCardModelCollectionCategoryThird, classEvent.SpecialEffectCardModelCollectionCategoryFourth,
        ];
        // Index runs before Where so that a category keeps its number: with the second one empty,
        // the third is still headed EventSpEff03. The filter also guarantees that cards[0] exists
        // below.
        foreach (var (i, cards) in categories.Index().Where(static category => category.Item.Count > 0))
        {
            Add(_heading, Words($"EventSpEff{i + 1:D2}"), "");
            foreach (var card in cards) AddCard(card.CardModel, "");
            // The first card's values stand for the whole category. The upper bound is included,
            // so a maximum of 4 would give five lines, 0 to 4.
            for (var evolution = 0; evolution <= (int)CCardEvolution.CardEvolutionMax; evolution++)
                Add(_line, Words("Num_Evolution", evolution), Values(cards[0].GetEventPtSpecialEffectValue(evolution),
                    cards[0].GetStickerSpecialEffectValue(evolution), cards[0].GetBossTicketSpecialEffectValue(evolution)));
        }
    }

    /// <summary>
    /// Lists the deck's totals, then its cards, then the owned cards with a bonus for this event.
    /// An owned bonus card that is also in the deck appears in both places.
    /// </summary>
    public void ShowPossession(ClassEventModel classEvent, ResearchDeckEditData deck)
    {
        Clear();
        var (id, totals) = (classEvent.EventId, new ResearchDeckClassEventData(classEvent.EventId));
        totals.Set(deck.GetDeckEditCardModels());
        Add(_heading, Text.Literal(deck.DeckName), "");
        _rows.Add<ResearchDeckClassEventValues>(_totals).SetEffectValueData(totals);
        // Blank places are skipped because they have no card to read. The rental flag goes along,
        // since the worth is asked for with it.
        foreach (var place in deck.GetDeckEditCardModels().Where(static place => !place.IsBlank)) AddWorth(place.CardModel!, place.IsRental);
        var owned = DomainModelManager.GetAllCardModelCollection().FindAll(card => card.HasCard && card.HasEventSpecialEffect(id));
        // With no such card, the heading itself carries the notice on its right.
        Add(_heading, Words("Possession_Cards"), owned.Count == 0 ? Words("Possession_None") : "");
        foreach (var card in owned) AddWorth(card, false);

        void AddWorth(CardModel card, bool isRental) => AddCard(card, Values(card.GetEventPtSpecialEffectValue(id, isRental),
            card.GetStickerSpecialEffectValue(id, isRental), card.GetBossTicketSpecialEffectValue(id, isRental)));
    }

    static string Words(string key) => StringCategory.UIEvent.Text(key);
    static string Words(string key, object value) => StringCategory.UIEvent.Text(key, value);

    static string Values(int points, int stickers, int tickets) =>
        $"{Words("Num_EventPtSpEff_01", points)}　{Words("Num_EventStickerSpEff_01", stickers)}　{Words("Num_BossTicketSpEff_01", tickets)}";

    /// <summary>
    /// Movement is stopped before the position is reset, or a scroll still under way could carry
    /// the new list off its start.
    /// </summary>
    void Clear()
    {
        _rows.Clear();
        _scrollRect.StopMovement();
        _scrollRect.Content!.AnchoredPosition = default;
    }

    ClassEventSpecialEffectDialogRow Add(Template template, string left, string right)
    {
        var row = _rows.Add<ClassEventSpecialEffectDialogRow>(template);
        row.Set(left, right);
        return row;
    }

    /// <summary>
    /// Only the card template may be used with SetCard, which needs the icon that other rows can
    /// lack.
    /// </summary>
    void AddCard(CardModel card, string values) =>
        Add(_card, StringCategory.UIEvent.Text("CardInfo", card.Rarity, card.CardName, card.CharaModel.CharaName), values).SetCard(card);
}

public sealed class ClassEventSpecialEffectDialogRow : Component
{
    [Field] Text _left = null!, _right = null!;
    [Field(Optional = true)] CardIcon01View? _cardIcon;

    public void Set(string left, string right) => (_left.Value, _right.Value) = (left, right);
    /// <summary>
    /// The task is not awaited, so the row can be on show before its icon is complete.
    /// </summary>
    public void SetCard(CardModel card) => _cardIcon!.SetCardModelNo5(card, Object.Token).Forget("card");
}
