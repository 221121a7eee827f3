/*
 * Shows a card at level 1 and evolution 0, whatever the player's own copy has reached. Both the
 * card tab and the chaos skill rows use it.
 */
namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

/// <summary>A card as it is when it is new, with its names.</summary>
public sealed class ClassEventSpecialEffectDialogEventCard : Component
{
    [Field] CardIcon01View _iconCard = null!;
    [Field] Text _txtCardName = null!, _txtCharaName = null!;

    public void Set(ClassEventSpecialEffectDialogDetailData.CardData data)
    {
        // The sprite comes with the data, so the icon is set up without one and receives it next.
        _iconCard.SetCardIconNo01WithoutSprite(data.CardModel);
        _iconCard.SetCardImg(data.IconSprite);
        _iconCard.SetLevel(1);
        _iconCard.SetEvolution(0);
        _iconCard.SetHologram(data.CardModel.Rarity, 0, CCardEvolution.CardEvolutionMax);
        _iconCard.ShowFavoIcon(false);
        (_txtCardName.Value, _txtCharaName.Value) = (data.CardName, data.CharaName);
    }
}
