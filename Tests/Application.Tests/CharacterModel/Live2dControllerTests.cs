/*
 * Runs the character controllers inside a full shell, with templates built from short texts in
 * place of real screens. Each test calls Enter first, which downloads the data, moves to the home
 * scene and loads the model; Show or Open then puts characters below that scene. Results are read
 * from the controllers, from the shared Live2dController.AllCharacters and from pictures compared
 * byte by byte. Because models and cameras are kept statically, Dispose releases them before the
 * shell goes, so that the next test starts with none.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;
using OskorUI;
using Pelso.Engine.Drawing;
using Pelso.Engine.Interface;
using Pelso.Engine.Rigs;
using Pelso.Engine.Templates;
using Pelso.Live2D;
using Pelso.Application.Tests.Sound;
using SkiaSharp;

namespace Pelso.Application.Tests.CharacterModel;

public sealed class Live2dControllerTests : IDisposable
{
    /// <summary>
    /// Lies in the directory that Enter downloads; the two must be changed together.
    /// </summary>
    const string Guide = "Application/Resource/Live2D/Live2D_1001_0001_01/Live2D_1001_0001_01.prefab";

    /// <summary>
    /// A person and a fighter differ only in their pair of components. The raw image in the same
    /// node is where the tests look for the light.
    /// </summary>
    static readonly Template Person = Screen("<Live2dController/><Live2dChr/>"), Fighter = Screen("<BattleLive2dController/><BattleLive2dChr/>");

    static readonly Template Place = TemplateReader.Read("Place.prefab", "<template><node><OskorImage/> <LitPlace/></node></template>", new FolderSource(""));

    readonly ShellHost _shell = new();
    readonly List<string> _warnings = [];

    public Live2dControllerTests() => Log.Written += Listen;

    /// <summary>
    /// Listening ends first, so nothing logged during the clearing is recorded. The models are
    /// released while the shell still exists.
    /// </summary>
    public void Dispose()
    {
        Log.Written -= Listen;
        Live2dController.Release(true);
        _shell.Dispose();
    }

    static Template Screen(string components) =>
        TemplateReader.Read("Person.prefab", $"<template><node size=\"750,750\"><OskorRawImage/>{components}</node></template>", new FolderSource(""));

    /// <summary>The living models that stand somewhere to be filmed.</summary>
    static int Models => World.Roots.Count(static root => !root.IsDestroyed && root.GetComponent<Figure>() != null);

    /// <summary>
    /// Keeps warnings alone; errors are read from the shell instead.
    /// </summary>
    void Listen(LogLevel level, string message)
    {
        if (level == LogLevel.Warning) _warnings.Add(message);
    }

    /// <summary>
    /// The order matters: the files can be fetched once the direction data is ready, the switch to
    /// downloaded resources follows the last download, and the model is loaded when the home scene
    /// stands. Open relies on that scene.
    /// </summary>
    static async Task Enter()
    {
        await Frames.Until(static () => ServerDataManager.IsReadyDirectionData);
        var tables = ((string[])["FaceAsset", "PartsData", "HeightAsset"]).Select(static name => $"Application/Resource/Live2D/Live2D{name}.asset");
        await ResourceManager.DownloadDirectory("Application/Resource/Live2D/Live2D_1001_0001_01/", false, false, default);
        foreach (var table in tables) await DownloadRequester.Instance!.Download(table, default);
        await ResourceManager.SwitchToDownloadResource(default);
        await SceneManager.MoveTo(SceneType.HomeTop, null);
        await Live2dController.LoadModel(Guide, default);
    }

    /// <summary>
    /// Single throws unless exactly one living HomeTopScene exists, so this works only after Enter
    /// and before the scene is left.
    /// </summary>
    static SceneObject Open(Template template) =>
        template.Create(World.Roots.Single(static root => !root.IsDestroyed && root.Name == "HomeTopScene").FindBelow("Screen")!.Transform);

    /// <summary>
    /// The instance number tells characters with the same path apart: equal numbers share one model
    /// and camera, different numbers get their own.
    /// </summary>
    static Live2dController Show(int instanceId = 0)
    {
        var controller = Open(Person).GetComponent<Live2dController>()!;
        controller.Init(Guide, instanceId);
        return controller;
    }

    /// <summary>
    /// Needed before pictures are compared for equality: a motion still running or a blink would
    /// change some pixels between two pictures. The second delay lets the pose settle after
    /// blinking is switched off.
    /// </summary>
    static async Task StandStill(Live2dController character)
    {
        await Frames.Delay(1);
        character.Live2DWait();
        character.SetAutoBlinkEnable(false);
        await Frames.Delay(.1);
    }

    /// <summary>
    /// Goes through a temporary file because the driver writes its picture to a path. The bytes are
    /// compared as a whole, so a single changed pixel is enough to make two pictures unequal.
    /// </summary>
    byte[] Picture()
    {
        var file = Path.GetTempFileName();
        _shell.Driver.Picture(file);
        var picture = File.ReadAllBytes(file);
        File.Delete(file);
        return picture;
    }

    [Fact]
    public void Nothing_of_a_scenes_characters_is_left_after_it() => _shell.Play(async _ =>
    {
        await Enter();
        Assert.True(Show().IsView);
        Assert.Equal((1, false), (Models, Live2dController.AllCharacters.IsEmpty));
        await SceneManager.MoveTo(SceneType.TitleTop, null);
        // Looks only after the end of a frame, when the destruction caused by the change of scene
        // has been carried out.
        await Frames.Next(FramePhase.EndOfFrame);
        Assert.Equal((0, true), (Models, Live2dController.AllCharacters.IsEmpty));
        // The cameras may stay in the list after the scene; what counts is that none of them
        // films.
        Assert.All(Live2dController.AllCharacters.Cameras, static camera => Assert.False(camera.IsFilming));
        Assert.Empty(_shell.Errors);
    });

    [Fact]
    public void A_character_stands_in_the_light_of_the_nearest_place_unless_on_a_ground_of_its_own() => _shell.Play(async _ =>
    {
        await Enter();
        var (lit, apart) = (Show(), Show(1));
        lit.IsLit = true;
        var (day, night) = (Background("Bg02_0016_01_01_01"), Background("Bg02_0016_01_01_03"));
        // With the night hidden only the day counts, and its light leaves white unchanged, hence a
        // value of 1.
        night.SetActive(false);
        Assert.Equal(1, await Blue());
        var coming = night.GetComponent<Image>()!;
        night.SetActive(true);
        var dark = await Blue();
        Assert.InRange(dark, .7f, .98f);
        // An alpha of 51 is a fifth of 255, so the night darkens by a fifth of its full effect: a
        // dark value of .8 would become 1 - .2 / 5 = .96.
        coming.Color = SKColors.White.WithAlpha(51);
        Assert.Equal(1 - (1 - dark) / 5, await Blue(), .01f);
        // The last sibling is drawn in front, which makes the day the nearest place again. Ten
        // frames are allowed for the light to follow.
        day.Transform.SetAsLastSibling();
        Assert.Equal(1, await Blue(10));
        // This character never had IsLit set, so it gets no light even while places are there.
        Assert.Null(LightOn(apart));
        Assert.NotNull(LightOn(lit));
        day.Destroy();
        night.Destroy();
        // Two frames pass so that both places are gone and the character has noticed it.
        await Blue(2);
        Assert.Null(LightOn(lit));

        // Both places get a blank picture of one pixel, so only the name of the sprite can make
        // their light differ.
        static SceneObject Background(string picture)
        {
            var place = Open(Place);
            place.GetComponent<Image>()!.Sprite = new(picture, SKImage.Create(new(1, 1)));
            return place;
        }

        static Material? LightOn(Live2dController character) => character.GetComponent<OskorRawImage>()!.Light;

        // Of what is white on the figure.
        static async Task<float> Blue(int frames = 1)
        {
            // At least one frame has to end before the tint can follow a change made by the test.
            for (var i = 0; i < frames; i++) await Frames.Next(FramePhase.EndOfFrame);
            // Lays the tint over white: with an alpha of 0 the result is 1, and a blue of 100 at
            // an alpha of 51 gives 224 / 255, about .88. The first model is the lit one, because
            // it was shown first.
            var veil = Live2dController.AllCharacters.Models[0].Figure.Tint;
            return float.Lerp(255, veil.Blue, veil.Alpha / 255f) / 255;
        }
    });

    [Fact]
    public void Rims_of_light_fade_when_a_third_character_comes_and_return_when_one_goes() => _shell.Play(async _ =>
    {
        await Enter();
        Open(Place).GetComponent<Image>()!.Sprite = new("Bg02_0016_01_01_03", SKImage.Create(new(1, 1)));
        Live2dController[] team = [Show(), Show(1), Show(2)];
        // The third character is already visible but does not count yet, since its IsLit is still
        // off.
        team[0].IsLit = team[1].IsLit = true;
        Assert.Equal((true, true, false), await Rims());
        team[2].IsLit = true;
        Assert.Equal((false, false, false), await Rims());
        // Hiding is enough to make room: the two who remain get their rims back without being set
        // again.
        team[0].Live2DHide();
        Assert.Equal((false, true, true), await Rims());

        async Task<(bool, bool, bool)> Rims()
        {
            // Half a second lets a fade finish; a light still fading would count as a rim.
            await Frames.Delay(.5);
            return (HasRim(team[0]), HasRim(team[1]), HasRim(team[2]));
        }

        static bool HasRim(Live2dController character) => character is { IsView: true } && character.GetComponent<OskorRawImage>()!.Light != null;
    });

    [Fact]
    public void Clothes_that_a_reward_has_brought_are_fetched_when_they_are_first_seen() => _shell.Play(async _ =>
    {
        await Enter();
        // Enter fetched only the directory of the guide's clothes, so this call has to bring the
        // files of the others itself. The path asked for below is built from the same three
        // numbers.
        await Live2dController.LoadModel(1, 2, 1, default);
        var character = Open(Person).GetComponent<Live2dController>()!;
        character.Init(Live2dController.GetLoadPath(1, 2, 1));
        Assert.True(character.HasModel);
        Assert.Empty(_shell.Errors);
    });

    [Fact]
    public void Who_shows_the_same_character_shares_its_camera_and_a_sixth_one_waits_for_a_free_one() => _shell.Play(async _ =>
    {
        await Enter();
        // The position serves as the instance number, so six separate characters compete for five
        // cameras and the last gets none.
        var characters = Enumerable.Range(0, 6).Select(Show).ToArray();
        var twin = Show(0);
        Assert.Equal([true, true, true, true, true, false], characters.Select(static one => one.IsView));
        // Asking again changes nothing while the five are taken. Hiding the first does not help
        // either, because its twin still uses the same camera.
        characters[5].Live2DView();
        characters[0].Live2DHide();
        characters[5].Live2DView();
        Assert.Equal((true, false), (twin.IsView, characters[5].IsView));
        twin.Object.Destroy();
        // The twin gives up the camera when it is really destroyed, so the frame must end before
        // the sixth asks again. It then takes over the freed camera, and the count stays at five.
        await Frames.Next(FramePhase.EndOfFrame);
        characters[5].Live2DView();
        Assert.True(characters[5].IsView);
        Assert.Equal(5, Live2dController.AllCharacters.Cameras.Count);
    });

    [Fact]
    public void A_gesture_goes_by_the_names_in_tables_and_ends_after_its_line() => _shell.Play(async _ =>
    {
        await Enter();
        var character = Show();
        character.LoadAnim("m_c002_forward", "e_002");
        // Not awaited at once, so that the motion and face can be checked while the gesture is
        // still running.
        var gesture = character.GetComponent<Live2dChr>()!.Gesture();
        await Frames.Next();
        // The table names are translated: m_c002_forward plays wave and e_002 plays face_smile.
        // Index 0 is the body's motion and index 1 the face.
        Assert.Equal(("wave", "face_smile"), Shown());
        Assert.Empty(_warnings);
        await gesture;
        await Frames.Next();
        Assert.Equal(("wave_End", "face_idle"), Shown());

        (string?, string?) Shown() => (character.GetAnimatorStateInfo(0)?.Clip.Name, character.GetAnimatorStateInfo(1)?.Clip.Name);
    });

    [Fact]
    public void An_unknown_motion_becomes_the_usual_one_and_one_line_of_the_log() => _shell.Play(async _ =>
    {
        await Enter();
        var character = Show();
        character.LoadAnim("wave", "smile");
        // Starts the motion at its very end, so it counts as finished one frame later.
        character.PlayBeginAnim(1);
        await Frames.Next();
        Assert.Equal(("wave", true), (character.GetAnimatorStateInfo(0)?.Clip.Name, character.IsMotionAnimEnd));
        // Drops what was logged up to here, so that Single counts only the warnings about the
        // unknown number.
        _warnings.Clear();
        character.LoadAnim(999, 1);
        character.PlayBeginAnim(0);
        await Frames.Next();
        Assert.Equal("idle", character.GetAnimatorStateInfo(0)?.Clip.Name);
        Assert.Contains("999", Assert.Single(_warnings));
    });

    [Fact]
    public void Lips_follow_the_voice_and_the_mouth_is_the_faces_again_after_it() => _shell.Play(async _ =>
    {
        // Supplies a voice with a constant mouth opening of 230. The pictures are taken half a
        // second and one and a half seconds after the start, on either side of the voice's end.
        using var sheets = new SilentSheets { Mouth = [.. Enumerable.Repeat<byte>(230, 120)] }.Add("Voice/Voice01_1001_0001", ("Voice01_1001_0001_0001", 1));
        await Enter();
        var character = Show();
        await StandStill(character);
        var silent = Picture();
        var ends = 0;
        SoundManager.PlayVoice("Voice01_1001_0001", "Voice01_1001_0001_0001", null);
        // Counts the calls instead of noting one, so a callback that came twice would fail the
        // test.
        character.GetComponent<Live2dChr>()!.StartLipSyncY(() => ends++);
        await Frames.Delay(.5);
        Assert.NotEqual(silent, Picture());
        Assert.Equal(0, ends);
        await Frames.Delay(1);
        Assert.Equal(silent, Picture());
        Assert.Equal(1, ends);
    });

    [Fact]
    public void A_part_that_a_screen_shows_is_seen_until_the_parts_are_reset() => _shell.Play(async _ =>
    {
        await Enter();
        var character = Show();
        // With the figure at rest, only the part can make the next picture differ, and the picture
        // after the reset can match the first exactly.
        await StandStill(character);
        var usual = Picture();
        character.SetPartsValue("ParamMask", 1, .5f);
        await Frames.Delay(1);
        Assert.NotEqual(usual, Picture());
        character.ResetPartsAll();
        await Frames.Delay(.1);
        Assert.Equal(usual, Picture());
    });

    [Fact]
    public void A_face_shows_no_sign_of_its_own_in_a_frame_that_has_another() => _shell.Play(async _ =>
    {
        await Enter();
        var character = Show();
        character.LoadAnim("idle", "angry");
        character.PlayFaceAnim(1);
        await StandStill(character);
        var marked = Picture();
        // Holds for one frame only: the next picture lacks the sign and the one after it shows it
        // again. Whoever wants it hidden longer has to call this in each frame.
        character.HideSigns();
        await Frames.Next();
        Assert.NotEqual(marked, Picture());
        await Frames.Next();
        Assert.Equal(marked, Picture());
    });

    [Theory]
    [InlineData(ModelLayer.Quarvin)]
    [InlineData(ModelLayer.ChaosFace)]
    public void A_transformation_or_chaos_face_is_seen_only_while_its_layer_is_on(ModelLayer layer) => _shell.Play(async _ =>
    {
        await Enter();
        var character = Show();
        await StandStill(character);
        var usual = Picture();
        var isQuarvin = layer == ModelLayer.Quarvin;
        // Warnings from loading are dropped; those from here on must stay at none for both layers.
        _warnings.Clear();
        character.LoadQuarvinAnim(1);
        if (isQuarvin) character.PlayEndQuarvinAnim();
        else character.ChaosFaceAnim("Rage_Loop", 0);
        await Frames.Delay(.5);
        // The motion is already playing on its layer, yet the picture is unchanged until the layer
        // is set up. The layer's number doubles as the animator's index below.
        Assert.Equal(usual, Picture());
        Assert.Equal(isQuarvin ? ("t_e001_backward", false) : ("Rage_Loop", true),
            (character.GetAnimatorStateInfo((int)layer)!.Clip.Name, character.GetAnimatorStateInfo((int)layer)!.Loops));

        (isQuarvin ? character.QuarvinAnimatorSetUp : (Action)character.ChaosFaceAnimatorSetUp)();
        await Frames.Delay(.1);
        Assert.NotEqual(usual, Picture());
        (isQuarvin ? character.QuarvinAnimatorRelease : (Action)character.ChaosFaceAnimatorRelease)();
        await Frames.Delay(.1);
        Assert.Equal(usual, Picture());
        Assert.Empty(_warnings);
    });

    [Fact]
    public void A_character_that_was_hidden_goes_on_with_its_motion() => _shell.Play(async _ =>
    {
        await Enter();
        var character = Show();
        character.LoadAnim("wave", "smile");
        character.PlayBeginAnim(.5f);
        // Hidden for a whole second, the motion must still be at .5 on return: its time stands
        // still rather than running on or starting over.
        character.Live2DHide();
        await Frames.Delay(1);
        character.Live2DView();
        Assert.Equal(("wave", .5f), (character.GetAnimatorStateInfo(0)!.Clip.Name, character.GetBeginMotionTime()));
    });

    [Fact]
    public void Releasing_a_path_takes_its_first_character_alone() => _shell.Play(async _ =>
    {
        await Enter();
        Show(0);
        var second = Show(1);
        // Both characters share the path. One call removes the first alone, so one model is left,
        // and a further instance can still be shown afterwards.
        Assert.True(Live2dController.Release(Guide, false));
        Assert.Equal((1, true), (Models, second.IsView));
        Assert.True(Show(2).IsView);
    });

    [Fact]
    public void Whoever_showed_a_character_before_its_release_does_not_hide_the_next() => _shell.Play(async _ =>
    {
        await Enter();
        var before = Show();
        Live2dController.Release(false);
        // Takes the same path and instance number as the released one. The old controller,
        // destroyed next, must not switch off the camera that now belongs to the new one.
        Show();
        before.Object.Destroy();
        await Frames.Next(FramePhase.EndOfFrame);
        Assert.True(Assert.Single(Live2dController.AllCharacters.Cameras).IsFilming);
    });

    [Fact]
    public void A_fighter_stays_until_the_last_who_shows_it_lets_go() => _shell.Play(async _ =>
    {
        await Enter();
        await BattleLive2dController.LoadModel(Guide, default, default);
        var shown = new[] { Open(Fighter), Open(Fighter) }.Select(static one => one.GetComponent<BattleLive2dChr>()!).ToArray();
        // Both name the same path, so they share one model, which goes only with the second
        // Release.
        foreach (var one in shown) one.Init(Guide);
        Assert.Equal(1, Models);
        shown[0].Release();
        Assert.Equal((1, true), (Models, shown[1].GetComponent<BattleLive2dController>()!.IsView));
        shown[1].Release();
        Assert.Equal(0, Models);
        // Dispose names only Live2dController, so the fighters are released here.
        BattleLive2dController.Release(true);
    });
}
