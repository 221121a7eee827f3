using Pelso.ServerData;
using EmotionSign = Pelso.Scene.Adv.AdvLive2dChr.EmotionSign;

namespace Pelso.Scene.Adv.Command;

public abstract class AdvEmotionCommand(AdvScenarioData row, EmotionSign? sign) :
    AdvValueCommand<AdvLive2dChr, EmotionSign?>(row, sign, static chara => chara.Emotion, static (chara, wanted) => chara.EmotionPlay(wanted));

public sealed class AdvCommandEmotion(AdvScenarioData row) : AdvEmotionCommand(row, null)
{
    protected override EmotionSign Wanted =>
        new(MasterData.TextureDatas[Row.arg2].fileName, Row.arg3.Or(MasterData.CharaDatas[Item.Object.Name].emotionPos).Pair());
}

public sealed class AdvCommandEmotionOff(AdvScenarioData row) : AdvEmotionCommand(row, null);

public sealed class AdvCommandLive2DEmotion(AdvScenarioData row) : AdvEmotionCommand(row, new(row.arg2, default));

public sealed class AdvCommandLive2DEmotionOff(AdvScenarioData row) : AdvEmotionCommand(row, null);
