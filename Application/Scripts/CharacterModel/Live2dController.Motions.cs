/*
 * Chooses and plays the clips of the bound character and sets its eyes, mouth, gaze and parts. The
 * Load methods look a clip up in the model's table and keep it in a field; the Play methods then
 * start its begin or end clip on the layer it belongs to, so a Load has to come before its Play.
 * Playing goes through Acting and does nothing without a character, while most direct settings go
 * through Parameters, which throws. The static methods reach models that have no controller at
 * hand.
 */
using System.Numerics;
using Pelso.Engine.Rigs;

namespace Pelso.Live2D;

public sealed partial class Live2dController
{
    [Field] bool _isTalking;

    Live2dClips? _motion, _face, _quarvin;

    /// <summary>Among others and beside a list a character stands closer and quieter than alone, and comes back to that from every motion.</summary>
    public bool IsTalking { get => _isTalking; set => _isTalking = value; }

    /// <summary>
    /// Stays true after the begin clip has run out, until an end motion is asked for. It turns true
    /// even if no motion has been chosen.
    /// </summary>
    public bool IsBeginAnim { get; private set; }
    /// <summary>
    /// False too when there is no character or nothing plays. It doesn't tell a begin clip from an
    /// end clip; IsBeginAnim does.
    /// </summary>
    public bool IsMotionAnimEnd => Acting?.Playing(ModelLayer.Body) is { Progress: >= 1 };
    public bool IsFaceAnimEnd => Acting?.Playing(ModelLayer.Face) is { Progress: >= 1 };

    /// <summary>None before a character is bound, and once it has gone with its scene.</summary>
    Live2dParameterData? Acting => HasModel ? Live2dParameterData.Of(Model!.Object) : null;

    Live2dParameterData Parameters => Acting ?? throw new InvalidOperationException($"{Object.Path} shows no character yet");

    /// <summary>
    /// Read when a motion is loaded, not when it is played, so a change of IsTalking shows only
    /// after the next LoadMotionAnim.
    /// </summary>
    ClipKind Stance => IsTalking ? ClipKind.talk : ClipKind.body;

    public void LoadAnim(int motionId, int faceId)
    {
        LoadMotionAnim(motionId);
        LoadFaceAnim(faceId);
    }

    public void LoadAnim(string motionName, string faceName)
    {
        LoadMotionAnim(motionName);
        LoadFaceAnim(faceName);
    }

    /// <summary>
    /// An unknown number gives the clip with number 1 of the same kind and a warning. The result is
    /// null only without a model, without a table, or if that clip is missing as well.
    /// </summary>
    public void LoadMotionAnim(int id) => _motion = Model?.Clips?.Find(Stance, id);
    /// <summary>
    /// "m_c007_forward" finds the clip with number 7 even if its own name is different; for faces
    /// "e_007" does the same.
    /// </summary>
    public void LoadMotionAnim(string name) => _motion = Model?.Clips?.Find(Stance, name);
    public void LoadFaceAnim(int id) => _face = Model?.Clips?.Find(ClipKind.face, id);
    public void LoadFaceAnim(string name) => _face = Model?.Clips?.Find(ClipKind.face, name);
    public void LoadQuarvinAnim(int id) => _quarvin = Model?.Clips?.Find(ClipKind.quarvin, id);
    public void LoadQuarvinAnim(string name) => _quarvin = Model?.Clips?.Find(ClipKind.quarvin, name);

    /// <param name="startTime">share of the motion that is passed over, 0 to 1</param>
    public void PlayBeginAnim(float startTime)
    {
        PlayBeginMotionAnim(startTime);
        PlayFaceAnim(startTime);
    }

    public void PlayBeginMotionAnim(float startTime)
    {
        if (Acting is not { } acting) return;
        IsBeginAnim = true;
        // Only motion 1, the pose in which the model rests, is played round and round; others run
        // once and reach the progress that IsMotionAnimEnd looks for.
        if (_motion != null) acting.Play(ModelLayer.Body, _motion.Begin, startTime, Live2dAsset.IsUsual(_motion));
    }

