namespace Pelso.Server.Books;

/// <summary>What missions count. The numbers are stored and stay; each comment names the deed's subject and level.</summary>
public enum Deed
{
    /// <summary>A finished run: the main card's hero, and the rank of its stone.</summary>
    Research = 1,
    /// <summary>The same run: its district, and the rank of its stone.</summary>
    ResearchInArea = 2,
    /// <summary>An ending reached for the first time: its hero.</summary>
    Ending = 3,
    ChaostoneSell = 4,

    /// <summary>A standard battle, won or lost: no subject, and its level.</summary>
    StandardBattle = 11,
    /// <summary>Any battle, won or lost: its event or 0, and the deck's combat power in hundreds.</summary>
    Battle = 12,
    /// <summary>Any battle that is won: its event or 0, and the level of a standard battle.</summary>
    BattleWin = 13,
    /// <summary>Once for each hero in the winning deck.</summary>
    BattleWinWithHero = 14,
    /// <summary>Once for each team in the winning deck.</summary>
    BattleWinWithTeam = 15,
    /// <summary>Once for each link skill of the winning deck.</summary>
    BattleWinWithLink = 16,

    /// <summary>Any copy: the card's hero.</summary>
    CardGet = 21,
    /// <summary>The card.</summary>
    CardLevelUp = 22,
    /// <summary>Each step: the card, and the step reached.</summary>
    CardEvolution = 23,
    /// <summary>Each step: the card, and the step reached.</summary>
    CardTraining = 24,
    /// <summary>Each card drawn: the gacha.</summary>
    Draw = 25,

    /// <summary>The hero's group.</summary>
    Touch = 31,
    /// <summary>Each piece: the hero's group.</summary>
    Gift = 32,
    /// <summary>Each level gained: the hero's group.</summary>
    HeroLevel = 33,
    /// <summary>Each level gained: the team.</summary>
    TeamLevel = 34,
    DearnessDeckChange = 35,
    VipRoomChange = 36,

    /// <summary>Each rank gained.</summary>
    Rank = 41,
    /// <summary>A first reading, of whatever kind.</summary>
    Story = 42,
    /// <summary>The counter.</summary>
    Exchange = 43,
    /// <summary>Each coin received.</summary>
    Coin = 44,
    Login = 45,

    Follow = 51,
    HonorChange = 52,
    HomeHeroChange = 53,
    HomeRoomChange = 54,
    HomeMusicChange = 55,
    ProfileChange = 56,
    Birthday = 57,
    Linkage = 58,
    OpenLime = 59,
    OpenX = 60,
}
