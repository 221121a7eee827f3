/*
 * Opens the living pages of the look tool on an offscreen host and checks them by their pixels and
 * by the log. Open shows a page and waits until it reports itself ready; tests then tap its
 * buttons or let frames pass, and compare pictures. Everything logged above Info since
 * construction is collected in _complaints.
 */
using Pelso.Engine.Interface;
using Pelso.Engine.Platform;
using Pelso.Live2D;
using Pelso.LookTool;
using SkiaSharp;

namespace Pelso.Application.Tests.CharacterModel;

/// <summary>Models, figures and effects as the content build makes them, through the game's own controllers and residents.</summary>
public sealed class LivingPageTests : IDisposable
{
    readonly OffscreenHost _host = new();
    readonly Stage _stage = new(Workbench.Open());
    readonly List<string> _complaints = [];

    public LivingPageTests() => Log.Written += Listen;

    public static TheoryData<string> Pages => [.. Stage.LivingPages];

    /// <summary>
    /// One more frame runs after the stage is disposed, so that pending destruction is carried out
    /// while the host still exists.
    /// </summary>
    public void Dispose()
    {
        Log.Written -= Listen;
        _stage.Dispose();
        _host.RunFrame();
        _host.Dispose();
    }

    [Theory]
    [MemberData(nameof(Pages))]
    public void What_a_page_shows_lives_and_takes_every_choice_without_complaint(string name)
    {
        var page = Open(name);
        var before = Picture();
        Pass(10);
        Assert.True(Difference(before, Picture()) > .02, "nothing moves");
        // Each of these would have further models painted.
        string[] dear = ["before", "five on", "others", "suits"];
        // The captions are copied into a list before the first tap, because a choice may alter the
        // buttons being gone through.
        foreach (var choice in page.GetComponentsInChildren<Button>().Select(static button => button.Object.GetComponentInChildren<Text>()!.Value).Except(dear)
            .ToList())
        {
            _host.Play(driver => driver.Tap(choice));
            // The picture is thrown away; drawing it brings out complaints that arise only when
            // the choice is painted.
            Picture();
        }
        Assert.Empty(_complaints);
    }

    [Fact]
    public void An_effect_changes_what_lies_under_its_camera_and_nothing_else()
    {
        Open("Living/Effects");
        _host.Play(static driver => driver.Tap("Sepia"));
        // One point lies on the character and one on the background, so the first effect must
        // brown the street alone.
        var (skirt, street) = (new SKPointI(285, 580), new SKPointI(600, 700));
        Assert.Equal((true, false), (IsBrown(street), IsBrown(skirt)));
        _host.Play(static driver => driver.Tap("CharaUnder"));
        Assert.Equal((true, true), (IsBrown(street), IsBrown(skirt)));
        _host.Play(static driver => driver.Tap("end"));
        Assert.Equal((false, false), (IsBrown(street), IsBrown(skirt)));

        // The pixels are stored row by row, hence y * width + x.
        bool IsBrown(SKPointI at) => Picture()[at.Y * Screen.Width + at.X] is var colour && colour.Red > colour.Blue;
    }

    [Fact]
    public void A_character_looks_the_same_drawn_in_its_place_and_through_a_picture_of_its_own()
    {
        var character = Open("Living/Character").GetComponentInChildren<Live2dController>()!;
        character.Live2DWait();
        character.SetAutoBlinkEnable(false);
        Pass(10);
        var straight = Picture();
        // Slightly less than full alpha sends the figure through its own picture. The difference
        // must be above .0001, showing that something changed, and at most an eighth of what
        // vanishing altogether makes.
        character.Alpha = .995f;
        Pass(1);
        var through = Difference(straight, Picture());
        character.Alpha = 0;
        Pass(1);
        Assert.InRange(through, .0001, Difference(straight, Picture()) / 8);
    }

    /// <summary>
    /// The mean change of green per pixel, from 0 for equal pictures up to 255.
    /// </summary>
    static double Difference(SKColor[] a, SKColor[] b) => a.Zip(b, static (one, other) => Math.Abs(one.Green - other.Green)).Average();

    SceneObject Open(string name)
    {
        var page = _stage.Show(name);
        _host.Play(_ => Frames.Until(() => page.GetComponent<LivingPage>()!.IsReady));
        Pass(1);
        return page;
    }

    void Pass(int frames)
    {
        for (var i = 0; i < frames; i++) _host.RunFrame();
    }

    SKColor[] Picture()
    {
        using var image = _host.Capture();
        using var bitmap = SKBitmap.FromImage(image);
        return bitmap.Pixels;
    }

    void Listen(LogLevel level, string message)
    {
        if (level != LogLevel.Info) _complaints.Add(message);
    }
}
