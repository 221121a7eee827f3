/*
 * Checks where layout groups put their children and how large they make themselves. Tests add a
 * group to _parent, create children with Child, call LayoutQueue.Run to have the layout done, and
 * compare the places through Edges. After each change to a size or setting the queue is run again
 * before anything is read.
 */
using System.Numerics;
using OskorUI.Layout;
using Pelso.Engine;
using Pelso.Engine.Interface;

namespace Pelso.Packages.Tests.Interface;

public sealed class LayoutTests : IDisposable
{
    readonly SceneObject _parent = new("group");

    public void Dispose() => World.Clear();

    RectTransform Child(float width, float height)
    {
        var child = new SceneObject("child", _parent.Transform).Rect;
        child.SizeDelta = new(width, height);
        return child;
    }

    /// <summary>Distances of a child's edges from the left and upper edge of the group.</summary>
    static Vector4 Edges(RectTransform child)
    {
        // Area is relative to a rectangle's own pivot, so the child's local position is added
        // first. Heights count upwards, so they are taken from the parent's upper edge; the result
        // is left, top, right and bottom.
        var parent = ((RectTransform)child.Parent!).Area;
        var place = new Vector2(child.LocalPosition.X, child.LocalPosition.Y);
        return new(place.X + child.Area.Min.X - parent.Min.X, parent.Max.Y - place.Y - child.Area.Max.Y,
            place.X + child.Area.Max.X - parent.Min.X, parent.Max.Y - place.Y - child.Area.Min.Y);
    }

    [Fact]
    public void A_row_shares_its_room_by_the_wishes_of_its_children()
    {
        var row = _parent.Add<OskorHorizontalLayoutGroup>();
        (row.ControlWidth, row.Spacing, row.Padding) = (true, 10, new(5, 0, 5, 0));
        _parent.Rect.SizeDelta = new(220, 50);
        var (first, second) = (Child(0, 20), Child(0, 30));
        // A height of -1 leaves that side without a wish, and the heights of 20 and 30 stay as
        // they are.
        first.Object.Add<LayoutElement>().Min = new(50, -1);
        first.Object.GetComponent<LayoutElement>()!.Preferred = new(150, -1);
        second.Object.Add<LayoutElement>().Min = new(100, -1);
        LayoutQueue.Run();
        // 200 for wishes between 150 and 250: both get half of what they may grow.
        Assert.Equal([new(5, 0, 105, 20), new(115, 0, 215, 30)], new[] { first, second }.Select(Edges));

        // Now 400 - 20 = 380 is more than the wishes of 250, and the spare 130 all goes to the
        // only flexible child: 100 + 130 = 230.
        second.Object.GetComponent<LayoutElement>()!.Flexible = new(1, -1);
        _parent.Rect.SizeDelta = new(400, 50);
        row.Align = TextAlign.MiddleCenter;
        LayoutQueue.Run();
        Assert.Equal([new(5, 15, 155, 35), new(165, 10, 395, 40)], new[] { first, second }.Select(Edges));
    }

    [Fact]
    public void A_column_makes_its_scroll_content_as_high_as_its_entries()
    {
        var column = _parent.Add<OskorVerticalLayoutGroup>();
        (column.Spacing, column.Padding) = (10, new(0, 4, 0, 6));
        _parent.Add<ContentSizeFitter>().Vertical = FitMode.PreferredSize;
        Child(10, 100);
        var last = Child(10, 50);
        LayoutQueue.Run();
        // 100 + 50 for the entries, 10 between them and 4 + 6 of padding.
        Assert.Equal(170, _parent.Rect.Size.Y);
        last.SizeDelta = new(10, 80);
        LayoutQueue.Run();
        Assert.Equal(200, _parent.Rect.Size.Y);
        last.Object.SetActive(false);
        LayoutQueue.Run();
        // A hidden entry takes its spacing along: 100 + 10 of padding.
        Assert.Equal(110, _parent.Rect.Size.Y);
    }

    [Fact]
    public void A_grid_fills_rows_and_counts_them()
    {
        var grid = _parent.Add<OskorGridLayoutGroup>();
        (grid.CellSize, grid.Spacing, grid.Align) = (new(40, 30), new(10, 5), TextAlign.UpperCenter);
        _parent.Rect.SizeDelta = new(150, 100);
        var cells = Enumerable.Range(0, 4).Select(_ => Child(1, 1)).ToArray();
        LayoutQueue.Run();
        // Three cells need 3 x 40 + 2 x 10 = 140 of 150, so the rows start at 5. The fourth cell
        // begins the second row at 5 as well and is not centred by itself.
        Assert.Equal([new(5, 0, 45, 30), new(105, 0, 145, 30), new(5, 35, 45, 65)], new[] { cells[0], cells[2], cells[3] }.Select(Edges));
        // Axis 1 is the height: two rows of 30 and one gap of 5.
        Assert.Equal(65, grid.PreferredSize(1));
    }

    [Fact]
    public void A_row_knows_the_size_of_its_children()
    {
        var row = _parent.Add<OskorHorizontalLayoutGroup>();
        (row.Spacing, row.Padding) = (10, new(5, 0, 7, 0));
        Child(100, 0);
        // The height found is 0 and the answer false, but the width is filled in all the same.
        Assert.False(row.GetMaxWidthAndHeightFromChildren(out var width, out var height));
        Assert.Equal((100, 0), (width, height));
        Child(200, 0);
        // 100 + 200 + 10 + 5: the right padding of 7 is left out here and counted only once the
        // row is centred, which makes 322.
        Assert.Equal(315, row.GetTotalWidth());
        row.Align = TextAlign.MiddleCenter;
        Assert.Equal(322, row.GetTotalWidth());
        Assert.Null(row.GetElementByIndex(2));
        Assert.Null(row.GetElementByIndex(-1));
    }

    /// <summary>
    /// The first and last ratios are taken of the height, the middle two of the width. The last,
    /// .101 x 500 = 50.5, becomes 51 and lands second in the padding.
    /// </summary>
    [Fact]
    public void Ratios_of_a_viewport_round_up_to_whole_padding() =>
        Assert.Equal(new(50, 51, 50, 50), PaddingWithRatio.UpdatePadding(new(.1f, .05f, .05f, .101f), new(1000, 500)));
}
