/*
 * Reads a message or answers a question by sending a single id, and gets back a list of rows of
 * the matching kind, not just one object.
 */
namespace Api.App.Classes.Lime;

[MemoryPackable]
public partial class ReadRequest : IClassesRequest
{
    public long LimeMessageId { get; set; }
}

[MemoryPackable]
public partial class ReadResponse : AnClassesResponse
{
    public List<ULimeMessage>? ULimeMessage { get; set; }
}

[MemoryPackable]
public partial class AnswerRequest : IClassesRequest
{
    public long LimeAnswerId { get; set; }
}

[MemoryPackable]
public partial class AnswerResponse : AnClassesResponse
{
    public List<ULimeQuestion>? ULimeQuestion { get; set; }
}
