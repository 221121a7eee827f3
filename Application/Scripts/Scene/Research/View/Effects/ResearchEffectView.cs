/*
 * Routes each effect to the child view that can play it and waits until that view is done.
 * OnCreated gathers the views by key, and TaskPlayEffectParameter looks for the first one that
 * matches; StatusUpDown goes to a controller of its own, which is not in that list.
 * InitializeRenderSpine builds the figures that the training and request views share, and
 * DestroyRenderSpine disposes of them. The remaining setters pass data and callbacks from the
 * owner to single children.
 */
using Pelso.Engine.Rigs;
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>The layer over the run screen: it hands each effect to the view of its kind.</summary>
public sealed class ResearchEffectView : ResearchViewBase, IResearchViewLive2DHide, IResearchViewDoubleSpeed
{
    [Field] Canvas _canvas = null!;
    [Field] ResearchEffectStatusUpDownCtrlView researchEffectStatusUpDownCtrlView = null!;
    [Field(Word = "training")] ResearchEffectAreaView researchEffectAreaView = null!;
    [Field(Word = "request")] ResearchEffectRequestSuccessView researchEffectRequestSuccessView = null!;
    [Field(Word = "supportSkill")] ResearchEffectSupportSkillEffectView researchEffectSupportSkillEffectView = null!;
    [Field(Word = "check")] ResearchEffectTargetCheckView researchEffectTargetCheckView = null!;
    [Field(Word = "bonds")] ResearchEffectChrBondExpView researchEffectChrBondExpView = null!;
    [Field(Word = "drop")] ResearchEffectDropItemView _researchEffectDropItemView = null!;
    [Field(Word = "eventDrop")] ResearchEffectDropItemClassEventView _dropItemClassEventView = null!;

    ResearchEffectViewBase[] researchEffectViewBases = [];
    ResearchFigures? _figures;

    public Action? ActionTextBoxWaitTrigger { get; set; }
    /// <summary>
    /// Has to be set before a target check is played, because TaskNextWait calls it without a null
    /// test.
    /// </summary>
    public Func<Task> FuncTaskNextWait { get; set; } = null!;
    public Func<bool, Task> FuncTaskBonusZoneBack { get; set; } = null!;

    /// <summary>
    /// Serves cancellation and play speed alike. SetPlaySpeed casts each entry, so whatever is
    /// added here must implement IResearchViewDoubleSpeed.
    /// </summary>
    protected override IEnumerable<ICancellable> Members => [.. researchEffectViewBases, researchEffectStatusUpDownCtrlView];

    public async Task TaskPlayEffectParameter(DataEffect effect)
    {
        Token.ThrowIfCancellationRequested();
        // The callbacks are attached before the view starts, since the bonus zone view may call
        // its own while it prepares. An effect without the data in question skips the assignment.
        effect.TargetCheck?.FuncTaskNextEffect = TaskNextWait;
        effect.BonusZone?.FuncTaskPlayBackBonusZone = FuncTaskBonusZoneBack;
        if (effect.PlayEffect == PlayEffect.StatusUpDown) await researchEffectStatusUpDownCtrlView.TaskPlay(effect);
        else if (Array.Find(researchEffectViewBases, view => view.EffectKey == effect.PlayEffect) is { } view) await view.TaskPlayEffect(effect);
    }

    /// <summary>
    /// Must run before a training or request effect is played, as both views use the figures
    /// without a null test.
    /// </summary>
    public void InitializeRenderSpine(Rig mainFigure)
    {
        _figures = new(_canvas, mainFigure);
        researchEffectAreaView.SetFigures(_figures);
        researchEffectRequestSuccessView.SetFigures(_figures);
    }

    public void DestroyRenderSpine()
    {
        _figures?.Dispose();
        // Both Dispose and OnDestroyed lead here, so the field is cleared to let a second call do
        // nothing.
        _figures = null;
    }

    public void SetPlaySpeed(bool isDoubleSpeed)
    {
        foreach (var view in Members.Cast<IResearchViewDoubleSpeed>()) view.SetPlaySpeed(isDoubleSpeed);
    }

    public void Live2DHide(bool isHide) => researchEffectSupportSkillEffectView.Live2DHide(isHide);
    public void SetCardIcon(Func<Transform, CardIcon01View> create) => researchEffectSupportSkillEffectView.SetCardIcon(create);
    public void SetActionAttribute(Action<int, CAttributeType> show) => researchEffectStatusUpDownCtrlView.ActionAttribueValueSet = show;
    public void SetDropItemTransform(Transform normal, Transform rare) => _researchEffectDropItemView.SetDropItemTarget(normal, rare);

    public void SetClassEventDropItemTransform(Transform normal, Transform rare, Transform eventDrop) =>
        _dropItemClassEventView.SetDropItemTarget(normal, rare, eventDrop);

    public void SetTargetCheckCharaData(Sprite? icon, string name) => researchEffectTargetCheckView.SetMainCharaData(icon, name);
    public void SetTargetCheckBackground(Sprite? sprite) => researchEffectTargetCheckView.SetBackground(sprite);
    public void SetTargetCheckVaroType(bool isNormal) => researchEffectTargetCheckView.SetVaroType(isNormal);

    /// <summary>The bond gauges stand still with a gain that is being explained.</summary>
    public void SetTutorial() => researchEffectStatusUpDownCtrlView.SetGetSetInterceptAnimator(researchEffectChrBondExpView.SetTriggerAnimators);

    public override void Dispose()
    {
        base.Dispose();
        DestroyRenderSpine();
    }

    protected override void OnCreated()
    {
        // Views with the key None, such as the status badges, are played by their own controller.
        // Leaving them out keeps them from being found as effects here.
        researchEffectViewBases = [.. Object.GetComponentsInChildren<ResearchEffectViewBase>(true).Where(static view => view.EffectKey != PlayEffect.None)];
        researchEffectStatusUpDownCtrlView.ActionTextBoxTrigger = TextBoxWaitRelease;
    }

    protected override void OnDestroyed() => DestroyRenderSpine();

    /// <summary>
    /// Reads the property at the moment of the call, as TextBoxWaitRelease does, so the owner may
    /// set or replace either callback after the children have been wired.
    /// </summary>
    Task TaskNextWait() => FuncTaskNextWait();
    void TextBoxWaitRelease() => ActionTextBoxWaitTrigger?.Invoke();
}
