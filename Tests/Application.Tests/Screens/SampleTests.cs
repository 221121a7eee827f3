/*
 * Holds the catalogue of samples and the SceneType values against the scene and dialog classes
 * found by reflection, then opens each sample and looks at its picture. Names feeds the theory, so
 * a sample added to the catalogue is tested without a change here.
 */
using Pelso.Playtest.Samples;
using Pelso.Scene.Boot;

namespace Pelso.Application.Tests.Screens;

public sealed class SampleTests
{
    public static TheoryData<string> Names => [.. Catalogue.All<Sample>().Select(static sample => sample.Name)];

    [Fact]
    public void Every_scene_and_dialog_has_a_sample()
    {
        var screens = typeof(IScene).Assembly.GetTypes()
            .Where(static type => !type.IsAbstract && (type.IsAssignableTo(typeof(IScene)) || type.IsAssignableTo(typeof(IDialog))));
        // The two boot scenes show nothing.
        Type?[] shown = [typeof(MainBootScene), typeof(DownloadBootScene), .. Catalogue.All<Sample>().Select(static sample => sample.Shows)];
        // Joining the names makes a failure list the screens that lack a sample.
        Assert.Equal("", string.Join(' ', screens.Except(shown).Select(static screen => screen!.Name)));
    }

    [Fact]
    public void Every_type_of_scene_has_one_scene()
    {
        var scenes = typeof(IScene).Assembly.GetTypes().Where(static type => !type.IsAbstract && type.IsAssignableTo(typeof(IScene)));
        // An event's boss is fought in the scene of the standard battle; nothing moves to a type of its own.
        Assert.Equal(Enum.GetValues<SceneType>().Except([SceneType.EventBattleIngame]).Order(),
            scenes.Select(static type => ((IScene)Activator.CreateInstance(type)!).SceneType).Order());
    }

    [Theory, MemberData(nameof(Names))]
    public void A_sample_opens_without_an_error_and_draws_something(string name)
    {
        var sample = Catalogue.Named<Sample>(name, static each => each.Name).Single();
        var isDrawn = false;
        using var game = new PlayedGame(sample.Setup);
        // Set before Show, which brings the pictures. Each picture overwrites the result, so the
        // last one decides; one pixel unlike the first is enough.
        game.Album = (_, picture) =>
        {
            using var pixels = picture.PeekPixels();
            var colours = pixels.GetPixelSpan<uint>();
            isDrawn = colours.ContainsAnyExcept(colours[0]);
        };
        sample.Show(game);
        Assert.True(isDrawn);
    }
}
