using MemoryPack;

namespace Pelso.ServerData;

/// <summary>How the writers of chats label their speakers. The phone itself does not read it.</summary>
[MemoryPackable]
public sealed partial record TorixPhoneSettingData(List<TorixPhoneCharaSetting> CharaSettingData);

[MemoryPackable]
public sealed partial record TorixPhoneCharaSetting(string Label, string CharaName, string ColorCode);
