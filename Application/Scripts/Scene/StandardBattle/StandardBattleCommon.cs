namespace Pelso.Scene.StandardBattle;

/// <summary>What the screens before a battle of the list, or of an event, have in common.</summary>
public static class StandardBattleCommon
{
    public static bool IsGuided => !DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.StandardBattle);

    public static void PlayBGM() => SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0017");

    /// <summary>The far picture of a battle's stage, which lies beside the stage's template.</summary>
    public static string BackdropOf(string bgPrefabPath) => bgPrefabPath.Replace("/Prefab/", "/Img/").Replace(".prefab", "_Back.png");
}
