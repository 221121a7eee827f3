using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>A character falls into flakes, with the effect of the second column, and is gone.</summary>
public abstract class AdvDissolveCommand<TItem>(AdvScenarioData row) : AdvItemCommand<TItem>(row) where TItem : AdvItemBase, IAdvCharacter
{
    const int Purple = 2;

    static readonly SKColor PurificationPurple = new(0xB4, 0x64, 0xFF);

    readonly int _type = row.arg3.Int(1);
    readonly float _fadeTime = row.arg6.Float(.4f);
    AdvEffect _effect = null!;
    AdvTicker? _ticker;

    public override void AdvEndProcess() => _ticker?.Stop();

    protected override bool Init()
    {
        if (!base.Init()) return false;
        var name = $"{label}Pure{_type}";
        _effect = advView.GetItemBase(name) as AdvEffect ?? advView.CreateItem<AdvEffect>(MasterData.EffectPath(Row.arg2), advView.ParentFrontEffect, name);
        return true;
    }

    protected override void DoCommand()
    {
        var material = advView.AdvMaterialCtrl.GetCloneMaterial("Purification");
        material?.SetColor("_Color", _type == Purple ? PurificationPurple : SKColors.White);
        Item.SetMaterial(material);
        _effect.SetActive(false);
        _effect.Transform.Position = Item.Transform.Position;
        var (vanish, finish) = Item.DissolveTimes(_fadeTime);
        var isGone = false;
        (_ticker = new(Item)).Start(time =>
        {
            material?.SetFloat("_Position", time < _fadeTime ? time / _fadeTime : 1);
            if (time >= _fadeTime / 2 && !_effect.ActiveSelf) _effect.Start("InOut", false);
            if (time >= vanish && !isGone)
            {
                isGone = true;
                Item.Vanish();
                Item.SetMaterial(null);
            }
            if (time < finish) return true;
            finishCallBack?.Invoke();
            return false;
        });
    }

    protected override void BackCommand()
    {
        _ticker?.Stop();
        _effect.SetActive(false);
        Item.SetMaterial(null);
        Before.Restore(Item);
    }
}

public sealed class AdvCommandLive2DPure(AdvScenarioData row) : AdvDissolveCommand<AdvLive2dChr>(row)
{
    AdvLive2dChr.Bearing _bearingOrigin;

    protected override void BeginDoCommand() => _bearingOrigin = Item.Present;

    protected override void BackCommand()
    {
        base.BackCommand();
        Item.Present = _bearingOrigin;
    }
}

public sealed class AdvCommandStandingPicturePure(AdvScenarioData row) : AdvDissolveCommand<AdvStandingPicture>(row);

public sealed class AdvCommandSubCharacterPure(AdvScenarioData row) : AdvDissolveCommand<AdvSubCharacter>(row);
