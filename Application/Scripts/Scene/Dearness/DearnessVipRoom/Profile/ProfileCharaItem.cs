/*
 * An icon in the profile strip that carries its hero and profile row, so a tap needs no lookup.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

public sealed class ProfileCharaItem : SelectableItem
{
    [Field] OskorImage _charIcon = null!;

    /// <summary>
    /// Null until Init has run, which the view does right after creating the item.
    /// </summary>
    public CharaModel CharaModel { get; private set; } = null!;
    public DDearnessProfile Profile { get; private set; } = null!;

    public void Init(Sprite? icon, CharaModel hero, DDearnessProfile profile) => (_charIcon.Sprite, CharaModel, Profile) = (icon, hero, profile);
}
