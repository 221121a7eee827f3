using System.Numerics;
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

// Lettering is known by its picture and a number, so that one word can stand in several places. It always fades for a second.

public sealed class AdvCommandOnomatopoeia(AdvScenarioData row) : AdvItemFadeCommand<AdvOnomatopoeia>(row with { arg6 = "" }, 1)
{
    readonly Vector2 _position = row.arg4.Pair();
    Transform? _transformOrigin;

    protected override string ItemLabel { get; } = row.arg2 + row.arg3.Int();
    protected override AdvPace Pace => AdvPace.Immediate;

    AdvItemBase? ParentItem => advView.GetItemBase(label);

    protected override bool Init() => ParentItem != null && base.Init();

    protected override AdvOnomatopoeia Create()
    {
        var lettering = CreateItem(AdvPaths.Part("Adv_Onomatope"), ParentItem!.Object);
        lettering.Init(MasterData.Picture(Row.arg2), MasterData.TextureDatas[Row.arg2].fileName.Contains("_L_"));
        return lettering;
    }

    protected override void DoCommand()
    {
        _transformOrigin = Item.Transform.Parent;
        Item.Transform.SetParent(ParentItem!.Transform);
        Item.SetPosition(new(_position, 0));
        Item.SetActive(true);
        Item.FadeIn(fadeTime);
    }

    protected override void BackCommand()
    {
        Item.Transform.SetParent(_transformOrigin);
        base.BackCommand();
    }
}

public sealed class AdvCommandOnomatopoeiaOff(AdvScenarioData row) : AdvHideCommand<AdvOnomatopoeia>(row with { arg6 = "" }, 1)
{
    protected override string ItemLabel { get; } = row.arg2 + row.arg3.Int();
    protected override AdvPace Pace => AdvPace.Immediate;
}
