/*
 * Runs a list view in a window of 500 by 400 and checks which entries have cells, where these
 * stand and where scrolling comes to rest. The tests share one template: with cells of 140 by 90,
 * columns follow every 150 and rows every 100 after a padding of 20, three entries to a row. A
 * list gets its cells' source and its count before RefillCells lays it out. Cells that leave the
 * view are used again for entries that come into it.
 */
using System.Numerics;
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Engine.Templates;

namespace Pelso.Engine.Tests.Interface;

public sealed class ListViewTests
{
    const string Screen = """
        <template>
          <node at="fill">
            <Canvas/> <GraphicRaycaster/> <EventSystem/>
            <node id="list" at="top-left" size="500,400">
              <Image/> <ScrollView/> <ListView spacing="10,10" padding="20,20,20,20" columns="3"/>
              <node id="viewport" at="fill"><Mask/>
                <node id="content" at="top-fill"/>
              </node>
            </node>
          </node>
        </template>
        """;

    /// <summary>
    /// A cell that was given back is handed out again before a new one is made, so Made tells how
    /// many were in use at once at most.
    /// </summary>
    sealed class Cells : ICellSource, ICellData
    {
        readonly Stack<SceneObject> _idle = new();

        public int Made { get; private set; }
        public int Filled { get; private set; }

        public SceneObject GetObject(int index)
        {
            if (_idle.TryPop(out var idle)) return idle;
            Made++;
            var cell = new SceneObject("cell");
            cell.Rect.SizeDelta = new(140, 90);
            cell.Add<Image>();
            return cell;
        }

        public void ReturnObject(Transform cell) => _idle.Push(cell.Object);

        public void ProvideData(Transform cell, int index)
        {
            cell.Object.Name = $"cell {index}";
            Filled++;
        }
    }

    [Fact]
    public void Thousands_of_entries_need_only_the_cells_in_view()
    {
        using var host = new OffscreenHost();
        var list = TemplateReader.Read("List.prefab", Screen, new NoAssets()).Create().GetComponentInChildren<ListView>()!;
        var cells = new Cells();
        (list.CellSource, list.DataSource, list.TotalCount) = (cells, cells, 2000);
        list.RefillCells();
        host.RunFrame();
        // Rows begin at 20, 120, 220 and 320, the last one cut off at 400: four rows of three.
        Assert.Equal(Enumerable.Range(0, 12), list.Shown.Select(shown => shown.Index).Order());
        var first = list.Shown.Single(shown => shown.Index == 4).Cell;
        // Entry 4 is the second of the second row. Its middle is measured from the middle of the
        // content's upper edge: -10 across and -165 in height.
        Assert.Equal(new Vector3(20 + 140 + 10 + 70 - 250, -20 - 90 - 10 - 45, 0), first.LocalPosition);

        host.Play(async driver =>
        {
            await driver.Drag(new(200, 400), new(200, 700), 12);
            await driver.Until(() => list.Scroll.Velocity == Vector2.Zero, "come to rest");
        });
        // The third row ends at 20 + 2 * 100 + 90 = 310, more than the 300 of the drag, so the
        // list has to glide on after the release.
        Assert.True(list.Shown.Min(shown => shown.Index) > 6, "the drag has moved the list");

        list.ScrollTo(1999);
        host.RunFrame();
        Assert.Equal(1999, list.Shown.Max(shown => shown.Index));
        // 12 cells are the four rows of the first view, 18 are six rows.
        Assert.InRange(cells.Made, 12, 18);

        list.TotalCount = 1;
        list.RefillCells();
        Assert.Equal([0], list.Shown.Select(shown => shown.Index));
    }

