namespace Pelso.Scene.Header;

/// <summary>How far it is to the next rank; the highest rank shows a full gauge.</summary>
public sealed class HeaderViewPlayerExp : Component
{
    [Field] OskorImage _image = null!;

    public void SetRankExp(UserStatusModel.UserRankInfo? rank)
    {
        if (rank != null) _image.FillAmount = rank.CurrentRankInterval == 0 ? 1 : (float)rank.CurrentExpInRank / rank.CurrentRankInterval;
    }
}
