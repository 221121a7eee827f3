namespace Api.AppSystem.Classes;

[MemoryPackable]
public partial class ResponseError : IClassesResponse
{
    public int StatusCode { get; set; }
    public int ErrorCode { get; set; }
    public string? Reason { get; set; }
    public Dictionary<string, string?>? AdditionalInfo { get; set; }
}
