namespace Pelso.CommonComponent.ResearchDeckEdit;

/// <summary>The pictures of the decks. Stones are kept by their path, since one card makes stones of several colours.</summary>
public sealed class ResearchDeckEditResourceHandler : ResourceSet
{
    public Sprite? GetCard01(ResearchDeckEditCardModel card) => Get<Sprite>(card.Card01Path);
    public Sprite? GetCard02(ResearchDeckEditCardModel card) => Get<Sprite>(card.Card02Path);
    public Sprite? GetChaostone(ChaostoneModel? stone) => Get<Sprite>(stone?.GetChaostone01Path() ?? "");

    /// <summary>Names what the editor shows of the deck, for the next load.</summary>
    public void CreateHandlerSprite(ResearchDeckEditData deck) => Add<Sprite>(PathsOf(deck));

    public Task TaskLoadSprite(ResearchDeckEditData deck, CancellationToken token) => Task.WhenAll(PathsOf(deck).Select(path => Load<Sprite>(path, token)));

    static IEnumerable<string> PathsOf(ResearchDeckEditData deck) =>
        deck.GetSupportCards().Select(static card => card.Card02Path).Append(deck.MainCard.Card01Path).Append(deck.ChaostoneModel?.GetChaostone01Path() ?? "")
            .Where(static path => path != "");
}
