namespace Pelso.Scene.Story.StorySelect;

/// <summary>A card, with its episodes folded under it.</summary>
public sealed class CardFold(CardModel card, StoryEntry[] episodes) : IStoryRow
{
    public CardModel Card => card;
    public StoryEntry[] Episodes => episodes;
    public bool IsUnfolded { get; set; }
    public (int Kind, long Key) Order => (0, card.CardId);
    public bool IsNew => false;
}
