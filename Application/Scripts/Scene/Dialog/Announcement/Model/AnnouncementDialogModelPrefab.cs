/*
 * Registers the templates of the announcement row and the banner at construction, and builds views
 * from them under the parent given. Both steps share the path constants, because a view is created
 * by the path it was registered under.
 */
namespace Pelso.Scene.Dialog.Announcement;

public sealed class AnnouncementDialogModelPrefab : ResourceModel
{
    public const string FolderPath = "Application/Resource/UI/Common/Prefab/Dialog/Announcement/";
    const string PanelPrefabPath = FolderPath + "Panel_Announcement.prefab", BannerPrefabPath = FolderPath + "Panel_AnnouncementBanner.prefab";

    public AnnouncementDialogModelPrefab() => Resources.Add<Engine.Templates.Template>([PanelPrefabPath, BannerPrefabPath]);

    public AnnouncementDialogViewPanel CreatePanel(Transform parent) => Resources.Create<AnnouncementDialogViewPanel>(PanelPrefabPath, parent);
    public AnnouncementDialogViewBanner CreateBanner(Transform parent) => Resources.Create<AnnouncementDialogViewBanner>(BannerPrefabPath, parent);
}
