namespace Pelso.Utility;

/// <summary>The texts of one table, as in <c>StringCategory.UIHome.Text("Btn_Gasha")</c>.</summary>
public static class StringLookup
{
    public static string Text(this StringCategory category, string key) => StringManager.GetString(category, key);

    /// <summary>With its places filled.</summary>
    public static string Text(this StringCategory category, string key, params ReadOnlySpan<object?> values) => string.Format(category.Text(key), values);

    /// <summary>By the number of the entry.</summary>
    public static string Text(this StringCategory category, int entry) => StringManager.GetString((int)category << 16 | entry);
}
