namespace Api.App.Classes.Lime;

public static class LimeApi
{
    public static readonly ApiEndpoint<ReadRequest, ReadResponse> Read = new("/api/lime/read");
    public static readonly ApiEndpoint<AnswerRequest, AnswerResponse> Answer = new("/api/lime/answer");
}
