using Pelso.ServerData;
using static Pelso.Scene.Adv.AdvMobilePhone;

namespace Pelso.Scene.Adv.Command;

/// <summary>Makes a phone ready; it is seen once it has been brought in.</summary>
public sealed class AdvCommandSmartPhone(AdvScenarioData row) : AdvActiveCommand<AdvMobilePhone>(row, true)
{
    protected override AdvMobilePhone Create()
    {
        var phone = CreateItem(AdvPaths.MainFolder + MasterData.TextureDatas[Row.arg2].fileName, advView.ParentObj);
        phone.Init(ReplacePlayerName(Row.arg6), ReplacePlayerName(Row.arg7), MasterData.Picture(Row.arg3));
        if (!Row.arg4.IsBlank) phone.SetLive2D(phone.LoadLive2D(MasterData.CharaDatas[Row.arg4]), false);
        if (!Row.arg5.IsBlank) phone.CreateTvBg(new(MasterData.TextureDatas[Row.arg5], 0));
        return phone;
    }
}

/// <summary>Brings the phone in or takes it out: by its own motion, or with a length by a fade.</summary>
public abstract class AdvPhoneMoveCommand(AdvScenarioData row) : AdvItemCommand<AdvMobilePhone>(row)
{
    (float, float) _holdOrigin;
    bool _wasIn;

    protected override void SaveBeforeState()
    {
        base.SaveBeforeState();
        (_holdOrigin, _wasIn) = (Item.Hold, Item.GetComponent<AdvAnimator>()?.Animator.GetState().Name is "In" or "On");
        Item.Stop();
        Item.FadeStop();
    }

    protected override void BackCommand()
    {
        base.BackCommand();
        Item.Hold = _holdOrigin;
        Item.ResetImageColorAlpha();
        Item.Play(_wasIn ? "On" : "Off", 1f);
    }
}

public sealed class AdvCommandSmartPhoneStart(AdvScenarioData row) : AdvPhoneMoveCommand(row)
{
    readonly (float, float) _hold = (row.arg2.Float(), row.arg3.Float());
    readonly float _fadeTime = row.arg4.Float();

    protected override void DoCommand()
    {
        Item.SetActive(true);
        Item.Hold = _hold;
        Item.ResetImageColorAlpha();
        if (_fadeTime > 0)
        {
            Item.On();
            Item.FadeIn(_fadeTime, finishCallBack);
        }
        else Item.In(finishCallBack);
    }
}

public sealed class AdvCommandSmartPhoneOff(AdvScenarioData row) : AdvPhoneMoveCommand(row)
{
    readonly float _fadeTime = row.arg2.Float();

    protected override void DoCommand()
    {
        if (_fadeTime > 0 && Item.ActiveSelf) Item.FadeOut(_fadeTime, finishCallBack);
        else Item.Out(finishCallBack);
    }

    protected override void Finished()
    {
        Item.Play("Off", 1f);
        Item.SetActive(false);
    }
}

public sealed class AdvCommandSmartPhoneSwitch(AdvScenarioData row) :
    AdvValueCommand<AdvMobilePhone, Display>(row, new(row.arg2.Int(), row.arg3), static phone => phone.Monitor,
        static (phone, screen) => phone.SwitchMonitor(screen));

public sealed class AdvCommandSmartPhoneTvAnim(AdvScenarioData row) :
    AdvValueCommand<AdvMobilePhone, string>(row, row.arg2, static phone => phone.TvAnimName, static (phone, state) => phone.CallTvAnimPlay(state));

/// <summary>Scripts switch it on with a zero in place of the O.</summary>
public sealed class AdvCommandSmartPhoneSpeaker(AdvScenarioData row) :
    AdvValueCommand<AdvMobilePhone, bool>(row, row.arg2 == "0n", static phone => phone.IsSpeakerOn, static (phone, isOn) => phone.IsSpeakerOn = isOn);

public sealed class AdvCommandSmartPhoneBg(AdvScenarioData row) :
    AdvValueCommand<AdvMobilePhone, Backdrop?>(row, null, static phone => phone.TvBg, static (phone, backdrop) => phone.CreateTvBg(backdrop))
{
    readonly int _chaosBackMatNum = row.arg3.Int();

    protected override Backdrop? Wanted => Row.arg2.IsBlank ? Item.TvBg : new(MasterData.TextureDatas[Row.arg2], _chaosBackMatNum);
}

public sealed class AdvCommandSmartPhoneClassIcon(AdvScenarioData row) :
    AdvValueCommand<AdvMobilePhone, (Sprite?, bool)>(row, default, static phone => phone.ClassIcon, static (phone, icon) => phone.ClassIcon = icon)
{
    protected override (Sprite?, bool) Wanted => (MasterData.Picture(Row.arg2) ?? Item.ClassIcon.Picture, Row.arg3 == "On");
}
