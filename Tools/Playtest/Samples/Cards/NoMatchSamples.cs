/*
 * Opens three list scenes and a list dialog with nothing to show. Each Prepare stores a filter
 * through NoMatch under the key of its own list, and this must come before Open, when the list is
 * built.
 */
using Pelso.Scene.Dialog.ChaostoneList;
using Pelso.Scene.Dialog.SortFilter;
using Pelso.Scene.Honor.HonorList;
using Pelso.Scene.Torix.TorixCardList;
using Pelso.Scene.Torix.TorixChaostoneList;

namespace Pelso.Playtest.Samples;

/// <summary>Lists that open under a saved filter which leaves nothing.</summary>
static class NoMatch
{
    public static Task Save(string key)
    {
        // An enum cast accepts any number, so 999 needs no member in CChara; the list stays empty
        // only as long as no hero has that number.
        SortFilterSettingSaveDataManager.Save(key, new() { SortFilterCharacterTypes = [(CChara)999] }, null);
        return Task.CompletedTask;
    }
}

sealed class TorixCardListEmptySample() : SceneSample<TorixCardListScene>(TorixCardListScene.ToNextScene)
{
    public override Task Prepare(Walk walk) => NoMatch.Save("TorixCardListSortFilter");
}

sealed class TorixChaostoneListEmptySample() : SceneSample<TorixChaostoneListScene>(TorixChaostoneListScene.ToNextScene)
{
    public override Task Prepare(Walk walk) => NoMatch.Save("TorixChaostoneListSortFilter");
}

sealed class ChaostoneListDialogEmptySample() : DialogSample<ChaostoneListDialog>(static token => ChaostoneListDialog.Open(new(), token))
{
    public override Task Prepare(Walk walk) => NoMatch.Save(PelsoLocalSaveKey.ChaostoneDialogList);
}

sealed class HonorListEmptySample() : SceneSample<HonorListScene>(HonorListScene.ToNextScene)
{
    public override Task Prepare(Walk walk) => NoMatch.Save("HonorListFilter");
}
