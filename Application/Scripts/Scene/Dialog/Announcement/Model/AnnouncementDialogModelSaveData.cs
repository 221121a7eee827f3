/*
 * Holds the ids of read announcements in memory and writes the whole list back through
 * ReadAnnouncements after a change.
 */
namespace Pelso.Scene.Dialog.Announcement;

public sealed class AnnouncementDialogModelSaveData : ModelBase
{
    readonly List<long> _readedAnnouncementIdList = ReadAnnouncements.Load();

    public AnnouncementDialogModelSaveData()
    {
        // Ids without an announcement are dropped, so the list cannot grow forever; nothing is
        // written if none went.
        if (_readedAnnouncementIdList.RemoveAll(static id => DomainModelManager.GetAnnouncementModel(id) == null) > 0) Save();
    }

    public bool IsReaded(long id) => _readedAnnouncementIdList.Contains(id);

    public void ReadAnnounce(long id)
    {
        if (IsReaded(id)) return;
        _readedAnnouncementIdList.Add(id);
        Save();
    }

    void Save() => ReadAnnouncements.Save(_readedAnnouncementIdList);
}
