/*
 * Checks the size a movie surface takes from its canvas or from manual values. Every test gets a
 * renderer on a child of a canvas, changes mode or proportions and reads back the whole-number
 * width and height.
 */
using System.Numerics;
using OskorExtensions;
using Pelso.Engine;
using Pelso.Engine.Interface;
using static OskorExtensions.OskorCriMovieRenderer;

namespace Pelso.Packages.Tests.Extensions;

public sealed class MovieRendererTests : IDisposable
{
    /// <summary>
    /// The screen size is static and outlives the test, so it is kept here and put back in Dispose.
    /// </summary>
    readonly Vector2 _screen = Screen.Size;
    readonly OskorCriMovieRenderer _renderer;

    public MovieRendererTests()
    {
        var place = new SceneObject("movie", new SceneObject("canvas").Add<Canvas>().Transform);
        _renderer = place.Add<OskorCriMovieRenderer>();
    }

    public void Dispose()
    {
        World.Clear();
        Screen.Set((int)_screen.X, (int)_screen.Y);
    }

    /// <summary>
    /// The expected sizes follow from 16:9 with fractions cut off. At 1000 by 750, covering needs
    /// 750 * 16 / 9 = 1333 in width, while lying inside gives 1000 * 9 / 16 = 562 in height.
    /// </summary>
    [Theory]
    [InlineData(1334, 750, DisplayMode.AutoFullScreen, 1334, 750)]
    [InlineData(1334, 750, DisplayMode.AutoWholeMovie, 1333, 750)]
    [InlineData(1000, 750, DisplayMode.AutoFullScreen, 1333, 750)]
    [InlineData(1000, 750, DisplayMode.AutoWholeMovie, 1000, 562)]
    public void A_movie_covers_the_canvas_or_lies_whole_inside_it(int canvasWidth, int canvasHeight, DisplayMode mode, int width, int height)
    {
        Screen.Set(canvasWidth, canvasHeight);
        _renderer.referringCanvasWhenUsingAutoDisplayMode!.ScaleFactor = 1;
        _renderer.SetDisplayMode(mode);
        Assert.Equal((mode, width, height), (_renderer.displayMode, _renderer.width, _renderer.height));
    }

    [Fact]
    public void Only_the_manual_mode_takes_sizes_and_only_once_unless_forced()
    {
        // Outside the manual mode the call changes nothing, so the width stays 0.
        _renderer.SetSizeIfCurrentModeIsManual(10, 10);
        Assert.Equal(0, _renderer.width);
        _renderer.MoveOnToManualMode(640, 360, false);
        _renderer.MoveOnToManualMode(320, 180, false);
        Assert.Equal((640, 360), (_renderer.width, _renderer.height));
        _renderer.MoveOnToManualMode(320, 180, true);
        Assert.Equal((320, 180), (_renderer.width, _renderer.height));
    }

    [Fact]
    public void Proportions_that_make_no_sense_leave_the_surface_as_it_was()
    {
        _renderer.SetDisplayMode(DisplayMode.AutoWholeMovie);
        _renderer.movieAspectRatio = new(-16, 9);
        // A negative part becomes 0 instead of throwing, and the mode can still be changed
        // afterwards.
        Assert.Equal(new Vector2(0, 9), _renderer.movieAspectRatio);
        _renderer.SetDisplayMode(DisplayMode.AutoFullScreen);
        Assert.Equal((DisplayMode.AutoFullScreen, 750), (_renderer.displayMode, _renderer.height));
    }
}
