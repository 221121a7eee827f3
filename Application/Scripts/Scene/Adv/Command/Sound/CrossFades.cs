using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

public abstract class AdvCommandCrossFadeBase(AdvScenarioData row) : AdvCommandBase(row)
{
    CrossFadeCueSheet.Music? _origin;

    protected override void SaveBeforeState() => _origin = advView.CrossFadeBgm?.Current;

    protected override void BackCommand()
    {
        if (_origin == null) advView.CrossFadeBgm?.Stop();
        else advView.CrossFadeBgm!.Play(_origin);
    }
}

/// <summary>arg2 the volume, arg4 where it starts, arg5 and arg6 the fades, arg7 how much later than the old piece's fade its own begins.</summary>
public sealed class AdvCommandCrossFadeBgm(AdvScenarioData row) : AdvCommandCrossFadeBase(row)
{
    readonly CueParameter _parameter = new(row.arg2.Float(.5f), false, row.arg4.Float(), row.arg5.Float(.2f), row.arg6.Float(.2f));
    readonly float _fadeInOffset = row.arg7.Float();

    protected override void DoCommand()
    {
        var sound = MasterData.SoundDatas[label];
        var acb = advView.AddCrossFadeCueSheet(sound.cueSheet, AdvView.IsStreaming(sound));
        advView.CrossFadeBgm!.Play(new(acb, sound.cueName, _parameter, _fadeInOffset));
    }
}

public sealed class AdvCommandCrossFadeBgmOff(AdvScenarioData row) : AdvCommandCrossFadeBase(row)
{
    protected override void DoCommand() => advView.CrossFadeBgm?.Stop();
}
