/*
 * Init finds the card by its picture, comparing each model's path with the full path of the
 * script's card picture, and fills the view from the match.
 */
namespace Pelso.Scene.Adv;

/// <summary>Introduces the card whose episode begins.</summary>
public sealed class AdvResearchEpStart : AdvItemBase
{
    [Field] CardIcon01View _cardView = null!;
    [Field] Text _cardName = null!, _charaName = null!, _scenarioTitle = null!;

    public void Init(string titleName)
    {
        var path = AdvFiles.CardPicture;
        var card = AdvUtil.IsActual
            ? DomainModelManager.GetAllCardModelCollection().FirstOrDefault(card => card.GetCard01Path() == AdvSetting.Full(path))
            : null;
        // Without a match, or when IsActual is false, the card is hidden and its names stay empty,
        // but the title is still shown.
        _cardView.Object.SetActive(card != null);
        if (card != null) _cardView.SetResearchEpStartView(AdvUtil.LoadResource<Sprite>(path), card);
        (_cardName.Value, _charaName.Value, _scenarioTitle.Value) = (card?.CardName ?? "", card?.CharaModel.CharaName ?? "", titleName);
    }
}
