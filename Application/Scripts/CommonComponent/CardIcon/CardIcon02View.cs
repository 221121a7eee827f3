/*
 * Fills the tall icon's frame, attributes and level together with its picture, or without it for
 * the database view. Join, same character and direct calls share one grey state, so the last call
 * decides.
 */
using OskorUI.ColorManagement;

namespace Pelso.CommonComponent;

/// <summary>The tall icon of a card, which can be greyed.</summary>
public sealed class CardIcon02View : CardIconViewBase
{
    [Field] OskorColorSetController _colorSet = null!;

    public override string CardFrameSpriteFormat => "Card02_Frame_{0:00}";
    public override string CardEmoSpriteFormat => "Card_Emo_{0:00}";

    public override Task SetCardModel(CardModel cardModel, CancellationToken cancellationToken) =>
        Load(cardModel.GetCard02Path(), () => SetMarks(cardModel), cancellationToken);

    public void UpdateDataBaseView(CardModel cardModel)
    {
        SetMarks(cardModel);
        // SetMarks leaves evolution alone; a card not owned shows 0 here.
        SetEvolution(cardModel.HasCard ? cardModel.Evolution : 0);
    }

    public override void ShowJoin(bool isShown)
    {
        base.ShowJoin(isShown);
        SetGrayOut(!isShown);
    }

    public override void ShowSameCharacter(bool isShown)
    {
        base.ShowSameCharacter(isShown);
        SetGrayOut(!isShown);
    }

    /// <summary>
    /// Index 0 is the normal look and 1 the grey one, so ShowJoin(true) passes false and greys the
    /// icon.
    /// </summary>
    public void SetGrayOut(bool hasCard) => _colorSet.applyingColorSetIndex = hasCard ? 0 : 1;

    void SetMarks(CardModel cardModel)
    {
        SetFrameAndAttribute(cardModel);
        SetLevel(cardModel.CardLv);
    }
}
