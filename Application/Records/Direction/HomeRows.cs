using MemoryPack;

namespace Pelso.ServerData;

[MemoryPackable]
public sealed partial record DHomePeformance(
    long DHomePeformanceId, long CharaId, int SituationId, long CardId, long CostumeId, int DearnessStep, string Voice, string Text,
    string Motion, string Face, string StartDate, string EndDate, long Priority);

[MemoryPackable]
public sealed partial record DLoginChara(long DLoginCharaId, long CharaId, int TextGroupId, string Text, string CueName, string Motion);

[MemoryPackable]
public sealed partial record DLoginBirthdayChara(long DLoginCharaId, long CharaId, int Text, string CueName, string Motion, string Face);

[MemoryPackable]
public sealed partial record DMissionCharaGroup(long DMissionCharaGroupId, long DisplayGroupId, string StartDate, string EndDate);

[MemoryPackable]
public sealed partial record DMissionChara(
    long DMissionCharaId, long MissionCharaGroupId, int SituationId, long CharaId, string CueName, string Motion, string Face,
    long CostumeId);

[MemoryPackable]
public sealed partial record DBeginnersMission(long DMissionCharaId, int Conditions, string VoiceId, string FaceId, string MotionId);

[MemoryPackable]
public sealed partial record DExchange(int DExchangeId, int Conditions, string VoiceId, string Text, string FaceId, string MotionId);
