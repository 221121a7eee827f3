using Pelso.Scene.Dialog;

namespace Pelso.Scene.StandardBattle;

/// <summary>What the screens before a battle of the list, or of an event, have in common.</summary>
public static class StandardBattleCommon
{
    public static bool IsGuided => !DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.StandardBattle);

    public static void PlayBGM() => SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0017");

    public static void SetRecoveryActions(CancellationToken cancellationToken)
    {
        Action sound = SoundManager.PlaySeTap;
        HeaderManager.SetBpRecoveryAction(sound + (() => RecoveryItemListDialogBp.Open(cancellationToken).Forget("refill")));
        HeaderManager.SetRpRecoveryAction(sound + (() => RecoveryItemListDialogRp.Open(cancellationToken).Forget("refill")));
    }

    /// <summary>The far picture of a battle's stage, which lies beside the stage's template.</summary>
    public static string BackdropOf(string bgPrefabPath) => bgPrefabPath.Replace("/Prefab/", "/Img/").Replace(".prefab", "_Back.png");
}
