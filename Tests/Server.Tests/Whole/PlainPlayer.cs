/*
 * Plays a whole evening for one simulated player, so that a test can see how an account fares over
 * many days. The constructor ends the tutorial and hooks the device up to the server's answers;
 * after that PlayEvening is the one entry and may be called again for later days. Its steps choose
 * what to do from the rows the device holds, so a choice depends on the answers merged before it.
 * TenDraws and Districts add up over the evenings for the caller to read.
 */
using Api.App.Classes.Battle;
using Api.App.Classes.Card;
using Api.App.Classes.Gasha;
using Api.App.Classes.Mission;
using Api.App.Classes.PresentBoxContent;
using Api.App.Classes.Research;
using Api.App.Classes.StoryMain;
using Api.App.Classes.Tutorial;
using Api.App.Classes.User;
using Api.App.Classes.VIPRoom;
using Pelso.Rules;
using StoryBattleChaostone = Api.App.Classes.PartsRequest.StoryBattleChaostone;

namespace Pelso.Server.Tests.Whole;

/// <summary>Comes once a day and never buys: logs in, spends RP and BP, grows cards, reads, draws, claims.</summary>
sealed class PlainPlayer
{
    const int RPOfRun = 20, StandardGacha = 2, PriceOfTen = 1500, Knocks = 3;

    /// <summary>
    /// The item effects that Grow may spend. Their order here does not matter, because Grow sorts
    /// the held items by effect value.
    /// </summary>
    static readonly CItemEffectType[] Notebooks =
        [CItemEffectType.ItemStrengCardSmall, CItemEffectType.ItemStrengCardMiddle, CItemEffectType.ItemStrengCardLarge];

    readonly Device _device;
    readonly RunSteps _run;

    public PlainPlayer(Device device, int seed)
    {
        (_device, _run) = (device, new(device.Server, seed));
        // Hooked up before the first call, so that answers raised by the server from then on are
        // merged into the rows that the choices below read.
        device.Server.Answered += answer => device.Merge(answer);
        device.Call(TutorialApi.Main, new() { MainTutorialProgress = (int)CMainTutorialProgress.TutorialEnd });
    }

    public int TenDraws { get; private set; }
    public HashSet<long> Districts { get; } = [];

    /// <summary>The strongest of different cards.</summary>
    List<long> BestStones =>
    [
        .. _device.Rows<UChaostone>().OrderByDescending(static stone => stone.Score)
            .DistinctBy(stone => _device.Look(visit => visit.Master<MChaostone>(stone.ChaostoneId).CardId)).Take(4).Select(static stone => stone.ChaostoneNo),
    ];

    /// <summary>The rarest of different heroes.</summary>
    List<long> BestCards =>
    [
        .. _device.Rows<UCard>().Join(_device.Master.MCard!, static own => own.CardId, static card => card.CardId, static (own, card) => (own, card))
            .OrderByDescending(static each => (each.card.CardRarity, each.own.CardLv))
            .DistinctBy(each => _device.Look(visit => visit.Master<MChara>(each.card.CharaId).CharaGroupId)).Take(5)
            .Select(static each => each.card.CardId),
    ];

    /// <summary>
    /// Rewards and draws come before Grow, so that what they bring can be spent or chosen the same
    /// evening. The second Claim takes the missions that were cleared by the play in between. Both
    /// stamina loops end only when the device's own figures fall, so runs and fights must leave
    /// their cost in its state.
    /// </summary>
    public void PlayEvening()
    {
        _device.StartUp();
        _device.Call(UserApi.Login);
        Claim();
        Draw();
        // BestCards is worked out once here, so the growing of one card does not change which
        // cards are grown after it.
        BestCards.ForEach(Grow);
        while (Stamina.RP(_device.Status, _device.Now) >= RPOfRun) Run();
        Read();
        while (Stamina.BP(_device.Status) > 0) Fight();
        for (var knock = 0; knock < Knocks; knock++) _device.Call(VIPRoomApi.Touch, new() { CharaGroupId = 1 });
        Claim();
    }

    List<TRow> Masters<TRow>() => _device.Look(static visit => visit.Masters<TRow>());

    /// <summary>
    /// The number of stones held serves as a turn counter that shifts both cards and district. With
    /// 7 stones, 5 cards and 3 open areas, Card(0) is cards[2], Card(4) is cards[1] and the
    /// district is open[1]. It needs at least one card, one open area and one stone; with fewer
    /// than five cards the same card would fill two places.
    /// </summary>
    void Run()
    {
        var (cards, stones, rank) = (BestCards, _device.Rows<UChaostone>(), _device.Rows<UUser>()[0].UserRank);
        long Card(int place) => cards[(stones.Count + place) % cards.Count];
        // Areas open by user rank; the central one is left out of the rotation even when its rank
        // is reached.
        var open = Masters<MResearchArea>().FindAll(area => area.OpenCondition <= rank && area.ResearchAreaId != (int)CResearchArea.Central_Area);
        var district = open[stones.Count % open.Count].ResearchAreaId;
        Districts.Add(district);
        _run.Start(new()
        {
            ResearchAreaId = district, UseDeckNo = 1, RentalUserId = -1,
            UResearchDeck = new()
            {
                DeckNo = 1, MainCardId = Card(0), SupportCardId1 = Card(1), SupportCardId2 = Card(2), SupportCardId3 = Card(3), SupportCardId4 = Card(4),
                ChaostoneNo = BestStones[0],
            },
        });
        _run.PlayUntil(CResearchState.Result);
        // Asked on the server itself; the answer still reaches the device through the handler set
        // in the constructor.
        _device.Server.Ask(ResearchApi.Result);
    }

