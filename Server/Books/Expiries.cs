namespace Pelso.Server.Books;

/// <summary>Stickers and items with a term lose their worth with the first turn after it.</summary>
sealed class Expiries : IArea
{
    public void Add(Routes routes) => routes.NewTurn += static (visit, before) =>
    {
        foreach (var sticker in before.Basic.MExchangeSticker!.Where(sticker => sticker.ExpirationDate < visit.Now))
            if (visit.Rows<UExchangeSticker>().Find(sticker.ExchangeStickerId) is { } held) held.Num = 0;
        foreach (var item in before.Low.MItem!.Where(item => item.ExpirationType == (int)CItemExpirationType.LimitedByDate && item.ExpirationDate < visit.Now))
            if (visit.Rows<UItem>().Find(item.ItemId) is { } held) held.Num = 0;
    };
}