    [Fact]
    public void A_list_that_grows_stays_where_it_is_and_scrolls_only_as_far_as_an_entry_needs()
    {
        using var host = new OffscreenHost();
        var list = TemplateReader.Read("List.prefab", Screen, new NoAssets()).Create().GetComponentInChildren<ListView>()!;
        var cells = new Cells();
        (list.CellSource, list.DataSource, list.TotalCount) = (cells, cells, 60);
        list.RefillCells();
        list.ScrollTo(9);
        var place = list.Scroll.Content!.AnchoredPosition.Y;
        list.TotalCount = 90;
        list.RefillCells(null);
        // Entry 12 is in the row below entry 9 and already in view, so neither this nor the refill
        // with null may move the content.
        list.Reveal(12);
        Assert.Equal(place, list.Scroll.Content.AnchoredPosition.Y, .1f);

        list.Reveal(24);
        // Entry 24 lies below the view, so the end of its row, 910, is brought to the lower edge:
        // 910 - 400 = 510.
        Assert.Equal(20 + 8 * 100 + 90 - 400, list.Scroll.Content.AnchoredPosition.Y, .1f);
        list.Reveal(3);
        // Entry 3 lies above the view, so the start of its row is brought to the upper edge.
        Assert.Equal(20 + 100, list.Scroll.Content.AnchoredPosition.Y, .1f);

        // One row with its padding is 130 high, less than the view, so the content cannot stay
        // scrolled by 120 and still show its entries.
        list.TotalCount = 3;
        list.RefillCells(null);
        host.RunFrame();
        Assert.Equal([0, 1, 2], list.Shown.Select(static shown => shown.Index).Order());
    }

    [Fact]
    public void A_strip_runs_to_the_right_goes_on_with_the_wheel_and_uses_its_cells_again()
    {
        using var host = new OffscreenHost();
        // Replace returns the text unchanged when it finds nothing, so both sought strings have to
        // stay as they are written in the template.
        var strip = Screen.Replace("<ScrollView/>", """<ScrollView horizontal="yes" vertical="no"/>""").Replace("top-fill", "left-fill");
        var list = TemplateReader.Read("Strip.prefab", strip, new NoAssets()).Create().GetComponentInChildren<ListView>()!;
        list.Recycle(static parent =>
        {
            var cell = new SceneObject("cell", parent);
            cell.Rect.SizeDelta = new(140, 90);
            return cell.Add<Image>();
        }, static (cell, index) => cell.Object.Name = $"{index}");
        list.TotalCount = 500;
        list.RefillCells();
        // Entries now run downwards first: 5 is the third of the second column. Its middle is
        // measured from the middle of the content's left edge.
        Assert.Equal(new Vector3(20 + 150 + 70, 200 - 20 - 200 - 45, 0), list.Shown.Single(shown => shown.Index == 5).Cell.LocalPosition);

        host.Play(driver => driver.Scroll(new(200, 500), -10));
        // Five columns of three are in view. Cells without an entry stay under the content but are
        // inactive, hence the filter.
        Assert.Equal(Enumerable.Range(9, 15),
            list.Scroll.Content!.Children.Where(cell => cell.Object.IsActive).Select(cell => int.Parse(cell.Object.Name)).Order());

        list.ScrollTo(499);
        host.RunFrame();
        // The number of children counts idle cells too, so 15 means that the jump to the end made
        // no new ones.
        Assert.Equal((499, 15), (list.Shown.Max(shown => shown.Index), list.Scroll.Content.Children.Count));
    }

    [Fact]
    public void Content_pulled_past_its_edge_springs_back()
    {
        using var host = new OffscreenHost();
        var scroll = TemplateReader.Read("List.prefab", Screen, new NoAssets()).Create().GetComponentInChildren<ScrollView>()!;
        scroll.Content!.SetSize(new(500, 1000));
        var farthest = 0f;
        scroll.ValueChanged += _ => farthest = Math.Min(farthest, scroll.Content.AnchoredPosition.Y);
        host.Play(async driver =>
        {
            await driver.Drag(new(200, 700), new(200, 400));
            await driver.Until(() => scroll.Velocity == Vector2.Zero, "come to rest");
        });
        // The drag begins where the first of six steps ends; the rest is pulled back to what the rubber band leaves.
        Assert.Equal(-(1 - 1 / (250 * .55f / 400 + 1)) * 400, farthest, .5f);
        Assert.Equal(0, scroll.Content.AnchoredPosition.Y, .01f);
    }
}
