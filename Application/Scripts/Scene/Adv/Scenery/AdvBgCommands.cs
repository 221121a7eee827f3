/*
 * Script commands that show and hide the scenery: backgrounds, held-up objects, stills, animated
 * backgrounds and chaos worlds. Each kind has a show command, whose Create builds the item under
 * its parent, and a hide command of the same item type with the same number, .5 or .2. Plain
 * pictures share AdvPictureCommand and differ only in template and parent, while the other two
 * build their items themselves.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Adv.Command;

/// <summary>Shows the picture that the label names.</summary>
public abstract class AdvPictureCommand<TItem>(AdvScenarioData row, string template, Func<AdvView, SceneObject> parent) : AdvShowCommand<TItem>(row, .5f)
    where TItem : AdvPicture
{
    protected override TItem Create()
    {
        // Looked up by the label itself, so the same word names both the item and its picture. If
        // it is null, SetImage disables the image and the item is there but shows nothing.
        var picture = MasterData.Picture(label);
        var item = CreateItem(template, parent(advView));
        item.SetImage(picture);
        return item;
    }
}

public sealed class AdvCommandBg(AdvScenarioData row) : AdvPictureCommand<AdvBg>(row, AdvSetting.Part("Adv_Bg02"), static view => view.ParentBg);

public sealed class AdvCommandBgOff(AdvScenarioData row) : AdvHideCommand<AdvBg>(row, .5f);

public sealed class AdvCommandObj(AdvScenarioData row) : AdvPictureCommand<AdvObj>(row, AdvSetting.Part("Adv_CutIn"), static view => view.ParentObj);

public sealed class AdvCommandObjOff(AdvScenarioData row) : AdvHideCommand<AdvObj>(row, .5f);

public sealed class AdvCommandStill(AdvScenarioData row) : AdvPictureCommand<AdvStill>(row, AdvSetting.Effect("Adv_Eff_Still"), static view => view.ParentObj);

public sealed class AdvCommandStillOff(AdvScenarioData row) : AdvHideCommand<AdvStill>(row, .5f);

public sealed class AdvCommandAnimBg(AdvScenarioData row) : AdvShowCommand<AdvAnimBg>(row, .5f)
{
    /// <summary>
    /// Here the file name in the texture data is the template to create, not a picture to put in
    /// one.
    /// </summary>
    protected override AdvAnimBg Create() => CreateItem(MasterData.TextureDatas[label].fileName, advView.ParentBg);
}

public sealed class AdvCommandAnimBgOff(AdvScenarioData row) : AdvHideCommand<AdvAnimBg>(row, .5f);

public sealed class AdvCommandChaosWorldBg(AdvScenarioData row) : AdvShowCommand<AdvChaosWorldBg>(row, .2f)
{
    readonly int _chaosWorldId = row.arg2.Int();

    protected override AdvChaosWorldBg Create()
    {
        var world = CreateItem(AdvSetting.Part("Adv_ChaosWorldBg"), advView.ParentBg);
        world.SetChaosWorldTexture(_chaosWorldId, MasterData.TextureDatas[label].fileName);
        return world;
    }
}

public sealed class AdvCommandChaosWorldBgOff(AdvScenarioData row) : AdvHideCommand<AdvChaosWorldBg>(row, .2f);
