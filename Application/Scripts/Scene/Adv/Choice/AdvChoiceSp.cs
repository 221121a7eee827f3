namespace Pelso.Scene.Adv;

/// <summary>An answer that is remembered from one reading to the next.</summary>
public sealed class AdvChoiceSp : AdvChoiceBase
{
    [Field] SceneObject _readText = null!;

    /// <summary>Marks it as given before.</summary>
    public void SetReatEnabled(bool enabled) => _readText.SetActive(enabled);
}
