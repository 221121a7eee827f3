namespace Pelso.Scene.Torix.TorixTop;

/// <summary>What the guide plays now; each line overwrites the last.</summary>
public sealed class TorixTopLive2DParameter
{
    public string MotionId { get; set; } = "";
    public string FaceId { get; set; } = "";
    public string Text { get; set; } = "";
    public string CueName { get; set; } = "";
    /// <summary>Only the main speaker is heard.</summary>
    public bool IsMain { get; set; } = true;
    public Action? ActionVoiceEndCallback { get; set; }

    public void SetMotion(TorixTopParameter line, Action? voiceEnd) =>
        (MotionId, FaceId, Text, CueName, ActionVoiceEndCallback) = (line.MotionId, line.FaceId, line.Text, line.CueName, voiceEnd);
}
