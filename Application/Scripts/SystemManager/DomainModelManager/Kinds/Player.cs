/*
 * Holds the player's status and activity as single models in the store, and builds models of other
 * players on request. Each single model pairs a function that builds it from rows with a second
 * one that links it to cards, characters or honors found elsewhere in the store. The static
 * members of DomainModelManager read these models through Models and hand answered rows to Refresh
 * together with the Give to apply. A friend takes a different path: Befriend builds and links the
 * model in one call and returns it.
 */
namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    public SingleModel<UserStatusModel> UserStatus { get; } = new(
        rows => new UserStatusModel(rows.Only<UStatus>(), rows.Only<UUser>(), [.. rows.All<MUserRank>()]),
        (all, m) =>
        {
            m.MainHonorModel = all.Honor.Find(m.MainHonorId);
            m.SubHonorModel = all.Honor.Find(m.SubHonorId);
            m.FavoriteCardModel = all.Card.Find(m.FavoriteCardId);
        });

    public SingleModel<ActivityStatusModel> ActivityStatus { get; } = new(
        rows => new ActivityStatusModel(rows.Only<UActivityStatus>()),
        (all, m) =>
        {
            m.BestScoreChaostoneCardModel = all.Card.Find(m.BestScoreChaostoneCardId);
            m.BestBattleCharaModel = all.Chara.Find(m.BestBattleCharaId);
        });

    /// <summary>
    /// The status model is built from two rows, and each overload passes on just one of them, so an
    /// answer with only UStatus does not touch the UUser side.
    /// </summary>
    public void Give(IReadOnlyList<UStatus> rows) => UserStatus.Give(rows, (m, r) => m.SetUStatus(r));
    public void Give(IReadOnlyList<UUser> rows) => UserStatus.Give(rows, (m, r) => m.SetUUser(r));

    public FriendModel Befriend(Friend friend)
    {
        var model = new FriendModel(friend, Rows.By((MChaostone m) => m.ChaostoneId).Need(friend.ChaostoneId))
        {
            HonorModel1 = Honor.Find(friend.HonorId1),
            HonorModel2 = Honor.Find(friend.HonorId2),
        };
        // The links below go into objects that the constructor has made, and the rental's CardId
        // and ChaoskillList are read back from the finished model, so these steps cannot move into
        // the initializer above.
        model.LeaderCardInfo.CardModel = Card.Find(friend.CardId)!;
        model.RentalChaostoneInfo.CardModel = Card.Find(model.RentalChaostoneInfo.CardId)!;
        model.RentalChaostoneInfo.AcquiredChaoskillList = Skills(model.RentalChaostoneInfo.ChaoskillList);
        return model;
    }
}

public sealed partial class DomainModelManager
{
    public static UserStatusModel CurrentUserStatusModel => Models.UserStatus.Model;
    public static UserStatusModel GetUserStatusModel() => CurrentUserStatusModel;
    /// <summary>
    /// The type of the list picks the overload, so a bare null literal would be ambiguous here and
    /// needs a cast.
    /// </summary>
    public static Task UpdateUserStatusModel(List<UStatus>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateUserStatusModel(List<UUser>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateUserStatusRelations(CancellationToken token) => Relate(token);

    public static ActivityStatusModel CurrentActivityStatusModel => Models.ActivityStatus.Model;
    public static ActivityStatusModel GetActivityStatusModel() => CurrentActivityStatusModel;
    public static Task UpdateActivityStatusModel(List<UActivityStatus>? rows, CancellationToken token) =>
        Refresh(rows, (m, r) => m.ActivityStatus.Give(r, (a, row) => a.SetUActivityStatus(row)), token);
    public static Task UpdateActivityStatusRelations(CancellationToken token) => Relate(token);

    /// <summary>Another player, as an answer tells of them; nobody keeps the model.</summary>
    public static FriendModel CreateFriendModel(Friend friend) => Models.Befriend(friend);
}