    public void PlayFaceAnim(float startTime)
    {
        if (_face != null) Acting?.Play(ModelLayer.Face, _face.Begin, startTime);
    }

    /// <param name="checkDoublePlay">leaves a character alone that is on its way back already</param>
    public void PlayEndAnim(bool checkDoublePlay, float startTime)
    {
        if (Acting is not { } acting || _motion == null) return;
        // Starting the end clip again would throw the body back to startTime in the middle of its
        // way, so only the flag is cleared.
        if (checkDoublePlay && acting.Playing(ModelLayer.Body)?.Clip.Name == _motion.End)
        {
            IsBeginAnim = false;
            return;
        }
        PlayEndMotionAnim(startTime);
        // This plays the begin clip of the chosen face, not its end, so the face to return to must
        // be loaded beforehand.
        PlayFaceAnim(startTime);
    }

    public void PlayEndMotionAnim(float startTime)
    {
        if (Acting is not { } acting || _motion == null) return;
        IsBeginAnim = false;
        acting.Play(ModelLayer.Body, _motion.End, startTime);
    }

    public void PlayBeginQuarvinAnim()
    {
        if (_quarvin != null) Acting?.Play(ModelLayer.Quarvin, _quarvin.Begin, 0);
    }

    public void PlayEndQuarvinAnim()
    {
        if (_quarvin != null) Acting?.Play(ModelLayer.Quarvin, _quarvin.End, 0);
    }

    public void QuarvinAnimatorSetUp() => Parameters.Switch(ModelLayer.Quarvin, true);
    public void QuarvinAnimatorRelease() => Parameters.Switch(ModelLayer.Quarvin, false);
    public void ChaosFaceAnimatorSetUp() => Parameters.Switch(ModelLayer.ChaosFace, true);
    public void ChaosFaceAnimatorRelease() => Parameters.Switch(ModelLayer.ChaosFace, false);

    /// <param name="stateName">"Empty" gives the face back</param>
    public void ChaosFaceAnim(string stateName, float startTime)
    {
        // The name must be in the table, "Empty" included; an unknown one brings chaos clip 1
        // instead. A name such as "cry_Loop" is repeated, one without that ending runs once.
        if (Model?.Clips?.Find(ClipKind.chaos, stateName) is { } state)
            Acting?.Play(ModelLayer.ChaosFace, state.Begin, startTime, FilmedModel.Loops(state.Name));
    }

    public RigPlay? GetAnimatorStateInfo(int layer) => Parameters.Playing((ModelLayer)layer);
    public float GetBeginMotionTime() => Parameters.Playing(ModelLayer.Body)?.Progress ?? 0;

    public void Live2DWait() => (Parameters.Sways, Parameters.Speed) = (false, 0);
    /// <summary>
    /// Sets fixed values rather than the earlier ones, so swaying that was off before Live2DWait is
    /// on afterwards.
    /// </summary>
    public void Live2DResume() => (Parameters.Sways, Parameters.Speed) = (true, 1);

    public void SetAutoBlinkEnable(bool enable) => Parameters.Blinks = enable;
    public void SetEyeOpenValue(float value) => SetEyeOpenValue(value, value);
    public void SetEyeOpenValue(float left, float right) => Parameters.Lids = new(left, right);

    public void SetLipSyncValue(float x, float y) => (Parameters.MouthX, Parameters.MouthY) = (x, y);
    public void SetLipSyncX(float x) => Parameters.MouthX = x;
    public void SetLipSyncY(float y) => Parameters.MouthY = y;
    public void SetLookAt(float x, float y) => Parameters.Gaze = new(x, y);
    public void Heed(float aside) => Parameters.Heed = aside;
    public void HideSigns() => Parameters.HideSigns();

