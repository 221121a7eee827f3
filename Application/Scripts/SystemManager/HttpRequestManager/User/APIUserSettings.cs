/*
 * Sends small changes to the player's account to the server, one static class for one kind of
 * call. Each Request packs its arguments into a new parameter object, awaits the UserApi call and
 * only then builds its Result, so a call that throws or is cancelled yields none. A Result that
 * carries a UserStatusModel takes it from DomainModelManager, not from what the call returns.
 */
using Api.App.Classes.User;

namespace Pelso.SystemManager.HttpRequest.User;

/// <summary>The birthday that the profile shows: month and day, in four digits.</summary>
public static class APIPlayerBirthday
{
    public sealed record Result;

    public static async Task<Result> Request(string playerBirthday, CancellationToken cancellationToken)
    {
        await UserApi.PlayerBirthday.Call(new() { PlayerBirthday = playerBirthday }, cancellationToken);
        return new();
    }
}

/// <summary>The birthday from which the shop knows the player's age: year, month and day, in eight digits.</summary>
public static class APIUserBirthday
{
    public sealed record Result;

    public static async Task<Result> Request(string userBirthday, CancellationToken cancellationToken)
    {
        await UserApi.UserBirthday.Call(new() { UserBirthday = userBirthday }, cancellationToken);
        return new();
    }
}

public static class APIUserComment
{
    public sealed record Result(UserStatusModel UserStatusModel);

    public static async Task<Result> Request(string comment, CancellationToken cancellationToken)
    {
        await UserApi.Comment.Call(new() { Comment = comment }, cancellationToken);
        // Fetched after the await, so the caller gets the model as DomainModelManager holds it
        // once the call is done.
        return new(DomainModelManager.GetUserStatusModel());
    }
}

public static class APIUserHonor
{
    public sealed record Result(UserStatusModel UserStatusModel);

    public static async Task<Result> Request(HonorModel mainHonorModel, HonorModel? subHonorModel, CancellationToken cancellationToken)
    {
        // The main honor is required, the second is optional: null goes out as -1. A main honor
        // with id 12 and no second one sends 12 and -1.
        await UserApi.Honor.Call(new() { HonorId1 = mainHonorModel.HonorId, HonorId2 = subHonorModel?.HonorId ?? -1 }, cancellationToken);
        return new(DomainModelManager.GetUserStatusModel());
    }
}

/// <summary>Counts one viewing of a message.</summary>
public static class APIIndividualMessage
{
    public sealed record Result;

    public static async Task<Result> Request(long individualMessageId, CancellationToken cancellationToken)
    {
        await UserApi.Individualmessage.Call(new() { IndividualMessageId = individualMessageId }, cancellationToken);
        return new();
    }
}
