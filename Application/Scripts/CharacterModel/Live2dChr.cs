/*
 * Passes the calls of a screen on to a Live2dController and adds two things that run over time: a
 * gesture that ends by itself, and lips that move while a voice plays. SetAnim only chooses a
 * motion and a face; PlayBeginAnim starts them and PlayEndAnim leads the body back. StartLipSyncY
 * switches the lips on, OnLateUpdate then feeds them in each frame, and the end of the voice or
 * StopLipSyncY switches them off.
 */
using System.Numerics;
using Pelso.Engine.Sound;

namespace Pelso.Live2D;

/// <summary>A character as most screens use it: with the usual orders of motions, and lips that follow the voice.</summary>
public sealed class Live2dChr : FadingModel
{
    /// <summary>About as long as a line is spoken.</summary>
    const double GestureSeconds = 4;

    [Field] Live2dController _live2DController = null!;

    /// <summary>
    /// Number of the latest gesture, by which an older one knows that it has been overtaken. With
    /// gestures at 0 and 3 seconds, the first wakes at 4, finds 2 instead of its own 1 and does
    /// nothing; the second rests at 7.
    /// </summary>
    int _gestures;
    Action? _finishLipSync;
    bool _isSpeaking;

    protected override FilmController Controller => _live2DController;

    public void Init(string loadPath, int instanceId = 0, bool isInternal = false)
    {
        _live2DController.Init(loadPath, instanceId, isInternal);
        StopLipSyncY();
    }

    public void Init(int charaId, int variationId, int suitId, int instanceId = 0, bool isInternal = false) =>
        Init(Live2dController.GetLoadPath(charaId, variationId, suitId), instanceId, isInternal);

    public void ChangeModel(string loadPath, int instanceId = 0, bool disable = true, bool isInternal = false)
    {
        _live2DController.ChangeModel(loadPath, instanceId, disable, isInternal);
        StopLipSyncY();
    }

    public void ChangeModel(int charaId, int variationId, int suitId, int instanceId = 0, bool disable = true, bool isInternal = false) =>
        ChangeModel(Live2dController.GetLoadPath(charaId, variationId, suitId), instanceId, disable, isInternal);

    /// <summary>
    /// The lips stop when the load is asked for, not when it ends, so a voice that is started while
    /// the model loads keeps its lip sync.
    /// </summary>
    public Task LoadInTurn(string loadPath, CancellationToken loading)
    {
        StopLipSyncY();
        return _live2DController.LoadInTurn(loadPath, loading);
    }

    public void Live2dView() => _live2DController.Live2DView();

    public void Live2dHide(bool disable = true)
    {
        _live2DController.Live2DHide(disable);
        StopLipSyncY();
    }

    /// <summary>
    /// Unlike Live2dHide, this leaves the lip sync running.
    /// </summary>
    public void PrevLive2dHide(bool disable = true) => _live2DController.PrevLive2DHide(disable);
    public void SetScale(Vector3 scale) => _live2DController.SetScale(scale);
    public void SetPosition(float offsetY) => _live2DController.SetPosition(offsetY);
    public void SetHeightPosition(int charaId, SceneType sceneType) => _live2DController.SetHeightValue(charaId, sceneType);
    public void ResetHeightPosition() => _live2DController.ResetHeightValue();
    public void SetViewImageEnable(bool enable) => _live2DController.SetRawImageEnable(enable);

    /// <param name="side">-1 to the left, 1 to the right</param>
    public void LookAside(float side)
    {
        if (_live2DController.HasModel) _live2DController.SetLookAt(side, 0);
    }

    /// <summary>
    /// Throws while no character is bound, as do PauseAnim, ResumeAnim, GetCharaLookEyePos and
    /// ResetPartsAll. LookAside checks HasModel first for that reason.
    /// </summary>
    public void SetEyeBlink(bool enable) => _live2DController.SetAutoBlinkEnable(enable);
    public void SetAnim(int motionId, int faceId) => _live2DController.LoadAnim(motionId, faceId);
    public void SetAnim(string motionName, string faceName) => _live2DController.LoadAnim(motionName, faceName);
    public void SetFaceAnim(int faceId) => _live2DController.LoadFaceAnim(faceId);
    public bool DestroyLive2DPrefab() => _live2DController.DestroyLive2DPrefab();
    public void PauseAnim() => _live2DController.Live2DWait();
    public void ResumeAnim() => _live2DController.Live2DResume();
    public Vector2? Place(string node) => _live2DController.Place(node);
    public Vector3 GetCharaLookEyePos() => _live2DController.GetLookEyePos();

    public void PlayIdleAnim()
    {
        _live2DController.LoadAnim(1, 1);
        _live2DController.PlayBeginAnim(0);
    }

    public void PlayBeginAnim() => _live2DController.PlayBeginAnim(0);

    /// <summary>Plays the motion that goes with a line, and rests when the line has been said.</summary>
    public async Task Gesture()
    {
        var gesture = ++_gestures;
        PlayBeginAnim();
        await Frames.Delay(GestureSeconds, Object.Token);
        if (gesture == _gestures && _live2DController.HasModel) Rest();
    }

    /// <summary>Back to the usual pose and face.</summary>
    public void Rest()
    {
        // The face has to be chosen first, because PlayEndAnim plays the chosen face along with
        // the end of the motion. If no motion has been chosen, neither is played.
        SetFaceAnim(1);
        PlayEndAnim();
    }

    public void PlayFaceAnim() => _live2DController.PlayFaceAnim(0);

    /// <summary>Stands at once as the motion leaves it.</summary>
    public void PlayBeginAnimEnd() => _live2DController.PlayBeginAnim(1);

    public void PlayEndAnim() => _live2DController.PlayEndAnim(false, 0);

    public void SetPartsOn(string partsName) => SetPartsValue(partsName, 1);
    public void SetPartsOff(string partsName) => SetPartsValue(partsName, 0);
    public void SetPartsValue(string partsName, float value) => _live2DController.SetPartsValue(partsName, value, 0);
    public void SetPartsValue(int index, float value) => _live2DController.SetPartsValue(index, value, 0);
    public void ResetPartsAll() => _live2DController.ResetPartsAll();

    /// <param name="finish">when the voice has ended</param>
    public void StartLipSyncY(Action? finish = null) => (_isSpeaking, _finishLipSync) = (true, finish);
    /// <summary>
    /// Forgets the finish action without calling it, so whoever waits for it hears nothing after a
    /// change of model or Live2dHide.
    /// </summary>
    public void StopLipSyncY() => (_isSpeaking, _finishLipSync) = (false, null);

    protected override void OnLateUpdate()
    {
        if (!_isSpeaking) return;
        if (SoundManager.GetPlayingVoiceStatus() != PlaybackStatus.Removed)
        {
            // Without a model only the lips are skipped; the wait for the end of the voice goes
            // on, so finish is still called.
            if (_live2DController.HasModel) _live2DController.SetLipSyncY(SoundManager.GetMorphInfo().Height);
            return;
        }
        // Taken out before StopLipSyncY clears it, and called only afterwards, so that finish may
        // itself start the lip sync of the next line without having it wiped out.
        var finish = _finishLipSync;
        StopLipSyncY();
        finish?.Invoke();
    }
}
