using System.Net;

namespace Pelso.Playtest;

/// <summary>Lies between the game and its server, and can lead any request to a place where nobody listens.</summary>
public sealed class Line : IWebProxy
{
    public List<string> Asked { get; } = [];

    /// <summary>By the path of the request.</summary>
    public Func<string, bool> IsCut { get; set; } = static _ => false;

    public ICredentials? Credentials { get; set; }

    /// <param name="passing">how many such requests get through before</param>
    public void CutOnce(string path, int passing = 0) => IsCut = asked => asked == path && passing-- == 0;

    public Uri GetProxy(Uri destination) => new("http://127.0.0.1:1");

    public bool IsBypassed(Uri host)
    {
        lock (Asked)
        {
            Asked.Add(host.AbsolutePath);
            return !IsCut(host.AbsolutePath);
        }
    }
}
