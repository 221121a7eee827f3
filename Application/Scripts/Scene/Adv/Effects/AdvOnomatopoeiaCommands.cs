/*
 * Puts lettering on a display object that is already there, and takes it away again. The showing
 * command looks up the parent in Init, creates the lettering beneath it if need be, then places it
 * and fades it in without waiting.
 */
using System.Numerics;
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

// Lettering is known by its picture and a number, so that one word can stand in several places. It always fades for a second.

public sealed class AdvCommandOnomatopoeia(AdvScenarioData row) : AdvItemFadeCommand<AdvOnomatopoeia>(row with { arg6 = "" }, 1)
{
    readonly string onomatopeLabel = row.arg2;
    readonly Vector2 _position = row.arg4.Pair();
    AdvItemBase? parentItem;

    // Picture "Don" with number 2 gives "Don2". AdvCommandOnomatopoeiaOff builds its label in the
    // same way; if the two differed, it would not find the lettering.
    protected override string ItemLabel { get; } = row.arg2 + row.arg3.Int();
    protected override AdvPace Pace => AdvPace.Immediate;

    // The parent is looked up first, since Create and DoCommand use it without a null check.
    protected override bool Init() => (parentItem = advView.GetItemBase(label)) != null && base.Init();

    protected override AdvOnomatopoeia Create()
    {
        var lettering = CreateItem(AdvSetting.Part("Adv_Onomatope"), parentItem!.Object);
        lettering.Init(MasterData.Picture(onomatopeLabel), MasterData.TextureDatas[onomatopeLabel].fileName.Contains("_L_"));
        return lettering;
    }

    protected override void DoCommand()
    {
        Item.SetParent(parentItem!.Transform);
        Item.SetPosition(new(_position, 0));
        Item.SetActive(true);
        Item.FadeIn(fadeTime);
    }
}

public sealed class AdvCommandOnomatopoeiaOff(AdvScenarioData row) : AdvHideCommand<AdvOnomatopoeia>(row with { arg6 = "" }, 1)
{
    protected override string ItemLabel { get; } = row.arg2 + row.arg3.Int();
    protected override AdvPace Pace => AdvPace.Immediate;
}
