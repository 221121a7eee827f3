using System.Net;
using System.Xml;
using System.Xml.Linq;
using Pelso.Engine.Platform;

namespace Pelso.Scene.Dialog;

/// <summary>
/// Shows simple pages of the game's own server; the system's browser gets all others. Links and forms whose address begins
/// with "pelso:" post the rest of it to the game.
/// </summary>
public sealed class WebViewObject : Component
{
    const string MessageScheme = "pelso:";
    const double TimeoutSeconds = 15;
    const int LongestWay = 5;

    [Field] ScrollView _scroll = null!;
    [Field] WebPageBuilder _builder = null!;

    readonly HttpClient _client = new(new HttpClientHandler { AllowAutoRedirect = false }) { Timeout = TimeSpan.FromSeconds(TimeoutSeconds) };
    readonly Dictionary<string, string> _headers = [];
    Action<string>? _message, _started, _loaded;
    Uri? _page;
    int _loads;
    bool _isPaused;

    /// <summary>Of the page that loads, in percent.</summary>
    public int Progress { get; private set; } = 100;

    /// <param name="message">what a page posts</param>
    /// <param name="started">the address of every page that begins to load, each stop of a redirection included</param>
    /// <param name="loaded">the address of a page that is there, or that could not be had</param>
    public void Init(Action<string>? message = null, Action<string>? started = null, Action<string>? loaded = null)
    {
        (_message, _started, _loaded) = (message, started, loaded);
        SetVisibility(false);
    }

    /// <summary>Distances from the edges of the screen, in its pixels.</summary>
    public void SetMargins(int left, int top, int right, int bottom)
    {
        var parent = Transform.Parent!;
        var camera = Object.GetComponentInParent<Canvas>()!.Camera!;
        var low = parent.ToLocal(camera.ScreenToWorld(new(left, bottom)));
        var high = parent.ToLocal(camera.ScreenToWorld(new(Screen.Width - right, Screen.Height - top)));
        Rect.SetAnchors(new(.5f), new(.5f), new(.5f));
        Rect.SizeDelta = high - low;
        var place = (low + high) / 2;
        Rect.LocalPosition = new(place.X, place.Y, 0);
    }

    public void SetVisibility(bool isVisible) => Object.SetActive(isVisible);
    public void LoadURL(string url) => Load(url, null).Forget("page");

    /// <summary>No page loads from here on.</summary>
    public void Pause() => _isPaused = true;

    public void AddCustomHeader(string key, string value) => _headers[key] = value;
    public string? GetCustomHeaderValue(string key) => _headers.GetValueOrDefault(key);
    public void ClearCustomHeader() => _headers.Clear();

    protected override void OnDestroyed() => _client.Dispose();

    /// <summary>A tap on a link, or a form with its fields.</summary>
    internal void Follow(string address, Dictionary<string, string>? fields)
    {
        if (address.StartsWith(MessageScheme, StringComparison.Ordinal))
        {
            var options = string.Join('&', (fields ?? []).Select(static field => $"{field.Key}={field.Value}"));
            _message?.Invoke(address[MessageScheme.Length..] + (options.Length == 0 ? "" : "?" + options));
        }
        else Load(address, fields).Forget("page");
    }

    async Task Load(string address, Dictionary<string, string>? fields)
    {
        if (Resolve(_page, address) is not { } page)
        {
            Log.Warning($"not a page: {address}");
            return;
        }
        if (!IsOwn(page))
        {
            Browser.Open(page.AbsoluteUri);
            return;
        }
        var load = ++_loads;
        var shown = await Fetch(page, fields, load);
        if (load != _loads || IsDestroyed) return;
        Show(shown ?? WebPage.Failure(page));
        Progress = 100;
        _loaded?.Invoke(page.AbsoluteUri);
    }

    /// <summary>None when the page cannot be had.</summary>
    async Task<XElement?> Fetch(Uri page, Dictionary<string, string>? fields, int load)
    {
        try
        {
            for (var stop = 0; stop < LongestWay; stop++)
            {
                if (_isPaused || load != _loads) return null;
                Progress = 0;
                _started?.Invoke(page.AbsoluteUri);
                if (_isPaused) return null;
                _page = page;
                using var request = new HttpRequestMessage(fields == null ? HttpMethod.Get : HttpMethod.Post, page);
                foreach (var (name, value) in _headers) request.Headers.TryAddWithoutValidation(name, value);
                if (fields != null) request.Content = new FormUrlEncodedContent(fields);
                using var answer = await Work.Track(_client.SendAsync(request));
                if (!answer.Headers.TryGetValues("Location", out var ways) || Resolve(page, ways.First()) is not { } next)
                {
                    var text = await answer.Content.ReadAsStringAsync();
                    var root = XDocument.Parse(text).Root!;
                    await LoadPictures(root, page);
                    return root;
                }
                (page, fields) = (next, null);
                if (IsOwn(page)) continue;
                Browser.Open(page.AbsoluteUri);
                return null;
            }
        }
        catch (Exception fault) when (fault is HttpRequestException or OperationCanceledException or XmlException or IOException)
        {
            Log.Warning($"{page} cannot be shown: {fault.Message}");
        }
        return null;
    }

    async Task LoadPictures(XElement root, Uri page)
    {
        foreach (var picture in root.Descendants("img"))
        {
            if (Resolve(page, picture.Attribute("src")?.Value ?? "") is not { } source || !IsOwn(source)) continue;
            using var answer = await Work.Track(_client.GetAsync(source));
            if (answer.StatusCode == HttpStatusCode.OK && SKImage.FromEncodedData(await answer.Content.ReadAsByteArrayAsync()) is { } image)
                picture.AddAnnotation(image);
        }
    }

    void Show(XElement page)
    {
        _builder.Build(page, this);
        _scroll.Content!.AnchoredPosition = default;
    }

    // A path from the root counts as a file on some systems unless it is told to be relative.
    static Uri? Resolve(Uri? from, string address) =>
        address.StartsWith('/') ? from == null ? null : new Uri(from, new Uri(address, UriKind.Relative))
        : Uri.TryCreate(from, address, out var page) && page.IsAbsoluteUri ? page : null;

    static bool IsOwn(Uri page) => page.Scheme is "http" or "https" && page.Authority == new Uri(HttpRequestManager.BaseURL).Authority;
}
