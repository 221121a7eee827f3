/*
 * Answers a parameterless check with UHonor rows, where a null list stays distinct from an empty
 * one.
 */
namespace Api.App.Classes.Honor;

[MemoryPackable]
public partial class CheckRequest : IClassesRequest;

[MemoryPackable]
public partial class CheckResponse : AnClassesResponse
{
    public List<UHonor>? UHonor { get; set; }
}
