using System.Security.Cryptography;

namespace Pelso.Server;

/// <summary>The account service that stands in for an outside one: a page signs in, and its code is worth an account for a short while, once.</summary>
public sealed class SignIns(TimeProvider clock)
{
    static readonly TimeSpan Lifetime = TimeSpan.FromMinutes(5);

    readonly Dictionary<string, (string Account, DateTimeOffset Until)> _codes = [];

    public string Issue(string account)
    {
        var code = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));
        lock (_codes) _codes[code] = (account, clock.GetUtcNow() + Lifetime);
        return code;
    }

    public string Redeem(string? code)
    {
        lock (_codes)
        {
            if (code != null && _codes.Remove(code, out var known) && known.Until > clock.GetUtcNow()) return known.Account;
        }
        throw Refusal.Unreadable("the sign-in has expired");
    }
}
