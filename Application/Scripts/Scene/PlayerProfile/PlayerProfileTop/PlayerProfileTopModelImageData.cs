/*
 * Loads the still pictures of one card, its own and those of its two stones, and gives them out by
 * illustration type. Set ModelCard, await LoadPictures, then read the sprites; to change cards,
 * call Unload first. The ResourceSet owns the pictures, and its presence marks them as loaded or
 * loading.
 */
namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>The pictures that one card can give a profile.</summary>
public class PlayerProfileTopModelImageData : ModelBase
{
    ResourceSet? _pictures;

    public CardModel? ModelCard { get; set; }

    public Sprite? SpriteCard { get; private set; }
    public Sprite? SpriteChaostoneEpType1 { get; private set; }
    public Sprite? SpriteChaostoneEpType2 { get; private set; }

    /// <summary>
    /// Anything but EdEp2, Card included, counts as the first ending.
    /// </summary>
    public static CResearchEdEpType EndingOf(CPlayerProfileIllustType type) =>
        type == CPlayerProfileIllustType.EdEp2 ? CResearchEdEpType.EdEp2 : CResearchEdEpType.EdEp1;

    public Sprite? SpriteOf(CPlayerProfileIllustType type) => type switch
    {
        CPlayerProfileIllustType.Card => SpriteCard,
        CPlayerProfileIllustType.EdEp2 => SpriteChaostoneEpType2,
        _ => SpriteChaostoneEpType1,
    };

    /// <summary>Keeps the pictures that it has until it is unloaded.</summary>
    public async Task LoadPictures(CancellationToken cancellationToken)
    {
        if (_pictures != null || ModelCard is not { } card) return;
        string[] paths = [card.GetCard03Path(), card.GetChaostone03Path(CResearchEdEpType.EdEp1), card.GetChaostone03Path(CResearchEdEpType.EdEp2)];
        // Set before the wait, so a second call during loading returns at once, perhaps before the
        // sprites are there.
        var pictures = _pictures = new();
        pictures.Add<Sprite>(paths);
        await pictures.TaskAllLoad(cancellationToken);
        SpriteCard = pictures.Get<Sprite>(paths[0]);
        SpriteChaostoneEpType1 = pictures.Get<Sprite>(paths[1]);
        SpriteChaostoneEpType2 = pictures.Get<Sprite>(paths[2]);
    }

    public override Task Unload(CancellationToken cancellationToken)
    {
        _pictures?.Dispose();
        // Cleared so that the next LoadPictures loads again.
        _pictures = null;
        return Task.CompletedTask;
    }
}
