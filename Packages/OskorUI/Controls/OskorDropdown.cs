/*
 * Keeps the choice as an index into the options and writes its text into the caption. A tap leads
 * to Show, which lays a transparent cover over the root canvas, lifts the list above it and makes
 * one item per option from the template. A tap on an item goes to Choose, one on the cover to
 * Hide. What Show makes is kept in _opened, which also tells whether the list is open, and Hide
 * destroys it.
 */
using Pelso.Engine;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace OskorUI;

/// <summary>Shows one of several choices; a tap opens the list of them all.</summary>
public class OskorDropdown : Selectable, IPointerClickHandler
{
    /// <summary>Above whatever else lies on the same screen.</summary>
    const int ListOrder = 30000;

    [Field] string[] _options = [];
    [Field] int _value;
    [Field(Optional = true, Below = true)] Text? _caption;
    /// <summary>Seen only while it is open; its items come into the content, or else right into it.</summary>
    [Field] RectTransform _list = null!;
    [Field(Optional = true)] RectTransform? _content;
    [Field] Template _item = null!;

    readonly List<SceneObject> _opened = [];

    public event Action<int>? ValueChanged;

    public bool IsOpen => _opened.Count > 0;

    public IReadOnlyList<string> Options
    {
        get => _options;
        set
        {
            // Open items still stand for places in the old options, so they go first; the choice
            // is then clamped to the new ones without ValueChanged.
            Hide();
            _options = [.. value];
            SetValueWithoutNotify(_value);
        }
    }

    /// <summary>The place of the choice among the options.</summary>
    public int Value
    {
        get => _value;
        set
        {
            var old = _value;
            SetValueWithoutNotify(value);
            // Compared after clamping: with three options and 2 chosen, writing 9 gives 2 again
            // and raises nothing.
            if (_value != old) ValueChanged?.Invoke(_value);
        }
    }

    public void SetValueWithoutNotify(int value)
    {
        // The inner Max keeps the upper bound from being -1 with no options, for which Clamp would
        // throw; the choice is then 0.
        _value = System.Math.Clamp(value, 0, System.Math.Max(0, _options.Length - 1));
        if (_caption != null) _caption.Value = _options.Length > 0 ? _options[_value] : "";
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == 0 && IsActive && IsInteractable) Show();
    }

    public void Show()
    {
        if (IsOpen || _options.Length == 0 || Object.GetComponentInParent<Canvas>() is not { } canvas) return;
        _opened.Add(Cover(canvas.Root));
        _list.Object.SetActive(true);
        Lift(_list.Object, ListOrder);
        for (var i = 0; i < _options.Length; i++)
        {
            // Each handler needs its own copy, as a lambda over i would see the final count once
            // the loop is done.
            var place = i;
            var made = _item.Create(_content ?? _list);
            _opened.Add(made);
            var item = made.GetComponent<OskorDropdownItem>() ?? throw new InvalidOperationException($"{_item.Name} is no item of a list");
            item.Show(_options[i], i == _value);
            item.Clicked += () => Choose(place);
        }
    }

    public void Hide()
    {
        foreach (var made in _opened) made.Destroy();
        _opened.Clear();
        _list.Object.SetActive(false);
    }

    protected override void OnCreated()
    {
        _list.Object.SetActive(false);
        SetValueWithoutNotify(_value);
    }

    protected override void OnDisabled()
    {
        Hide();
        base.OnDisabled();
    }

    void Choose(int value)
    {
        // Closed first, so that listeners to ValueChanged already find the list shut.
        Hide();
        Value = value;
    }

    /// <summary>A tap beside the list closes it and does nothing else.</summary>
    SceneObject Cover(Canvas root)
    {
        var cover = new SceneObject("Cover", root.Transform);
        cover.Rect.SetAnchors(default, System.Numerics.Vector2.One, new(.5f, .5f));
        cover.Rect.SizeDelta = default;
        cover.Add<Image>().Color = SKColors.Transparent;
        cover.Add<Button>().Clicked += Hide;
        // One below the list, so that the cover catches taps beside it but not those on items.
        Lift(cover, ListOrder - 1);
        return cover;
    }

    static void Lift(SceneObject place, int order)
    {
        var canvas = place.GetComponent<Canvas>() ?? place.Add<Canvas>();
        (canvas.OwnOrder, canvas.SortingOrder) = (true, order);
        if (place.GetComponent<GraphicRaycaster>() == null) place.Add<OskorGraphicRaycaster>();
    }
}
