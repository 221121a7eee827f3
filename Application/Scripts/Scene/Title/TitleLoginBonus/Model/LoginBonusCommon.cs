namespace Pelso.Scene.Title.TitleLoginBonus;

public static class LoginBonusCommon
{
    public const string NormalLoginBonusBG = "Application/Resource/BG/Bg02/Bg02_0002_01_01_02.png";

    public static void PlaySeGet() => SoundManager.PlaySe01Common("Sound01_0001_0055");
    public static void PlaySeNext() => SoundManager.PlaySe01Common("Sound01_0001_0054");
    public static void PlaySeComplete() => SoundManager.PlaySe01Common("Sound01_0001_0044");

    /// <summary>It is the first tune of the home screen too, and plays on there.</summary>
    public static void PlayBGM() => SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");
}
