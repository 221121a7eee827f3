namespace Pelso.Scene.Dialog.Carousel;

/// <summary>The pages of one opening, with their pictures.</summary>
public abstract class CarouselDialogModelPages : ResourceModel
{
    public IReadOnlyList<PageData> PageDataList { get; private set; } = [];

    protected async Task LoadPages(IEnumerable<(string Path, int? TextId, string Link)> pages, CancellationToken cancellationToken) =>
        PageDataList = await Task.WhenAll(pages.Select(async page => new PageData(await Resources.Load<Sprite>(page.Path, cancellationToken),
            page.TextId is { } text ? StringManager.GetString(text) : null, page.Link)));

    public sealed record PageData(Sprite? Img, string? Text, string TransitionUrl);
}
