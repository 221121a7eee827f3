/*
 * Builds cue names and voice calls for the run's end and passes them to SoundManager.
 */
namespace Pelso.Scene.ResearchBattle;

/// <summary>The music and the voices of a run's end.</summary>
public static class ResearchBattleCommon
{
    const string Sheet = "BGM/Sound02_0002";

    /// <summary>
    /// Character 7 gives Sound02_0002_0107.
    /// </summary>
    public static void PlayBGM(CChara chara) => SoundManager.Play(SoundManager.PlayType.BGM, Sheet, $"Sound02_0002_01{(int)chara:D2}");
    /// <summary>
    /// Four digits without the 01: class 3 gives Sound02_0002_0003, so classes below 100 cannot
    /// meet a character's cue.
    /// </summary>
    public static void PlayQuarvelBGM(CClassType classType) => SoundManager.Play(SoundManager.PlayType.BGM, Sheet, $"Sound02_0002_{(int)classType:D4}");
    public static void PlayVoice0101(CChara chara, int number) => SoundManager.PlayVoice01Type01((int)chara, number, null);
    public static void PlayVoice0102(CChara chara, int number) => SoundManager.PlayVoice01Type02((int)chara, number, null);
    public static void StopBGM() => SoundManager.Stop(SoundManager.PlayType.BGM);
}
