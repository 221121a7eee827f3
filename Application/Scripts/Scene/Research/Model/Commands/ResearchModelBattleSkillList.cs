/*
 * Ties the BattleSkillList side command to its dialog, which gets the current Run and the
 * command's Token.
 */
using Pelso.Scene.Research.Dialog.BattleSkillList;
using Command = Pelso.Scene.Research.ResearchDefinition.CommandAction;

namespace Pelso.Scene.Research;

public sealed class ResearchModelBattleSkillList() : ResearchSideCommand(Command.BattleSkillList)
{
    protected override Task TaskOpen() => BattleSkillListDialog.Open(new(Run), Token);
}
