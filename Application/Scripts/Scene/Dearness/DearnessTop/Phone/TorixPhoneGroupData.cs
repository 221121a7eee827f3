using Pelso.ServerData;
using static Pelso.ServerData.TorixPhoneSettingCommand;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>The chat with one hero. It keeps its place for as long as the player stays in the base.</summary>
public sealed class TorixPhoneGroupData(CharaModel hero)
{
    const int LogLimitNum = 10;

    readonly List<ChatReader> _readers = [];

    public CharaModel Hero => hero;
    public ChatReader? Unread => _readers.Find(static reader => !reader.Message.IsRead);
    public IEnumerable<TorixPhoneCommandData> Log => _readers.SelectMany(static reader => reader.Log);

    /// <summary>The line that comes next, or else the last one.</summary>
    public string TitleText => (Unread?.Current is { CommandId: TextCommand or StampCommand } next ? next : Log.LastOrDefault()) switch
    {
        null => "",
        { CommandId: TextCommand } row => Personal(row.Text),
        { Target: TorixPhoneCommandData.Player } => "スタンプを送信しました。",
        var row => $"{row.Name}がスタンプを送信しました。",
    };

    public static string Personal(string text)
    {
        var player = DomainModelManager.GetUserStatusModel();
        return text.Replace("《P》", player.FirstPersonType == CFirstPersonType.Watashi ? "私" : "僕").Replace("《FirstName》", Text.Literal(player.PlayerName));
    }

    public async Task LoadScenarioData(CancellationToken token)
    {
        var arrived = hero.LimeMessageModelCollection.Where(static message => message.IsOpen).OrderBy(static message => message.InsDate)
            .ToLookup(static message => message.IsRead);
        foreach (var message in arrived[true].TakeLast(LogLimitNum).Concat(arrived[false])) _readers.Add((await Open(message, token)).Resume());
    }

    /// <summary>Scripts are numbered among all of the sender's messages, also those that have not arrived.</summary>
    public async Task<ChatReader> Open(LimeMessageModel message, CancellationToken token)
    {
        var position = hero.LimeMessageModelCollection.Count(other => other.ID <= message.ID);
        var path = TorixPhoneTalkData.GetPath((int)message.LimeMessageCategory, message.LimeMessageOptionId, position);
        return new(message, (await ResourceManager.Load<TorixPhoneTalkData>(path, token, token))!.CommandData);
    }
}
