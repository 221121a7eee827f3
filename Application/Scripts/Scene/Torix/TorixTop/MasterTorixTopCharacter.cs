namespace Pelso.Scene.Torix.TorixTop;

/// <summary>One thing that the guide may say.</summary>
public sealed record MasterTorixTopCharacter(string VoiceId, string Serif, string FaceId, string MotionId)
{
    public static List<MasterTorixTopCharacter> GetMasterTorixTopCharacters() =>
        [.. ServerDataManager.GetDTorixTop().Select(static row => new MasterTorixTopCharacter(row.VoiceId, StringManager.GetString(int.Parse(row.Text)),
            row.FaceId, row.MotionId))];
}
