using Pelso.Engine.Drawing;

namespace Pelso.Scene.Adv;

/// <summary>Somebody on the stage, as a model or as a picture: can wear an aura, and can dissolve.</summary>
public interface IAdvCharacter
{
    AdvPurification Purification { get; }

    void SetMaterial(Material? material);

    /// <summary>Takes the character off the stage at once.</summary>
    void Vanish();

    /// <summary>For a dissolve of so many seconds: when the character is taken off, and when the story goes on.</summary>
    (float Vanish, float Finish) DissolveTimes(float seconds);
}
