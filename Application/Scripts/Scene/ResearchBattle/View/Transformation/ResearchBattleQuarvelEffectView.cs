using System.Numerics;
using Pelso.Engine.Animation;
using Pelso.Engine.Drawing;
using Pelso.Engine.Rigs;
using Pelso.Live2D;

namespace Pelso.Scene.ResearchBattle;

/// <summary>The stage of the transformation. Two timelines move it: one up to the player's press, one after it.</summary>
public sealed class ResearchBattleQuarvelEffectView : ViewBase
{
    /// <summary>
    /// How long before the end the pictures with the name are needed, and the hero for the film that follows: pictures that were made ready earlier
    /// may have made room by then.
    /// </summary>
    const double NameNear = 2.54, FilmNear = 1.04;

    /// <summary>How much of the camera's turn there is as the eyes open.</summary>
    const float EyeTilt = .7f;

    const float ModelScale = .0245f, ChinHeight = 255;
    const string SignalAssetSE01 = "SE01", SignalAssetSE02 = "SE02", SignalAssetSE03 = "SE03", SignalAssetSE04 = "SE04";

    [Field] Director _playableStart = null!, _playableEnd = null!;
    [Field] Transform _linkParticle = null!, _linkLiev2DObject = null!, _linkChange = null!;
    [Field] SignalReceiver _signalReceiver = null!;
    [Field] LensFlare _lensFlare = null!;
    [Field] Image _meshRendererMarble = null!, _imageTorixMark = null!, _imageWaitingMark = null!, _imageEndScreen = null!;
    [Field] Image _imageEyeL = null!, _imageEyeGlowL = null!, _imageEyeR = null!, _imageEyeGlowR = null!;

    /// <summary>As the eyes open, the dark round them gives way to the hero's own colour.</summary>
    [Field] Image _imageEyeColor = null!;
    [Field] Transform _eyeView = null!;
    [Field] Image[] _imageBackgroundColors = null!;

    /// <summary>The place to which the hero belongs: far away at first, then open.</summary>
    [Field] Image _imageWorld = null!, _imageOpenWorld = null!;
    [Field] SceneObject _field = null!;

    /// <summary>The hero over a wide step with the weapon towards us, the name and the team.</summary>
    [Field] Image _imageNamed = null!, _imageName = null!, _imageTeam = null!;

    /// <summary>The hero from head to foot, as a shadow before the light and in it.</summary>
    [Field] Image _imageBacklit = null!;

    /// <summary>From there the light behind the hero comes.</summary>
    [Field] Transform _heart = null!;

    /// <summary>Winds up round the hero who has landed.</summary>
    [Field] Particles[] _rising = null!;

    /// <summary>What takes the hero's own colour, so that it does not drown in that of the stone.</summary>
    [Field] Image[] _imageCharaColors = null!;
    Rig _outcry = null!;

    /// <summary>What the plainest cards go without.</summary>
    [Field] SceneObject[] _underRRawImages = null!;
    [Field] ResearchBattleQuarvelEffectTextureMaskSetting _textureMaskSetting = null!;

    /// <summary>Films the fight, which need not be drawn while the transformation covers it.</summary>
    [Field] Camera _baseCamera = null!;

