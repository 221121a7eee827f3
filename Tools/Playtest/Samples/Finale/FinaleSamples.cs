/*
 * Shows the end of a research run: the final battle, the transformation of the heroes, and the
 * pages of the result. Most samples bring the run to the state they need with Runs.To in Prepare,
 * before the scene opens; the transformation samples name a hero's card instead. Open may go on to
 * a tap, so that the wait in Pose counts from it. Subclasses therefore depend on which steps their
 * base class does in Open and which in Pose.
 */
using Pelso.Playtest.Roads;
using Pelso.Scene.ResearchBattle;
using Pelso.Scene.ResearchResult;

namespace Pelso.Playtest.Samples;

class ResearchBattleSample() : SceneSample<ResearchBattleScene>(static () => ResearchBattleScene.ToNextScene(false, false))
{
    public override Task Prepare(Walk walk) => Runs.To(CResearchState.Quarvel);
    /// <summary>
    /// Ready means that the button can be tapped, not merely that it is on the screen.
    /// </summary>
    public override Task Pose(Walk walk) => walk.Stop("button", () => walk.CanTap("transform"));
}

/// <summary>
/// Starts from a later state than its base class, so it has to replace Pose as well and wait for
/// another stop.
/// </summary>
class ResearchBattleFightSample : ResearchBattleSample
{
    public override Task Prepare(Walk walk) => Runs.To(CResearchState.Battle);
    public override Task Pose(Walk walk) => walk.Stop("face to face", "Next");
}

sealed class ResearchBattleRisingSample : ResearchBattleSample
{
    public override async Task Pose(Walk walk)
    {
        await walk.Tap("transform");
        await walk.Wait(3.4);
    }
}

sealed class ResearchBattleAttackSample : ResearchBattleFightSample
{
    public override async Task Open(Walk walk)
    {
        await base.Open(walk);
        // Borrows the stop of the base class as a step on the way. The call must name base, since
        // a plain Pose would run the short wait below.
        await base.Pose(walk);
        await walk.TapScreen();
    }

    public override Task Pose(Walk walk) => walk.Wait(.4);
}

/// <summary>The tallest and the smallest heroes, as the developers' entry shows them.</summary>
abstract class TransformationSample(int hero, CCardRarity rarity) : SceneSample<ResearchBattleScene>(() => ResearchBattleScene.ToNextScene(FinaleWalk.StoneOf(
    DomainModelManager.GetAllCardModelCollection().Where(card => card.CharaModel.CharaId == hero).MinBy(card => Math.Abs(card.Rarity - rarity))!,
        CResearchEdEpType.EdEp1)))
{
    public override Task Pose(Walk walk) => walk.Stop("button", () => walk.CanTap("transform"));
}

/// <summary>
/// The rarity is a wish: the base class takes the hero's card whose rarity lies nearest. With
/// distances of 2 and 1 it takes the card at 1, and of equal distances the first. The hero must
/// have at least one card.
/// </summary>
sealed class TransformationOfHero7Sample() : TransformationSample(7, CCardRarity.R);
sealed class TransformationOfHero9Sample() : TransformationSample(9, CCardRarity.SR);
sealed class TransformationOfHero17Sample() : TransformationSample(17, CCardRarity.SSR);

/// <summary>From the press on, up to the name of the one who came.</summary>
abstract class TransformedSample(int hero, CCardRarity rarity) : TransformationSample(hero, rarity)
{
    /// <summary>
    /// The press belongs to Open, so the 4 seconds of Pose run from it.
    /// </summary>
    public override async Task Open(Walk walk)
    {
        await base.Open(walk);
        await walk.Tap("transform");
    }

    public override Task Pose(Walk walk) => walk.Wait(4);
}

/// <summary>
/// One sample for each hero number from 1 to 17; the rarity follows the nearest-card rule of
/// TransformationSample.
/// </summary>
sealed class TransformedHero1Sample() : TransformedSample(1, CCardRarity.SR);
sealed class TransformedHero2Sample() : TransformedSample(2, CCardRarity.SSR);
sealed class TransformedHero3Sample() : TransformedSample(3, CCardRarity.R);
sealed class TransformedHero4Sample() : TransformedSample(4, CCardRarity.SR);
sealed class TransformedHero5Sample() : TransformedSample(5, CCardRarity.SSR);
sealed class TransformedHero6Sample() : TransformedSample(6, CCardRarity.R);
sealed class TransformedHero7Sample() : TransformedSample(7, CCardRarity.R);
sealed class TransformedHero8Sample() : TransformedSample(8, CCardRarity.SSR);
sealed class TransformedHero9Sample() : TransformedSample(9, CCardRarity.SR);
sealed class TransformedHero10Sample() : TransformedSample(10, CCardRarity.SR);
sealed class TransformedHero11Sample() : TransformedSample(11, CCardRarity.SSR);
sealed class TransformedHero12Sample() : TransformedSample(12, CCardRarity.R);
sealed class TransformedHero13Sample() : TransformedSample(13, CCardRarity.SR);
sealed class TransformedHero14Sample() : TransformedSample(14, CCardRarity.SSR);
sealed class TransformedHero15Sample() : TransformedSample(15, CCardRarity.R);
sealed class TransformedHero16Sample() : TransformedSample(16, CCardRarity.SR);
sealed class TransformedHero17Sample() : TransformedSample(17, CCardRarity.SSR);

