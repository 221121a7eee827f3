using OskorUI.ColorManagement;

namespace Pelso.Scene.Adv;

/// <summary>A wipe that covers the screen between two scenes.</summary>
public sealed class AdvSceneChange : AdvStatefulItem
{
    [Field] OskorImage _image = null!;
    [Field] OskorColorSetController _colorSetController = null!;

    /// <param name="time">from where in the state, from 0 to 1</param>
    public void AnimPlay(string name, Action? finish, float time)
    {
        if (time == 0) Play(name, finish);
        else
        {
            Play(name, time);
            finish?.Invoke();
        }
    }

    public void SetDefaultColor() => _image.Color = SKColors.Black;

    public int GetColorIndex() => _colorSetController.applyingColorSetIndex;

    public void SetColor(int colorIndex) => _colorSetController.applyingColorSetIndex = colorIndex;
}
