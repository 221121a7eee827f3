/*
 * Shows the guide's motion and face and starts her voice.
 */
namespace Pelso.Scene.Torix.TorixTop;

public sealed class TorixTopCharacterView : GuideView
{
    /// <summary>Done when she takes taps again.</summary>
    public Task SetLive2D(TorixTopLive2DParameter parameter)
    {
        // The cue is left out here because PlayVoice starts it below, with its callback and for
        // the main speaker alone. The returned task does not cover the voice.
        var line = SetLive2D(parameter.MotionId, parameter.FaceId, cueName: "");
        if (parameter.IsMain && !string.IsNullOrEmpty(parameter.CueName)) PlayVoice(parameter.CueName, parameter.ActionVoiceEndCallback);
        return line;
    }

    public void PlayVoice(string cueName, Action? callback) => PlayVoiceControl("Voice/Voice01_1001_0001", cueName, callback);

    public void PlayVoiceControl(string cueSheet, string cueName, Action? callback) =>
        SoundManager.Play(SoundManager.PlayType.Voice, cueSheet, cueName, callback, null);
}
