/*
 * Shows the owned gifts in a sliding strip and carries out the giving. Init binds the buttons
 * once; View then opens the strip for a hero and ends when _isWait turns false, and Leave slides
 * it out. A tap on a slot starts ItemBtnAct, whose task is kept in _giving: it blocks further taps
 * and lets WhenGiven wait for the end. A gift may thus outlast the strip, which stays active until
 * the effect is over.
 */
using Pelso.Engine.Animation;
using Pelso.Engine.Templates;
using Pelso.SystemManager.HttpRequest.VIPRoom;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>The strip of gifts that the player owns.</summary>
public sealed class DearnessPresentSelectView : Component
{
    const int ItemViewLowerLimit = 8, ArrowScrollNum = 11;

    [Field] Animator _presentSelectSlideAnim = null!, _giftAnim = null!;
    [Field] OskorButton _cancelButton = null!, _arrowLButton = null!, _arrowRButton = null!;
    [Field] OskorScrollRect _scrollRect = null!;
    [Field] Template _baseItem = null!;
    [Field] SceneObject _noneText = null!;
    [Field] OskorImage _presentGift = null!;
    [Field] DearnessVipRoomViewExpEff _expEff = null!;

    readonly List<PresentSelectItem> _presentItemList = [];
    List<DearnessItemModel> _itemModels = [];
    CharaModel _model = null!;
    Action<DearnessItemModel> _balloonAction = null!;
    Func<AffinityGain, Task> _showGain = null!;
    /// <summary>
    /// Starts completed, so that the first tap is let through.
    /// </summary>
    Task _giving = Task.CompletedTask;
    bool _isWait;

    public void Init(Action<DearnessItemModel> balloonAction, Func<AffinityGain, Task> showGain)
    {
        (_balloonAction, _showGain) = (balloonAction, showGain);
        _cancelButton.OnClickAsObservable().Bind(CancelAct, Object.Token, DialogButtonSEType.Cancel);
        _arrowLButton.OnClickAsObservable().Bind(AroowLBtnAct, Object.Token);
        _arrowRButton.OnClickAsObservable().Bind(AroowRBtnAct, Object.Token);
    }

    /// <summary>Done when the player closes the strip.</summary>
    public async Task View(CharaModel hero)
    {
        (_model, _isWait) = (hero, true);
        // The slots are made at the first opening and used again afterwards.
        if (_presentItemList.Count == 0) CreateSlots();
        Object.SetActive(true);
        ShowSlots().Forget("gifts");
        _scrollRect.HorizontalNormalizedPosition = 0;
        _presentSelectSlideAnim.Play("In");
        using var backKeyTokenSource = CancellationTokenSource.CreateLinkedTokenSource(Object.Token);
        BackActionManager.SetBackKeyAction(CancelAct, backKeyTokenSource.Token);
        await Frames.While(() => _isWait, Object.Token);
        // Disposing a token source does not cancel it, so the token given to the back key is
        // cancelled explicitly.
        backKeyTokenSource.Cancel();
    }

    /// <summary>Until then what is gained belongs to the hero who is there.</summary>
    public Task WhenGiven => Frames.Until(() => _giving.IsCompleted, Object.Token);

    public async Task Leave()
    {
        await _presentSelectSlideAnim.Out(Object.Token);
        // Not awaited, so the caller can go on while a gift is still under way.
        Rest().Forget("gift");
    }

    /// <summary>A gift that is on its way still has its effect.</summary>
    async Task Rest()
    {
        await WhenGiven;
        // If the strip was opened again while the gift was finishing, _isWait is true and the
        // object must stay visible.
        if (!_isWait) Object.SetActive(false);
    }

    void CancelAct() => _isWait = false;

    /// <summary>
    /// From slot 15 the left arrow aims at 4 + 1.5 = 5.5; fewer than 11 slots from the start, it
    /// goes to 0.
    /// </summary>
    void AroowLBtnAct() => ScrollTo(_scrollRect.GetClosestNodeIndex() - ArrowScrollNum is >= 0 and var slot ? slot + 1.5f : 0);
    void AroowRBtnAct() => ScrollTo(_scrollRect.GetClosestNodeIndex() + ArrowScrollNum - .5f);
    /// <summary>
    /// Turns a slot into a share of the width: 5.5 of 22 gifts is 0.25. Without gifts it is 0,
    /// which avoids dividing by zero.
    /// </summary>
    void ScrollTo(float slot) => _scrollRect.HorizontalNormalizedPosition = _itemModels.Count == 0 ? 0 : Math.Min(1, slot / _itemModels.Count);

    void CreateSlots()
    {
        // There is a slot for every kind of gift, owned or not, because the number owned can grow
        // after the slots are made.
        while (_presentItemList.Count < Math.Max(ItemViewLowerLimit, DomainModelManager.AllDearnessItemModelCollection.Count))
        {
            var slot = _baseItem.Create(_scrollRect.Content!).GetComponent<PresentSelectItem>()!;
            // Taps count while the strip is open and no gift is under way. A failed gift is
            // completed too, so it does not block the next. ItemModel is set here because a blank
            // slot hides its button.
            slot.OnClick.Where(_ => _isWait && _giving.IsCompleted).Bind(() => _giving = ItemBtnAct(slot.ItemModel!), Object.Token);
            _presentItemList.Add(slot);
        }
    }

    Task ShowSlots()
    {
        _itemModels = [.. DomainModelManager.AllDearnessItemModelCollection.Where(static gift => gift.HasItem)];
        _noneText.SetActive(_itemModels.Count == 0);
        return Task.WhenAll([.. _presentItemList.Select((slot, i) =>
        {
            // With 3 gifts, 8 slots are shown and 5 of them are blank; with 12 gifts, 12 are
            // shown.
            slot.Object.SetActive(i < Math.Max(ItemViewLowerLimit, _itemModels.Count));
            return slot.SetIconView(_itemModels.ElementAtOrDefault(i), _model, Object.Token);
        })]);
    }

    async Task ItemBtnAct(DearnessItemModel gift)
    {
        var useItemCount = (await VIPRoomPresentNumDialog.Open(new(gift), Object.Token)).UseCount;
        if (useItemCount == 0) return;
        // Loaded before the request, so the picture is ready when the animation starts.
        _presentGift.Sprite = await ResourceManager.Load<Sprite>(gift.GetDearnessItemIconPath(), Object.Token, Object.Token);
        var gain = await APIVIPRoomPresent.Request(_model, gift, useItemCount, Object.Token);
        // Comes after the request, so that a gift no longer owned leaves the strip.
        await ShowSlots();
        _balloonAction(gift);
        _expEff.Play();
        await _giftAnim.InOut(Object.Token);
        _expEff.Stop();
        // Part of the same task, so WhenGiven also waits until the gain has been shown.
        await _showGain(gain);
    }
}
