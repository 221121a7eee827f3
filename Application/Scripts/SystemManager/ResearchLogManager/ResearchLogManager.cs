/*
 * Keeps a log as turns, each a list of parts for result lines or for one story.
 * CreateResearchResearch opens the log of a run, AddTurn begins each turn, and text and story
 * details go to the last part of the current turn. A story opened inside a run becomes a part of
 * that turn; one opened without a run gets a log of its own. GetResearchTextDataList turns the
 * last five turns into entries, and the matching Delete call throws the log away.
 */
namespace Pelso.SystemManager;

/// <summary>Remembers what happened in a training run, turn by turn, for the log window.</summary>
public sealed partial class ResearchLogManager : SystemManagerBase<ResearchLogManager>
{
    public enum TextType { Adv, Research }

    const string ChoiceSpeaker = "選択肢";

    LogData? logData;

    /// <summary>
    /// Null without an instance, a log or a first turn; the calls that go through it then drop what
    /// they are given.
    /// </summary>
    static TurnData? Part => Instance?.logData?.Part;

    public Task Initialize()
    {
        logData = null;
        SetReady(true);
        return Task.CompletedTask;
    }

    public static void CreateResearchResearch() => Open(TextType.Research);
    public static void CreateResearchAdv() => Open(TextType.Adv);
    public static void DeleteResearchResearch() => Close(TextType.Research);
    public static void DeleteResearchAdv() => Close(TextType.Adv);

    public static void AddTurn() => Manager.logData?.AddTurn();

    public static void AddText(string text) => AddText(text, 0, "");
    /// <summary>
    /// The window takes result lines only from parts of type Research, so one added while a story
    /// is open is not shown.
    /// </summary>
    public static void AddText(string text, long cardId, string researchTitle) => Part?.DataResearchs.Add((text, cardId, researchTitle));

    public static void AddText(string text, string speaker, string? speakerType, string? cueSheet, string? cueName) =>
        Part?.DataAdvs.Add((text, speaker, false, speakerType, cueSheet, cueName));

    public static void AddChoice(string text) => Part?.DataAdvs.Add((text, ChoiceSpeaker, true, null, null, null));

    public static void DeleteAdvLogLatestLine()
    {
        if (Part is { DataAdvs: { Count: > 0 } lines }) lines.RemoveAt(lines.Count - 1);
    }

    public static void SetAdvStoryTitle(string text, CEpCategory epType)
    {
        if (Part is { } part) (part.Title, part.EpType) = (text, epType);
    }

    public static void SetAdvStoryCardId(long cardId)
    {
        if (Part is { } part) part.AdvCardId = cardId;
    }

    public static void SetAdvStoryNum(int num)
    {
        if (Part is { } part) part.StoryNum = num;
    }

    public static void SetEpAttribute(int val)
    {
        if (Part is { } part) part.EpAttribute = val;
    }

    /// <summary>What the log window shows: the last turns, result lines one by one and each story as one entry.</summary>
    public static ResearchLogTextData[] GetResearchTextDataList() =>
        [.. Manager.logData?.LastParts.SelectMany(static part => part.TextType == TextType.Adv ? [ToStory(part)] : part.DataResearchs.Select(ToResult)) ?? []];

    /// <summary>
    /// In a run's log CreateResearchAdv adds a story part, while a second CreateResearchResearch
    /// changes nothing. Before the first AddTurn there is no turn to take the story, and nothing is
    /// added.
    /// </summary>
    static void Open(TextType type)
    {
        if (Manager.logData == null) Manager.logData = new LogData(type);
        else if (Manager.logData.CreateTextType != type) Manager.logData.AddPart(TextType.Adv);
    }

    /// <summary>
    /// Only the type that created the log discards it. Ending a story in a run adds a fresh
    /// Research part instead, so later results follow the story: Research, Adv, Research within one
    /// turn.
    /// </summary>
    static void Close(TextType type)
    {
        if (Manager.logData == null) return;
        if (Manager.logData.CreateTextType == type) Manager.logData = null;
        else Manager.logData.AddPart(TextType.Research);
    }

    static ResearchLogTextData ToResult((string Text, long CardId, string ResearchTitle) line) =>
        new(line.Text, "", "", CEpCategory.ResearchEp, null, false, line.CardId, 0, line.ResearchTitle);

    static ResearchLogTextData ToStory(TurnData part) =>
        new("", part.Title, GetEpTypeName(part), part.EpType, [.. part.DataAdvs], true, part.AdvCardId, part.EpAttribute, "");

    static string GetEpTypeName(TurnData part)
    {
        var name = part.EpType switch
        {
            CEpCategory.ResearchEp => StringManager.GetString(StringCategory.UIStory, "Tab_Ep_Research"),
            CEpCategory.CharaEp => StringManager.GetString(StringCategory.UIStory, "Tab_Ep_Chr"),
            CEpCategory.SupportEp => StringManager.GetString(StringCategory.UIStory, "Tab_Ep_Support"),
            CEpCategory.AreaEp => StringManager.GetString(StringCategory.UIStory, "Tab_Ep_Area"),
            CEpCategory.EdEp => StringManager.GetString(StringCategory.UIResearch, "EpSkipSwitch01"),
            _ => "",
        };
        // With StoryNum 3 the name is followed by a full-width space and the Log_EpNum text with 3
        // put in; at 0, its starting value, the name stands alone.
        return part.StoryNum > 0 ? $"{name}\u3000{string.Format(StringManager.GetString(StringCategory.UIStory, "Log_EpNum"), part.StoryNum)}" : name;
    }
}
