/*
 * Opens the dialogs about chaostones, taking the stones from SampleChaostones or from the ranking
 * collections when the dialog is opened. Samples that show a later moment override Pose, which
 * comes after the dialog is open. The sample that passes a TorixChaostoneListSample opens over
 * that list, the others over a room.
 */
using Pelso.Scene.Dialog.ChaostoneDetail;
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Dialog.ResearchSkill;

namespace Pelso.Playtest.Samples;

/// <summary>
/// Each access sorts afresh into a new list, so a caller may change the list without touching the
/// collection. Equal scores keep their order in the collection.
/// </summary>
static class SampleChaostones
{
    /// <summary>The best first.</summary>
    public static List<ChaostoneModel> All => [.. DomainModelManager.GetAllChaostoneModelCollection().OrderByDescending(static stone => stone.Score)];
}

sealed class ChaostoneDetailDialogSample()
    : DialogSample<ChaostoneDetailDialog>(static token => ChaostoneDetailDialog.Open(SampleChaostones.All[0], token), new TorixChaostoneListSample());

/// <summary>
/// Find walks the sorted list from the front, so this is the best stone with a movie, or the best
/// of all if none has one.
/// </summary>
sealed class ChaostoneDetailDialogMovingSample() : DialogSample<ChaostoneDetailDialog>(static token =>
    ChaostoneDetailDialog.Open(SampleChaostones.All.Find(static stone => stone.HasChaostoneMovie) ?? SampleChaostones.All[0], token))
{
    public override Task Pose(Walk walk) => walk.Wait(3);
}

sealed class ChaostoneDetailDialogRankingSample()
    : DialogSample<ChaostoneDetailDialog>(static token => ChaostoneDetailDialog.Open(DomainModelManager.GetAllChaostoneRankingModelCollection()[^1], token))
{
    public override async Task Pose(Walk walk)
    {
        await walk.Tap("調査の記録");
        // The base pose comes after the tap, so it applies to the page that the tap has turned to.
        await base.Pose(walk);
    }
}

sealed class ChaostoneBest3DialogSample() : DialogSample<ChaostoneBest3Dialog>(static token =>
    ChaostoneBest3Dialog.Open(DomainModelManager.GetAllChaostoneRankingModelCollection().MaxBy(static entry => entry.Score)!.CardModel, token));

/// <summary>
/// First throws if every card already has an entry in its ranking, so the player's data must leave
/// one card without.
/// </summary>
sealed class ChaostoneBest3DialogEmptySample() : DialogSample<ChaostoneBest3Dialog>(static token => ChaostoneBest3Dialog.Open(
    DomainModelManager.GetAllCardModelCollection().First(static card => card.ChaostoneRankingModelCollection.Count == 0), token));

sealed class ResearchSkillDialogSample() : DialogSample<ResearchSkillDialog>(static token => ResearchSkillDialog.Open(SampleChaostones.All[0], token));

sealed class ChaostoneListDialogSample() : DialogSample<ChaostoneListDialog>(static token => ChaostoneListDialog.Open(new()
{
    ExistsChaostoneNos = [1, 2, 3], RemoveChaostoneNo = 2, DisableChaostoneNo = 1, IsDisableChaostone = true, IsRentalDisplay = true, ExistsCardIds = [1],
}, token));
