using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public sealed class AdvCommandLight(AdvScenarioData row) : AdvEffectCommand<AdvLight>(row)
{
    readonly int _layerNum = row.arg3.Int(1);
    SKColor _oldColor;

    protected override AdvLight Create() => CreateEffect(_layerNum != 1);

    protected override void DoCommand()
    {
        _oldColor = Item.LightColor;
        if (!Row.arg2.IsBlank) Item.LightColor = Row.arg2.HtmlColor();
        Item.Start("In", false, finishCallBack);
    }

    protected override void BackCommand()
    {
        base.BackCommand();
        Item.LightColor = _oldColor;
    }
}

public sealed class AdvCommandLightColorChange(AdvScenarioData row) :
    AdvValueCommand<AdvLight, SKColor>(row, row.arg2.HtmlColor(), static light => light.LightColor, static (light, color) => light.LightColor = color);

public sealed class AdvCommandLightOff(AdvScenarioData row) : AdvEffectCommand<AdvLight>(row)
{
    protected override AdvPace Pace => AdvPace.Immediate;

    protected override void DoCommand() => Item.SetActive(false);
}
