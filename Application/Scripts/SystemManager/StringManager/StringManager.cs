namespace Pelso.SystemManager;

/// <summary>Gives the texts that the player reads. A text that is missing is empty.</summary>
public sealed class StringManager : SystemManagerBase<StringManager>
{
    StringTableHolder _stringTableHolder = new();

    /// <summary>In a development run, the texts as they stand in their files now; they go before the packed ones.</summary>
    internal static StringTableHolder? Edited { get; set; }

    /// <summary>Names each text that was asked for and that no table has.</summary>
    internal static event Action<string>? Missed;

    public async Task Initialize()
    {
        var token = CancellationTokenOnDeleteSystem;
        await ResourceManager.WhenReady(token);
        _stringTableHolder = await StringTableHolder.CreateStringTableHolder(token);
        SetReady(true);
    }

    /// <summary>Reads the texts anew from the downloaded content; until then the old ones answer.</summary>
    public static async Task SwitchToDownloadResource(CancellationToken cancellationToken)
    {
        await WhenReady(cancellationToken);
        Manager.SetReady(false);
        Manager._stringTableHolder = await StringTableHolder.CreateStringTableHolder(cancellationToken);
        Manager.SetReady(true);
    }

    public static string GetString(StringCategory stringCategory, string key) =>
        Edited?.GetString((int)stringCategory, key) ?? Instance?._stringTableHolder.GetString((int)stringCategory, key) ?? Miss($"{stringCategory}.{key}");

    /// <param name="stringId">the table in the upper 16 bits, the entry in the lower</param>
    public static string GetString(int stringId) =>
        Edited?.GetString(stringId >> 16, stringId & 0xFFFF) ?? Instance?._stringTableHolder.GetString(stringId >> 16, stringId & 0xFFFF)
        ?? (stringId <= 0 ? "" : Miss($"{(StringCategory)(stringId >> 16)} {stringId & 0xFFFF}"));

    public static string GetString(long stringId) => GetString(unchecked((int)stringId));

    public static string GetDialogStringYes() => GetDialogString("DialogYes");
    public static string GetDialogStringNo() => GetDialogString("DialogNo");
    public static string GetDialogStringCancel() => GetDialogString("DialogCancel");
    public static string GetDialogStringOk() => GetDialogString("DialogOK");
    public static string GetDialogStringClose() => GetDialogString("Btn_Close");
    public static string GetDialogStringDecision() => GetDialogString("Btn_Decision");

    static string Miss(string text)
    {
        if (IsReady) Missed?.Invoke(text);
        return "";
    }

    static string GetDialogString(string key) => GetString(StringCategory.UICommonDialog, key);
}
