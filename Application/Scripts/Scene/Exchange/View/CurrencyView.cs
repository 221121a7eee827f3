namespace Pelso.Scene.Exchange;

/// <summary>An amount of what a counter takes.</summary>
public sealed class CurrencyView : Component
{
    [Field] OskorImage _icon = null!;
    [Field] Text _caption = null!;
    [Field] CommonUISptiteNum01View _amount = null!;

    readonly LatestLoad _picture = new();

    public void SetCaption(string caption) => _caption.Value = caption;
    public void SetAmount(int amount) => _amount.SetValue(amount);

    public Task Show(ExchangeModel exchange, int amount, CancellationToken token)
    {
        SetAmount(amount);
        var path = ExchangeCommon.GetExchangeItemPath(exchange);
        _icon.Object.SetActive(path.Length > 0);
        return path.Length == 0 ? Task.CompletedTask : _picture.Show(this, path, sprite => _icon.Sprite = sprite, token);
    }
}
