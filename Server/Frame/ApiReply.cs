using Api.AppSystem.Classes;
using Api.Serialization;

namespace Pelso.Server.Frame;

/// <param name="Status">for the header; 200 means that the body is the endpoint's record</param>
public sealed record ApiReply(int Status, byte[] Body)
{
    public static ApiReply Of(Refusal refusal) => new(refusal.StatusCode, RecordSerializer.SerializeAnswer(new ResponseError
    {
        StatusCode = refusal.StatusCode, ErrorCode = refusal.ErrorCode, Reason = refusal.Message, AdditionalInfo = [],
    }));
}
