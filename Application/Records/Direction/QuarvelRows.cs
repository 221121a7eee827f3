using MemoryPack;

namespace Pelso.ServerData;

[MemoryPackable]
public sealed partial record DQuarvel(
    long DQuarvelId, long CardId, long EdEpType, long CharaId, long Live2dVariationId, long ExpansionId, string Parts_On_Id1,
    string Parts_On_Id2, string Parts_On_Id3, string Parts_Off_Id1, string Parts_Off_Id2, string Parts_Off_Id3, bool EyeGlow_R,
    bool EyeGlow_L, int ShadowVariationId, long EmotionColorCode, string OpeningLinesVoiceId, int OpeningLinesText, string QuarvelVoiceId,
    string Animation);

[MemoryPackable]
public sealed partial record DQuarvelColor(long DQuarvelColorId, long CharaId, string BorderColor, string CharaColor);

[MemoryPackable]
public sealed partial record DQuarvelEyeGlow(
    long DQuarvelEyeGlowId, long CharaId, long CostumeId, string Animation, float CharaEyeGlow_L_X, float CharaEyeGlow_L_Y,
    float CharaEyeGlow2_L_X, float CharaEyeGlow2_L_Y, float CharaEyeGlow_R_X, float CharaEyeGlow_R_Y, float CharaEyeGlow2_R_X,
    float CharaEyeGlow2_R_Y, string CharaEyeGlow_LR_Img, string CharaEyeGlow2_LR_Img, int EyeLineRColor, int EyeLineGColor,
    int EyeLineBColor);
