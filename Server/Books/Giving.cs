namespace Pelso.Server.Books;

/// <summary>The one way in which a player gets anything.</summary>
public static class Giving
{
    const int LongestLog = 500;

    /// <summary>What does not fit goes to the present box. Rewards of no pieces are passed over.</summary>
    /// <returns>all of it, as answers list rewards</returns>
    public static CommonRewardList Give(this Visit visit, Source source, params IEnumerable<Reward> rewards)
    {
        var given = new CommonRewardList { ItemEventInfo = [] };
        foreach (var reward in rewards.Where(static reward => reward.Num > 0).SelectMany(Pieces))
        {
            var fitting = Math.Min(reward.Num, RoomFor(visit, reward));
            if (fitting > 0) Hand(visit, reward with { Num = fitting }, source);
            if (fitting < reward.Num) PresentBox.Put(visit, source, reward with { Num = reward.Num - fitting });
            given.IsOver |= fitting < reward.Num;
            given.ItemEventInfo.Add(reward.ToInfo());
        }
        return given;
    }

    /// <summary>One list of what has come by two ways.</summary>
    public static CommonRewardList And(this CommonRewardList given, CommonRewardList more) =>
        new() { IsOver = given.IsOver || more.IsOver, ItemEventInfo = [.. given.ItemEventInfo!, .. more.ItemEventInfo!] };

    /// <summary>How many more of the thing the player can hold.</summary>
    public static int RoomFor(this Visit visit, Reward reward) => Stock.Of(visit, reward.Type, reward.Id)?.Room ?? int.MaxValue;

    /// <summary>No screen can show a suit, but each of its two costumes.</summary>
    static Reward[] Pieces(Reward reward) => reward.Type == CCommonRewardType.CostumeSuit
        ? [reward with { Type = CCommonRewardType.CostumeLive2D }, reward with { Type = CCommonRewardType.CostumeSD }]
        : [reward];

    static void Hand(Visit visit, Reward reward, Source source)
    {
        var num = (int)reward.Num;
        if (Stock.Of(visit, reward.Type, reward.Id) is { } stock) stock.Num += num;
        else if (reward.Type == CCommonRewardType.Card) for (var copy = 0; copy < num; copy++) CardCopies.Add(visit, reward.Id);
        else if (!Own(visit, reward.Type, reward.Id)) return;
        if (reward.Type == CCommonRewardType.Coin) visit.Report(Deed.Coin, num);
        // The log has neither a picture nor a name for these.
        if (reward.Type is CCommonRewardType.Album or CCommonRewardType.GashaPt) return;

        var log = visit.Rows<UAllItemGetLog>();
        log.Put(new UAllItemGetLog
        {
            LogNo = log.NextKey, CommonRewardType = (int)reward.Type, OptionId = reward.Id, Num = num, InsDate = visit.Now,
            RouteType = (int)source.Route, RouteOptionId = source.OptionId, RouteMessage = source.Message,
        });
        log.KeepLast(LongestLog);
    }

    /// <returns>whether it is new to the player</returns>
    static bool Own(Visit visit, CCommonRewardType type, long id)
    {
        return type switch
        {
            CCommonRewardType.Honor => Add<MHonor, UHonor>(new() { HonorId = id, IsNew = true }),
            CCommonRewardType.Voice => Add<MVoice, UVoice>(new() { VoiceId = id }),
            CCommonRewardType.BGM => Add<MBGM, UBGM>(new() { BGMId = id }),
            CCommonRewardType.Album => Add<MAlbum, UAlbum>(new() { AlbumId = id }),
            CCommonRewardType.CostumeLive2D => Add<MCostumeLive2D, UCostumeLive2D>(new() { CostumeLive2DId = id }),
            CCommonRewardType.CostumeSD => Add<MCostumeSd, UCostumeSD>(new() { CostumeSDId = id }),
            CCommonRewardType.LimeMessage => Add<MLimeMessage, ULimeMessage>(new() { LimeMessageId = id, InsDate = visit.Now }),
            CCommonRewardType.BG when visit.Masters<MBg>().Exists(room => room.BgGroupId == id) => IsAdded(new UBgGroup { BgGroupId = id }),
            CCommonRewardType.DearnessStory => Stories.OfHeroes.Unlock(visit, id),
            CCommonRewardType.ClassStory => Stories.OfTeams.Unlock(visit, id),
            CCommonRewardType.EventStory => Stories.OfEvents.Unlock(visit, id),
            _ => throw Refusal.Unknown($"reward as {type} {id}"),
        };

        bool Add<TMaster, TRow>(TRow row) where TMaster : class where TRow : class => visit.Master<TMaster>(id) != null && IsAdded(row);
        bool IsAdded<TRow>(TRow row) where TRow : class => visit.Rows<TRow>().FindOrAdd(row) == row;
    }
}
