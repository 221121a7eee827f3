namespace Pelso.Scene.Research;

/// <summary>Asks before a rest; the box turns the question off.</summary>
public sealed class HolidayDialog() : CheckBoxDialog<HolidayDialogFacilitator>("ResearchHoliday")
{
    public override string TitleText => StringCategory.UIResearch.Text("Dialog_ResearchHoliday");

    public static Task<CheckBoxResult> Open(CheckBoxArgs args, CancellationToken token) => Open<HolidayDialog, CheckBoxResult>(args, token);
}

public sealed class HolidayDialogFacilitator : CheckBoxDialogFacilitator
{
    protected override BotButton[] Buttons => [BotButton.Gray("いいえ"), BotButton.Pink("はい")];
}
