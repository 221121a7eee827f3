/*
 * Loads the pictures of all pages at the same time and keeps the pages in the order they were
 * given, whichever picture arrives first.
 */
namespace Pelso.Scene.Dialog.Carousel;

/// <summary>The pages of one opening, with their pictures.</summary>
public abstract class CarouselDialogModelPages : ResourceModel
{
    PageData[] _currentPageDataList = [];

    public IReadOnlyList<PageData> GetPageDataList() => _currentPageDataList;

    /// <summary>
    /// The list is replaced only when every page is ready; if one load fails, the former list
    /// stays.
    /// </summary>
    protected async Task LoadPages(IEnumerable<(string Path, int? TextId, string Link)> pages, CancellationToken cancellationToken) =>
        _currentPageDataList = await Task.WhenAll(pages.Select(page => CreatePageData(page.Path, page.TextId, page.Link, cancellationToken)));

    /// <summary>
    /// A missing text id gives a null Text, which the news panel tells apart from a text.
    /// </summary>
    async Task<PageData> CreatePageData(string path, int? textId, string link, CancellationToken cancellationToken) =>
        new(await Resources.Load<Sprite>(path, cancellationToken), textId is { } text ? StringManager.GetString(text) : null, link);

    public sealed record PageData(Sprite? Img, string? Text, string TransitionUrl);
}
