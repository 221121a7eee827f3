/*
 * A badge model for this menu that adds nothing to Home's.
 */
namespace Pelso.Scene.StorageMenu;

public sealed class StorageMenuModelBadge : Home.BadgeModel;