    public bool IsWinkFaceId(int faceId) => IsWinkFaceId(_charaId, faceId);
    /// <summary>
    /// False as long as the table of faces isn't there.
    /// </summary>
    public static bool IsWinkFaceId(int charaId, int faceId) => _faces?.CheckWinkFaceId(charaId, faceId) ?? false;

    public void Live2DHarmonicCtrlEnable(bool enable) => Parameters.Sways = enable;
    public bool GetLive2DHarmonicCtrlEnable() => Parameters.Sways;

    public Transform GetEyesCenter() => Parameters.EyesCenter;
    public static Transform GetEyesCenter(SceneObject model) => Live2dParameterData.Of(model).EyesCenter;

    /// <summary>Where a part of the body is now, from the middle of the picture and as a share of its size.</summary>
    public Vector2? Place(string node)
    {
        // FindNode gives a negative number for an unknown node, which ends in null like a missing
        // model, player or rig.
        if (Model?.Figure is not { Player: { } player, Rig: { } rig } figure || rig.FindNode(node) is not (>= 0 and var part)) return null;
        var camera = Stage.GetPosition(Model.PositionId);
        // The rig counts y the other way round, hence the -1. With the camera at (100, 0) and a
        // picture of size 10, a part at (103, 2) gives (0.3, 0.2).
        return (figure.Transform.ToWorld(player.Place(part) * new Vector2(1, -1)) - new Vector2(camera.X, camera.Y)) / PictureSize;
    }

    public Vector3 GetLookEyePos() => Parameters.EyesCenter.LocalPosition;

    /// <param name="fadeTime">in seconds</param>
    public void SetPartsValue(string partsName, float value, float fadeTime) =>
        SetPartsValue(Model, parts => parts.FirstOrDefault(part => part.Name == partsName), value, fadeTime);
    public void SetPartsValue(int index, float value, float fadeTime) => SetPartsValue(Model, parts => parts.ElementAtOrDefault(index), value, fadeTime);

    public static void SetPartsValue(string loadPath, int instanceId, string partsName, float value, float fadeTime) =>
        SetPartsValue(InAnyScene(loadPath, instanceId), parts => parts.FirstOrDefault(part => part.Name == partsName), value, fadeTime);

    public static void SetPartsValue(string loadPath, int instanceId, int index, float value, float fadeTime) =>
        SetPartsValue(InAnyScene(loadPath, instanceId), parts => parts.ElementAtOrDefault(index), value, fadeTime);

    /// <summary>For a model that was made without a controller.</summary>
    public static void QuarvelPartsActive(SceneObject model, string partsName, bool active)
    {
        // An unknown part throws here, whereas SetPartsValue passes over it in silence.
        if (!Live2dParameterData.Of(model).SetPart(partsName, 0, active ? 1 : 0, 0)) throw new ArgumentException($"{model.Path} has no part '{partsName}'");
    }

    public static void AutoControllerDisable(SceneObject model) => Live2dParameterData.Of(model).Sways = false;

    public void ResetPartsAll() => Parameters.ResetParts();

    /// <summary>
    /// If the same path and instance live in several scenes, the first in the list is taken.
    /// </summary>
    static FilmedModel? InAnyScene(string loadPath, int instanceId) =>
        Characters.Models.FirstOrDefault(model => model.Key.Path == PathAdjustment(loadPath) && model.Key.InstanceId == instanceId);

    static void SetPartsValue(FilmedModel? model, Func<IReadOnlyList<(string Name, float Value)>, (string? Name, float Value)> choose, float value,
        float fadeTime)
    {
        if (model == null || _partsTable == null) return;
        // The table goes by the last piece of the path: "hero/m012" looks for "m012". Without a
        // slash LastIndexOf gives -1, so the whole path from 0 is used.
        var (name, usual) = choose(_partsTable.Find(model.Key.Path[(model.Key.Path.LastIndexOf('/') + 1)..]));
        // A name or index that isn't in the table leaves choose with its default, whose name is
        // null, and nothing is set.
        if (name != null) Live2dParameterData.Of(model.Object).SetPart(name, usual, value, fadeTime);
    }
}
