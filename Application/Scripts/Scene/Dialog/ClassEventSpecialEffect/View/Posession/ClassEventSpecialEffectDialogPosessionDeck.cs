/*
 * Shows a deck slot in two independent steps: Set chooses between the card and the empty mark, and
 * SetValue writes the bonus. SetValue can thus run again on each toggle without touching the icon.
 */
namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>A place of the deck, with one of its card's bonuses.</summary>
public sealed class ClassEventSpecialEffectDialogPosessionDeck : Component
{
    [Field] CardIcon01View _cardIcon = null!;
    [Field] Text _textEffectValue = null!;
    [Field] SceneObject _objectEmpty = null!, _objectEffectValue = null!;

    public void Set(ClassEventSpecialEffectDialogCardData? data)
    {
        _objectEmpty.SetActive(data == null);
        _cardIcon.Object.SetActive(data != null);
        if (data != null) SetCardIconView(data);
    }

    public void SetValue(ClassEventSpecialEffectDialogPosessionData.ValueData? value)
    {
        // The pattern fails for null as well as for zero, so an empty slot and a card without this
        // bonus both hide the number.
        _objectEffectValue.SetActive(value is { EffectValue: > 0 });
        if (value != null) _textEffectValue.Value = string.Format(ClassEventSpecialEffectDialogCommon.GetValueTypeTmpText(value.ValueType), value.EffectValue);
    }

    /// <summary>
    /// Level and evolution come from the deck place and not from the card model, so that a borrowed
    /// card shows its lender's growth.
    /// </summary>
    void SetCardIconView(ClassEventSpecialEffectDialogCardData data)
    {
        _cardIcon.SetCardIconNo01WithoutSprite(data.CardModel);
        _cardIcon.SetCardImg(data.IconSprite);
        _cardIcon.SetLevel(data.Level);
        _cardIcon.SetEvolution(data.Evolution);
        _cardIcon.SetHologram(data.CardModel.Rarity, data.Evolution, data.EvolutionMax);
        _cardIcon.ShowFavoIcon(false);
    }
}
