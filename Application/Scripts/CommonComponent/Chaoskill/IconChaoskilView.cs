/*
 * Shows a skill's icon within its frame, either from given sprites or by loading both as a pair.
 */
namespace Pelso.CommonComponent;

public sealed class IconChaoskilView : Component
{
    [Field] OskorImage _imageIcon = null!;
    [Field] OskorImage _imageFrame = null!;

    readonly LatestLoad _pictures = new();

    public void SetIcon(Sprite? sprite)
    {
        // Keeps an earlier load from replacing this icon; SetFrame drops nothing.
        _pictures.Drop();
        _imageIcon.Sprite = sprite;
    }

    public void SetFrame(Sprite? sprite) => _imageFrame.Sprite = sprite;

    public Task SetIconFrame(ChaoskillModel chaoskill, CancellationToken cancellationToken) =>
        _pictures.Show(this, [chaoskill.GetChaoskillIconPath(), chaoskill.GetChaoskillIconFramePath()], sprites =>
        {
            // The sprites are taken in the order of the paths: icon, then frame.
            SetIcon(sprites[0]);
            SetFrame(sprites[1]);
        }, cancellationToken);
}
