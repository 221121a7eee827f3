/*
 * Loads the character and costume that a mission row names and speaks its motion, face and cue; a
 * null row makes both calls do nothing.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Mission.MissionList;

/// <summary>Without a row nobody is shown.</summary>
public sealed class MissionListCharaView : SpeakerView
{
    public Task Load(DMissionChara? row, CancellationToken token) => row == null ? Task.CompletedTask : Load((int)row.CharaId, (int)row.CostumeId, token);

    public void Live2DAnim(DMissionChara? row)
    {
        if (row != null) Speak(row.Motion, row.Face, row.CueName);
    }
}
