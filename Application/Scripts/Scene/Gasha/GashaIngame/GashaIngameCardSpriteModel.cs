/*
 * Loads and keeps the card pictures, the message icon and the draw's icon for a reveal. The load
 * methods must finish first, as the getters only look up what they stored.
 */
namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>The pictures of a reveal, all loaded before it begins.</summary>
public sealed class GashaIngameCardSpriteModel : ResourceModel
{
    readonly Dictionary<long, string> _gashaCardSprites = [];
    Sprite? _gashaMessageIcon, _gashaIcon;

    public Task CardSpriteLoad(IEnumerable<GashaRollData> datas, CancellationToken token) => CardSpriteLoad(datas.Select(static data => data.CardModel), token);

    public Task CardSpriteLoad(IEnumerable<CardModel> cards, CancellationToken token)
    {
        // Records each path by card id as it queues the picture, so a card drawn twice has one
        // entry.
        foreach (var card in cards) Resources.Add<Sprite>(_gashaCardSprites[card.CardId] = card.GetCard06Path());
        return Resources.TaskAllLoad(token);
    }

    public async Task MessageIconLoad(List<GashaRollData> datas, CancellationToken token)
    {
        // Takes the character of the first picked-up SSR; without one, the message icon is left as
        // it was. Character 12 gives IconGasha_0012_01.png.
        if (datas.Find(static data => data.IsPickUpSSR)?.CardModel.CharaModel is { } sender)
            _gashaMessageIcon = await Resources.Load<Sprite>($"{GashaCommon.Pictures}IconGasha/IconGasha_{sender.CharaId:D4}_01.png", token);
    }

    public async Task GashaIconLoad(string path, CancellationToken token) => _gashaIcon = await Resources.Load<Sprite>(path, token);

    public Task<Sprite?> CostIconLoad(GashaOffer offer, CancellationToken token) => Resources.Load<Sprite>(offer.CostIconPath, token);

    public Sprite? GetCardSprite(long cardId) => Resources.Get<Sprite>(_gashaCardSprites.GetValueOrDefault(cardId, ""));
    public Sprite? GetMessageIcon() => _gashaMessageIcon;
    public Sprite? GetGashaIcon() => _gashaIcon;
}
