/*
 * Plays the cancel sound, then runs BackActionManager's back action.
 */
namespace Pelso.Scene.Header;

public sealed class HeaderModelBack : ModelBase
{
    public void OnClickBackButton()
    {
        SoundManager.PlaySeCancel();
        BackActionManager.ExecBackButtonAction();
    }
}
