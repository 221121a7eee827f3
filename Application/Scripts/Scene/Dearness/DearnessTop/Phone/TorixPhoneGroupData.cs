using Pelso.ServerData;
using Pelso.SystemManager.HttpRequest.VIPRoom;
using static Pelso.Scene.Dearness.DearnessTop.DearnessTorixPhoneController;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>The chat with one hero or one team. It keeps its place for as long as the player stays in the base.</summary>
/// <param name="messageList">all that the sender has, also those that have not arrived</param>
public sealed class TorixPhoneGroupData(List<LimeMessageModel> messageList, MessageGroupType type, long id, string name)
{
    const int LogLimitNum = 10;

    readonly List<TorixPhoneMessageData> _talks = [];

    public TorixPhoneGroupData(CharaModel hero) : this([.. hero.LimeMessageModelCollection], MessageGroupType.Chara, hero.CharaId, hero.CharaName) { }
    public TorixPhoneGroupData(ClassModel team) : this([.. team.LimeMessageModelCollection], MessageGroupType.Class, team.ClassId, team.ClassName) { }

    public MessageGroupType Type => type;
    public long Id => id;
    public string Name => name;

    /// <summary>The first message that is not read.</summary>
    public TorixPhoneMessageData? MessageData => _talks.Find(static talk => !talk.Message.IsRead);

    public bool IsMessageEmpty => _talks.Count == 0;
    public bool IsUnreadEmpty => MessageData == null;
    public List<TorixPhoneCommandData> Log => [.. _talks.SelectMany(static talk => talk.Log)];

    public string TitleText => (MessageData ?? _talks.LastOrDefault())?.Preview switch
    {
        null => "",
        { CommandId: TorixPhoneSettingCommand.TextCommand } row => Personal(row.Text),
        { Target: TorixPhoneCommandData.Player } => "スタンプを送信しました。",
        var row => $"{row.Name}がスタンプを送信しました。",
    };

    public static string Personal(string text)
    {
        var player = DomainModelManager.GetUserStatusModel();
        var playerFirstPerson = player.FirstPersonType == CFirstPersonType.Watashi ? "私" : "僕";
        return text.Replace("《P》", playerFirstPerson).Replace("《FirstName》", Text.Literal(player.PlayerName));
    }

    public static Task ChoiceEndRequest(LimeQuestionModel? question, int answer, CancellationToken token) =>
        question?.LimeAnswerModelCollection.Find(model => model.LimeAnswerDirectionId == answer) is { } chosen
            ? APILimeAnswer.Requesth(chosen.LimeAnswerId, token)
            : Task.CompletedTask;

    /// <summary>Once the message is read, the next unread one takes its place.</summary>
    public Task MessageEndRequest(CancellationToken token) =>
        MessageData is { } talk ? APILimeRead.Requesth(talk.Message.LimeMessageId, token) : Task.CompletedTask;

    public async Task LoadScenarioData(CancellationToken token)
    {
        var arrived = messageList.Where(static message => message.IsOpen).OrderBy(static message => message.InsDate).ToLookup(static message => message.IsRead);
        var (readModels, unReadModels) = (arrived[true], arrived[false]);
        foreach (var message in readModels.TakeLast(unReadModels.Any() ? LogLimitNum + 1 : LogLimitNum).Concat(unReadModels))
            _talks.Add((await ReConfirmationMessageLoad(message, token)).Resume());
    }

    /// <summary>A message from its first row. Scripts are numbered among all of the sender's messages, whichever have arrived.</summary>
    public async Task<TorixPhoneMessageData> ReConfirmationMessageLoad(LimeMessageModel message, CancellationToken token)
    {
        var path = TorixPhoneTalkData.GetPath((int)type, id, messageList.Count(other => other.LimeMessageId <= message.LimeMessageId));
        return new(message, (await ResourceManager.Load<TorixPhoneTalkData>(path, token, token))?.CommandData ?? []);
    }
}
