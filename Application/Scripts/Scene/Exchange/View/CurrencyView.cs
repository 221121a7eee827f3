/*
 * Shows an amount with the icon of what a counter takes; the number changes at once, the picture
 * when it is loaded.
 */
namespace Pelso.Scene.Exchange;

/// <summary>An amount of what a counter takes.</summary>
public sealed class CurrencyView : Component
{
    [Field] OskorImage _exchangeItemImage = null!;
    [Field] CommonUISptiteNum01View _amount = null!;

    readonly LatestLoad _picture = new();

    public void SetAmount(int amount) => _amount.SetValue(amount);

    public Task Show(ExchangeModel exchange, int amount, CancellationToken token)
    {
        SetAmount(amount);
        var path = ExchangeCommon.GetExchangeItemPath(exchange);
        // Set both ways, so that a counter with an icon brings back an image hidden for one
        // without.
        _exchangeItemImage.Object.SetActive(path.Length > 0);
        return path.Length == 0 ? Task.CompletedTask : _picture.Show(this, path, sprite => _exchangeItemImage.Sprite = sprite, token);
    }
}
