namespace Pelso.Scene.Adv;

/// <summary>Lines and answers go to the backlog, and in a training run to the run's log.</summary>
public sealed partial class AdvView
{
    public bool IsResearchLog => !IsPlayingModeAdv && AdvUtil.IsActual;
    /// <summary>The backlog says a line again; a line of the story cuts its own voice meanwhile.</summary>
    public bool IsLogVoice => advLogContent.IsVoicePlaying;

    public void SetAdvLogTitle()
    {
        if (MasterData.TitleData is not { } title) return;
        advLogContent.SetKindText(title.arg1.Int(), title.arg2);
        advLogContent.SetTitleText(title.text);
    }

    /// <returns>the key of the entry</returns>
    public string AddTextLog(int seq, string charaName, string nameColor, string text, IReadOnlyList<CueInfo> cueList) =>
        advLogContent.AddTextLog(seq, charaName, nameColor, text, cueList);

    public string AdvChoiceLog(int seq, string choiceText, string text) => advLogContent.AddChoiceTextLog(seq, choiceText, text);

    public void RemoveTextLog() => advLogContent.RemoveTextLog();

    public void ResearchLogAddText(string text, string name, string speakerType, IReadOnlyList<CueInfo> cueList)
    {
        var voice = cueList.Count > 0 ? cueList[0] : null;
        if (IsResearchLog) ResearchLogManager.AddText(text, name, speakerType.Or(AdvTables.MobPlate), voice?.CueSheet.CueSheetName, voice?.Cue);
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