    public void Initialize(ResearchBattleQuarvelEffectData data)
    {
        var effect = data.Effect;
        data.FuncCreateParticleObject(_linkParticle).SetLayer(_linkParticle.Object.Layer, true);
        _textureMaskSetting.SetMaskTexture(effect.SerifText, data.TextShadowColor);
        _lensFlare.SetData(data.LensFlareDataSRP);
        var change = data.FuncCreateChangeObject(_linkChange);
        change.SetLayer(_linkChange.Object.Layer, true);
        var shots = change.GetComponentInChildren<ResearchBattleQuarvelEffectChange>(true)!;
        shots.SetHero(data.SpriteShadow, data.SpriteSuit);
        foreach (var pieces in _rising) pieces.Sprite = shots.Piece;
        (_imageEyeColor.Color, _eyeView.Angle) = (shots.Deep, shots.Tilt * EyeTilt);
        _heart.LocalPosition = new(shots.Heart, 0);
        _imageTorixMark.Sprite = _imageWaitingMark.Sprite = data.SpriteTorixMark;
        (_imageWorld.Sprite, _imageOpenWorld.Sprite, _outcry) = (data.SpriteWorld, data.SpriteOpenWorld, data.OutcryRig);
        (_imageBacklit.Sprite, _imageNamed.Sprite) = (data.SpriteBacklit, data.SpriteNamed);
        (_imageName.Sprite, _imageTeam.Sprite) = (data.SpriteName, data.SpriteTeam);
        foreach (var part in _underRRawImages) part.SetActive(effect.CardRarity != CCardRarity.R);
        Paint(effect);
        SetEyes(data.SpriteEye, effect.EyePosition);

        var model = CreateModel(data);
        (_playableStart.Timeline, _playableEnd.Timeline) = (data.PlayableAssetStart, data.PlayableAssetEnd);
        var start = effect.CardRarity == CCardRarity.R
            ? BindsOf<ResearchBattleQuarvelEffectPlayableBindUnderR>(model)
            : BindsOf<ResearchBattleQuarvelEffectPlayableBindOverSR>(model);
        SetPlayableBind(_playableStart, data.AnimationClipForward, start, new([(SignalAssetSE01, Sound(62))]));
        SetPlayableBind(_playableEnd, data.AnimationClipBackward, BindsOf<ResearchBattleQuarvelEffectPlayableBindEnd>(model),
            new([(SignalAssetSE02, Sound(63)), (SignalAssetSE03, data.ActionQuarvelVoice + Sound(64)), (SignalAssetSE04, Sound(65))]));
        QuarvelEffectDisable();

        static Action Sound(int number) => () => SoundManager.PlaySe01Common(number);
    }

    public async Task TaskPlayStartPlayableAsset(Action? voice, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        Object.SetActive(true);
        _playableStart.Play();
        await Frames.Until(() => _playableStart.Time > 0, token);
        voice?.Invoke();
        await WaitForEnd(_playableStart, token);
    }

    public async Task TaskPlayEndPlayableAsset(CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        Prepare(_imageBackgroundColors);
        Prepare(_imageEyeL);
        PrepareChange();
        Prepare(_imageCharaColors);
        _playableStart.Stop();
        _playableEnd.Play();
        await Frames.Until(() => _imageEyeL.Object.IsActive, token);
        // From now on the screen is full, and drawing the place beneath it would make frames late.
        _field.SetActive(false);
        // The last shots are so far off that their pictures would make room again.
        PrepareChange();
        await Near(NameNear);
        Prepare(_imageBacklit, _imageNamed, _imageName, _imageTeam, _imageEndScreen);
        await Near(FilmNear);
        Pixels.Prepare(_outcry.Atlas);
        await WaitForEnd(_playableEnd, token);

        Task Near(double end) => Frames.While(() => _playableEnd.Time < _playableEnd.Duration - end, token);
    }

    public void QuarvelEffectDisable() => Object.SetActive(false);
    public void SetMainCameraDeactive() => _baseCamera.Enabled = false;
    public void SetMainCameraActive() => _baseCamera.Enabled = true;

    void PrepareChange()
    {
        Prepare([.. _linkChange.Object.GetComponentsInChildren<Image>(true)]);
        Pixels.Prepare(_rising[0].Sprite.Texture);
    }

    static void Prepare(params ReadOnlySpan<Image> images)
    {
        foreach (var image in images)
            if (image.Sprite is { } picture) Pixels.Prepare(picture.Texture);
    }

    static Task WaitForEnd(Director director, CancellationToken token) => Frames.While(() => director.Time < director.Duration, token);

