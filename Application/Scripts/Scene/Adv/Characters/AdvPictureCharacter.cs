/*
 * Gives characters drawn as a picture what AdvPurification asks of them: a material on the image,
 * a way off the stage and the times of a dissolve. A subclass supplies its afterglow and, in Init,
 * its first image.
 */
using Pelso.Engine.Drawing;
using Pelso.ServerData;

namespace Pelso.Scene.Adv;

/// <summary>A character without a model.</summary>
/// <param name="afterglow">seconds for which a story stays after a dissolve</param>
public abstract class AdvPictureCharacter(float afterglow) : AdvPicture, IAdvCharacter
{
    const float LastFade = .2f;

    /// <summary>
    /// Made at first use, because it needs this, which a field initializer cannot pass.
    /// </summary>
    public AdvPurification Purification => field ??= new(this);

    public abstract void Init(AdvCharaData storyCharaData);

    public void SetMaterial(Material? material) => image.Material = material;

    public void Vanish() => SetActive(false);

    /// <summary>
    /// Both times are equal, so the picture goes in the same tick in which the story goes on: for a
    /// standing picture and 1 second, 1 + .8 + .2 = 2.
    /// </summary>
    public (float Vanish, float Finish) DissolveTimes(float seconds) => (seconds + afterglow + LastFade, seconds + afterglow + LastFade);

    public override void AdvEndProcess()
    {
        Purification.Release();
        base.AdvEndProcess();
    }

    protected override void OnDestroyed() => Purification.Release();
}

public sealed class AdvStandingPicture() : AdvPictureCharacter(CharaFadeTime)
{
    const float CharaFadeTime = .8f;

    public override void Init(AdvCharaData storyCharaData) => SetImage(AdvUtil.LoadResource<Sprite>(storyCharaData.fileName));
}
