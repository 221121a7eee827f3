using System.Numerics;
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>An aura is known by its character's label and its own, joined.</summary>
public abstract class AdvAuraCommand<TItem>(AdvScenarioData row) : AdvItemCommand<TItem>(row) where TItem : AdvAuraBase
{
    const float Settled = 2;

    protected override string ItemLabel => label + Row.arg2;
    protected Transform Wearer => advView.GetItemBase(label)!.Transform;

    protected override bool Init() => advView.GetItemBase(label) is IAdvCharacter && base.Init();

    protected override void BackCommand()
    {
        if (Before.IsActive) Item.AuraPlay(Wearer, Settled);
        else Item.SetActive(false);
    }
}

public abstract class AdvAuraOnCommand<TItem>(AdvScenarioData row) : AdvAuraCommand<TItem>(row) where TItem : AdvAuraBase
{
    readonly Vector2 _pos = row.arg3.Pair();
    readonly float _sumilateTime = row.arg4.Float();
    readonly int _layer = row.arg5.Int(2);

    protected override AdvPace Pace => AdvPace.Immediate;

    protected override TItem Create()
    {
        var aura = CreateItem(MasterData.EffectPath(Row.arg2), _layer == 1 ? advView.ParentBackEffect : advView.ParentFrontEffect);
        aura.Offset = _pos;
        return aura;
    }

    protected override void DoCommand() => Item.AuraPlay(Wearer, _sumilateTime);
}

/// <summary>The third column says when it is hidden: "Wait" when its last particle has gone, "Delay" after a second, else at once.</summary>
public abstract class AdvAuraOffCommand<TItem>(AdvScenarioData row) : AdvAuraCommand<TItem>(row) where TItem : AdvAuraBase
{
    IDisposable? _delay;

    public override void AdvEndProcess() => _delay?.Dispose();

    protected override void DoCommand()
    {
        var (finish, mode) = (finishCallBack!, Row.arg3);
        Item.AuraStop(mode == "Wait" ? finish : null);
        if (mode == "Delay") _delay = advView.After(1, finish);
        else if (mode != "Wait") finish();
    }

    protected override void Finished() => Item.SetActive(false);
}

public sealed class AdvCommandAura(AdvScenarioData row) : AdvAuraOnCommand<AdvAura>(row);

public sealed class AdvCommandAuraOff(AdvScenarioData row) : AdvAuraOffCommand<AdvAura>(row);

public sealed class AdvCommandChaosAura(AdvScenarioData row) : AdvAuraOnCommand<AdvChaosAura>(row);

public sealed class AdvCommandChaosAuraOff(AdvScenarioData row) : AdvAuraOffCommand<AdvChaosAura>(row);

public sealed class AdvCommandAuraColorChange(AdvScenarioData row) :
    AdvValueCommand<AdvAura, SKColor>(row, row.arg3.HtmlColor(), static aura => aura.ParticleColor, static (aura, color) => aura.ParticleColor = color)
{
    protected override string ItemLabel => label + Row.arg2;
}
