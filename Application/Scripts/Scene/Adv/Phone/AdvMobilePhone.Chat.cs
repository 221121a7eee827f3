using Pelso.Engine.Templates;

namespace Pelso.Scene.Adv;

public sealed partial class AdvMobilePhone
{
    /// <summary>Seconds from letter to letter of a message that is being typed.</summary>
    const float WaitTime = .4f;
    const float GlideTime = .3f;

    [Field] Template _snsTextPrefabL = null!, _snsTextPrefabR = null!, _snsImagePrefabL = null!, _snsImagePrefabR = null!;
    [Field] Text _snsTargetName = null!;
    [Field] RectTransform _snsObjectLink = null!;
    [Field] ScrollView _scrollRect = null!;
    [Field] OskorImage _snsTopIcon = null!, _snsTopIconSdw = null!;

    readonly List<AdvSnsItem> _snsItems = [];
    readonly AdvTicker _characterFeed, _glide;
    AdvSnsItem? _fedItem;

    /// <summary>The message that the script has brought into view; none: the newest.</summary>
    public string? FocusSnsItemId { get; private set; }
    public Sprite? MessageClassIcon => _snsTopIcon.Sprite;
    public bool IsMessageIconActive => _snsTopIcon.Object.ActiveSelf;
    /// <summary>Runs in every frame.</summary>
    public Action? UpdateAct { get; set; }

    public void SetTargetName(string name) => _snsTargetName.Value = name;

    public void SetMessageClassIcon(Sprite? picture) => _snsTopIcon.Sprite = _snsTopIconSdw.Sprite = picture;

    public void MessageIconActive(bool active)
    {
        foreach (var icon in (OskorImage[])[_snsTopIcon, _snsTopIconSdw]) icon.Object.SetActive(active && icon.Sprite != null);
    }

    public AdvSnsItem? GetSnsItem(string id) => _snsItems.Find(item => item.snsId == id);

    public bool GetWaitFlag(string id) => GetSnsItem(id)?.isWait == true;

    /// <summary>Hidden at first, as all that is added. The player's own, which have no name, stand on the right.</summary>
    public AdvSnsItem AddMessage(string name, string id, Sprite? icon, string text, string readText) =>
        SetWaitMessage(AddItem(id, name.IsBlank ? _snsTextPrefabR : _snsTextPrefabL), name, icon, text, readText);

    public AdvSnsItem AddStamp(string name, string id, Sprite? icon, Sprite? stamp, string readText)
    {
        var item = SetWaitMessage(AddItem(id, name.IsBlank ? _snsImagePrefabR : _snsImagePrefabL), name, icon, "", readText);
        item.SetStamp(stamp);
        return item;
    }

    /// <summary>The dots of somebody who is typing.</summary>
    public AdvSnsItem WaitMessage(string id) => AddItem(id, _snsTextPrefabL);

    /// <summary>Turns the dots into what has been typed.</summary>
    public static AdvSnsItem SetWaitMessage(AdvSnsItem item, string name, Sprite? icon, string text, string readText)
    {
        item.SetName(name);
        item.SetIcon(icon);
        item.SetText(text);
        item.SetReadText(readText);
        item.SetWait(false);
        return item;
    }

    public void TextFeedStart(string id)
    {
        TextFeedEnd();
        if ((_fedItem = GetSnsItem(id)) is not { } item) return;
        var letters = 0;
        item.SetUpTextFeed();
        _characterFeed.Start(time =>
        {
            if (time < (letters + 1) * WaitTime) return true;
            letters++;
            FocusNewItems();
            return item.SetFeedText();
        });
    }

    /// <summary>Shows all of the message that is being typed.</summary>
    public void TextFeedEnd()
    {
        _characterFeed.Stop();
        if (_fedItem is not { } item) return;
        item.SetText(item.textBase);
        _fedItem = null;
        FocusNewItems();
    }

    /// <summary>An id that no message has changes nothing.</summary>
    public void FocusItems(string? id)
    {
        var item = id == null ? null : GetSnsItem(id);
        if (id != null && item == null) return;
        FocusSnsItemId = id;
        var from = _snsObjectLink.AnchoredPosition.Y;
        // Measured anew in each frame, since a new message is laid out only after this one.
        _glide.Run(GlideTime, share =>
        {
            var furthest = Math.Max(0, _snsObjectLink.Size.Y - _scrollRect.Viewport.Size.Y);
            var wanted = item == null ? furthest : Math.Clamp(-item.Transform.LocalPosition.Y - _scrollRect.Viewport.Size.Y / 2, 0, furthest);
            _scrollRect.StopMovement();
            _snsObjectLink.AnchoredPosition = new(0, MathF.Round(float.Lerp(wanted, from, MathF.Pow(1 - share, 3))));
        });
    }

    public void FocusNewItems() => FocusItems(null);

    public string GetReadText(string id) => GetSnsItem(id)?.GetReadText() ?? "";

    public void SetReadText(string id, string text) => GetSnsItem(id)?.SetReadText(text);

    public List<string> GetReadTextAll() => _snsItems.ConvertAll(static item => item.GetReadText());

    /// <summary>From the first message on, as far as the texts go.</summary>
    public void SetReadTextAll(IEnumerable<string> texts)
    {
        foreach (var (item, text) in _snsItems.Zip(texts)) item.SetReadText(text);
    }

    protected override void OnUpdate()
    {
        UpdateAct?.Invoke();
        if (_scrollRect.IsActive) AdvView.Instance.AdvTapCollider.LetThrough(_scrollRect);
    }

    AdvSnsItem AddItem(string id, Template template)
    {
        var item = template.Create(_snsObjectLink).GetComponent<AdvSnsItem>()!;
        item.snsId = id;
        item.Object.SetActive(false);
        _snsItems.Add(item);
        return item;
    }
}
