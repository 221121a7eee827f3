/*
 * Shows one large card picture with its frame, rarity, types and names. Everything is set in the
 * callback that receives the loaded sprite, so the old marks stay with the old picture until the
 * new one is there.
 */
namespace Pelso.Scene.Dialog;

public enum CardIllustrationType { Card, EdEp1, EdEp2 }

/// <summary>The large picture of a card or of one of its endings, with its marks and names.</summary>
public sealed class CardImageView : ViewBase
{
    [Field] OskorImage _cardImage = null!;
    [Field] OskorImage _frameImage = null!;
    [Field] OskorImage _rarityImage = null!;
    [Field] OskorImage _cardType1 = null!;
    [Field] OskorImage _cardType2 = null!;
    [Field] Text _cardName = null!;
    [Field] Text _characterName = null!;

    /// <summary>
    /// One loader serves all the calls of SetCard, so it must not be created anew for each card.
    /// </summary>
    readonly LatestLoad _picture = new();

    public Task SetCard(CardModel cardModel, CardIllustrationType cardIllustrationType, CancellationToken cancellationToken) =>
        _picture.Show(this, PathOf(cardModel, cardIllustrationType), sprite =>
        {
            _cardImage.Sprite = sprite;
            // The sprite's name ends in the number of the enum in two digits, so a rarity of 3
            // gives Card01_Frame_03 and Card_Rarity03. A new rarity needs sprites with such names.
            _frameImage.ChangeSprite($"Card01_Frame_{(int)cardModel.Rarity:00}");
            _rarityImage.ChangeSprite($"Card_Rarity{(int)cardModel.Rarity:00}");
            _cardType1.ChangeSprite($"Card_Emo_{(int)cardModel.AttributeType1:00}");
            _cardType2.ChangeSprite($"Card_Emo_{(int)cardModel.AttributeType2:00}");
            _cardName.Value = $"「{cardModel.CardName}」";
            _characterName.Value = cardModel.CharaModel.CharaName;
        }, cancellationToken);

    /// <summary>
    /// The card has its own picture, while the endings use the chaostone's. Any value other than
    /// the first two is treated as EdEp2.
    /// </summary>
    static string PathOf(CardModel cardModel, CardIllustrationType type) => type switch
    {
        CardIllustrationType.Card => cardModel.GetCard05Path(),
        CardIllustrationType.EdEp1 => cardModel.GetChaostone05Path(CResearchEdEpType.EdEp1),
        _ => cardModel.GetChaostone05Path(CResearchEdEpType.EdEp2),
    };
}
