/*
 * Script commands for the phone itself: making it, bringing it in, taking it out, and changing
 * what its monitor, background, speaker and class icon show. AdvCommandSmartPhone builds the phone
 * and fills it from the row, and the other commands work on that item. Start and Off share
 * AdvPhoneMoveCommand, which notes the placement, stops what is running and can put the phone
 * back. Both hand finishCallBack to a motion or a fade and settle the phone in Finished. The
 * smaller commands pair a reader with a writer, so that an earlier value can be written back.
 */
using Pelso.ServerData;
using static Pelso.Scene.Adv.AdvMobilePhone;

namespace Pelso.Scene.Adv.Command;

/// <summary>Makes a phone ready; it is seen once it has been brought in.</summary>
public sealed class AdvCommandSmartPhone(AdvScenarioData row) : AdvActiveCommand<AdvMobilePhone>(row, true)
{
    readonly string _mobilePath = row.arg2, _iconLabel = row.arg3, _charaLabel = row.arg4, _backGroundLabel = row.arg5;
    readonly string _groupName = row.arg6, _callName = row.arg7;

    protected override AdvMobilePhone Create()
    {
        var phone = CreateItem(AdvSetting.PathFormatMain + MasterData.TextureDatas[_mobilePath].fileName, advView.ParentObj);
        phone.SetTargetName(ReplacePlayerName(_groupName));
        phone.SetCallName(ReplacePlayerName(_callName));
        phone.LoadCallIcon(MasterData.Picture(_iconLabel));
        // The caller and the backdrop are optional. A blank column skips the lookup, which has no
        // entry to find for it.
        if (!_charaLabel.IsBlank) phone.LoadLive2D(MasterData.CharaDatas[_charaLabel]);
        // The 0 stands where AdvCommandSmartPhoneBg puts the number from its third column.
        if (!_backGroundLabel.IsBlank) phone.CreateTvBg(new(MasterData.TextureDatas[_backGroundLabel], 0));
        return phone;
    }
}

/// <summary>Brings the phone in or takes it out: by its own motion, or with a length by a fade.</summary>
public abstract class AdvPhoneMoveCommand(AdvScenarioData row) : AdvItemCommand<AdvMobilePhone>(row)
{
    float _originPosX, _originAngle;
    bool _wasIn;

    /// <summary>
    /// "In" counts as being in just as "On" does, so a phone caught on its way in is put back fully
    /// in. Without an animator the name is null, which matches neither, and the phone counts as
    /// out.
    /// </summary>
    protected override void SaveBeforeState()
    {
        base.SaveBeforeState();
        (_originPosX, _originAngle, _wasIn) = (Item.GetPosX(), Item.GetAngle(), Item.GetComponent<AdvAnimator>()?.Animator.GetState().Name is "In" or "On");
        // Stopped only after the placement has been read, and before the new move starts, so that
        // an old motion or fade does not run on beneath it.
        Item.Stop();
        Item.FadeStop();
    }

    protected override void BackCommand()
    {
        base.BackCommand();
        Hold(_originPosX, _originAngle);
        // Enters the state at its end, so the phone is in or out at once and no motion is seen on
        // the way back.
        Item.Play(_wasIn ? "On" : "Off", 1f);
    }

    /// <summary>
    /// Places the phone fully opaque, with its background material and mask on. Stepping back needs
    /// all of this, because a fade may have been cut off with the alpha part of the way and the
    /// material removed.
    /// </summary>
    protected void Hold(float x, float angle)
    {
        Item.SetPos(x);
        Item.SetAngle(angle);
        Item.SetGroapAlpha(1);
        Item.SetBGMaterial();
        Item.BgMaskOn();
    }
}

public sealed class AdvCommandSmartPhoneStart(AdvScenarioData row) : AdvPhoneMoveCommand(row)
{
    readonly float _xPos = row.arg2.Float(), _angle = row.arg3.Float(), _fadeTime = row.arg4.Float();

    protected override void DoCommand()
    {
        Item.SetActive(true);
        Hold(_xPos, _angle);
        // A length of 0.5 sets the phone in its On state at once and fades it in over 0.5, without
        // the material that Hold has just set. A length of 0 plays the motion instead and keeps
        // the material.
        if (_fadeTime > 0)
        {
            Item.On();
            Item.RemoveBGMaterial();
            Item.FadeIn(_fadeTime, finishCallBack);
        }
        else Item.In(finishCallBack);
    }

    /// <summary>
    /// Gives back the material that was taken off for the fade. After the motion it only repeats
    /// what Hold did.
    /// </summary>
    protected override void Finished() => Item.SetBGMaterial();
}

public sealed class AdvCommandSmartPhoneOff(AdvScenarioData row) : AdvPhoneMoveCommand(row)
{
    readonly float _fadeTime = row.arg2.Float();
    int _animOrigin, _faceAnimOrigin;

