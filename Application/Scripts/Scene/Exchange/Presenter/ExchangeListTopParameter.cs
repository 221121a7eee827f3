using Pelso.ServerData;

namespace Pelso.Scene.Exchange;

/// <summary>One line of the guide, with the way in which she says it.</summary>
public sealed class ExchangeListTopParameter(DExchange row)
{
    public string Text { get; } = StringManager.GetString(int.Parse(row.Text));
    public string CueName => row.VoiceId;
    public string MotionId => row.MotionId;
    public string FaceId => row.FaceId;
}
