/*
 * Starts background music by a cue number padded to four digits: class 3 gives 303 and thus
 * Sound02_0001_0303.
 */
namespace Pelso.Scene.Story.StorySelect;

public static class StoryMusic
{
    public static void PlayLibrary() => Play(21);
    public static void PlayMainStory() => Play(1001);
    public static void PlayClass(long classId) => Play(300 + (int)classId);

    static void Play(int cue) => SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", $"Sound02_0001_{cue:D4}");
}
