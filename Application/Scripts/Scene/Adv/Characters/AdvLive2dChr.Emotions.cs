using System.Numerics;

namespace Pelso.Scene.Adv;

public sealed partial class AdvLive2dChr
{
    public sealed record EmotionSign(string Name, Vector2 Position);

    readonly Dictionary<string, AdvEmotion> _emotionList = [];

    /// <summary>The icon that is up just now.</summary>
    public EmotionSign? Emotion { get; private set; }

    /// <summary>Takes the place of the one that is up; none only takes that away.</summary>
    public void EmotionPlay(EmotionSign? sign)
    {
        EmotionOff();
        if (sign == null) return;
        if (!_emotionList.TryGetValue(sign.Name, out var icon))
            _emotionList[sign.Name] = icon = AdvUtil.CreateObject<AdvEmotion>(AdvPaths.EmotionFolder + sign.Name, _linkEmo);
        Emotion = sign;
        icon.SetPosition(new(sign.Position, 0));
        icon.SetActive(true);
        icon.InOut(EmotionOff);
    }

    public void EmotionOff()
    {
        if (Emotion is not { } sign) return;
        Emotion = null;
        _emotionList[sign.Name].Stop();
        _emotionList[sign.Name].SetActive(false);
    }
}
