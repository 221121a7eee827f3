using Api.App.Classes.Card;

namespace Pelso.Server.Areas;

sealed class CardArea : IArea
{
    public void Add(Routes routes) => routes.Add(CardApi.Synthesis, static visit => new() { ConversionItemList = CardCopies.Synthesise(visit) });
}
