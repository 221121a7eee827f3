namespace Api.App.Classes.Transfer;

[MemoryPackable]
public partial class ConfirmRequest : IClassesRequest
{
    public string? AuthCode { get; set; }
}

[MemoryPackable]
public partial class ConfirmResponse : AnClassesResponse
{
    public long OpenId { get; set; }
    public string? UserName { get; set; }
}

[MemoryPackable]
public partial class ExecuteRequest : IClassesRequest;

[MemoryPackable]
public partial class ExecuteResponse : AnClassesResponse;

[MemoryPackable]
public partial class DebugExecuteRequest : IClassesRequest
{
    public long OpenId { get; set; }
}

[MemoryPackable]
public partial class DebugExecuteResponse : AnClassesResponse;
