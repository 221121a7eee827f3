/*
 * Playtest samples that open the card, stone, item, friend and honor lists for a player who owns a
 * great deal. They share the Hoarder setup and nothing else, so the lists are seen long and
 * scrolling without a Prepare step.
 */
using Pelso.Scene.Friend.FriendList;
using Pelso.Scene.Honor.HonorList;
using Pelso.Scene.Item.ItemList;
using Pelso.Scene.PlayerProfile.PlayerProfileTop;

namespace Pelso.Playtest.Samples;

/// <summary>
/// Opens with null where ProfileCardSample passes the leader card, so no card is given as the
/// current one.
/// </summary>
sealed class HoardedCardsSample() : DialogSample<SelectCardDialog>(
    static token => SelectCardDialog.Open(SelectCardDialog.DialogType.FavoriteCard, null, token))
{
    public override Setup Setup => new(FirstPlayer.Hoarder);
}

sealed class HoardedStonesSample() : DialogSample<SelectRentalChaostoneDialog>(static token => SelectRentalChaostoneDialog.Open(null, token))
{
    public override Setup Setup => new(FirstPlayer.Hoarder);
}

sealed class HoardedItemsSample() : SceneSample<ItemListScene>(ItemListScene.ToNextScene)
{
    public override Setup Setup => new(FirstPlayer.Hoarder);
}

sealed class HoardedFriendsSample() : SceneSample<FriendListScene>(FriendListScene.ToNextScene)
{
    public override Setup Setup => new(FirstPlayer.Hoarder);
}

sealed class HoardedHonorsSample() : SceneSample<HonorListScene>(HonorListScene.ToNextScene)
{
    public override Setup Setup => new(FirstPlayer.Hoarder);
}
