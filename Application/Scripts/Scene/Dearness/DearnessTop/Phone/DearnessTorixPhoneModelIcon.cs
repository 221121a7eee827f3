/*
 * Keeps the phone's sprites in tables that are looked up by id. The constructor builds them from
 * the heroes, teams and stamps, and the chat list and chats then ask for a picture without
 * awaiting it.
 */
namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>Every picture that the phone draws from a number, so that no row has to wait for one.</summary>
public sealed class DearnessTorixPhoneModelIcon : ResourceModel
{
    const string StampFolder = "Application/Resource/Sns/StampSns/";

    /// <summary>
    /// Heroes, teams and stamps have their own ids, so a number means something only within its
    /// table. Two of the tables go by hero id.
    /// </summary>
    readonly SpriteTable _charaIconSprites, _classIconSprites, _stampSprites, _iconTorixSprites;

    public DearnessTorixPhoneModelIcon()
    {
        _charaIconSprites = SpriteTable.OfHeroes(Resources, static hero => hero.GetCharaIconTorixPhonePath());
        _classIconSprites = SpriteTable.OfTeams(Resources, static team => team.GetClassIconTorixPhonePath());
        // Pairs each stamp's id with its path below the stamp folder.
        _stampSprites = new(Resources, ServerDataManager.GetAllDTorixPhoneStampList().Select(static stamp => (stamp.Id, StampFolder + stamp.StampPath)));
        _iconTorixSprites = SpriteTable.OfHeroes(Resources, static hero => hero.GetIconTorixPath());
    }

    /// <summary>
    /// The result can be null, here and in the lookups below, so callers must be able to draw
    /// without a picture.
    /// </summary>
    public Sprite? GetCharaIconSprite(long charaId) => _charaIconSprites[charaId];
    public Sprite? GetClassIconSprite(long classId) => _classIconSprites[classId];
    public Sprite? GetStampSprite(long stampId) => _stampSprites[stampId];
    public Sprite? GetTorixIconSprite(long charaId) => _iconTorixSprites[charaId];
}
