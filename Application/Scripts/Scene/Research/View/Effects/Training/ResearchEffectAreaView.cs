/*
 * Plays the outcome of a training with the hero's figure and, in some results, those of
 * supporters. PlayEffectPrepare wakes the hero; TaskPlayAfter finds the result view by type,
 * stages it, plays it and puts the figures to rest. Staging picks the voices and ties the figures'
 * reaction to an event of the result's animation. SetFigures must have been called before any
 * play.
 */
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>How a training has gone: one of five results, with the hero's figure and voice, and those of the supporters who joined in.</summary>
public sealed class ResearchEffectAreaView() : ResearchEffectViewBase(PlayEffect.AreaPlaceResult)
{
    /// <summary>
    /// FirstSuccessVoice and FirstAnswerVoice each begin a pair: a random 0 or 1 is added, so a
    /// success says 42 or 43 and an answer 56 or 57.
    /// </summary>
    const int GreatVoice = 41, FirstSuccessVoice = 42, FailureVoice = 44, GreatBondVoice = 45, BondVoice = 46, FirstAnswerVoice = 56;

    [Field] ResearchEffectAreaResultViewBase[] areaResultViewBases = null!;

    ResearchFigures _figures = null!;

    public void SetFigures(ResearchFigures figures)
    {
        _figures = figures;
        foreach (var view in areaResultViewBases)
        {
            view.SetMainRenderTexture(figures.MainTexture);
            view.SetSupportRenderTexture(figures.SupportTextures);
        }
    }

    protected override void PlayEffectPrepare(DataEffect effect) => _figures.WakeMain();

    protected override async Task TaskPlayAfter(DataEffect effect)
    {
        var result = effect.AreaResult!;
        // First throws when no view has the type, so each result type that can occur needs its
        // view in the list.
        var view = areaResultViewBases.First(view => view.Type == result.ResultType);
        // The overload is bound by the static type, so the bond view has to be tested for here.
        // Passed as the base type, it would be staged as a result without supporters.
        if (view is ResearchEffectAreaResultBondView together) Stage(result, together);
        else Stage(result, view);
        await view.TaskPlay(Token);
        _figures.Rest();
    }

    void Stage(AreaResult result, ResearchEffectAreaResultViewBase view)
    {
        // Any type not named here is staged as a failure, so a further success without supporters
        // needs an arm of its own.
        var (voice, motion) = result.ResultType switch
        {
            AreaPlaceEffectType.GreaatSuccess => (GreatVoice, ResearchFigures.Joy),
            AreaPlaceEffectType.Success => (FirstSuccessVoice + Dice.Shared.Next(2), ResearchFigures.Joy),
            _ => (FailureVoice, ResearchFigures.Fail),
        };
        if (result.ResultType == AreaPlaceEffectType.GreaatSuccess) SetIntercept(result, view.EffectActionTrigger);
        SoundManager.PlayVoice01Type01((int)result.Chara, voice, null);
        view.ActionEventTrigger = () => _figures.PlayMain(motion);
    }

    void Stage(AreaResult result, ResearchEffectAreaResultBondView view)
    {
        var supports = result.Datas.FindAll(static data => !data.IsMain);
        var group = view.SetSdLinkData(supports.Count);
        view.SetBondLevelAnimationKey(result.BondLevel);
        // The group is only the nearest in size. Three supporters in a group for two show two of
        // them, and one supporter in a group for two shows one.
        var shown = Math.Min(supports.Count, group.Count);
        // Place 0 belongs to the hero, so supporter 0 stands at place 1, and the mirroring is
        // asked for that place.
        for (var i = 0; i < shown; i++) _figures.WakeSupport(i, supports[i].SkeletonDataAsset, group.IsRevers(i + 1));
        SoundManager.PlayVoice01Type01((int)result.Chara, result.ResultType == AreaPlaceEffectType.GreatSuccessWithBond ? GreatBondVoice : BondVoice, Answer);
        view.ActionEventTrigger = () =>
        {
            _figures.PlayMain(ResearchFigures.Fun);
            for (var i = 0; i < shown; i++) _figures.PlaySupport(i, ResearchFigures.Joy, group.IsRevers(i + 1));
        };

        void Answer()
        {
            // Nobody answers when no supporter is on stage or the play has been cancelled. The
            // speaker is drawn from those shown, not from all who took part.
            if (shown == 0 || Token.IsCancellationRequested) return;
            SoundManager.PlayVoice01Type01((int)supports[Dice.Shared.Next(shown)].Chara, FirstAnswerVoice + Dice.Shared.Next(2), null);
        }
    }
}
