namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>A card of the hero. One that the player lacks is grey and takes no tap.</summary>
public sealed class DataBaseCardItem : Component
{
    [Field] CardIcon02View _cardIcon02View = null!;
    [Field] OskorButton _cardButton = null!;

    public async Task SetCardIconView(CardModel card, Func<Task> buttonAct, CancellationToken token)
    {
        _cardButton.Object.SetActive(card.HasCard);
        _cardButton.OnClickAsObservable().Bind(buttonAct, token);
        await _cardIcon02View.SetCardModel(card, token);
        _cardIcon02View.UpdateDataBaseView(card);
        _cardIcon02View.SetGrayOut(card.HasCard);
    }
}
