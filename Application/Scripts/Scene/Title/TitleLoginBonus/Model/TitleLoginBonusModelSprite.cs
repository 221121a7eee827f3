/*
 * Requests the usual background and looks it up again by the same path whenever it is read.
 */
namespace Pelso.Scene.Title.TitleLoginBonus;

public sealed class TitleLoginBonusModelSprite : ResourceModel
{
    const string NormalLoginBonusBG = "Application/Resource/BG/Bg02/Bg02_0002_01_01_02.png";

    public TitleLoginBonusModelSprite() => Resources.Add<Sprite>(NormalLoginBonusBG);

    public Sprite? NormalBg => Resources.Get<Sprite>(NormalLoginBonusBG);
}
