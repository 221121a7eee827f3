namespace Pelso.SystemManager;

public sealed partial class ResearchLogManager
{
    /// <summary>One entry of the log window: a result line of the run, or a whole story.</summary>
    public readonly record struct ResearchLogTextData(
        string textResearch, string title, string epTypeName, CEpCategory EpType,
        (string Text, string Speaker, bool IsChoice, string? SpeakerType, string? CueSheet, string? CueName)[]? textAdv,
        bool isAdv, long cardId, int EpAttribute, string TextResearchTtitle);

    /// <summary>Result lines or one story inside a turn.</summary>
    sealed class TurnData(TextType textType)
    {
        public TextType TextType => textType;
        public string Title { get; set; } = "";
        public CEpCategory EpType { get; set; }
        public long AdvCardId { get; set; }
        public int StoryNum { get; set; }
        public int EpAttribute { get; set; }
        public List<(string Text, long CardId, string ResearchTitle)> DataResearchs { get; } = [];
        public List<(string Text, string Speaker, bool IsChoice, string? SpeakerType, string? CueSheet, string? CueName)> DataAdvs { get; } = [];
    }

    sealed class LogData
    {
        const int DISPLAY_TURN = 5;

        readonly List<List<TurnData>> researchTurnDatas = [];
        List<TurnData>? currentResearchTurnData;

        public LogData(TextType createTextType)
        {
            CreateTextType = createTextType;
            // A story outside of a run is written down, but belongs to no turn that the window shows.
            if (createTextType == TextType.Adv) currentResearchTurnData = [new(TextType.Adv)];
        }

        public TextType CreateTextType { get; }
        public TurnData? Part => currentResearchTurnData?[^1];
        public IEnumerable<TurnData> LastParts => researchTurnDatas.TakeLast(DISPLAY_TURN).SelectMany(static turn => turn);

        public void AddTurn() => researchTurnDatas.Add(currentResearchTurnData = [new(TextType.Research)]);
        public void AddPart(TextType type) => currentResearchTurnData?.Add(new(type));
    }
}
