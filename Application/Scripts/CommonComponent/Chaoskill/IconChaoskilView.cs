namespace Pelso.CommonComponent;

public sealed class IconChaoskilView : Component
{
    [Field] OskorImage _imageIcon = null!;
    [Field] OskorImage _imageFrame = null!;

    public void SetIcon(Sprite? sprite) => _imageIcon.Sprite = sprite;
    public void SetFrame(Sprite? sprite) => _imageFrame.Sprite = sprite;

    public async Task SetIconFrame(ChaoskillModel chaoskill, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        var icon = ResourceManager.Load<Sprite>(chaoskill.GetChaoskillIconPath(), cancellationToken, Object.Token);
        var frame = ResourceManager.Load<Sprite>(chaoskill.GetChaoskillIconFramePath(), cancellationToken, Object.Token);
        await Task.WhenAll(icon, frame);
        SetIcon(await icon);
        SetFrame(await frame);
    }
}