class ResearchResultSample() : SceneSample<ResearchResultScene>(static () => ResearchResultScene.ToNextScene(false))
{
    public override Task Prepare(Walk walk) => Runs.To(CResearchState.Result);
    public override Task Pose(Walk walk) => walk.Stop("stone", "Next");
}

sealed class ResearchResultPagesSample : ResearchResultSample
{
    public override async Task Pose(Walk walk)
    {
        // Taps repeatedly, as one tap need not be enough to get past the stone.
        await walk.TapUntil(() => walk.IsShown("buttonNext"), "turn to the pages");
        await walk.Wait(1);
    }
}

/// <summary>A beginner's gauges, once they have come to rest and the news has been read.</summary>
abstract class RisingSample(string row) : ResearchResultSample
{
    /// <summary>
    /// The inherited Prepare still brings this player's run to the result; only the player differs.
    /// </summary>
    public override Setup Setup => new(FirstPlayer.Beginner);

    public override async Task Pose(Walk walk)
    {
        await walk.ReachResultPage(row);
        // Looks every half second whether the button can be tapped. A dialog that has come up in
        // the meantime is closed with Back, one a round, so several in a row are worked off too.
        for (; !walk.CanTap("buttonNext"); await walk.Wait(.5))
            if (DialogManager.Waiting.Count > 0) await walk.Back();
    }
}

sealed class ResearchResultLevelsSample() : RisingSample("mainCard");
sealed class ResearchResultBondsSample() : RisingSample("userRank");

/// <summary>A run that was slept through, on a day without an event, has found nothing.</summary>
sealed class ResearchResultNoDropsSample() : SceneSample<ResearchResultScene>(static () => SceneManager.MoveTo(SceneType.ResearchResult, null).Forget())
{
    public override Setup Setup => FinaleWalk.Monday;

    public override async Task Pose(Walk walk)
    {
        // The stone must have come to its stop before the screen is tapped, and that tap leads to
        // the pages where the button is.
        await walk.Stop("stone", "Next");
        await walk.TapScreen();
        await walk.Tap("buttonNext");
        await walk.Wait(1);
    }
}

/// <summary>
/// The lender is read from the current run when the dialog opens, so Prepare must have brought the
/// run to its state by then.
/// </summary>
sealed class RentalFollowDialogSample() : DialogSample<RentalFollowDialog>(static token => RentalFollowDialog.Offer(Runs.Current.RentalUserId, token))
{
    public override Task Prepare(Walk walk) => Runs.To(CResearchState.Ep);
}

sealed class ResearchResultDialogSkillSample : PartSample
{
    /// <summary>
    /// Fills the skill part by hand, without the dialog around it: view and controller are joined
    /// through two delegates and get the same skills in the same order.
    /// </summary>
    protected override async Task Lay()
    {
        var view = await Place<ResearchResultDialogSkillView>("Application/Resource/UI/Scene/ResearchResult/Prefab/PrefabParts/Dialog/Dialog_Skill.prefab");
        var choice = new ResearchResultDialogController { ActionPanelActive = view.SetPanelActive };
        foreach (var (place, model) in DomainModelManager.GetAllResearchPartSkillModelCollection().Take(6).Index())
        {
            // Varies the entries by place: the first has the first flag, the third the last one,
            // and the number never falls below 1, so places 0 to 5 give 1, 1, 2, 3, 4, 5.
            var skill = new ResearchResultProgressData.Partskill(model, place == 0, Math.Max(place, 1), place == 2);
            choice.Add(skill);
            view.AddElements(skill);
        }
        view.ActionToggle = choice.ToggleAction;
        // Comes after the loop and the toggle, so the selection is made with all skills added and
        // both delegates in place.
        choice.SetSelected();
    }
}
