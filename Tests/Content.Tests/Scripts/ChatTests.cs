/*
 * Checks how chat scripts become the rows of commands that the phone plays. Compile takes a script
 * in the short form of StoryTests.Script and gives it to Chat, and the tests then either walk
 * through the commands or expect a mistake with its line. Another test reads all the packed talks
 * and holds them against the world's messages, questions and rewards. The world is loaded once and
 * shared.
 */
using Api.App.Classes.PartsResponse;
using Pelso.ContentBuild.Scripts;
using Pelso.ContentBuild.Worlds;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.ServerData;
using static Pelso.ServerData.TorixPhoneSettingCommand;

namespace Pelso.Content.Tests.Scripts;

public sealed class ChatTests
{
    static readonly World _world = World.Of(Checkout.Find());

    static TorixPhoneTalkData Compile(string rows) => Chat.Compile(new Sheets(Checkout.Find()), StoryTests.Script(rows));

    [Fact]
    public void Each_answer_leads_to_its_own_bubbles_and_then_to_the_common_ones()
    {
        // The first answer owns the bubble "one", the second owns the wait and "two", and Join
        // brings both back together before "end".
        var rows = Compile("ジン|stamp 201;Answer||yes;ジン||one;Answer||no;Wait|2.5;you||two;Join;ハル||end").CommandData;

        Assert.Equal(["9:201", "Player:yes", "9:one", "11:end"], Play(0));
        Assert.Equal(["9:201", "Player:no", "wait 2.5", "Player:two", "11:end"], Play(1));
        // The first end command is the last row, so neither way can stop early.
        Assert.Equal(rows.Count - 1, rows.FindIndex(row => row.CommandId == EndCommand));

        // Walks the commands as a player who picks the answer with this index, and writes down
        // what appears.
        IEnumerable<string> Play(int answer)
        {
            for (var i = 0; rows[i] is { CommandId: not EndCommand } row; i++)
            {
                var sender = row.Target == "Player" ? row.Target : $"{row.IconId}";
                // A bubble has its words in Text and a stamp has its number in Arg, so joining the
                // two gives "9:one" or "9:201".
                if (row.CommandId is TextCommand or StampCommand) yield return $"{sender}:{row.Text}{row.Arg}";
                if (row.CommandId == WaitCommand) yield return $"wait {row.Arg}";
                if (row.CommandId == ChoiceCommand) yield return $"{sender}:{row.Text.Split(',')[answer]}";
                // A choice holds its answers in Text and their labels in Arg, both parted by
                // commas and in the same order; a jump has one label. Single fails on a label that
                // is missing or stands twice. The loop's own step then moves past the label.
                if (row.CommandId is ChoiceCommand or JumpCommand)
                    i = rows.IndexOf(rows.Single(label => label.CommandId == JumpLabelCommand
                        && label.Arg == row.Arg.Split(',')[row.CommandId == ChoiceCommand ? answer : 0]));
            }
        }
    }

    [Fact]
    public void Every_message_of_a_hero_arrives_with_its_level_and_has_a_script_with_a_choice_for_each_question()
    {
        var talks = Packed.Read<TorixPhoneTalkData>(new ChatMaker(), Checkout.Find());
        // Maps the id of a message to the reward that brings it. Kind is 1 for heroes and 2 for
        // classes, and a message given by two rewards would make ToDictionary throw.
        var arrivals = _world.Masters.Of<MDearnessLvCharaRewardContent>()
            .Select(r => (r.CommonRewardType, r.OptionId, Kind: 1, Sender: r.CharaGroupId, Level: r.DearnessLvCharaId))
            .Concat(_world.Masters.Of<MDearnessLvClassRewardContent>()
                .Select(r => (r.CommonRewardType, r.OptionId, Kind: 2, Sender: r.ClassId, Level: r.DearnessLvClassId)))
            .Where(r => r.CommonRewardType == (int)CCommonRewardType.LimeMessage).ToDictionary(r => r.OptionId, r => (r.Kind, r.Sender, r.Level));
        Assert.NotEmpty(talks);
        foreach (var sender in _world.Masters.Of<MLimeMessage>().GroupBy(message => (Kind: message.LimeMessageCategory, Id: message.LimeMessageOptionId)))
            foreach (var (i, message) in sender.OrderBy(message => message.LimeMessageId).Index())
            {
                var isHidden = sender.Key.Kind == (int)CLimeMessageCategory.Class;
                // A message of a class, or one with OpenCondition 1, must have no reward, and a
                // missing key gives the same default tuple. Any other needs one at its own level:
                // with category 1, sender 3 and OpenCondition 5 that is (1, 3, 5).
                Assert.Equal(isHidden || message.OpenCondition == 1 ? default : (sender.Key.Kind, sender.Key.Id, message.OpenCondition),
                    arrivals.GetValueOrDefault(message.LimeMessageId));
                // Scripts are numbered from 1 within a sender, in the order of the message ids. A
                // message without a script fails at the lookup.
                Assert.Equal(_world.Masters.Of<MLimeQuestion>().Count(question => question.LimeMessageId == message.LimeMessageId),
                    talks[TorixPhoneTalkData.GetPath(sender.Key.Kind, sender.Key.Id, i + 1)].CommandData.Count(row => row.CommandId == ChoiceCommand));
            }
    }

    [Theory]
    [InlineData("you||hello", "script:2: a message begins with a bubble of a hero")]
    [InlineData("ペルカ||hello", "script:2: 'ペルカ' is no hero")]
    [InlineData("ジン|stamp 999", "script:2: there is no stamp 999")]
    [InlineData("ジン||あいうえおかきくけこさしすせそたちつてとな", "script:2: 21 letters in a row for 20")]
    [InlineData("ジン||a;Answer||1,000;Answer||no;Join;ジン||b", "script:3: ',' would split the answer in two")]
    [InlineData("ジン||a;Answer||yes;Answer||no;ジン||b", "script:5: a message ends with a bubble that follows either answer")]
    [InlineData("ジン||a;Answer||yes;Answer||no;Join;ジン||b;Answer||yes;Answer||no;Join;ジン||c", "script:7: a message has one choice at most")]
    public void Mistake_is_named_with_its_line(string rows, string message) =>
        Assert.Contains(message, Assert.Throws<TextFileException>(() => Compile(rows)).Message);
}
