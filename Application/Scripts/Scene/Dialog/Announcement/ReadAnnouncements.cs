using System.Globalization;

namespace Pelso.Scene.Dialog.Announcement;

/// <summary>The announcements that were seen on this device, in the order of their reading.</summary>
public static class ReadAnnouncements
{
    /// <summary>What is no number is passed over.</summary>
    public static List<long> Load() =>
    [
        .. LocalSaveManager.GetString(PelsoLocalSaveKey.ReadAnnouncementList, "")!.Split(',')
            .Select(static piece => long.TryParse(piece, CultureInfo.InvariantCulture, out var id) ? id : (long?)null).OfType<long>(),
    ];

    public static void Save(IEnumerable<long> ids)
    {
        LocalSaveManager.SetString(PelsoLocalSaveKey.ReadAnnouncementList, string.Join(',', ids));
        LocalSaveManager.SaveBeside();
    }
}
