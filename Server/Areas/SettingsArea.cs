/*
 * Stores what a player shows of themselves: home screen, honors, comment, birthdays, and which
 * messages and honors have been seen. Requests are checked against the player's rows and the
 * master data before anything is written. Where a change counts as a deed, old and new values are
 * compared before the new ones are stored.
 */
using System.Globalization;
using Api.App.Classes.Honor;
using Api.App.Classes.User;

namespace Pelso.Server.Areas;

/// <summary>What a player chooses to show: at home and to others.</summary>
sealed class SettingsArea : IArea
{
    /// <summary>
    /// Sent for an empty second honor; the first may not be empty.
    /// </summary>
    const long NoHonor = -1;
    /// <summary>
    /// Put before a birthday without a year, so that 0229 is a valid date.
    /// </summary>
    const string LeapYear = "2000";

    public void Add(Routes routes) => routes
        .Add(UserApi.Home, Home)
        .Add(UserApi.Honor, Honor)
        .Add(UserApi.Comment, static (visit, request) =>
        {
            var comment = request.Comment ?? "";
            if (!PlayerTexts.IsComment(comment)) throw Refusal.Unreadable("the comment cannot be shown");
            // A missing comment and an empty one count as the same, so going from one to the other
            // reports nothing.
            if (comment != (visit.Player.User.Comment ?? "")) visit.Report(Deed.ProfileChange);
            visit.Player.User.Comment = comment;
            return new();
        })
        .Add(UserApi.PlayerBirthday, static (visit, request) =>
        {
            // FirstDate checks the eight digits with the year in front, and the cut then removes
            // it: 0229 is tested as 20000229 and stored as 0229.
            visit.Player.User.PlayerBirthday = FirstDate(visit.Player.User.PlayerBirthday, LeapYear + request.PlayerBirthday)[LeapYear.Length..];
            // Reached once for a player, since FirstDate refuses a birthday already known.
            visit.Report(Deed.Birthday);
            return new();
        })
        .Add(UserApi.UserBirthday, static (visit, request) =>
        {
            // Kept with its year, because the shop reckons the age for its monthly limit from it.
            visit.Player.User.UserBirthday = FirstDate(visit.Player.User.UserBirthday, request.UserBirthday);
            return new();
        })
        .Add(UserApi.Individualmessage, static (visit, request) =>
        {
            // Reading the master row first refuses an unknown message before a row is made for it.
            var id = visit.Master<MIndividualMessage>(request.IndividualMessageId).IndividualMessageId;
            visit.Rows<UIndividualMessage>().FindOrAdd(new() { IndividualMessageId = id }).IndividualMessageViewCount++;
            return new();
        })
        .Add(HonorApi.Check, static visit =>
        {
            // The marks are cleared before the list is built, so the answer shows no honor as new.
            foreach (var honor in visit.Rows<UHonor>()) honor.IsNew = false;
            return new() { UHonor = [.. visit.Rows<UHonor>()] };
        });

    static HomeResponse Home(Visit visit, HomeRequest request)
    {
        var home = visit.Rows<UHome>().Single;
        // All checks stand before the first report and assignment, so a refused request leaves the
        // home as it was.
        visit.Rows<UCostumeLive2D>().Need(request.CostumeLive2DId);
        // Backgrounds are owned by group: the one asked for is looked up in the master data, and
        // its group must be the player's.
        visit.Rows<UBgGroup>().Need(visit.Master<MBg>(request.BgId).BgGroupId);
        visit.Rows<UBGM>().Need(request.BGMId);
        // Owning the costume is not enough; it must also belong to the hero named in the request.
        if (visit.Master<MCostumeLive2D>(request.CostumeLive2DId).CharaId != request.CharaId) throw Refusal.Unknown($"costume of hero {request.CharaId}");
        if (home.CostumeLive2DId != request.CostumeLive2DId) visit.Report(Deed.HomeHeroChange);
        if (home.BgId != request.BgId || home.IsChangeBg != request.IsChangeBg) visit.Report(Deed.HomeRoomChange);
        if (home.BGMId != request.BGMId) visit.Report(Deed.HomeMusicChange);
        (home.CharaId, home.CostumeLive2DId, home.BGMId) = (request.CharaId, request.CostumeLive2DId, request.BGMId);
        (home.BgId, home.IsChangeBg) = (request.BgId, request.IsChangeBg);
        return new();
    }

    static HonorResponse Honor(Visit visit, HonorRequest request)
    {
        var user = visit.Player.User;
        visit.Rows<UHonor>().Need(request.HonorId1);
        if (request.HonorId2 != NoHonor) visit.Rows<UHonor>().Need(request.HonorId2);
        // The pair is compared in order, so swapping the two honors counts as a change.
        if ((user.HonorId1, user.HonorId2) != (request.HonorId1, request.HonorId2)) visit.Report(Deed.HonorChange);
        (user.HonorId1, user.HonorId2) = (request.HonorId1, request.HonorId2);
        return new();
    }

    /// <summary>A birthday is any day of the calendar, and is told once.</summary>
    static string FirstDate(string? known, string? digits) =>
        !string.IsNullOrEmpty(known) ? throw Refusal.NotNow("the birthday has been told")
        : DateOnly.TryParseExact(digits, "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out _) ? digits
        : throw Refusal.Unreadable("the birthday is no date");
}
