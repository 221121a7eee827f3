/*
 * Sets up four tables of pictures in its constructor, all on the same Resources, and hands out
 * single pictures by id. The profile view takes icons from it when it builds its strip, and the
 * rest whenever a hero is shown.
 */
namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>Every picture that the profiles show, so that leafing through them never waits.</summary>
public sealed class DeranessProfileModel : ResourceModel
{
    readonly SpriteTable _profileBgSprites, _classLogoSprites, _charaIconSprites, _torixIconSprite;

    public DeranessProfileModel()
    {
        // Keyed by hero, with the file name taken from the profile row.
        _profileBgSprites = new(Resources, ServerDataManager.GetAllDDearnessProfileList()
            .Select(static row => (row.CharaId, $"{PelsoPathGetter.BgBasePath}DearnessBg02/{row.ProfileImg}.png")));
        _classLogoSprites = SpriteTable.OfTeams(Resources, static team => team.GetLogoClass01Path());
        _charaIconSprites = SpriteTable.OfHeroes(Resources, static hero => hero.GetIconChrPath());
        _torixIconSprite = SpriteTable.OfHeroes(Resources, static hero => hero.GetIconTorixPath());
    }

    /// <summary>
    /// Like the other getters it may return null, which callers must accept.
    /// </summary>
    public Sprite? GetProfileBg(long charaId) => _profileBgSprites[charaId];
    public Sprite? GetClassLogo(long classId) => _classLogoSprites[classId];
    public Sprite? GetCharaIcon(long charaId) => _charaIconSprites[charaId];
    public Sprite? GetTorixIcon(long charaId) => _torixIconSprite[charaId];
}
