namespace Pelso.Scene.Adv;

public enum WindowTextType { Normal = 1, Shout = 2, Machine = 3, Monologue = 4 }

/// <summary>What a line is written on.</summary>
public sealed class TextBoxBase : Component
{
    /// <summary>By the type of the window; a monologue has none.</summary>
    [Field] SceneObject[] _imageBase = [];

    public void Show(int windowType)
    {
        foreach (var (i, look) in _imageBase.Index()) look.SetActive(i == windowType - (int)WindowTextType.Normal);
    }
}
