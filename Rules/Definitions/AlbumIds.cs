namespace Pelso.Definitions;

/// <summary>An album entry's id tells where it is seen. A card's picture has the id of the card.</summary>
public static class AlbumIds
{
    /// <summary>So many entries one paragraph may show.</summary>
    public const int OfOneStory = 10;

    public static long OfTransformation(long charaId) => 5_000 + charaId;
    public static long FirstOfMainStory(long paragraphId) => 10_000 + paragraphId * OfOneStory;
    public static long FirstOfEventStory(long paragraphId) => 100_000 + paragraphId * OfOneStory;
}
