/*
 * Holds small response rows for consent states, term links and card counts; ConsentType is the key
 * that matches a MorvishConsent to its MorvishTerm.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class MorvishConsent
{
    public int ConsentType { get; set; }
    public int ConsentState { get; set; }
}

[MemoryPackable]
public partial class MorvishTerm
{
    public int ConsentType { get; set; }
    public string? URL { get; set; }
}

[MemoryPackable]
public partial class PreVerification
{
    public long CardId { get; set; }
    public long Count { get; set; }
}
