/*
 * Connects the effect view over the screen and the one behind the characters to the router, the
 * main view and the characters. JoinEffects first hands over what depends on the run, such as the
 * main card's icon, name and skeleton, and then calls JoinEffectLayers for the links that don't.
 * State has to be loaded before JoinEffects, while JoinEffectLayers can be called without it.
 */
namespace Pelso.Scene.Research;

/// <summary>Joins the two layers of effects: the one over the screen, and the one behind the characters.</summary>
public partial class ResearchPresenter
{
    protected ResearchEffectView Effects => Roles.View<ResearchEffectView>();
    protected ResearchCharaEffectBackView BackEffects => Roles.View<ResearchCharaEffectBackView>();

    void JoinEffects()
    {
        var (card, (normal, rare)) = (State.ResearchModel.MainCardModel, Main.GetDropItemTransform());
        Effects.InitializeRenderSpine(State.SkeletonDataAsset.GetSkeletonDataAsset(card.CardId));
        Effects.SetCardIcon(State.ResourceHandler.CreateCardIcon01View);
        Effects.SetDropItemTransform(normal, rare);
        Effects.SetTargetCheckCharaData(State.Sprites.GetMainCardSdIcon(), card.CharaModel.CharaName);
        Effects.SetTargetCheckBackground(State.Sprites.AreaSprite);
        Effects.SetTargetCheckVaroType(true);
        BackEffects.SetPartBandColor(State.ResearchModel.AreaModel.Area);
        // Resuming a run reaches the zone display directly, without an effect in front. It is the
        // same method that the front layer calls through FuncTaskBonusZoneBack.
        Progress.FuncTaskResumeZoneDisplay = BackEffects.TaskDisplayBonusZone;
        JoinEffectLayers();
    }

    /// <summary>Needs no run.</summary>
    protected void JoinEffectLayers()
    {
        (Router.FuncTaskEffectParameter, Router.FuncTaskCharaEffectBackParameter) = (Effects.TaskPlayEffectParameter, BackEffects.TaskPlayEffect);
        // The router has two ways into this layer: one for effects and this one for values to be
        // applied.
        Router.FuncTaskCharaEffectUi = BackEffects.TaskUIController;
        (Effects.FuncTaskNextWait, Effects.ActionTextBoxWaitTrigger) = (Main.TaskWaitTouchScreen, Main.TextBoxWaitRelease);
        Effects.FuncTaskBonusZoneBack = BackEffects.TaskDisplayBonusZone;
        Effects.SetActionAttribute(Main.SetElementValue);
        BackEffects.SetCharaLightAction(Charas.ActionCharaLight);
        // The two layers call each other: the front one starts the bonus zone behind it, and this
        // lets the back one play an effect in front.
        BackEffects.SetAnyEffectTrigger(Effects.TaskPlayEffectParameter);
        BackEffects.SetBonusZoneActiveView(Main.GetBonusZoneActives());
        BackEffects.SetTaskPlayUpZone(Main.TaskPlayUpZone);
    }
}
