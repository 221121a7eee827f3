/*
 * Plays a purification effect on a character. Init loads the effect, BeginDoCommand puts on its
 * material, and DoCommand runs it for the fade time and reports the end; all three must be given
 * the same type. The base serves three kinds of character, and only the model has more to undo.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public abstract class AdvDissolveCommand<TItem>(AdvScenarioData row) : AdvItemCommand<TItem>(row) where TItem : AdvItemBase, IAdvCharacter
{
    readonly string _effectLabel = row.arg2;
    readonly int _type = row.arg3.Int(1);
    readonly float _fadeTime = row.arg6.Float(.4f);

    protected override bool Init()
    {
        // A label without an entry in TextureDatas gives false before anything is loaded for it.
        if (!base.Init() || !MasterData.TextureDatas.ContainsKey(_effectLabel)) return false;
        Item.Purification.LoadPurificationEffect(_type, MasterData.EffectPath(_effectLabel));
        return true;
    }

    protected override void BeginDoCommand() => Item.Purification.SetPurificationMaterial(_type);

    protected override void DoCommand() => Item.Purification.StartPurificationIn(_type, _fadeTime, finishCallBack);

    protected override void BackCommand()
    {
        Item.Purification.BackPurificationIn();
        Before.Restore();
    }
}

public sealed class AdvCommandLive2DPure(AdvScenarioData row) : AdvDissolveCommand<AdvLive2dChr>(row)
{
    AdvLive2dChr.Bearing _bearingOrigin;

    protected override void SaveBeforeState()
    {
        base.SaveBeforeState();
        _bearingOrigin = Item.Present;
    }

    protected override void BackCommand()
    {
        base.BackCommand();
        // Comes last, so that pose, face and eyes are set on a model already rid of the effect.
        Item.Present = _bearingOrigin;
    }
}

public sealed class AdvCommandStandingPicturePure(AdvScenarioData row) : AdvDissolveCommand<AdvStandingPicture>(row);

public sealed class AdvCommandSubCharacterPure(AdvScenarioData row) : AdvDissolveCommand<AdvSubCharacter>(row);
