/*
 * Keeps the headers that tell the server which installation, user and data revisions a request
 * comes from. SetIdentityHeaders rebuilds the whole set, and the Update methods refresh single
 * headers from the local save. A changed value must therefore be saved before its Update method is
 * called.
 */
using System.Runtime.InteropServices;

namespace Pelso.SystemManager;

public sealed partial class HttpRequestManager
{
    const string EmptyId = "00000000-0000-0000-0000-000000000000";

    /// <summary>The installation's own id, made at the first start.</summary>
    public static string GetUUID()
    {
        if (LocalSaveManager.GetString(PelsoLocalSaveKey.UUID, "") is { Length: > 0 } known) return known;
        var made = Guid.NewGuid().ToString();
        // Saved at once, so that the next start finds this id instead of making another.
        LocalSaveManager.SetString(PelsoLocalSaveKey.UUID, made);
        LocalSaveManager.Save();
        return made;
    }

    /// <summary>For the next requests; not stored.</summary>
    public static void SetUUID(string uuid) => Manager._basicHeaders["X-Uuid"] = uuid;

    public static void UpdateUUID() => SetUUID(GetUUID());
    public static void UpdateUserIdHeader() => Manager._basicHeaders["X-User-Id"] = LocalSaveManager.GetInt(PelsoLocalSaveKey.UserId, 0).ToString();

    public static void UpdateRevisionHeaders()
    {
        var headers = Manager._basicHeaders;
        headers["X-Revision-Low"] = Revision(PelsoLocalSaveKey.RevisionLow);
        headers["X-Revision-Basic"] = Revision(PelsoLocalSaveKey.RevisionBasic);
        headers["X-Revision-Event"] = Revision(PelsoLocalSaveKey.RevisionEvent);
        headers["X-Revision-Manifest"] = Revision(PelsoLocalSaveKey.RevisionManifest);

        // Counts as revision 1 as long as nothing has been saved under the key.
        static string Revision(string key) => LocalSaveManager.GetInt(key, 1).ToString();
    }

    public static void SwitchAPIToJDG() => BaseURL = PelsoAPIBaseURL.JDG;

    /// <summary>
    /// Null and empty both fall back to EmptyId, so the header always has a value.
    /// </summary>
    public static string GetAdId() => AdjustManager.GetAdId() is { Length: > 0 } id ? id : EmptyId;

    void SetIdentityHeaders()
    {
        // Also drops an id set through SetUUID; X-Uuid below returns to the stored one.
        _basicHeaders.Clear();
        _basicHeaders["Accept-Encoding"] = "br";
        _basicHeaders["X-App-Version"] = typeof(HttpRequestManager).Assembly.GetName().Version!.ToString(3);
        // Writes through Manager, not through this instance, so Manager must already refer to it.
        UpdateRevisionHeaders();
        _basicHeaders["X-Platform-Id"] = "2";
        _basicHeaders["X-Platform-Version"] = "1";
        _basicHeaders["X-Platform-User-Id"] = GetUUID();
        _basicHeaders["X-Model"] = RuntimeInformation.RuntimeIdentifier;
        _basicHeaders["X-Uuid"] = GetUUID();
        _basicHeaders["X-Ad-Id"] = GetAdId();
        UpdateUserIdHeader();
    }
}
