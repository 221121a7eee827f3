/*
 * Carries the address and both codes of a failed call, so that the error dialog and the log can
 * tell failures apart.
 */
namespace Pelso.Definitions;

/// <summary>An API call that failed in a way its caller does not expect.</summary>
public sealed class PelsoHttpRequestException : Exception
{
    const string Begin = "Pelso http request exception has occurred.\nAPIURL:";

    /// <summary>
    /// Pads the codes: 430 and 2 read 430-02, and 500 and 0 read 500-00.
    /// </summary>
    public PelsoHttpRequestException(string apiURL, int statusCode, int errorCode)
        : this(apiURL, statusCode, errorCode, $"{Begin}{apiURL}\nFullStatusCode:{statusCode:000}-{errorCode:00}") { }

    /// <summary>
    /// Uses the message as given, so the codes are found only in the properties.
    /// </summary>
    public PelsoHttpRequestException(string apiURL, int statusCode, int errorCode, string message)
        : base(message) => (APIURL, StatusCode, ErrorCode) = (apiURL, statusCode, errorCode);

    /// <summary>
    /// Doesn't pad: 400 and 0 read 400-0. The cause stays available as InnerException.
    /// </summary>
    public PelsoHttpRequestException(string apiURL, int statusCode, int errorCode, Exception innerException)
        : base($"{Begin}{apiURL}\nFullStatusCode:{statusCode}-{errorCode}\nInnerException:{innerException.Message}", innerException) =>
        (APIURL, StatusCode, ErrorCode) = (apiURL, statusCode, errorCode);

    public string APIURL { get; }
    public int StatusCode { get; }
    public int ErrorCode { get; }
}
