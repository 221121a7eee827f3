using MemoryPack;

namespace Pelso.ServerData;

[MemoryPackable]
public sealed partial record DGashaBg(long GashaBgId, long GashaId, long PlayNo, string GashaBgIma, int Type);

[MemoryPackable]
public sealed partial record DGashaMessage(long GashaMessageId, long CharaId, long Text);

[MemoryPackable]
public sealed partial record DGashaVoice(long VoiceID, long CardId, long TextID, string CueName);
