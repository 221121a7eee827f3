using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>The last of these in a script is where a skip leads.</summary>
public interface IAdvEndCommand;

/// <summary>The scene plays the battle, and then the script again from the next row.</summary>
public sealed class AdvCommandBattle(AdvScenarioData row) : AdvCommandBase(row)
{
    protected override AdvPace Pace => AdvPace.Hold;

    protected override void DoCommand()
    {
        advCommandData.SetResumeCommandIndex();
        advView.ScenarioEnd();
    }
}

public sealed class AdvCommandStoryClear(AdvScenarioData row) : AdvCommandBase(row), IAdvEndCommand
{
    protected override AdvPace Pace => AdvPace.Hold;

    protected override void DoCommand()
    {
        advView.ScenarioEnd();
        WaitClear();
    }
}

/// <summary>Ends the story a second after a banner has come in.</summary>
public abstract class AdvCommandBannerEndBase(AdvScenarioData row, string name, string template, int sound) : AdvItemCommand<AdvItemBase>(row), IAdvEndCommand
{
    protected override AdvPace Pace => AdvPace.Hold;
    protected override string ItemLabel => name;

    protected override AdvItemBase Create() => CreateItem(AdvSetting.Part(template), advView.ParentUIAnchorRightBottom);

    protected override void DoCommand()
    {
        advView.MenuOff();
        Item.SetActive(true);
        PlayCommonSe(sound);
        Item.In(finishCallBack);
    }

    protected override void Finished() => advView.WaitProcedure.WaitStart(1, advView.ScenarioEnd);

    protected override void Failed() => advView.ScenarioEnd();
}

public sealed class AdvCommandStoryEnd(AdvScenarioData row) : AdvCommandBannerEndBase(row, "AdvEnd", "Adv_End", 61);

public sealed class AdvCommandStoryContinue(AdvScenarioData row) : AdvCommandBannerEndBase(row, "AdvContinue", "Adv_Continued", 60);
