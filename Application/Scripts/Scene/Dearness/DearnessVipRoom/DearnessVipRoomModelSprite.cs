namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>The name plates of all heroes, so that a change of hero finds its plate there.</summary>
public sealed class DearnessVipRoomModelSprite : ResourceModel
{
    readonly SpriteTable _charaNameSprites;

    public DearnessVipRoomModelSprite() => _charaNameSprites = SpriteTable.OfHeroes(Resources, static hero => hero.GetCharaNameDearnessPath());

    public Sprite? GetCharaNameSprite(long charaId) => _charaNameSprites[charaId];
}
