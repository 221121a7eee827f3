using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>The card of the run; an episode that is read as a story goes without it.</summary>
public sealed class AdvCommandResearchEpStart(AdvScenarioData row) : AdvItemCommand<AdvResearchEpStart>(row)
{
    protected override AdvPace Pace => advView.IsPlayingModeAdv ? AdvPace.Immediate : AdvPace.Finish;
    protected override string ItemLabel => "ResearchEpStart";

    protected override AdvResearchEpStart Create() => CreateItem(AdvPaths.Part("Adv_ResearchStart"), advView.ParentObj);

    protected override void DoCommand()
    {
        if (advView.IsPlayingModeAdv) return;
        Item.Init(MasterData.TitleData?.text ?? "");
        Item.SetActive(true);
        Item.InOut(finishCallBack);
    }

    protected override void Finished() => Item.SetActive(false);
}

/// <summary>In a run a band that stays; read as a story, the card that stories begin with.</summary>
public sealed class AdvCommandResearchTitle(AdvScenarioData row) : AdvCommandTitleBase(row)
{
    const float WaitVoiceTime = 1.5f;
    const int FirstKindText = 86;

    protected override void DoCommand()
    {
        var (kind, color, (step, steps)) = ((CEpCategory)Title.arg1.Int(), Title.arg4.Int(), Title.arg5.IntPair());
        if (advView.IsPlayingModeAdv)
        {
            var kindText = KindText(kind) + (step == 0 ? "" : $"  第{step}話");
            advView.AdvLogContent.SetKindText(kindText);
            advView.AdvLogContent.SetEmoImage(color);
            advView.TitleMain.Init(AdvEpStart.EpisodeKind, kindText, Title.text, color);
            Speak();
            advView.TitleMain.TitleStart(finishCallBack);
            return;
        }
        advView.TitleResearch.Init(kind, color, step, steps, Title.text);
        advView.TitleResearch.SetActive(true);
        advView.TitleResearch.Slide(true);
        advView.ResarchLogAddTitle(Title.text, kind);
        advView.WaitProcedure.WaitStart(WaitVoiceTime, Once(Speak) + finishCallBack);
    }

    static string KindText(CEpCategory kind) => Enum.IsDefined(kind) && kind > 0
        ? StringCategory.UIResearch.Text(FirstKindText + (kind == CEpCategory.EdEp ? 0 : (int)kind - 1))
        : "";
}

public sealed class AdvCommandResearchTitleOff(AdvScenarioData row) : AdvCommandTitleBase(row)
{
    protected override void DoCommand()
    {
        if (advView.IsPlayingModeAdv) advView.TitleMain.TitleEnd(finishCallBack);
        else advView.TitleResearch.Slide(false, finishCallBack);
    }

    protected override void Finished() => advView.TitleMain.SetActive(false);
}
