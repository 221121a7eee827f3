using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Fades a display object over the seconds of the sixth column.</summary>
public abstract class AdvItemFadeCommand<TItem>(AdvScenarioData row, float usualFade) : AdvItemCommand<TItem>(row) where TItem : AdvItemBase
{
    protected readonly float fadeTime = row.arg6.Float(usualFade);

    protected override void BackCommand()
    {
        base.BackCommand();
        Item.ResetImageColorAlpha();
    }
}

/// <summary>Puts a display object on the layer of the third column, as its template has it, and fades it in.</summary>
public abstract class AdvShowCommand<TItem>(AdvScenarioData row, float usualFade) : AdvItemFadeCommand<TItem>(row, usualFade) where TItem : AdvItemBase
{
    readonly string _layer = row.arg3;

    protected override void BeginDoCommand()
    {
        Item.TweenEnd();
        Item.SetActive(true);
        Item.PlaceAt(GetLayerData(_layer));
    }

    protected override void DoCommand() => Item.FadeIn(fadeTime, finishCallBack);
}

/// <summary>Fades a display object out and hides it.</summary>
public abstract class AdvHideCommand<TItem>(AdvScenarioData row, float usualFade) : AdvItemFadeCommand<TItem>(row, usualFade) where TItem : AdvItemBase
{
    protected override void DoCommand()
    {
        if (Item.ActiveInHierarchy) Item.FadeOut(fadeTime, finishCallBack);
        else finishCallBack!();
    }

    protected override void Finished()
    {
        Item.TweenEnd();
        Item.SetActive(false);
    }
}
