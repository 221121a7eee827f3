/*
 * Handles the knock on the hero and what the hero says afterwards. CharaTapAct asks the server for
 * the gain while knocks are left, plays the count and the gauges, and then lets the hero speak.
 * While _isCharaTouch is set, the bindings made in Init ignore further taps. Gifts, level-ups and
 * rewards speak through Remark instead.
 */
using Pelso.SystemManager.HttpRequest.VIPRoom;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

public sealed partial class DearnessVipRoomView
{
    const double GreetingSeconds = .5;

    bool _isCharaTouch, _isGreetingDue;

    /// <summary>The greeting, unless the player is quicker.</summary>
    async Task VipRoomView()
    {
        // A knock or an opening dialog clears the flag during the wait, and the greeting is then
        // dropped.
        _isGreetingDue = true;
        await Frames.Delay(GreetingSeconds, Object.Token);
        if (_isGreetingDue) Hero.Say(Reaction.Greeting(CharaModel), Hero.Rest);
    }

    async Task CharaTapAct()
    {
        SoundManager.PlaySe01Common(DearnessCommon.KnockSound);
        (_isCharaTouch, _isGreetingDue) = (true, false);
        try
        {
            // At the limit no request is made, but the hero still answers the knock.
            if (CharaModel.DearnessTouchCount < TouchLimit) await CharaTouch();
        }
        finally
        {
            // Reset on failure too; otherwise the hero and the buttons would stay dead after a
            // failed request.
            _isCharaTouch = false;
        }
        Hero.Say(NextTouchReaction());
        _charaNextTextButton.Object.SetActive(true);
    }

    async Task CharaTouch()
    {
        var gain = await APIVIPRoomTouch.Request(CharaModel, Object.Token);
        // The count is read after the request, so a change made to the model by the request is
        // included.
        PlayTouched(TouchLimit - CharaModel.DearnessTouchCount);
        await ShowGain(gain);
    }

    void ResetCharaTap()
    {
        _isGreetingDue = false;
        CharaTapEnd();
    }

    void CharaTapEnd()
    {
        _charaNextTextButton.Object.SetActive(false);
        Hero.Hush();
    }

    async Task ShowGain(AffinityGain gain)
    {
        // Both gains appear first, then the levels follow one after the other, since both displays
        // share one level-up banner.
        DearnessData.SetGetValue(gain.OfHero);
        ClassData.SetGetValue(gain.OfTeam);
        await DearnessData.UpdateLevelInfo(Object.Token);
        await ClassData.UpdateLevelInfo(Object.Token);
    }

    void CharaBalloonAnimStart(DearnessItemModel gift) => Remark(Reaction.Present(CharaModel, gift));
    void DearnessLevelUpCharaTalk() => Remark(Reaction.LevelUp(CharaModel, Reaction.DearnessLevelUp));
    void ClassLevelUpCharaTalk() => Remark(Reaction.LevelUp(CharaModel, Reaction.ClassLevelUp));

    void Remark(Reaction? reaction)
    {
        // A tap on this button would hush the hero, so it is hidden while the remark plays.
        _charaNextTextButton.Object.SetActive(false);
        Hero.Remark(reaction).Forget("reaction");
    }
}
