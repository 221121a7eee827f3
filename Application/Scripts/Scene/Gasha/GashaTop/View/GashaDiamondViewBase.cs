/*
 * Adds a daily draw, a gauge and balloons to the view of a gacha's draws. Init lets the base set
 * itself up and then wires the extra buttons. ShowDraws has the base show its draws first and then
 * sets the additions from the flags of the current view model.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Animation;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>A gacha that may take diamonds adds the draw of the day, the gauge, and balloons with what each draw promises.</summary>
public abstract class GashaDiamondViewBase : GashaRollViewBase
{
    [Field] OskorButton _paidDiaButton = null!;
    [Field] OskorImage _paidDiaIcon = null!;
    [Field] CommonUISptiteNum01View _paidDiaSpriteNum = null!;
    [Field] OskorColorSetController _paidDiaColorSet = null!;
    [Field] SceneObject _rootPaidDiaBalloon = null!, _root1roolBalloon = null!, _root10roolBalloon = null!;
    [Field] Animator _paidDiaTextAnim = null!, _1rollTextAnim = null!, _10rollTextAnim = null!;
    [Field] GashaGaugeView _rareDefinitionObj = null!;

    /// <summary>
    /// Built anew at each access, so it follows _viewModel when another gacha is shown.
    /// </summary>
    GashaOffer Daily => new(_viewModel, false, IsDaily: true);

    public override void Init(GashaTicketModel[] ticketModels, GashaTicketPaidModel[] paidTicketModels, UserStatusModel userStatus,
        GashaHistoryLog historyLogData)
    {
        base.Init(ticketModels, paidTicketModels, userStatus, historyLogData);
        _paidDiaButton.Clicked += PaidDiaButtonAct;
        _gashaItemData.SetButtonAct(DiaBuyButtonAct);
    }

    protected override void ShowDraws()
    {
        base.ShowDraws();
        // CanDiamondPaidDaily is used as already taken: when it is true, the daily button is
        // disabled, changes colour and loses its balloon.
        var (isNextSSR, isTaken) = (_viewModel.IsNextSSR, _viewModel.CanDiamondPaidDaily);
        _rareDefinitionObj.Show(_viewModel);
        ShowDraw(Daily, _paidDiaButton, _paidDiaIcon, _paidDiaSpriteNum);
        _paidDiaButton.Interactable = !isTaken;
        _paidDiaColorSet.applyingColorSetIndex = isTaken ? 1 : 0;
        // Each balloon has its own rule. The daily one goes once the draw is taken, the single one
        // needs isNextSSR and no start dash, and the ten-draw one stays while that draw is offered
        // and only changes its text.
        ShowBalloon(_rootPaidDiaBalloon, Daily.IsOffered && !isTaken, _paidDiaTextAnim, isNextSSR ? "Switching" : "Text01");
        ShowBalloon(_root1roolBalloon, Single.IsOffered && isNextSSR && !_viewModel.IsStartDash(), _1rollTextAnim, "Text02");
        ShowBalloon(_root10roolBalloon, TenShot.IsOffered, _10rollTextAnim, isNextSSR ? "Text02" : "Text01");
    }

    static void ShowBalloon(SceneObject root, bool isShown, Animator text, string state)
    {
        root.SetActive(isShown);
        if (isShown) text.Play(state);
    }

    void DiaBuyButtonAct() => Taps.Start(ShopManager.Display);
    void PaidDiaButtonAct() => Taps.Start(PaidDiaDialog, DialogButtonSEType.Confirm);
    Task PaidDiaDialog() => Daily.Draw(Object.Token);
}
