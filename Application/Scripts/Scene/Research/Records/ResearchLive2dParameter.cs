/*
 * Carries the pose, line and voice cue of one character between those that set them and those that
 * show them. The setters only store values; the line appears when PlayActionSerif hands it to the
 * action from SetSerifAction.
 */
namespace Pelso.Scene.Research;

/// <summary>How one character of the run is shown: pose, line and voice. Everything that shows the character shares it.</summary>
public sealed class ResearchLive2dParameter(CardModel cardModel, bool isMain)
{
    Action<string, string, bool>? actionSerifPlay;

    public string Live2DPath => cardModel.GetLive2DLoadPath();
    public CChara CharaType => cardModel.CharaModel.Chara;
    public string CharaName => cardModel.CharaModel.CharaName;
    public bool IsMain => isMain;
    public string Motion { get; private set; } = "";
    public string Face { get; private set; } = "";
    public string Text { get; set; } = "";
    public string CueName { get; set; } = "";
    public Action? ActionVoiceEndCallback { get; private set; }

    /// <param name="action">shows name and line, for the main character or for a supporter</param>
    public void SetSerifAction(Action<string, string, bool> action) => actionSerifPlay = action;

    /// <summary>
    /// An empty line is not shown, and without an action the call does nothing.
    /// </summary>
    public void PlayActionSerif()
    {
        if (Text.Length > 0) actionSerifPlay?.Invoke(CharaName, Text, IsMain);
    }

    public void SetDefault() => SetParameter("", "", "");
    /// <summary>
    /// Clears the line as well, so a caller that wants one must set Text afterwards, as SetMotion
    /// does. The voice callback stays until the next SetMotion.
    /// </summary>
    public void SetParameter(string motion, string face, string cueName) => (Motion, Face, CueName, Text) = (motion, face, cueName, "");

    /// <summary>
    /// The id must lead to a performance of this character. A null callback replaces the earlier
    /// one.
    /// </summary>
    public void SetMotion(long performanceId, Action? voiceEnd)
    {
        var performance = cardModel.CharaModel.GetResearchCommandPerformance(performanceId)!;
        SetParameter(performance.Motion, performance.Face, performance.CueName);
        (Text, ActionVoiceEndCallback) = (StringManager.GetString(performance.TextId), voiceEnd);
    }

    /// <summary>
    /// Ignored for a supporter; line and cue are kept.
    /// </summary>
    public void SetPlaceMotion(string motion, string face)
    {
        if (IsMain) (Motion, Face) = (motion, face);
    }

    /// <summary>
    /// The counterpart for supporters, ignored for the main character. It sets the cue too but
    /// keeps the line.
    /// </summary>
    public void SetPlaceSupportMotion(string motion, string face, string cueName)
    {
        if (!IsMain) (Motion, Face, CueName) = (motion, face, cueName);
    }
}
