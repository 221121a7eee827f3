using MemoryPack;

namespace Pelso.ServerData;

[MemoryPackable]
public sealed partial record DTorixTop(int DTorixTopId, int Conditions, string VoiceId, string Text, string FaceId, string MotionId);

[MemoryPackable]
public sealed partial record DTorixPhoneStamp(long Id, string StampPath);

[MemoryPackable]
public sealed partial record DLoadingProfile(
    long LoadingProfileId, long CharaId, string ProfileImg, int TorixNameStringId, int CharaProfileStringId, int VoiceStringId,
    string VoiceCueName, int BloodTypeStringId, int HeightStringId, int AgeStringId, int DeathblowStringId, int VoiceActorStringId);

[MemoryPackable]
public sealed partial record DTips(long DTipsId, long CharaId, long IconVariationId, int TitleStringId, int TextStringId);
