/*
 * Polls the checkout's string tables and puts their rows into StringManager.Edited, while
 * LooseTemplates.Folder points to the same checkout. Follow runs until it is cancelled and then
 * takes both back. ReadTexts handles one table.
 */
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;
using Pelso.Engine.Assets;

namespace Pelso.Startup;

/// <summary>A development run: templates and texts come from the checkout, so a change shows at the next opening of its screen.</summary>
static class LiveFiles
{
    const double SecondsBetweenLooks = .25;

    public static async Task Follow(string checkout, CancellationToken cancellationToken)
    {
        var written = new Dictionary<StringCategory, DateTime>();
        var texts = StringManager.Edited = new();
        LooseTemplates.Folder = checkout;
        try
        {
            while (true)
            {
                foreach (var category in Enum.GetValues<StringCategory>())
                {
                    var file = new FileInfo(Path.Combine(checkout, PelsoPathGetter.GetStringTablePath(category)));
                    // A category not yet read has the default DateTime here, which differs from a
                    // real file's time, so the first round reads each table that exists.
                    if (!file.Exists || written.GetValueOrDefault(category) == file.LastWriteTimeUtc) continue;
                    // Noted before reading, so a broken table is reported once and tried again
                    // only after its next change.
                    written[category] = file.LastWriteTimeUtc;
                    ReadTexts(category, file.FullName, texts);
                }
                await Frames.Delay(SecondsBetweenLooks, cancellationToken, unscaled: true);
            }
        }
        finally
        {
            LooseTemplates.Folder = null;
            StringManager.Edited = null;
        }
    }

    static void ReadTexts(StringCategory category, string file, StringTableHolder texts)
    {
        try
        {
            foreach (var row in TextTable.Load(file).Rows)
            {
                var id = row.Int("id", empty: -1);
                // A row without a key gets one from category and id: id 12 in UITitle becomes
                // "UITitle12". An empty id counts as -1.
                texts.Set((int)category, new(row["key"] is { Length: > 0 } key ? key : $"{category}{id}", id, row["text"]));
            }
        }
        catch (Exception fault) when (fault is TextFileException or IOException)
        {
            // Logged and not thrown, so one bad table does not end the loop.
            Log.Error(fault.Message);
        }
    }
}
