namespace Api.AppSystem.Classes;

/// <summary>A path of the server, as client and server both know it.</summary>
/// <param name="expected">refusals that the caller deals with; any other gets the common dialog</param>
public abstract class ApiEndpoint(string path, (int Status, int Error)[] expected)
{
    /// <summary>Stays the same over the retries of one call, so that the server carries it out once.</summary>
    public const string CallHeader = "X-Call-Id";

    static readonly Lazy<Dictionary<string, ApiEndpoint>> Declared = new(static () => typeof(ApiEndpoint).Assembly.GetTypes()
        .Where(static type => type.Name.EndsWith("Api")).SelectMany(static area => area.GetFields())
        .Select(static field => (ApiEndpoint)field.GetValue(null)!).ToDictionary(static endpoint => endpoint.Path));

    public string Path => path;

    public static ApiEndpoint? Find(string path) => Declared.Value.GetValueOrDefault(path);

    public bool Expects(ResponseError error) => expected.Contains((error.StatusCode, error.ErrorCode));
}

/// <summary>One that is asked with an empty body.</summary>
public sealed class ApiEndpoint<TResponse>(string path, params (int Status, int Error)[] expected) : ApiEndpoint(path, expected)
    where TResponse : AnClassesResponse, IMemoryPackable<TResponse>;

public sealed class ApiEndpoint<TRequest, TResponse>(string path, params (int Status, int Error)[] expected) : ApiEndpoint(path, expected)
    where TRequest : class, IClassesRequest, IMemoryPackable<TRequest>
    where TResponse : AnClassesResponse, IMemoryPackable<TResponse>;
