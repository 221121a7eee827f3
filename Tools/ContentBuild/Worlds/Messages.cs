/*
 * Turns the messages sheet into the rows of the phone, with titles, conditions and questions.
 * Compile takes the rows in order, checks each against the sender's earlier ones, adds the
 * message, and ties a hero's message to a level of affinity through Affinity.AddReward. It then
 * loads the script that ScriptOf names to see whether AddQuestion is needed. Heroes, teams and
 * affinity levels must be in the masters first.
 */
using Api.App.Classes.PartsResponse;
using Pelso.ContentBuild.Scripts;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.ServerData;
using Pelso.Utility;

namespace Pelso.ContentBuild.Worlds;

/// <summary>What heroes and teams write to the phone, and the level of affinity that brings each message.</summary>
static class Messages
{
    public static string PathOf(TextRow row) => TorixPhoneTalkData.GetPath((int)row.Enum<CLimeMessageCategory>("kind"), row.Int("owner"), row.Int("number"));

    /// <summary>What a whole team says among itself arrives at one of its members, since the phone hides the teams.</summary>
    public static string ScriptOf(TextRow row, ScriptFolder folder) =>
        folder.Open(row, row["team"] is "" ? PathOf(row) : TorixPhoneTalkData.GetPath((int)CLimeMessageCategory.Class, row.Int("team"), 1));

    public static void Compile(World world, string root)
    {
        var folder = new ScriptFolder(root, PelsoPathGetter.TorixPhoneDataBasePath);
        foreach (var row in world.Sheets["messages"])
        {
            var (kind, owner, number, level) = (row.Enum<CLimeMessageCategory>("kind"), row.Int("owner"), row.Int("number"), row.Int("level"));
            // The phone finds a script by its place among the sender's messages.
            var earlier = world.Masters.Of<MLimeMessage>().FindAll(m => m.LimeMessageCategory == (int)kind && m.LimeMessageOptionId == owner);
            // After two messages at levels 1 and 4, the next must be number 3 with level 5 or
            // more. A first message needs at least level 1.
            if (number != earlier.Count + 1 || level <= (earlier.LastOrDefault()?.OpenCondition ?? 0))
                throw row.Wrong("the messages of a sender are numbered from 1 and come with rising levels");
            var titles = kind == CLimeMessageCategory.Chara ? StringCategory.LimeCharaMessageTitle : StringCategory.LimeClassMessageTitle;
            // Kind 1, owner 7 and number 3 give 10703. Two digits are kept for the number, so a
            // sender has room for 99 messages.
            var id = (int)kind * 10_000 + owner * 100 + number;
            world.Masters.Add(new MLimeMessage
            {
                LimeMessageId = id, LimeMessageCategory = (int)kind, LimeMessageOptionId = owner, OpenCondition = level, SortNo = id,
                StringId = world.Texts.Add(titles, id, row["title"]),
            });
            // A hero's message at level 1 is no reward, as there is no rise that could bring it.
            // For a team, the lookup just checks that the team exists.
            if (kind == CLimeMessageCategory.Chara && level > 1)
                Affinity.AddReward(world, Cast.KnownGroup(world, owner, row), world.Known<MDearnessLvChara>(level, row),
                    new(CCommonRewardType.LimeMessage, id, 1));
            else if (kind == CLimeMessageCategory.Class) world.Known<MClass>(owner, row);
            // Only the first passage of the script decides whether the message asks something.
            if (Passage.In(folder.Load(ScriptOf(row, folder)))[0].Answers.Count > 0) AddQuestion(world, id);
        }
    }

    static void AddQuestion(World world, long message)
    {
        // Digits are appended at each stage: message 10703 has question 107031, whose answers are
        // 1070311 and 1070312.
        var id = message * 10 + 1;
        world.Masters.Add(new MLimeQuestion { LimeQuestionId = id, LimeMessageId = message, QuestionNo = 1 });
        for (var button = 1; button <= 2; button++)
            world.Masters.Add(new MLimeAnswer { LimeAnswerId = id * 10 + button, LimeQuestionId = id, LimeAnswerDirectionId = button });
    }
}
