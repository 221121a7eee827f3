/*
 * Lets one character be tried out by buttons while its eyes follow the pointer. Prepare finds the
 * models, shows one through Leaf and fills the panel with the clips that the model's asset table
 * lists, then OnUpdate moves the gaze on every frame. Show must have run before the buttons make
 * sense, since it loads the model and sets the number that Speak needs for the voice.
 */
using System.Numerics;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Objects;
using Pelso.Engine;
using Pelso.Engine.Events;
using Pelso.Live2D;
using Pelso.SystemManager;
using Pelso.Utility;

namespace Pelso.LookTool;

/// <summary>One large character with all that it can do; it looks at the pointer.</summary>
public sealed class CharacterPage : LivingPage
{
    [Field] Live2dChr _character = null!;

    Live2dController _controller = null!;
    Vector2 _gaze;
    int _chara, _spoken;

    protected override async Task Prepare()
    {
        _controller = _character.GetComponent<Live2dController>()!;
        var paths = (await Backstage.Find("_01.prefab"))
            .FindAll(static path => path.StartsWith(PelsoPathGetter.Live2DBasePath + "Live2D_", StringComparison.Ordinal));
        await Leaf("Model", paths, Show);
        // The table comes from the first path alone, so the buttons stay the same whichever model
        // is shown. The extension is cut off before the ending is added: a path ending in
        // _01.prefab becomes one ending in _01Asset.asset.
        var table = new Live2dAsset((await ResourceManager.Load<TextAsset>(Path.ChangeExtension(paths[0], null) + "Asset.asset", Object.Token, Object.Token))!);
        Panel.Offer("Motions", 5, [.. Choices(ClipKind.body, Move), ("back", () => _controller.PlayEndMotionAnim(0))]);
        Panel.Offer("Faces", 5, Choices(ClipKind.face, name =>
        {
            _controller.LoadFaceAnim(name);
            _controller.PlayFaceAnim(0);
        }));
        Panel.Offer("Transformations", 6,
            [.. Choices(ClipKind.quarvin, Change), ("undo", _controller.PlayEndQuarvinAnim), ("release", _controller.QuarvinAnimatorRelease)]);
        Panel.Offer("Chaos faces", 3, Choices(ClipKind.chaos, name =>
        {
            _controller.ChaosFaceAnimatorSetUp();
            _controller.ChaosFaceAnim(name, 0);
        }));
        Panel.Offer("Life", 4,
        [
            ("speak", () => Load(Speak)),
            ChoicePanel.Switch("blink", true, _character.SetEyeBlink),
            ChoicePanel.Switch("breathe", true, _controller.Live2DHarmonicCtrlEnable),
            ChoicePanel.Switch("pause", false, isOn => (isOn ? _character.PauseAnim : (Action)_character.ResumeAnim)()),
            ChoicePanel.Switch("mask", false, isOn => _controller.SetPartsValue("ParamMask", isOn ? 1 : 0, .4f)),
            ChoicePanel.Switch("half lids", false, isOn => _controller.SetEyeOpenValue(isOn ? .5f : 1)),
            ChoicePanel.Switch("whole", false, isOn => _character.SetScale(new(isOn ? .5f : 1))),
            ("fade", () => _character.FadeOut(.5f, () => _character.FadeIn(.5f))),
        ]);

        IEnumerable<(string, Action)> Choices(ClipKind kind, Action<string> play) =>
            table.Of(kind).Select(clips => (clips.Name, (Action)(() => play(clips.Name))));
    }

    protected override void OnUpdate()
    {
        // Updates may come before Prepare has set the controller; the pattern fails on null as
        // well as on a missing model.
        if (_controller is not { HasModel: true }) return;
        var eyes = Screen.Size / 2 + _character.Object.Rect.AnchoredPosition + new Vector2(0, Live2dHeightAsset.Usual + _character.GetCharaLookEyePos().Y);
        // A pointer 150 to the right of the eyes gives 0.5, and from 300 on it stays at 1. A mouse
        // position of zero makes the character look straight ahead.
        var wanted = Input.Current.Mouse == default ? default : Vector2.Clamp((Input.Current.Mouse - eyes) / 300, -Vector2.One, Vector2.One);
        // The old gaze keeps a share of exp(-10 * delta), so the speed doesn't depend on the frame
        // rate: after 0.1 seconds about 37% of the way is left.
        _gaze = Vector2.Lerp(wanted, _gaze, MathF.Exp(-10 * Clock.Delta));
        _controller.SetLookAt(_gaze.X, _gaze.Y);
    }

    async Task Show(string path)
    {
        await LoadCharacters(path);
        // The number is the second part between underscores: Live2D_7_01.prefab gives 7.
        _chara = int.Parse(Path.GetFileName(path).Split('_')[1]);
        _character.ChangeModel(path);
        _character.Live2dView();
        _character.PlayIdleAnim();
    }

    void Move(string motion)
    {
        _controller.LoadMotionAnim(motion);
        _controller.PlayBeginMotionAnim(0);
    }

    void Change(string name)
    {
        _controller.QuarvinAnimatorSetUp();
        _controller.LoadQuarvinAnim(name);
        _controller.PlayBeginQuarvinAnim();
    }

    async Task Speak()
    {
        const int FirstGreeting = 17, Greetings = 3;
        // Goes round the greetings 17, 18, 19 and back to 17.
        var (sheet, cue) = VoicePlayer.GetCueVoice01Data(_chara, 1, FirstGreeting + _spoken++ % Greetings);
        // The sound has to be made and written out before the manager can play it.
        await Need($"{PelsoPathGetter.ResourceBasePath}CRI/Voice/{sheet}");
        SoundManager.Stop(SoundManager.PlayType.Voice);
        SoundManager.PlayVoice(sheet, cue, null);
        _character.StartLipSyncY();
    }
}
