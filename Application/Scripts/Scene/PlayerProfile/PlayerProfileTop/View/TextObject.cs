namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

/// <summary>An entry of the card that can be covered up.</summary>
public sealed class TextObject : Component
{
    [Field] Text TextMesh = null!;
    [Field] SceneObject TextHidden = null!;

    public string Text { get => TextMesh.Value; set => TextMesh.Value = value; }

    public void Show() => Cover(false);
    public void Hidden() => Cover(true);

    void Cover(bool isCovered)
    {
        TextMesh.Object.SetActive(!isCovered);
        TextHidden.SetActive(isCovered);
    }
}
