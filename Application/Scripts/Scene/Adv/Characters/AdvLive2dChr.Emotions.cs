/*
 * Keeps the icons beside a model's head, made on first use and then reused by name. One is up at a
 * time, and _emotionName says which.
 */
namespace Pelso.Scene.Adv;

public sealed partial class AdvLive2dChr
{
    readonly Dictionary<string, AdvEmotion> _emotionList = [];
    string _emotionName = "";
    float _emoPosX, _emoPosY;

    /// <summary>Of the icon that is up just now; empty for none.</summary>
    public string GetEmotionName() => _emotionName;

    public float GetEmotionX() => _emoPosX;

    public float GetEmotionY() => _emoPosY;

    public AdvEmotion? GetEmotion(string emotionName) => _emotionList.GetValueOrDefault(emotionName);

    /// <summary>Takes the place of the one that is up.</summary>
    public void EmotionPlay(string emotionName, float x, float y, Action? finishCallback = null)
    {
        // Must run before the name changes, because it finds the old icon by that name.
        EmotionOff();
        // Throws if the icon's template has not been loaded for this script.
        if (GetEmotion(emotionName) is not { } icon)
            (_emotionList[emotionName] = icon = AdvUtil.CreateObject<AdvEmotion>(AdvSetting.PathFormatEmotion + emotionName, _linkEmo)).Init();
        (_emotionName, _emoPosX, _emoPosY) = (emotionName, x, y);
        icon.SetPosition(new(x, y, 0));
        icon.SetActive(true);
        // The caller's callback runs before the icon is hidden; without one, the sum is EmotionOff
        // alone.
        icon.InOut(finishCallback + EmotionOff);
    }

    public void EmotionStop() => GetEmotion(_emotionName)?.Stop();

    public void EmotionOff()
    {
        EmotionStop();
        GetEmotion(_emotionName)?.SetActive(false);
        _emotionName = "";
    }
}
