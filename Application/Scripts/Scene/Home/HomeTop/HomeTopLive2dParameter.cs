/*
 * Bundles the model of the character on show with the motion, face, words and voice cue to be
 * played. SetMotion fills all of these from one performance row, replacing those of the line
 * before.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Home.HomeTop;

/// <summary>Who stands on the home screen, and what they do and say.</summary>
public sealed class HomeTopLive2dParameter(CostumeLive2DModel costumeLive2DModel, bool isMain)
{
    public CostumeLive2DModel CostumeLive2DModel => costumeLive2DModel;
    public CharaModel CharaModel => costumeLive2DModel.CharaModel;
    public int CharaId => (int)CharaModel.CharaId;
    public string CharaName => CharaModel.CharaName;
    public bool IsMain => isMain;

    public string Motion { get; set; } = "";
    public string Face { get; set; } = "";
    public string Text { get; set; } = "";
    public string? CueName { get; set; }
    public Action? ActionVoiceEndCallback { get; set; }

    public void SetMotion(DHomePeformance performance, Action? voiceEndCallback)
    {
        (Motion, Face, CueName, ActionVoiceEndCallback) = (performance.Motion, performance.Face, performance.Voice, voiceEndCallback);
        // The row holds the number of a string, not the words themselves; int.Parse throws if it
        // is no whole number.
        Text = StringManager.GetString(int.Parse(performance.Text));
    }
}
