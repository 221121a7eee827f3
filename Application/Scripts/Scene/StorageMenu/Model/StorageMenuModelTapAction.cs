/*
 * Answers the taps that may close the menu. No method closes it directly: they set IsActionFinish
 * for the open menu to see, and Reflesh clears it again. A scene button may also be refused or
 * called off, and then the flag can stay false.
 */
using Pelso.Scene.Banner;
using Pelso.Scene.Dialog.ResearchReturn;
using Pelso.Scene.Home;

namespace Pelso.Scene.StorageMenu;

/// <summary>What the buttons do that close the menu.</summary>
public sealed class StorageMenuModelTapAction : ModelBase
{
    /// <summary>Asks the open menu to close.</summary>
    public bool IsActionFinish { get; set; }

    public void Reflesh() => IsActionFinish = false;

    public void OnTapCloseButton()
    {
        SoundManager.PlaySeCancel();
        IsActionFinish = true;
    }

    /// <param name="banner">none when its time has run out while the menu was open</param>
    public void OnTapEventBanner(HomeEventBannerModel? banner)
    {
        SoundManager.PlaySeConfirm();
        // Without a banner there is no move, but the menu still closes.
        if (banner != null) BannerCommon.Transition(banner.TransitionURL);
        IsActionFinish = true;
    }

    public async Task OnTapSceneButton(OskorButton button, SceneGroupType sceneGroupType, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        SoundManager.PlaySeConfirm();
        await button.WaitPressMotion(cancellationToken);
        // Read before Enter is called, so that the way back leads to the scene the player was in.
        var (from, fromArgs) = (SceneManager.CurrentSceneType, SceneManager.CurrentSceneArgs);
        switch (sceneGroupType)
        {
            // Returns with the flag still false, so the menu stays open after the message.
            case SceneGroupType.StandardBattle when !BattleLock.IsUnlocked:
                await BattleLock.Tell(cancellationToken);
                return;
            case SceneGroupType.Research when ChaostoneLimit.IsReached:
                // No move begins, so there is no way back to note.
                IsActionFinish = true;
                await ChaostoneLimit.Tell(ChaostoneLimit.Count, CChaostone.ChaostoneMaxPossession, cancellationToken);
                return;
            // Tried only when the limit is not reached, as that case comes first. Cancelling keeps
            // the menu open, and Enter is not called on this path.
            case SceneGroupType.Research when DomainModelManager.IsCreatedResearchModel:
                if ((await ResearchReturnDialog.Open(DomainModelManager.GetResearchModel()!, cancellationToken)).IsCanceled) return;
                break;
            default:
                SceneEntrance.Enter(sceneGroupType);
                break;
        }
        SceneManager.SetInterruptScene(from, fromArgs);
        IsActionFinish = true;
    }
}
