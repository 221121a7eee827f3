using Pelso.CommonComponent.ResearchDeckEdit;

namespace Pelso.Scene.ResearchDeck;

/// <summary>What the steps have chosen so far.</summary>
public sealed class ResearchDeckInfo
{
    /// <summary>The main card was picked in the first step, and leads whichever deck is chosen.</summary>
    public bool IsMainOverRide { get; set; }

    public CardModel? MainCard { get; set; }
    public ResearchDeckEditCardModel MainDeckEditCardModel { get; set; } = new();
    public Sprite? MainCardSprite { get; set; }
    public List<(ResearchDeckEditCardModel Card, Sprite? Sprite)> SupportCards { get; set; } = [];
    public ChaostoneModel? ChaostoneModel { get; set; }
    public Sprite? ChaostoneSprite { get; set; }
    public int DeckNo { get; set; }
    public string DeckName { get; set; } = "";

    /// <summary>Who lends the last support; -1 for an own card.</summary>
    public long RentalUseId { get; set; }
}