    /// <summary>Those of the stage, and a new one on the hero.</summary>
    ResearchBattleQuarvelEffectPlayableBind[] BindsOf<TBind>(SceneObject model) where TBind : ResearchBattleQuarvelEffectPlayableBind, new()
    {
        model.Add<TBind>().InitilizeLive2DObject();
        return [.. Object.GetComponentsInChildren<TBind>(true)];
    }

    /// <summary>Ends at the first track that nothing lists.</summary>
    void SetPlayableBind(Director director, Clip motion, ResearchBattleQuarvelEffectPlayableBind[] binds, Queue<(string Signal, Action React)> reactions)
    {
        foreach (var (place, track) in director.Timeline!.Tracks.Index())
        {
            if (Array.Find(binds, each => each.BindList.Any(entry => entry.Index == place + 1)) is not { } bind)
            {
                Log.Warning($"{director.Timeline.Name}: nothing on the stage takes track {place + 1}");
                return;
            }
            director.Bind(track, bind.IsSignalReciver ? _signalReceiver.Object : bind.Object);
            if (bind.IsLive2D && !bind.IsTypeObject(place + 1)) director.Replace(track.Clips[0], motion);
            foreach (var marker in bind.IsSignalReciver ? track.Markers : [])
            {
                var (signal, react) = reactions.Dequeue();
                director.Replace(marker, signal);
                _signalReceiver.On(signal, react);
            }
        }
    }

    SceneObject CreateModel(ResearchBattleQuarvelEffectData data)
    {
        var model = data.FuncCreateLive2DObject(_linkLiev2DObject);
        model.SetLayer(_linkLiev2DObject.Object.Layer, true);
        (model.Transform.LocalPosition, model.Transform.LocalScale) = (new(0, data.Effect.DefaultPositionY, 0), new Vector3(ModelScale));
        Live2dController.AutoControllerDisable(model);
        foreach (var part in data.Effect.PartsDisplayList) Live2dController.QuarvelPartsActive(model, part, true);
        foreach (var part in data.Effect.PartsHiddenList) Live2dController.QuarvelPartsActive(model, part, false);
        FrameHead(model, data.AnimationClipForward.Name);
        model.SetActive(false);
        return model;
    }

    /// <summary>The close-ups count on every hero's head being at the same height, also of those who sit.</summary>
    void FrameHead(SceneObject model, string motion)
    {
        var figure = model.GetComponentInChildren<Figure>(true)!;
        figure.PreparePicture();
        var answer = figure.Player!.Play(0, motion, false);
        answer?.Seek(answer.Clip.Length);
        figure.Animate(0);
        var head = figure.Transform.ToWorld(figure.Player.Place(figure.Rig!.FindNode("head")) * new Vector2(1, -1));
        _linkLiev2DObject.LocalPosition += new Vector3(0, ChinHeight - _linkLiev2DObject.Parent!.ToLocal(head).Y, 0);
    }

    void Paint(ResearchBattleQuarvelEffect effect)
    {
        foreach (var image in _imageBackgroundColors) image.Color = effect.AttributeBackgroundColor;
        foreach (var image in _imageCharaColors) image.Color = effect.CharaColor;
        _imageEndScreen.Color = effect.BorderColor;
        var marble = _meshRendererMarble.Material!;
        marble.SetColor("_Col_Charactor", effect.CharaColor);
        marble.SetColor("_Col_Border", effect.BorderColor);
        marble.SetColor("_Col_Chaostone", effect.AttributeBackgroundColor);
    }

    void SetEyes(Sprite eye, ResearchBattleQuarvelEffectPosition eyes)
    {
        _imageEyeL.Sprite = _imageEyeR.Sprite = eye;
        _imageEyeGlowL.Color = _imageEyeGlowR.Color = eyes.GlowColor;
        (_imageEyeL.Rect.AnchoredPosition, _imageEyeR.Rect.AnchoredPosition) = (eyes.EyePositionL, eyes.EyePositionR);
        (_imageEyeGlowL.Rect.AnchoredPosition, _imageEyeGlowR.Rect.AnchoredPosition) = (eyes.EyeGlowPositionL, eyes.EyeGlowPositionR);
    }
}
