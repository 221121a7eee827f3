using Pelso.Engine.Drawing;
using Pelso.ServerData;

namespace Pelso.Scene.Adv;

/// <summary>A character without a model.</summary>
/// <param name="afterglow">seconds for which a story stays after a dissolve</param>
public abstract class AdvPictureCharacter(float afterglow) : AdvPicture, IAdvCharacter
{
    public abstract void Init(AdvCharaData storyCharaData);

    public void SetMaterial(Material? material) => image.Material = material;

    public void Vanish() => SetActive(false);

    public (float Vanish, float Finish) DissolveTimes(float seconds) => (seconds + afterglow, seconds + afterglow);
}

public sealed class AdvStandingPicture() : AdvPictureCharacter(1)
{
    public override void Init(AdvCharaData storyCharaData) => SetImage(AdvUtil.LoadResource<Sprite>(storyCharaData.fileName));
}
