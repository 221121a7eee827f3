/*
 * Lets the heroes in the base talk. A tap on a figure plays the offered team talk if there is one,
 * and otherwise a line of that hero alone. Both end in Say, which shows one line in the speaker's
 * balloon and waits for a tap before it returns.
 */
namespace Pelso.Scene.Dearness.DearnessTop;

public sealed partial class DearnessTopView
{
    List<BaseTalks.Line> _classTalk = [];

    bool IsClassTalk => _classTalk.Count > 0;

    /// <summary>
    /// With nothing on offer the list is empty, which also hides the talk button.
    /// </summary>
    void ClassCheck() => Offer(BaseTalks.IsOffered ? BaseTalks.OfTeam(LineUp) : []);

    void Offer(List<BaseTalks.Line> talk)
    {
        _classTalk = talk;
        _talkBtnAnim.Object.SetActive(IsClassTalk);
    }

    Task CharaTapAct(int slot) => IsClassTalk ? ClassTalk() : TapTalk(LineUp.Slots[slot]!.CharaModel);

    Task TapTalk(CharaModel hero)
    {
        SoundManager.PlaySe01Common(DearnessCommon.KnockSound);
        return BaseTalks.OfHero(hero) is { } line ? Say(line) : Task.CompletedTask;
    }

    async Task ClassTalk()
    {
        // The list is kept locally because Offer puts an empty one in the field. The talk can thus
        // be held once, and the button is gone while it runs.
        var talk = _classTalk;
        Offer([]);
        foreach (var line in talk) await Say(line);
    }

    /// <summary>The area that takes the line away covers every other control, so nothing interrupts a talk.</summary>
    async Task Say(BaseTalks.Line line)
    {
        // The speaker must stand in the line-up, so a talk that no longer fits has to be withdrawn
        // before it starts.
        var slot = LineUp.SlotOf(line.CharaId);
        var playerName = Text.Literal(DomainModelManager.GetUserStatusModel().PlayerName);
        Slots[slot].SetText(LineUp.Slots[slot]!.CharaModel.CharaName, StringManager.GetString(line.Text).Replace("{0}", playerName));
        Figures.Play(slot, line.Motion);
        // Comes before the balloon's animation, so that the controls are already covered while it
        // moves in.
        _nextTextBtn.Object.SetActive(true);
        await Slots[slot].BalloonAnim.In(Object.Token);
        await _nextTextBtn.OnClickAsObservable().FirstAsync(Object.Token);
        TapTalkEnd(slot);
    }

    void TapTalkEnd(int slot)
    {
        _nextTextBtn.Object.SetActive(false);
        Slots[slot].BalloonAnim.Play("Out");
        Figures.Rest(slot);
    }
}
