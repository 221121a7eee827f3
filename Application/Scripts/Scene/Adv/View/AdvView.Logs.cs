namespace Pelso.Scene.Adv;

/// <summary>Lines and answers go to the backlog, and in a training run to the run's log.</summary>
public sealed partial class AdvView
{
    const string ChoiceSpeaker = "選択肢";

    public bool IsResearchLog => !IsPlayingModeAdv && AdvUtil.IsActual;

    public void SetAdvLogTitle()
    {
        if (MasterData.TitleData is not { } title) return;
        _advLogContent.SetKindText(title.arg1.Int(), title.arg2);
        _advLogContent.SetTitleText(title.text);
    }

    public void AdvChoiceLog(string text) => _advLogContent.AddTextLog(new(ChoiceSpeaker, "", text, true), []);

    public void RemoveTextLog() => _advLogContent.RemoveTextLog();

    public void ResearchLogAddText(string text, string name, string speakerType, IReadOnlyList<CueInfo> cueList)
    {
        var voice = cueList.Count > 0 ? cueList[0] : null;
        if (IsResearchLog) ResearchLogManager.AddText(text, name, speakerType.Or(AdvTables.MobPlate), voice?.SheetName, voice?.Cue);
    }

    public void ResearchLogAddChoice(string text)
    {
        if (IsResearchLog) ResearchLogManager.AddChoice(text);
    }

    public void RemoveResearchLog()
    {
        if (IsResearchLog) ResearchLogManager.DeleteAdvLogLatestLine();
    }

    public void ResarchLogAddTitle(string text, CEpCategory episodeType)
    {
        if (IsResearchLog) ResearchLogManager.SetAdvStoryTitle(text, episodeType);
    }

    void BtnLogActive(bool active) => AdvCtrlMenu?.RaycastTargetBtnLog(active);
}
