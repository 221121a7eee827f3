/*
 * Fills one panel of the best-stones dialog from a ranking entry. SetPanel first waits for the
 * stone's icon and the rank picture, then sets place, score and date, binds the tap that opens the
 * full details, and starts the rank animations.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;

namespace Pelso.Scene.Dialog.ChaostoneDetail;

public sealed class ChaostoneBest3DialogViewBest3Panel : Component
{
    [Field] OskorImage _rankingImg = null!, _chaostoneRankIcon = null!;
    [Field] ChaostoneIcon01View _chaostoneIcon = null!;
    [Field] Animator _chaostoneRankAnim = null!;
    [Field] OskorColorSetController _chaostoneRankColorSet = null!;
    [Field] CommonUISptiteNum01View _scoreValue = null!;
    [Field] Text _insDate = null!;

    public async Task SetPanel(ChaostoneRankingModel entry, CancellationToken token)
    {
        await Task.WhenAll(_chaostoneIcon.SetChoatoneRanking(entry, token), SetChaostoneRankIcon(entry, token));
        SetRankingImg(entry.Ranking);
        _scoreValue.SetValue(entry.Score);
        SetInsDate(entry.InsDate);
        // Uses the panel's own token, not the caller's, for both the binding and the dialog. Each
        // call of SetPanel binds again, so call it once per panel.
        _chaostoneIcon.OnClickIcon.Bind(() => ChaostoneDetailDialog.Open(entry, Object.Token), Object.Token);
        StartChaostoneRankAnimation(entry.Rank);
        _chaostoneIcon.PlayChaostoneRankAnimation(entry);
    }

    async Task SetChaostoneRankIcon(ChaostoneRankingModel entry, CancellationToken token) =>
        _chaostoneRankIcon.Sprite = await ResourceManager.Load<Sprite>(entry.GetIconChaostoneRankPath(), token, Object.Token);

    /// <summary>
    /// D3 pads to three digits: ranking 1 gives "CommonDialog_Best3_001".
    /// </summary>
    void SetRankingImg(long ranking) => _rankingImg.ChangeSprite($"CommonDialog_Best3_{ranking:D3}");

    void SetInsDate(DateTimeOffset date) => _insDate.Value = StringCategory.UIDearness.Text("Num_GotDate", date);

    /// <summary>
    /// The bounds are tested from the top and the first one reached wins, so their order matters.
    /// CChaostoneRank.S fails the SS test and gets "Rank13_14" with colour set 1; a rank below A
    /// gets "Rank10Under" with colour set 3.
    /// </summary>
    void StartChaostoneRankAnimation(CChaostoneRank rank)
    {
        (var state, _chaostoneRankColorSet.applyingColorSetIndex) = rank switch
        {
            >= CChaostoneRank.SS => ("Rank15_16", 0),
            >= CChaostoneRank.S => ("Rank13_14", 1),
            >= CChaostoneRank.A => ("Rank11_12", 2),
            _ => ("Rank10Under", 3),
        };
        _chaostoneRankAnim.Pose(state);
    }
}
