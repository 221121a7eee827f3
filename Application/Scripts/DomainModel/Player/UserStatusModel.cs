/*
 * Gathers the player's state from two rows, one for currencies and stamina and one for the account
 * and profile, plus the table of ranks. Each setter replaces its whole row, and the properties
 * follow at once; the honor and card models are attached by the caller and do not. Stamina,
 * tutorial progress and rank info are worked out on each read.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

/// <summary>The player: rank, stamina, currencies, profile and how far the tutorials have come.</summary>
public sealed class UserStatusModel(UStatus uStatus, UUser uUser, List<MUserRank> mUserRankList) : DomainModelBase<UserStatusModel>
{
    const int LastStoreLead = 3;

    public override long ID => throw new NotSupportedException("The player's status has no id.");

    public long UserId => uUser.UserId;
    public long OpenId => uUser.OpenId;
    public int UserRank => uUser.UserRank;
    public string UserName => uUser.UserName ?? "";
    public string PlayerName => uUser.PlayerName ?? "";
    public string UserBirthday => uUser.UserBirthday ?? "";
    public string PlayerBirthday => uUser.PlayerBirthday ?? "";
    public string ProfileComment => uUser.Comment ?? "";
    public CFirstPersonType FirstPersonType => uUser.FirstPersonType.As<CFirstPersonType>();
    public CPlayerProfileIllustType PlayerProfileIllustType => uUser.PlayerProfileIllustType.As<CPlayerProfileIllustType>();
    public bool HasConsentRequested => uUser.HasConsentRequested;
    public DateTimeOffset InsDate => uUser.InsDate;
    public long MainHonorId => uUser.HonorId1;
    public long SubHonorId => uUser.HonorId2;
    public long FavoriteCardId => uUser.FavoriteCardId;
    /// <summary>
    /// With StoreLeadViewFlags at 1, StoreLeadFlags of 2 still passes and 3 does not; both are
    /// compared as whole numbers, not bit by bit.
    /// </summary>
    public bool IsShowStoreReview => uUser.StoreLeadViewFlags == 1 && uUser.StoreLeadFlags < LastStoreLead;

    public int UserExp => uStatus.UserExp;
    /// <summary>
    /// The recovered part depends on the clock, so two reads can differ; BP adds two stored values.
    /// </summary>
    public int RP => GetCurrentRP() + RPOverPt;
    public int RPOverPt => uStatus.RPOverPt;
    public DateTimeOffset RPRecoveryDate => uStatus.RPRecoveryDate;
    public int BP => uStatus.BP + BPOverPt;
    public int BPOverPt => uStatus.BPOverPt;
    public int DiamondPaid => uStatus.DiamondPaid;
    public int DiamongFree => uStatus.DiamondFree;
    public int DiamondTotal => DiamondPaid + DiamongFree;
    public int Coin => uStatus.Coin;

    public CMainTutorialProgress MainTutorialProgress => uUser.MainTutorialProgress.As<CMainTutorialProgress>();
    public long SubTutorialFlags => uUser.SubTutorialFlags;
    public bool IsMainTutorialEnd => MainTutorialProgress == CMainTutorialProgress.TutorialEnd;
    /// <summary>
    /// Goes through each member of the enum, so a new sub tutorial makes this false until its bit
    /// is set.
    /// </summary>
    public bool IsSubTutorialEnd => Enum.GetValues<CSubTutorialType>().All(IsEnd);
    public bool IsAllTutorialEnd => IsMainTutorialEnd && IsSubTutorialEnd;

    public HonorModel? MainHonorModel { get; set; }
    public HonorModel? SubHonorModel { get; set; }
    public CardModel? FavoriteCardModel { get; set; }

    public void SetUStatus(UStatus row) => uStatus = row;
    public void SetUUser(UUser row) => uUser = row;

    /// <summary>
    /// The type's number is its bit position: flags 9 have bits 0 and 3 set, so type 3 is done and
    /// type 1 is not. 1L keeps the shift in 64 bits; an int shift would wrap at 32.
    /// </summary>
    public bool IsEnd(CSubTutorialType subTutorialType) => (SubTutorialFlags & (1L << (int)subTutorialType)) != 0;

    /// <summary>Grows by the device's clock between two answers of the server, which alone decides what can be spent.</summary>
    public int GetCurrentRP() => Stamina.RecoveredRP(RPRecoveryDate, Clock.Now);

    public UserRankInfo GetCurrentUserRankInfo()
    {
        // A rank without a row falls back to a bare row of rank 1. Without a row for the next
        // rank, the current one stands in, which makes IsRankMax true.
        var current = mUserRankList.Find(r => r.UserRank == UserRank) ?? new MUserRank { UserRank = 1 };
        return new UserRankInfo(UserExp, current, mUserRankList.Find(r => r.UserRank == UserRank + 1) ?? current);
    }

    /// <summary>At the top rank the next row is the current one.</summary>
    public sealed record UserRankInfo(int CurrentExp, MUserRank Current, MUserRank Next)
    {
        public int CurrentRank => Current.UserRank;
        public int NextRank => Next.UserRank;
        public bool IsRankMax => CurrentRank == NextRank;
        public int CurrentRankMinExp => Current.UserExp;
        public int NextRankMinExp => Next.UserExp;
        /// <summary>
        /// With rank 5 from 400, rank 6 from 650 and 500 points, the interval is 250, with 100
        /// gained and 150 left. At the top rank the interval is 0, so check IsRankMax before
        /// dividing by it.
        /// </summary>
        public int CurrentRankInterval => NextRankMinExp - CurrentRankMinExp;
        public int CurrentExpInRank => CurrentExp - CurrentRankMinExp;
        public int RemainingExpInRank => NextRankMinExp - CurrentExp;
    }
}
