/*
 * Drives an OskorScrollRect built from a template through simulated frames and checks adding,
 * dragging, wheel scrolling and removal. xUnit makes a new instance for every test, so the
 * constructor supplies a fresh view and Dispose empties the static World afterwards. Tests call
 * Frames to let layout and movement run, then read positions through Middle, which gives an
 * element's horizontal distance from the view's middle.
 */
using System.Numerics;
using OskorUI;
using Pelso.Engine;
using Pelso.Engine.Events;
using Pelso.Engine.Interface;
using Pelso.Engine.Templates;

namespace Pelso.Packages.Tests.Interface;

public sealed class ScrollRectTests : IDisposable
{
    /// <summary>
    /// Six nodes but one is inactive, so five elements count. A width of 100 and spacing of 20 put
    /// their centres 120 apart.
    /// </summary>
    const string Screen = """
        <template>
          <node size="400,200">
            <OskorScrollRect horizontal="yes" vertical="no" centers="yes" startElement="3" movement="Unrestricted"/>
            <node id="content" at="left-fill" size="1000,0">
              <OskorHorizontalLayoutGroup spacing="20" align="MiddleLeft"/>
              <node size="100,100"/> <node size="100,100"/> <node size="100,100" active="no"/>
                <node size="100,100"/> <node size="100,100"/> <node size="100,100"/>
            </node>
          </node>
        </template>
        """;

    readonly FrameLoop _loop = new();
    readonly OskorScrollRect _view;

    public ScrollRectTests() => _view = TemplateReader.Read("Ring.prefab", Screen, new NoAssets()).Create().GetComponent<OskorScrollRect>()!;

    public void Dispose() => World.Clear();

    void Frames(int count)
    {
        for (var i = 0; i < count; i++) _loop.Step(1 / 30.0, InputState.None);
    }

    float Middle(int index) => _view.Rect.ToLocal(_view.GetNodeAt(index).Object.Rect.ToWorld(Vector2.Zero)).X;

    /// <summary>
    /// The view refuses elements with -1 until the fourth frame. The new one then follows the five
    /// existing ones at index 5 and is made active; adding it again gives -1.
    /// </summary>
    [Fact]
    public void Elements_are_taken_once_the_first_layout_is_done()
    {
        var added = new SceneObject("added").Rect;
        added.Object.SetActive(false);
        Frames(3);
        Assert.Equal(-1, _view.AddElementOfContent(added));
        Frames(1);
        Assert.Equal(5, _view.AddElementOfContent(added));
        Assert.True(added.Object.IsActive);
        Assert.Equal(-1, _view.AddElementOfContent(added));
        Assert.Equal(0, Middle(3), 2);
    }

    /// <summary>
    /// Element 3 starts in the middle and element 2 at -120. Moving the content by 85 leaves them
    /// at 85 and -35, so element 2 is nearest, with a squared distance of 35 * 35.
    /// </summary>
    [Fact]
    public void After_a_drag_the_nearest_element_comes_to_the_middle()
    {
        Frames(5);
        _view.Content!.AnchoredPosition += new Vector2(85, 0);
        Assert.Equal(2, _view.GetClosestNodeIndex(out var distance));
        Assert.Equal(35 * 35, distance, 1);
        _view.OnEndDrag(new(0));
        Assert.True(_view.isCentering);
        Frames(40);
        Assert.False(_view.isCentering);
        Assert.Equal(0, Middle(2), 1);
    }

    /// <summary>
    /// Six wheel events of 0.2 add up to 1.2 notches, which moves the view one element, from 1 to
    /// 2.
    /// </summary>
    [Fact]
    public void Small_parts_of_a_notch_bring_the_next_element_only_together()
    {
        _view.Movement = MovementType.Elastic;
        Frames(5);
        _view.MoveToTarget(1, true);
        for (var i = 0; i < 6; i++, Frames(1)) _view.OnScroll(new(0) { Scroll = new(0, -.2f) });
        Frames(40);
        Assert.Equal(2, _view.GetClosestNodeIndex());
    }

    [Fact]
    public void Removed_elements_are_let_go_or_destroyed()
    {
        Frames(5);
        var (first, second) = (_view.GetNodeAt(0), _view.GetNodeAt(1));
        Assert.True(_view.RemoveElementOfContent(first, false));
        Assert.False(_view.RemoveElementOfContent(first, true));
        Assert.Same(second, _view.GetNodeAt(0));
        // Cleanup destroys what the view still holds. The first element was released without
        // destruction beforehand and so survives.
        _view.Cleanup();
        Frames(1);
        Assert.Equal((0, true, false, -1), (_view.numberOfElements, second.Object.IsDestroyed, first.Object.IsDestroyed, _view.GetClosestNodeIndex()));
    }
}
