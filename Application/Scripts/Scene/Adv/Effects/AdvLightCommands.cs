/*
 * Shows, recolours and hides an AdvLight. Showing applies the script's colour before the "In"
 * state starts, and undo puts the earlier colour back after the base has undone its share. Hiding
 * only deactivates the object, without an "Out" state.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public sealed class AdvCommandLight(AdvScenarioData row) : AdvEffectCommand<AdvLight>(row)
{
    readonly int _layerNum = row.arg3.Int(1);
    readonly string _colorCode = row.arg2;
    SKColor _oldColorCode;

    protected override AdvLight Create() => CreateEffect(_layerNum != 1);

    protected override void DoCommand()
    {
        // Has to be read before SetColor, which can replace ParticleColor; otherwise undo would
        // bring back the new colour.
        _oldColorCode = Item.ParticleColor;
        if (!_colorCode.IsBlank) Item.SetColor(_colorCode.HtmlColor());
        Item.LightEffectPlay(finishCallBack);
    }

    protected override void BackCommand()
    {
        base.BackCommand();
        Item.SetColor(_oldColorCode);
    }
}

public sealed class AdvCommandLightColorChange(AdvScenarioData row) :
    AdvValueCommand<AdvLight, SKColor>(row, row.arg2.HtmlColor(), static light => light.ParticleColor, static (light, color) => light.SetColor(color));

public sealed class AdvCommandLightOff(AdvScenarioData row) : AdvEffectCommand<AdvLight>(row)
{
    protected override AdvPace Pace => AdvPace.Immediate;

    protected override void DoCommand() => Item.SetActive(false);
}
