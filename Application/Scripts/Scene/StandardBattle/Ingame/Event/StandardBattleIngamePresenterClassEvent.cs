using Pelso.Scene.Event.EventTop;
using Pelso.Scene.Gasha.GashaIngame;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngamePresenterClassEvent(Roles roles, StandardBattleIngameModelControClassEvent control)
    : StandardBattleIngamePresenter(roles, control)
{
    public override async Task Prepare(CancellationToken cancellationToken)
    {
        await base.Prepare(cancellationToken);
        var model = Roles.Model<StandardBattleIngameModelControClassEvent>();
        var result = model.Result = ResourceHandler.Create<StandardBattleIngameClassEventResult>(
            StandardBattleIngameModelControClassEvent.ResultPath, View.Transform);
        model.FuncTaskDisplayRightBottomNext = token =>
        {
            View.MainView.SetResultRightButtonSubtHidden();
            return View.MainView.TaskPlayResultRightBottom(PlayKey.In, token);
        };
        Bind(result.OnClickRewardList, () => EventRewardListDialog.Open(new(model.Args.ClassEventModel), Token));
        await result.Set(model.Args, Token);
        if (model.Cards is not [_, ..] cards || model.Args.EventBattleResult.IsNeedSynthesis) return;
        var sprites = Roles.Model<GashaIngameCardSpriteModel>();
        result.Timeline.Init([.. cards]);
        result.Timeline.SetCardSpriteModel(sprites);
        await sprites.CardSpriteLoad([.. cards], Token);
    }

    protected override void CreateHandlerObject() => ResourceHandler.Add<Engine.Templates.Template>(StandardBattleIngameModelControClassEvent.ResultPath);
}
