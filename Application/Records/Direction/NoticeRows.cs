using MemoryPack;

namespace Pelso.ServerData;

[MemoryPackable]
public sealed partial record DAnnouncementCarousel(long DAnnouncementCarouselId, long AnnouncementDirectionId, int CarouselTextId);

[MemoryPackable]
public sealed partial record DAnnouncementMultiCarousel(
    long DAnnouncementMultiCarouselId, long AannouncementMultiDirectionId, int Page, int CarouselTextId);

[MemoryPackable]
public sealed partial record DEventBattleSelectBg(long EventBattleSelectBgId, long EventDirectionId, string BackgroundPath);

[MemoryPackable]
public sealed partial record DEventTopBgm(int EventTopBgmID, int EventDirectionId, string Cue_Name);

[MemoryPackable]
public sealed partial record DAlbumId(int Id, int AlbumType, string ThumbnailPath, string ResourcePath);

[MemoryPackable]
public sealed partial record DHelpCarouselGroup(long DHelpCarouselGroupId, long GroupId);

[MemoryPackable]
public sealed partial record DHelpCarouselContent(
    long DHelpCarouselContentId, long GroupId, long Page, string CarouselImg, int TextStringId);
