/*
 * Plays taps on a dropdown through whole frames and checks its value, caption, list and events.
 * The constructor builds a canvas with the dropdown in the middle and a wide button that overlaps
 * the place of the open list. Tap feeds touches to the frame loop, and _taps counts those that get
 * through to that button. Items supplies the template for the list's entries.
 */
using System.Numerics;
using OskorUI;
using Pelso.Engine;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace Pelso.Packages.Tests.Interface;

public sealed class DropdownTests : IDisposable
{
    /// <summary>Knows the items of the list only.</summary>
    sealed class Items : ITemplateSource
    {
        /// <summary>
        /// Label and mark do not take part in raycasts, so a touch on an entry lands on its own
        /// image.
        /// </summary>
        public Template? FindTemplate(string name) => name != "Item" ? null : TemplateReader.Read("Item.prefab", """
            <template><node size="100,20"><Image/> <OskorDropdownItem/>
              <node id="label"><Text raycastTarget="no"/></node> <node id="mark" at="left"><Image raycastTarget="no"/></node>
            </node></template>
            """, this);

        public object? FindAsset(Type type, string name) => type == typeof(Template) ? FindTemplate(name) : null;
    }

    /// <summary>
    /// Screen places count upwards from the lower left corner; 667, 375 is the middle of 1334 x
    /// 750.
    /// </summary>
    static readonly Vector2 Middle = new(667, 375), Beside = new(100, 375);

    readonly FrameLoop _loop = new();
    readonly List<int> _told = [];
    readonly OskorDropdown _dropdown;
    int _taps;

    /// <summary>In the middle of the screen, its list below it and over another button.</summary>
    public DropdownTests()
    {
        var canvas = new SceneObject("canvas");
        canvas.Add<Canvas>();
        canvas.Add<GraphicRaycaster>();
        canvas.Add<EventSystem>();
        _dropdown = TemplateReader.Read("Dropdown.prefab", """
            <template><node size="100,20"><Image/> <OskorDropdown options="red,green,blue" value="1" item="Item"/>
              <node id="caption"><Text raycastTarget="no"/></node>
              <node id="list" at="bottom" pivot="0.5,1" size="100,60"><OskorVerticalLayoutGroup/></node>
            </node></template>
            """, new Items()).Create(canvas.Transform).GetComponent<OskorDropdown>()!;
        _dropdown.ValueChanged += _told.Add;
        // A later sibling of the dropdown, 1334 x 100 around height 315. The open list lies within
        // it, so a tap that slips through the list would raise _taps.
        var other = new SceneObject("other", canvas.Transform);
        other.Rect.SizeDelta = new(1334, 100);
        other.Rect.AnchoredPosition = new(0, -60);
        other.Add<Image>();
        other.Add<Button>().Clicked += () => _taps++;
        _loop.Step(.1, InputState.None);
    }

    public void Dispose() => World.Clear();

    /// <summary>
    /// A tap takes two frames, one in which finger 0 goes down and one in which it is lifted at the
    /// same place.
    /// </summary>
    void Tap(Vector2 place)
    {
        _loop.Step(.1, new() { Touches = [new(0, place, TouchPhase.Began)] });
        _loop.Step(.1, new() { Touches = [new(0, place, TouchPhase.Ended)] });
    }

    string Caption => _dropdown.Object.FindBelow("caption")!.GetComponent<Text>()!.Value;

    [Fact]
    public void A_tap_on_an_item_chooses_it_and_closes_the_list()
    {
        Assert.Equal((1, "green"), (_dropdown.Value, Caption));
        Tap(Middle);
        // Only the entry of the current value, 1, shows its mark.
        Assert.Equal([false, true, false],
            _dropdown.Object.GetComponentsInChildren<OskorDropdownItem>().Select(item => item.Object.FindBelow("mark")!.GetComponent<Image>()!.Enabled));
        // The list hangs from the dropdown's lower edge at 365 with entries 20 high, centred at
        // 355, 335 and 315. So 60 below the middle is the third, blue.
        Tap(Middle - new Vector2(0, 60));
        Assert.Equal((2, "blue", false, 0), (_dropdown.Value, Caption, _dropdown.IsOpen, _taps));
        Tap(Middle);
        Tap(Middle - new Vector2(0, 60));
        // Blue was chosen twice, but ValueChanged tells of it once because the second choice
        // changes nothing.
        Assert.Equal([2], _told);
        Assert.Empty(_dropdown.Object.GetComponentsInChildren<OskorDropdownItem>(true));
    }

    [Fact]
    public void A_tap_beside_only_closes_the_list()
    {
        Tap(Middle);
        // This place is left of the list but on the other button. The tap closes the list and is
        // not passed on; only the next one counts.
        Tap(Beside - new Vector2(0, 60));
        Assert.Equal((1, false, 0), (_dropdown.Value, _dropdown.IsOpen, _taps));
        Tap(Beside - new Vector2(0, 60));
        Assert.Equal(1, _taps);
    }

    [Fact]
    public void The_choice_stays_among_the_options()
    {
        _dropdown.Value = 2;
        // Value 2 no longer exists among two options and falls to the last, 1.
        _dropdown.Options = ["one", "two"];
        Assert.Equal((1, "two"), (_dropdown.Value, Caption));
        // Without options the value is 0, the caption is empty and a tap opens no list.
        _dropdown.Options = [];
        Tap(Middle);
        Assert.Equal((0, "", false), (_dropdown.Value, Caption, _dropdown.IsOpen));
    }
}
