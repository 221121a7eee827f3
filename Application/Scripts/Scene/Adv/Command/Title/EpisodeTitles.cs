/*
 * Shows the titles of an episode in two ways, chosen by IsPlayingModeAdv. Read as a story, the
 * episode gets the view's main title card, which speaks at once. In a run a start card appears
 * first, then a band that slides in, waits and only then speaks and reports its end. The "off"
 * command closes the card or the band by the same switch.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>The card of the run; an episode that is read as a story goes without it.</summary>
public sealed class AdvCommandResearchEpStart(AdvScenarioData row) : AdvItemCommand<AdvResearchEpStart>(row)
{
    /// <summary>
    /// Read as a story, DoCommand returns without calling finishCallBack, so the pace must not wait
    /// for it.
    /// </summary>
    protected override AdvPace Pace => advView.IsPlayingModeAdv ? AdvPace.Immediate : AdvPace.Finish;
    protected override string ItemLabel => "ResearchEpStart";

    protected override AdvResearchEpStart Create() => CreateItem(AdvSetting.Part("Adv_ResearchStart"), advView.ParentObj);

    protected override void DoCommand()
    {
        if (advView.IsPlayingModeAdv) return;
        Item.Init(MasterData.TitleData?.text ?? "");
        Item.SetActive(true);
        Item.InOut(finishCallBack);
    }

    /// <summary>
    /// The card is hidden after its motion in and out has ended.
    /// </summary>
    protected override void Finished() => Item.SetActive(false);
}

/// <summary>In a run a band that stays; read as a story, the card that stories begin with.</summary>
public sealed class AdvCommandResearchTitle : AdvCommandTitleBase
{
    /// <summary>
    /// Seconds from the start of the band's motion to the title's voice.
    /// </summary>
    const float WaitVoiceTime = 1.5f;
    const int FirstKindText = 86;

    readonly CEpCategory _episodeType;
    readonly int _colorType, _episodeIndex, _maxEpisodeIndex;
    float _waitCountTime;

    /// <summary>
    /// Set in the constructor body because Title belongs to the base class and cannot be read in a
    /// field initializer.
    /// </summary>
    public AdvCommandResearchTitle(AdvScenarioData row) : base(row) =>
        (_episodeType, _colorType, (_episodeIndex, _maxEpisodeIndex)) = ((CEpCategory)Title.arg1.Int(), Title.arg4.Int(), Title.arg5.IntPair());

    AdvEpisodeTitle Band => advView.TitleResearch;

    /// <summary>
    /// The texts follow one another in the order of the category values: a value of 3 gives 86 + 2
    /// = 88. EdEp stands outside this order and takes text 86. Zero and undefined values give an
    /// empty string.
    /// </summary>
    string KindText => Enum.IsDefined(_episodeType) && _episodeType > 0
        ? StringCategory.UIResearch.Text(FirstKindText + (_episodeType == CEpCategory.EdEp ? 0 : (int)_episodeType - 1))
        : "";

    protected override void DoCommand()
    {
        if (advView.IsPlayingModeAdv) ShowCard();
        else ShowBand();
    }

    protected override void BackCommand()
    {
        base.BackCommand();
        // Ends the waiting procedure; otherwise the voice and the callback could still come after
        // the title was undone.
        Band.ReleaseProcedure();
    }

    void ShowCard()
    {
        // Episode 3 adds "  第3話" to the kind; an index of 0 adds nothing.
        var kindText = KindText + (_episodeIndex == 0 ? "" : $"  第{_episodeIndex}話");
        // Kept with the log as well as on the card; AdvCommandTitle reads its kind text from the
        // same AdvLogContent.
        advView.AdvLogContent.SetKindText(kindText);
        advView.AdvLogContent.SetEmoImage(_colorType);
        advView.TitleMain.Init(AdvEpStart.EpisodeKind, kindText, Title.text);
        advView.TitleMain.SetEmotion(_colorType);
        Speak();
        advView.TitleMain.TitleStart(finishCallBack);
    }

    void ShowBand()
    {
        Band.Init(_episodeType, _colorType, _episodeIndex, _maxEpisodeIndex, Title.text);
        Band.SetActive(true);
        Band.Stop();
        Band.In();
        advView.ResarchLogAddTitle(Title.text, _episodeType);
        // Set back to zero so that the band waits its full time again when the command is run
        // anew.
        _waitCountTime = 0;
        Band.SetProcedure(() =>
        {
            // Adds up frame times. At 60 frames a second the title speaks after about 90 calls.
            if ((_waitCountTime += Clock.Delta) < WaitVoiceTime) return;
            // Released before it speaks, so that voice and callback come once and not on every
            // further frame.
            Band.ReleaseProcedure();
            Speak();
            finishCallBack?.Invoke();
        });
    }
}

public sealed class AdvCommandResearchTitleOff(AdvScenarioData row) : AdvCommandTitleBase(row)
{
    protected override void DoCommand()
    {
        if (advView.IsPlayingModeAdv) advView.TitleMain.TitleEnd(finishCallBack);
        else
        {
            // The band gets its closing animation before Stop and Out, so it leaves with that one.
            advView.TitleResearch.SetAnimNameOut();
            advView.TitleResearch.Stop();
            advView.TitleResearch.Out(finishCallBack);
        }
    }

    protected override void Finished() => advView.TitleMain.SetActive(false);
}
