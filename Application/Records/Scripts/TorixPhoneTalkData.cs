using MemoryPack;

namespace Pelso.ServerData;

/// <summary>What one message on the phone says, in the order in which it is played.</summary>
[MemoryPackable]
public sealed partial record TorixPhoneTalkData(List<TorixPhoneCommandData> CommandData)
{
    /// <param name="groupType">1 a hero, 2 a team</param>
    /// <param name="position">among the group's messages in the order of their ids, from 1</param>
    public static string GetPath(int groupType, long groupId, int position) =>
        $"Application/Resource/TorixPhoneData/TorixPhone_{groupType:D4}_{groupId:D4}_{position:D4}.asset";
}

/// <param name="CommandId">one of <see cref="TorixPhoneSettingCommand"/></param>
/// <param name="Arg">a stamp's id, a label, the two labels of a choice, or seconds to wait</param>
/// <param name="IconId">the hero whose picture stands beside the bubble</param>
/// <param name="ScenarioIdentifier">the message that the row belongs to, once a chat has taken it in</param>
[MemoryPackable]
public sealed partial record TorixPhoneCommandData(
    int Seq, int CommandId, string Target = "", string Name = "", string Arg = "", string Text = "", int IconId = 0, int ScenarioIdentifier = 0)
{
    /// <summary>The target of what the player sends.</summary>
    public const string Player = "Player";
}

public static class TorixPhoneSettingCommand
{
    public const int TextCommand = 1, StampCommand = 2, ChoiceCommand = 3, JumpCommand = 4, JumpLabelCommand = 5, WaitCommand = 6, EndCommand = 100;
}
