/*
 * Requests the logo and background of a limited bonus, both named by its variation.
 */
namespace Pelso.Scene.Title.TitleLoginBonus;

public sealed class TitleLoginBonusModelLimitedSprite : ResourceModel
{
    const string Folder = "Application/Resource/LoginBonus/";

    public TitleLoginBonusModelLimitedSprite(long variationId)
    {
        // The id is padded to four digits, so 12 asks for LogoLoginBonus04_0012.png.
        Resources.Add<Sprite>($"{Folder}Logo/LogoLoginBonus04_{variationId:0000}.png", sprite => LoginBonusLogo = sprite);
        Resources.Add<Sprite>($"{Folder}BG/BgLoginBonus04_{variationId:0000}.png", sprite => LoginBonusBg = sprite);
    }

    public Sprite? LoginBonusLogo { get; private set; }
    public Sprite? LoginBonusBg { get; private set; }
}
