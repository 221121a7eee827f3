/*
 * Prepares the replay view and then sets it going without waiting for its end.
 */
using Pelso.Scene.Gasha.GashaIngame;

namespace Pelso.Scene.Gasha.GashaReplay;

public sealed class GashaReplayPresenterMain(Roles roles, GashaReplayScene.SceneArgs args) : PresenterBase(roles)
{
    readonly GashaReplayView _view = roles.View<GashaReplayView>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        // The arguments and the sprite model come before Init and SetUp, which read the card list
        // and load the sprites into that model.
        _view.SetArgs(args);
        _view.SetSpriteModel(Roles.Model<GashaIngameCardSpriteModel>());
        _view.Init();
        return _view.SetUp(cancellationToken);
    }

    /// <summary>Not earlier: the first card would turn behind the curtain.</summary>
    public override Task Start(CancellationToken cancellationToken)
    {
        _view.TimelinePlay().Forget("replay");
        return Task.CompletedTask;
    }
}
