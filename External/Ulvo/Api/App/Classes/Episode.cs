/*
 * Holds four update calls for character, research, research area and support episodes. They share
 * one shape, an id with two flags, and each answers with its own kind of episode record.
 */
namespace Api.App.Classes.Episode;

[MemoryPackable]
public partial class UpdateCharaRequest : IClassesRequest
{
    public long CharaEpId { get; set; }
    /// <summary>
    /// Neither flag is nullable, so a call meant to change one still sends a value for the other.
    /// Setting only IsBookmark to true, for example, also sends IsFavorite as false.
    /// </summary>
    public bool IsFavorite { get; set; }
    public bool IsBookmark { get; set; }
}

[MemoryPackable]
public partial class UpdateCharaResponse : AnClassesResponse
{
    public List<UCharaEp>? UCharaEp { get; set; }
}

[MemoryPackable]
public partial class UpdateResearchRequest : IClassesRequest
{
    /// <summary>
    /// The id properties are all long, so the compiler will not catch an id of another episode kind
    /// placed here.
    /// </summary>
    public long ResearchEpId { get; set; }
    public bool IsFavorite { get; set; }
    public bool IsBookmark { get; set; }
}

[MemoryPackable]
public partial class UpdateResearchResponse : AnClassesResponse
{
    public List<UResearchEp>? UResearchEp { get; set; }
}

[MemoryPackable]
public partial class UpdateResearhAreaRequest : IClassesRequest
{
    public long ResearchAreaEpId { get; set; }
    public bool IsFavorite { get; set; }
    public bool IsBookmark { get; set; }
}

[MemoryPackable]
public partial class UpdateResearhAreaResponse : AnClassesResponse
{
    public List<UResearchAreaEp>? UResearchAreaEp { get; set; }
}

[MemoryPackable]
public partial class UpdateSupportRequest : IClassesRequest
{
    public long SupportEpId { get; set; }
    public bool IsFavorite { get; set; }
    public bool IsBookmark { get; set; }
}

[MemoryPackable]
public partial class UpdateSupportResponse : AnClassesResponse
{
    public List<USupportEp>? USupportEp { get; set; }
}
