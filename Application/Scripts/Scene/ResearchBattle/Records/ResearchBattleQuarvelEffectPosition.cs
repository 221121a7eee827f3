using System.Numerics;
using Pelso.ServerData;

namespace Pelso.Scene.ResearchBattle;

/// <summary>Where the eyes light up, from the middle of the head, and in which colour.</summary>
public sealed class ResearchBattleQuarvelEffectPosition(DQuarvelEyeGlow row)
{
    public Vector2 EyePositionL => new(row.CharaEyeGlow_L_X, row.CharaEyeGlow_L_Y);
    public Vector2 EyePositionR => new(row.CharaEyeGlow_R_X, row.CharaEyeGlow_R_Y);
    public Vector2 EyeGlowPositionL => new(row.CharaEyeGlow2_L_X, row.CharaEyeGlow2_L_Y);
    public Vector2 EyeGlowPositionR => new(row.CharaEyeGlow2_R_X, row.CharaEyeGlow2_R_Y);

    /// <summary>All but invisible, until the timeline raises it.</summary>
    public SKColor GlowColor => new((byte)row.EyeLineRColor, (byte)row.EyeLineGColor, (byte)row.EyeLineBColor, 1);
}
