/*
 * Fades the view's own AdvFilter plate, with the story waiting even on a NoWait row.
 * BeginDoCommand notes the plate's colour and the text window, then shows the plate in its new
 * colour; the subclass fades it, and undoing restores both.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Fades the plate over the scene: arg2 its colour, arg6 the seconds.</summary>
public abstract class AdvCommandFadeBase(AdvScenarioData row) : AdvItemCommand<AdvFilter>(row)
{
    protected readonly float fadeTime = row.arg6.Float(.5f);
    readonly string colorCode = row.arg2.Or("000000");
    SKColor colorOrigin;

    protected override AdvPace Pace => AdvPace.Finish;

    protected override AdvFilter Find() => advView.AdvFilter;

    protected override void BeginDoCommand()
    {
        // Has to be read before SetColor overwrites it.
        colorOrigin = Item.GetColor();
        // AdvCommandFadeIn clears the text box when it ends, so an undo needs the old text.
        WindowSaveBeforeState();
        Item.SetColor(colorCode, 1);
        Item.SetActive(true);
    }

    protected override void BackCommand()
    {
        base.BackCommand();
        Item.SetColor(colorOrigin);
        WindowRestoreBeforeState();
    }
}

/// <summary>Covers the scene.</summary>
public sealed class AdvCommandFadeIn(AdvScenarioData row) : AdvCommandFadeBase(row)
{
    protected override void DoCommand() => Item.FadeIn(fadeTime, finishCallBack);

    protected override void Finished() => TextBox.Clear();
}

/// <summary>Uncovers the scene.</summary>
public sealed class AdvCommandFadeOut(AdvScenarioData row) : AdvCommandFadeBase(row)
{
    protected override void DoCommand() => Item.FadeOut(fadeTime, finishCallBack);

    protected override void Finished() => Item.SetActive(false);
}
