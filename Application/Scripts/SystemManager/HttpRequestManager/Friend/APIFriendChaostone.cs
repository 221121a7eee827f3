/*
 * Gathers the stones on offer for one story battle: those the story itself lends, from local data,
 * and those of other players, from the server. Both kinds share LentChaostoneInfo and differ in
 * who owns them. Their pictures are requested before the result is returned.
 */
using Api.App.Classes.Friend;

namespace Pelso.SystemManager.HttpRequest.User;

/// <summary>The stones that can be borrowed for a story's battle.</summary>
public static class APIFriendChaostone
{
    public sealed record Result(List<RentalChaostoneInfo> RentalChaostoneInfoList, List<FriendChaostoneInfo> FriendChaostoneInfoList);

    /// <summary>
    /// A row without skills passes an empty list, because the base class converts the list at once.
    /// </summary>
    public sealed class RentalChaostoneInfo(MStoryChaostone row)
        : LentChaostoneInfo(row.ChaostoneId, row.Attribute, row.ChaostoneRank, row.Score, (row.Red, row.Blue, row.Yellow, row.Green), row.Chaoskill ?? [])
    {
        public long StoryChaostoneId => row.StoryChaostoneId;
        /// <summary>
        /// The story's stone has no player behind it, so the name of its character stands in for
        /// the owner's.
        /// </summary>
        public override string UserName => CharaModel.CharaName;
        /// <summary>
        /// Read afresh each time, so it is the present moment and two reads can differ.
        /// </summary>
        public override DateTimeOffset LastAccessDate => Clock.Now;
    }

    public sealed class FriendChaostoneInfo(FriendChaostone row)
        : LentChaostoneInfo(row.ChaostoneId, row.Attribute, row.ChaostoneRank, row.Score, (row.Red, row.Blue, row.Yellow, row.Green), row.ChaoskillList ?? [])
    {
        public long ChaostoneNo => row.ChaostoneNo;
        public long UserId => row.UserId;
        public bool IsFollowed => row.IsFollowed;
        public override HonorModel? HonorModel1 => DomainModelManager.GetHonorModel(row.HonorId1);
        public override HonorModel? HonorModel2 => DomainModelManager.GetHonorModel(row.HonorId2);
        public override string UserName => row.UserName ?? "";
        public override DateTimeOffset LastAccessDate => row.LastAccessDate;
    }

    public static async Task<Result> Request(long storyBattleId, CancellationToken cancellationToken)
    {
        var friends = (await FriendApi.Chaostone.Send(cancellationToken)).FriendChaostoneList!.ConvertAll(static row => new FriendChaostoneInfo(row));
        // The battle id must be known locally, or this line throws after the friends have been
        // fetched.
        List<RentalChaostoneInfo> rentals =
            [.. DomainModelManager.GetStoryMainBattleModelById(storyBattleId)!.MStoryChaostoneList.Select(static row => new RentalChaostoneInfo(row))];
        // Friends without an honor give null paths here, which Download drops.
        await FriendPictures.Download(
        [
            .. rentals.Concat<LentChaostoneInfo>(friends).Select(static stone => stone.GetChaostone01Path()),
            .. friends.Select(static stone => stone.HonorModel1?.GetLogoHonorPath()), .. friends.Select(static stone => stone.HonorModel2?.GetLogoHonorPath()),
        ], cancellationToken);
        return new(rentals, friends);
    }
}
