namespace Pelso.Scene.Title.TitleLoginBonus;

public sealed class TitleLoginBonusLimitedView : TitleLoginBonusCardView
{
    [Field] Text _termText = null!;
    [Field] OskorImage _logoImage = null!;
    [Field] Transform _linkObj01 = null!, _linkObj02 = null!;

    public Text TermText => _termText;
    public OskorImage LogoImage => _logoImage;
    public Transform LinkObj01 => _linkObj01;
    public Transform LinkObj02 => _linkObj02;

    /// <summary>A bonus of one day has few gifts and the whole sheet.</summary>
    public void EnlargeGifts() => _linkObj01.LocalScale = new(1.6f);
}
