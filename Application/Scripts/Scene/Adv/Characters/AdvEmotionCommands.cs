/*
 * Plays or removes the icon beside a model's head. The base's DoCommand removes it, which is all
 * that the two Off commands need; the others override it to play one.
 */
using System.Numerics;
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Shows an icon beside a head, or takes it away; undone, the icon that was up plays again.</summary>
public abstract class AdvEmotionCommand(AdvScenarioData row) : AdvItemCommand<AdvLive2dChr>(row)
{
    (string Name, float X, float Y) _origin;

    protected override AdvPace Pace => AdvPace.Immediate;

    protected override void SaveBeforeState() => _origin = (Item.GetEmotionName(), Item.GetEmotionX(), Item.GetEmotionY());

    protected override void DoCommand() => Item.EmotionOff();

    protected override void BackCommand()
    {
        // EmotionOff empties the name, so an empty one means that no icon was up.
        if (_origin.Name == "") Item.EmotionOff();
        else Item.EmotionPlay(_origin.Name, _origin.X, _origin.Y);
    }
}

public sealed class AdvCommandEmotion(AdvScenarioData row) : AdvEmotionCommand(row)
{
    /// <summary>
    /// The row's position goes before the character's own, but CharaDatas is asked either way, so
    /// the object's name must be a key there.
    /// </summary>
    Vector2 Position => Row.arg3.Or(MasterData.CharaDatas[Item.Object.Name].emotionPos).Pair();

    protected override void DoCommand() => Item.EmotionPlay(MasterData.TextureDatas[Row.arg2].fileName, Position.X, Position.Y);
}

public sealed class AdvCommandEmotionOff(AdvScenarioData row) : AdvEmotionCommand(row);

public sealed class AdvCommandLive2DEmotion(AdvScenarioData row) : AdvEmotionCommand(row)
{
    /// <summary>
    /// The column names the icon directly here, without TextureDatas.
    /// </summary>
    protected override void DoCommand() => Item.EmotionPlay(Row.arg2, 0, 0);
}

public sealed class AdvCommandLive2DEmotionOff(AdvScenarioData row) : AdvEmotionCommand(row);
