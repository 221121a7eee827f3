/*
 * Writes the user id into its text behind a fixed label.
 */
namespace Pelso.Scene.Debug;

public sealed class DebugBootSceneViewUserId : ViewBase
{
    [Field] Text _text = null!;

    public void SetUserId(int userId) => _text.Value = $"UserID: {userId}";
}