    /// <summary>The next battle of the list, or the last one again when all are won.</summary>
    void Fight()
    {
        // BestStones gives at most four, and the padding makes sure that four places can be read
        // once one stone is held: stones 12 and 15 become 12, 15, -1, -1, -1, of which the last is
        // not used.
        long[] stones = [.. BestStones, -1, -1, -1];
        // The count of wins stands for the place in the list, which relies on battle ids running
        // from 1 without gaps. With 3 won of 10 the next is 4; with all 10 won, 11 is cut back to
        // 10. A lost battle is not counted, so it is tried again.
        var won = _device.Rows<UStandardBattle>().Count(static battle => battle.IsWin);
        _device.Call(BattleApi.Standard, new()
        {
            StandardBattleId = Math.Min(won + 1, Masters<MStandardBattle>().Count), UseDeckNo = 1,
            UBattleDeck = new() { DeckNo = 1, ChaostoneNo1 = stones[0], ChaostoneNo2 = stones[1], ChaostoneNo3 = stones[2], ChaostoneNo4 = stones[3] },
        });
    }

    void Read()
    {
        // Looks the rows up anew each turn, because reading one paragraph may open the next. The
        // loop ends when no row can be read, as Find then gives null.
        while (_device.Rows<UStoryMainParagraph>().Find(static row => row.ReadState == (int)CReadState.CanRead)?.StoryMainParagraphId is { } next)
        {
            // A paragraph with a battle counts as read only after a win. A loss leaves the method,
            // and the paragraph waits for the next evening.
            if (Masters<MStoryBattle>().Find(battle => battle.StoryMainParagraphId == next) is { } fight
                && !_device.Call(BattleApi.Story, new()
                {
                    StoryBattleId = fight.StoryBattleId, RentalUserId = -1, RentalChaostoneNo = -1,
                    ChaostoneList = [.. BestStones.Select(static (no, i) => new StoryBattleChaostone { ChaostoneNo = no, PositionNo = i + 1 })],
                }).IsWin) return;
            _device.Call(StoryMainApi.Update, new() { StoryMainParagraphId = next });
        }
    }

    void Draw()
    {
        // The balance is tested anew after each draw, so 3200 free diamonds pay for two draws if
        // the draws give none back.
        for (; _device.Status.DiamondFree >= PriceOfTen; TenDraws++) _device.Call(GashaApi.StandardTenShot, new() { GashaId = StandardGacha });
        if (_device.Rows<UTmpCard>().Count > 0) _device.Call(CardApi.Synthesis);
    }

    /// <summary>A level at a time, with the smallest notebooks that are enough, for as long as they and the coins last.</summary>
    void Grow(long cardId)
    {
        var rarity = _device.Master.MCard!.First(card => card.CardId == cardId).CardRarity;
        var levels = Masters<MCardLv>().FindAll(level => level.CardRarity == rarity);
        // The card is fetched again each turn, since its level and experience change with the call
        // below; the var pattern always matches and merely names it.
        while (_device.Rows<UCard>().First(card => card.CardId == cardId) is var card && card.CardLv < CardGrowth.LevelCap((CCardRarity)rarity, card.Evolution))
        {
            var (missing, coins) = CardCosts.LevelUp(levels, card.CardLv, card.CardExp, 1);
            // Rounds the number of items up: 250 missing at 100 an item gives (250 + 99) / 100 =
            // 3. Kinds are not mixed, so one that cannot cover the level alone is passed over even
            // if two together could.
            var use = (from held in _device.Rows<UItem>()
                let item = Masters<MItem>().First(row => row.ItemId == held.ItemId)
                where Notebooks.Contains((CItemEffectType)item.EffectType)
                let needed = (missing + item.EffectValue - 1) / item.EffectValue
                where needed <= held.Num
                orderby item.EffectValue
                select (item.ItemId, Num: needed)).FirstOrDefault();
            // FirstOrDefault gives a tuple of zeros when no kind suffices, so item id 0 means that
            // none was found.
            if (use.ItemId == 0 || coins > _device.Status.Coin) return;
            _device.Call(CardApi.LevelUp, new() { CardId = cardId, Level = 1, UseItemList = [new() { ItemId = use.ItemId, Num = use.Num }] });
        }
    }

    void Claim()
    {
        foreach (var row in _device.Rows<UDailyMission>().Where(static row => row.IsCleared && !row.IsReceived))
            _device.Call(MissionApi.DailyRewardGet, new() { DailyMissionIdList = [new() { DailyMissionId = row.DailyMissionId }] });
        foreach (var row in _device.Rows<UWeeklyMission>().Where(static row => row.IsCleared && !row.IsReceived))
            _device.Call(MissionApi.WeeklyRewardGet, new() { WeeklyMissionIdList = [new() { WeeklyMissionId = row.WeeklyMissionId }] });
        foreach (var row in _device.Rows<UStandardMission>().Where(static row => row.IsCleared && !row.IsReceived))
            _device.Call(MissionApi.StandardRewardGet, new() { StandardMissionIdList = [new() { StandardMissionId = row.StandardMissionId }] });
        foreach (var row in _device.Rows<UBeginnerMission>().Where(static row => row.IsCleared && !row.IsReceived))
            _device.Call(MissionApi.BeginnerRewardGet, new() { BeginnerMissionIdList = [new() { BeginnerMissionId = row.BeginnerMissionId }] });
        // Listed after the mission rewards, so that presents sent by them would be in the list.
        foreach (var present in _device.Call(PresentBoxContentApi.List).UPresentBoxContent!)
            _device.Call(PresentBoxContentApi.Get, new() { PresentBoxContentNoList = [new() { PresentBoxContentNo = present.PresentBoxContentNo }] });
    }
}
