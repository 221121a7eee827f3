using Pelso.Engine.Templates;

namespace Pelso.Scene.Adv;

public sealed partial class AdvMobilePhone
{
    [Field] Template _snsTextPrefabL = null!, _snsTextPrefabR = null!, _snsImagePrefabL = null!, _snsImagePrefabR = null!;
    [Field] Text _snsTargetName = null!;
    [Field] RectTransform _snsObjectLink = null!, _viewport = null!;
    [Field] OskorImage _snsTopIcon = null!, _snsTopIconSdw = null!;

    readonly List<AdvSnsItem> _snsItems = [];

    public IReadOnlyList<AdvSnsItem> SnsItems => _snsItems;

    /// <summary>The message that is kept in view; none: the newest.</summary>
    public AdvSnsItem? Focus { get; set; }

    /// <summary>Runs in every frame.</summary>
    public Action? UpdateAct { get; set; }

    public (Sprite? Picture, bool IsShown) ClassIcon
    {
        get => (_snsTopIcon.Sprite, _snsTopIcon.Object.ActiveSelf);
        set
        {
            foreach (var icon in (OskorImage[])[_snsTopIcon, _snsTopIconSdw])
            {
                icon.Sprite = value.Picture;
                icon.Object.SetActive(value is { IsShown: true, Picture: not null });
            }
        }
    }

    public AdvSnsItem? GetSnsItem(string id) => _snsItems.Find(item => item.snsId == id);

    /// <summary>Hidden at first; the player's own stand on the right.</summary>
    public AdvSnsItem AddItem(string id, bool isStamp, bool isOwn)
    {
        var template = isStamp ? isOwn ? _snsImagePrefabR : _snsImagePrefabL : isOwn ? _snsTextPrefabR : _snsTextPrefabL;
        var item = template.Create(_snsObjectLink).GetComponent<AdvSnsItem>()!;
        item.snsId = id;
        item.Object.SetActive(false);
        _snsItems.Add(item);
        return item;
    }

    protected override void OnUpdate()
    {
        UpdateAct?.Invoke();
        var furthest = Math.Max(0, _snsObjectLink.Size.Y - _viewport.Size.Y);
        var wanted = Focus == null ? furthest : Math.Clamp(-Focus.Transform.LocalPosition.Y - _viewport.Size.Y / 2, 0, furthest);
        _snsObjectLink.AnchoredPosition = new(0, MathF.Round(float.Lerp(wanted, _snsObjectLink.AnchoredPosition.Y, MathF.Exp(-24 * Clock.Delta))));
    }
}
