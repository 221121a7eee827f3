/*
 * Switches the glow of a character on and off and changes its colour. The on command creates the
 * aura under its joined label, and the off and colour commands find the same item by building that
 * label again. Showing runs through Show, both for the first time and for a step back, while
 * hiding waits for the finish callback.
 */
using System.Numerics;
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>An aura is known by its character's label and its own, joined.</summary>
public abstract class AdvAuraCommand<TItem>(AdvScenarioData row) : AdvItemCommand<TItem>(row) where TItem : AdvAuraBase
{
    protected readonly string _auraName = row.arg2;
    AdvItemBase? _advChr;

    /// <summary>
    /// Character "Hero" with aura "Glow" gives "HeroGlow", so one character can have several auras
    /// and two characters can share a kind.
    /// </summary>
    protected override string ItemLabel => label + _auraName;

    /// <summary>
    /// The character is looked up first, because Show needs it later; if the label is not that of a
    /// character on the stage, the command does not start.
    /// </summary>
    protected override bool Init() => (_advChr = advView.GetItemBase(label)) is IAdvCharacter && base.Init();

    protected override void BackCommand()
    {
        // An aura that was visible before the command comes back prewarmed, as if it had never
        // stopped; otherwise its particles are cleared before it is hidden.
        if (Before.activeOrigin) Show(prewarm: true, 0);
        else
        {
            Item.AuraStopAndEffectClear();
            Item.SetActive(false);
        }
    }

    /// <summary>
    /// The order matters: it is moved to the character before it becomes visible, and prewarming
    /// and the time to run ahead are set before it plays.
    /// </summary>
    protected void Show(bool prewarm, float ahead)
    {
        Item.SetFollowTransform(_advChr!.Transform);
        Item.SetActive(true);
        Item.SetPrewarm(prewarm);
        Item.Sumilate(ahead);
        Item.AuraPlay();
    }
}

public abstract class AdvAuraOnCommand<TItem>(AdvScenarioData row) : AdvAuraCommand<TItem>(row) where TItem : AdvAuraBase
{
    readonly Vector2 _pos = row.arg3.Pair();
    readonly float _sumilateTime = row.arg4.Float();
    /// <summary>
    /// 1 puts the aura behind the characters, any other number in front.
    /// </summary>
    readonly int _layer = row.arg5.Int(2);

    protected override AdvPace Pace => AdvPace.Immediate;

    protected override TItem Create()
    {
        var aura = CreateItem(MasterData.EffectPath(_auraName), _layer == 1 ? advView.ParentBackEffect : advView.ParentFrontEffect);
        aura.Init(_pos.X, _pos.Y);
        return aura;
    }

    protected override void DoCommand() => Show(prewarm: false, _sumilateTime);
}

/// <summary>The third column says when it is hidden: "Wait" when its last particle has gone, "Delay" after a second, else at once.</summary>
public abstract class AdvAuraOffCommand<TItem>(AdvScenarioData row) : AdvAuraCommand<TItem>(row) where TItem : AdvAuraBase
{
    readonly string _waitName = row.arg3;
    IDisposable? _disposable;

    /// <summary>
    /// Drops the delayed finish, so that it does not fire after the story has ended.
    /// </summary>
    public override void AdvEndProcess() => _disposable?.Dispose();

    protected override void DoCommand()
    {
        var finish = finishCallBack!;
        // The remaining particles fade where they are and no longer move with the character.
        Item.FollowTransformOff();
        // The callback goes to the particles only for "Wait"; the lines below call it in the other
        // cases, so that it is handed over just once.
        Item.AuraStop(_waitName == AdvSetting.Wait ? finish : null);
        if (_waitName == "Delay") _disposable = advView.After(1, finish);
        else if (_waitName != AdvSetting.Wait) finish();
    }

    protected override void Finished() => Item.SetActive(false);
}

public sealed class AdvCommandAura(AdvScenarioData row) : AdvAuraOnCommand<AdvAura>(row);

public sealed class AdvCommandAuraOff(AdvScenarioData row) : AdvAuraOffCommand<AdvAura>(row);

public sealed class AdvCommandChaosAura(AdvScenarioData row) : AdvAuraOnCommand<AdvChaosAura>(row);

public sealed class AdvCommandChaosAuraOff(AdvScenarioData row) : AdvAuraOffCommand<AdvChaosAura>(row);

public sealed class AdvCommandAuraColorChange(AdvScenarioData row) :
    AdvValueCommand<AdvAura, SKColor>(row, row.arg3.HtmlColor(), static aura => aura.ParticleColor, static (aura, color) => aura.SetParticleColor(color))
{
    /// <summary>
    /// The same joined label as in AdvAuraCommand; if one is changed, the other must follow or the
    /// aura is not found.
    /// </summary>
    protected override string ItemLabel => label + Row.arg2;
}
