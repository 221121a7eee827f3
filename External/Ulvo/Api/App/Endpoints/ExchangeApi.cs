namespace Api.App.Classes.Exchange;

public static class ExchangeApi
{
    public static readonly ApiEndpoint<ExchangeRequest, ExchangeResponse> Exchange = new("/api/exchange/exchange");
}
