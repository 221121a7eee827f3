/*
 * Turns the server's rows into lines for the guide. Text holds a string's number, and anything but
 * a number throws.
 */
namespace Pelso.Scene.Torix.TorixTop;

public sealed class TorixTopModelChrSerif : ModelBase
{
    public List<MasterTorixTopCharacter> GetMasterTorixTopCharacters() =>
    [
        .. from row in ServerDataManager.GetDTorixTop()
           select new MasterTorixTopCharacter(row.DTorixTopId, row.VoiceId, StringManager.GetString(int.Parse(row.Text)), row.FaceId, row.MotionId),
    ];
}
