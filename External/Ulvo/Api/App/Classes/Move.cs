/*
 * Offers three parameterless calls that differ only in type and each return an UpdateInfo. The
 * request type alone tells them apart, so merging them would lose which move was asked for.
 */
namespace Api.App.Classes.Move;

[MemoryPackable]
public partial class LimeRequest : IClassesRequest;

[MemoryPackable]
public partial class LimeResponse : AnClassesResponse
{
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class LinkageRequest : IClassesRequest;

[MemoryPackable]
public partial class LinkageResponse : AnClassesResponse
{
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class XRequest : IClassesRequest;

[MemoryPackable]
public partial class XResponse : AnClassesResponse
{
    public UpdateInfo? UpdateInfo { get; set; }
}
