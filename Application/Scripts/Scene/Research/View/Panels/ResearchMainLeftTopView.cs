/*
 * Shows the current part and turn and offers the side buttons. Buttons pairs each button with its
 * command for the base class to wire, while SetPartTurn receives its values from the main view's
 * SetParameterValue.
 */
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>The part, the turns that it has left, and the four side buttons.</summary>
public sealed class ResearchMainLeftTopView : ResearchMainButtonPanel
{
    [Field] OskorButton buttonLog = null!, buttonOption = null!, _buttonBattleSkillList = null!, _buttonHelp = null!;
    [Field] ResearchSpriteNumTurnNumView numViewTurn = null!;
    [Field] OskorText _txtPart = null!;

    protected override (OskorButton, CommandAction)[] Buttons =>
    [
        (buttonLog, CommandAction.Log), (buttonOption, CommandAction.Setting), (_buttonBattleSkillList, CommandAction.BattleSkillList),
        (_buttonHelp, CommandAction.Help),
    ];

    public void SetPartTurn(ResearchParameter.PartTurnParam now)
    {
        numViewTurn.SetSpriteValue(now.Turn);
        _txtPart.Value = ResearchCommon.GetPartString(now.Part);
    }
}
