/*
 * Shows the deck's slots and totals above one chosen bonus, and the owned bonus cards as rows.
 * Slots and totals are filled at once, while the rows wait until the tab is first shown. A click
 * on the toggle goes out through OnClickToggle, and the new choice comes back through
 * SetPosessionValueTypeSelect.
 */
using Pelso.Engine.Templates;
using static Pelso.Scene.Dialog.ClassEventSpecialEffect.ClassEventSpecialEffectDialogPosessionData;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>The deck with its totals, beside the bonus cards that the player owns.</summary>
public sealed class ClassEventSpecialEffectDialogPosession() : ClassEventSpecialEffectDialogBase(ClassEventSpecialEffectDialogDefines.TabType.Possession)
{
    [Field] ClassEventSpecialEffectDialogPosessionDeck _deckMainCard = null!;
    [Field] ClassEventSpecialEffectDialogPosessionDeck[] _deckSupportCards = [];
    [Field] ClassEventSpecialEffectDialogPosessionDeckValueData[] _deckValueDatas = [];
    [Field] OskorButton _button = null!;
    [Field] Text _textDeckName = null!;
    [Field] Template _posessionHasCard = null!;
    [Field] Transform _linkHasCard = null!;
    [Field] SceneObject _objectHasCardNone = null!;

    public Observable<Unit> OnClickToggle => _button.OnClickAsObservable();

    public void SetPosessionDeckData(ClassEventSpecialEffectDialogCardData? mainCard, List<ClassEventSpecialEffectDialogCardData> supportCards)
    {
        _deckMainCard.Set(mainCard);
        // Slots without a support card get null and show as empty; supports beyond the last slot
        // are not shown.
        foreach (var (i, slot) in _deckSupportCards.Index()) slot.Set(supportCards.ElementAtOrDefault(i));
    }

    /// <summary>
    /// To be called once for a dialog, since AddRows adds to the waiting rows and does not replace
    /// them.
    /// </summary>
    public void SetPosessionData(ClassEventSpecialEffectDialogPosessionData data)
    {
        _textDeckName.Value = data.DeckName;
        foreach (var total in _deckValueDatas) total.Set(data);
        _objectHasCardNone.SetActive(data.CardValueDatas.Count == 0);
        AddRows(_posessionHasCard, _linkHasCard, data.CardValueDatas,
            static (ClassEventSpecialEffectDialogPosessionHasCard row, CardValueData card) => row.Set(card));
        // Marks the starting choice and fills the slots' numbers, which would otherwise wait for
        // the first toggle.
        SetPosessionValueTypeSelect(data);
    }

    public void SetPosessionValueTypeSelect(ClassEventSpecialEffectDialogPosessionData data)
    {
        foreach (var total in _deckValueDatas) total.Select(data.CurrentValueType);
        // The main card is put in front so that the positions match GetCurrentCharaValueData,
        // where 0 is the main card. Slots past the last support receive null and hide their
        // number.
        foreach (var (i, slot) in _deckSupportCards.Prepend(_deckMainCard).Index()) slot.SetValue(data.GetCurrentCharaValueData(i));
    }
}
