using MemoryPack;

namespace Pelso.ServerData;

[MemoryPackable]
public sealed partial record DDearnessTop(long DearnessTopId, long CharaId, long DearnessLv, long Text, string Motion);

[MemoryPackable]
public sealed partial record DDearnessTopClass(
    long DearnessTopClassId, long ClassId, long DearnessLv, long TalkGroupId, long PlayNo, long CharaId, long Text, string Motion);

[MemoryPackable, AssetName("DDearnessProfileAsset")]
public sealed partial record DDearnessProfile(
    long DearnessProfileID, long CharaId, string ProfileImg, long TorixNameStringId, long CharaProfileStringId, long BirthdayStringId,
    long HobbyStringId, long SpecialSkillStringId, long HeightStringId, long WeightStringId, long AgeStringId, long DeathblowStringId,
    long VoiceActorStringId);

[MemoryPackable]
public sealed partial record DDearnessVoice(
    long VoiceDirectionId, long CharaId, long VoiceText, string CueSheetName, string CueName, string Motion, string Face);

[MemoryPackable]
public sealed partial record DVipVisit(
    long DearnessVisitId, long CharaId, long DearnessLv, long Text, string CueName, string Motion, string Face);

[MemoryPackable]
public sealed partial record DVipTouch(
    long DearnessTouchId, long CharaId, long DearnessLv, long PlayNo, long Text, string CueName, string Motion, string Face);

[MemoryPackable]
public sealed partial record DVipPresent(
    long DearnessPresentId, long CharaId, long DearnessItemId, long Text, string CueName, string Motion, string Face);

/// <summary>LvUpID 1 is a rise of the character's level, 2 of the class's.</summary>
[MemoryPackable]
public sealed partial record DVipLvup(
    long DearnessLvupId, long CharaId, long LvUpID, long Text, string CueName, string Motion, string Face);

[MemoryPackable]
public sealed partial record DVipReward(long DearnessRewardId, long CharaId, long Text, string CueName, string Motion, string Face);
