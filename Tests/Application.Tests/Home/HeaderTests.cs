using Pelso.Engine.Interface;
using Pelso.Scene;
using Pelso.Scene.Dialog.Carousel;
using Pelso.Scene.Dialog.Help;
using Pelso.Scene.Header;

namespace Pelso.Application.Tests.Home;

public sealed class HeaderTests : IDisposable
{
    readonly PlayedGame _game = new(new());

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Joins the names of all layouts found, so two at once would give a longer text such as
    /// "HomeB" and fail, and none gives an empty one.
    /// </summary>
    static string Shown => string.Concat(Walk.All<HeaderViewTypeBase>().Select(static layout => layout.Object.Name));

    static Task MoveTo(HeaderType type, SceneType scene = SceneType.TorixTop, params string[] hints) =>
        HeaderManager.OnChangeScene(scene, new Wish(type, [.. hints]), default);

    /// <summary>
    /// The steps build on each other, so their order matters. Taking out a layout that is not shown
    /// changes nothing, and taking out the shown one keeps the back button, which goes only with a
    /// move to a type without it.
    /// </summary>
    [Fact]
    public void One_layout_at_most_is_shown_whoever_asks() => _game.Play(static async _ =>
    {
        (Func<Task> Step, string Layout, bool HasBack)[] steps =
        [
            (() => MoveTo(HeaderType.Home), "Home", false), (() => MoveTo(HeaderType.TypeB), "B", true),
            (() => HeaderManager.Out(HeaderType.TypeC, default), "B", true), (() => HeaderManager.Out(default), "", true),
            (() => HeaderManager.In(HeaderType.TypeB, default), "", true), (() => MoveTo(HeaderType.TypeB), "B", true),
            (() => HeaderManager.In(HeaderType.TypeH, default), "H", true), (() => MoveTo(HeaderType.None), "", false),
            (() => HeaderManager.In(HeaderType.TypeC, default), "C", false), (() => HeaderManager.Out(HeaderType.TypeC, default), "", false),
        ];
        foreach (var (place, (step, layout, hasBack)) in steps.Index())
        {
            await step();
            // The place is compared with itself so that a failure names the step.
            Assert.Equal((place, layout, hasBack), (place, Shown, HeaderManager.CanTapBackButton));
        }
    });

    [Fact]
    public void Help_opens_the_pages_of_the_scene_or_else_the_questions() => _game.Play(static async walk =>
    {
        await MoveTo(HeaderType.TypeB, SceneType.TorixCardList);
        await walk.Tap("helpButton");
        await walk.Dialog<CarouselDialog>();
        await walk.Back();
        await MoveTo(HeaderType.TypeB, SceneType.TorixChaostoneList);
        await walk.Tap("helpButton");
        await walk.Dialog<HelpDialog>();
    });

    [Fact]
    public void Hints_take_turns_but_a_single_one_that_fits_stays() => _game.Play(static async walk =>
    {
        await MoveTo(HeaderType.TypeB, SceneType.TorixTop, "一", "二");
        var label = walk.Driver.Find("tickerText")!.GetComponent<Text>()!;
        // Each hint is read in the middle of its turn of about twelve seconds, and the third
        // reading shows that the first hint returns.
        foreach (var hint in (string[])["一", "二", "一"])
        {
            await walk.Wait(6);
            Assert.Equal(hint, label.Value);
            await walk.Wait(6);
        }
        await MoveTo(HeaderType.TypeB, SceneType.TorixTop, "三");
        await walk.Wait(6);
        // An unmoved position shows that a single short hint does not scroll.
        Assert.Equal(("三", 0), (label.Value, label.Rect.AnchoredPosition.X));
    });

    sealed class Wish(HeaderType type, List<string> hints) : SceneFacilitatorBase(new("Wish"))
    {
        public override HeaderType HeaderType => type;
        public override List<string> CurrentHeaderTicker => hints;
    }
}
