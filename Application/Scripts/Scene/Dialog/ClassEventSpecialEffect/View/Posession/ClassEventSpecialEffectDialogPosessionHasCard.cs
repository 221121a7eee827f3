/*
 * Shows an owned bonus card as a row with its icon, its rarity and names in one text, and its
 * three bonuses.
 */
namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

public sealed class ClassEventSpecialEffectDialogPosessionHasCard : Component
{
    [Field] CardIcon01View _cardIcon = null!;
    [Field] Text _txtCardInfo = null!;
    [Field] ClassEventSpecialEffectDialogCardEffecEvolutionValue _values = null!;

    public void Set(ClassEventSpecialEffectDialogPosessionData.CardValueData data)
    {
        var card = data.CardModel;
        _cardIcon.SetCardIconNo01WithoutSprite(card);
        _cardIcon.SetCardImg(data.IconSprite);
        _txtCardInfo.Value = StringCategory.UIEvent.Text(
            "CardInfo", ClassEventSpecialEffectDialogCommon.GetTextRarity(card.Rarity), card.CardName, card.CharaModel.CharaName);
        // The worth was stored when the card was added to the data, so nothing is calculated here.
        _values.Set(data.Worth);
    }
}