    /// <summary>
    /// The ids are noted before the phone goes, for BackCommand to hand back. With nobody on the
    /// screen both stay 0.
    /// </summary>
    protected override void BeginDoCommand()
    {
        if (Item.AdvLive2DChr is { } caller) (_animOrigin, _faceAnimOrigin) = (caller.MotionAnimId, caller.FaceAnimId);
    }

    protected override void DoCommand()
    {
        // Only an active phone is faded. One that is hidden goes through Out even if the row has a
        // length.
        if (_fadeTime > 0 && Item.ActiveSelf) Item.FadeOut(_fadeTime, finishCallBack);
        else Item.Out(finishCallBack);
    }

    /// <summary>
    /// Fade and motion end alike: in the Off state, inactive and without the mask, so the next
    /// Start finds the same phone after either.
    /// </summary>
    protected override void Finished()
    {
        Item.Play("Off", 1f);
        Item.SetActive(false);
        Item.BgMaskOff();
    }

    // The same model may have stood on the stage since.
    protected override void BackCommand()
    {
        base.BackCommand();
        Item.Live2DSetAnim(_animOrigin, _faceAnimOrigin);
        Item.Live2DBeginAnimEnd();
    }
}

public sealed class AdvCommandSmartPhoneSwitch(AdvScenarioData row) : AdvItemCommand<AdvMobilePhone>(row)
{
    readonly int _viewMode = row.arg2.Int();
    readonly string _animName = row.arg3;
    int _viewModeOrigin;
    string _animNameOrigin = "", _animNameTvOrigin = "";

    protected override AdvPace Pace => AdvPace.Immediate;

    protected override void SaveBeforeState() => (_viewModeOrigin, _animNameOrigin, _animNameTvOrigin) = (Item.ViewMode, Item.AnimName, Item.TvAnimName);

    protected override void DoCommand() => Item.SwitchMonitor(_viewMode, _animName);

    protected override void BackCommand()
    {
        // SwitchMonitor takes only the mode and its own animation, so the TV animation is saved
        // apart and needs a second call after the switch.
        Item.SwitchMonitor(_viewModeOrigin, _animNameOrigin);
        Item.CallTvAnimPlay(_animNameTvOrigin);
    }
}

public sealed class AdvCommandSmartPhoneTvAnim(AdvScenarioData row) :
    AdvValueCommand<AdvMobilePhone, string>(row, row.arg2, static phone => phone.TvAnimName, static (phone, state) => phone.CallTvAnimPlay(state));

/// <summary>Scripts switch it on with a zero in place of the O.</summary>
public sealed class AdvCommandSmartPhoneSpeaker(AdvScenarioData row) :
    AdvValueCommand<AdvMobilePhone, bool>(row, row.arg2 == "0n", static phone => phone.IsSpeakerOn, Switch)
{
    /// <summary>
    /// The flag comes from an exact comparison, so any text but "0n" arrives here as false and
    /// switches the speaker off.
    /// </summary>
    static void Switch(AdvMobilePhone phone, bool isOn)
    {
        if (isOn) phone.SpeakerOn();
        else phone.SpeakerOff();
    }
}

public sealed class AdvCommandSmartPhoneBg(AdvScenarioData row) :
    AdvValueCommand<AdvMobilePhone, Backdrop?>(row, null, static phone => phone.TvBg, static (phone, backdrop) => phone.CreateTvBg(backdrop))
{
    readonly string _backGroundLabel = row.arg2;
    readonly int _chaosBackMatNum = row.arg3.Int();

    /// <summary>
    /// Overridden because the answer can depend on the phone, which the arguments to the base
    /// constructor cannot reach; the null given there is not used. A blank label asks for the
    /// backdrop that is already up, and the number in the third column is then ignored.
    /// </summary>
    protected override Backdrop? Wanted => _backGroundLabel.IsBlank ? Item.TvBg : new(MasterData.TextureDatas[_backGroundLabel], _chaosBackMatNum);
}

public sealed class AdvCommandSmartPhoneClassIcon(AdvScenarioData row) : AdvValueCommand<AdvMobilePhone, (Sprite? Picture, bool IsShown)>(row, default,
    static phone => (phone.MessageClassIcon, phone.IsMessageIconActive), Show)
{
    readonly string _iconLabel = row.arg2, _active = row.arg3;

    /// <summary>
    /// Where the label gives no picture the present icon is kept, so a row can show or hide the
    /// icon without naming it again.
    /// </summary>
    protected override (Sprite?, bool) Wanted => (MasterData.Picture(_iconLabel) ?? Item.MessageClassIcon, _active == "On");

    static void Show(AdvMobilePhone phone, (Sprite? Picture, bool IsShown) icon)
    {
        phone.SetMessageClassIcon(icon.Picture);
        phone.MessageIconActive(icon.IsShown);
    }
}
