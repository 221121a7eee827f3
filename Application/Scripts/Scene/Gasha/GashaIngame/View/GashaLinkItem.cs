/*
 * Shows one card, either as drawn or as kept in the history. Init or HistoryInit must come first,
 * since each stores the data from which CardModel, and with it rarity and picture, is read.
 * Afterwards the row scales, deals and marks the item, and a merge replaces the new-or-again marks
 * with an evolution or an item.
 */
using Pelso.Engine.Animation;
using Pelso.Scene.Gasha.GashaHistory;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>The place of one drawn card, in a result or in the history.</summary>
public sealed class GashaLinkItem : Component
{
    [Field] Animator _linkAnim = null!;
    [Field] CardIcon01View _view = null!;
    [Field] SceneObject _shine = null!, _gleam = null!;
    [Field] SceneObject _marks = null!, _fresh = null!, _again = null!;
    [Field] Transform _bySize = null!;

    public GashaRollData? Data { get; private set; }
    public GashaHistoryScene.GashaHistoryData? HistoryData { get; private set; }
    /// <summary>
    /// A drawn card goes before a history entry; with neither set this throws.
    /// </summary>
    public CardModel CardModel => Data?.CardModel ?? HistoryData!.CardModel;
    /// <summary>
    /// Compares by the order of CCardRarity, so its values must rise with the rarity.
    /// </summary>
    public bool IsTreasure => CardModel.Rarity > CCardRarity.R;

    public Task Init(GashaRollData data, CancellationToken token)
    {
        _marks.SetActive(true);
        _fresh.SetActive(data.IsNew);
        _again.SetActive(!data.IsNew);
        // Stored before Show, which reads the rarity through CardModel.
        Data = data;
        return Show(token);
    }

    public async Task HistoryInit(GashaHistoryScene.GashaHistoryData data, CancellationToken token)
    {
        HistoryData = data;
        await Show(token);
        if (data.ItemModel != null) await SynthesisItem(data.ItemModel, token);
    }

    /// <summary>
    /// The card is looked up at the tap, not here. Each call adds a listener that lasts as long as
    /// the object, so call it once per slot.
    /// </summary>
    public void SetIconButtonAct(Action<CardModel> act) => _view.OnClickIcon.Subscribe(_ => act(CardModel)).RegisterTo(Object.Token);
    public void PlayInAnim() => _linkAnim.Play("In");
    public void SynthesisMaterial() => _view.ShowExclusion(true);

    public void SetScale(float scale) => _bySize.LocalScale = new(scale);

    /// <summary>On a large card the word that it is new may be smaller, so that it hides no chin.</summary>
    public void Celebrate() => _marks.Transform.LocalScale = new(.78f);

    /// <summary>Leaves the light to what stands behind it.</summary>
    public void Enlarge(Sprite? picture)
    {
        _shine.SetActive(false);
        _gleam.SetActive(false);
        _view.SetCardImg(picture);
    }

    public Task SynthesisItem(ItemModel item, CancellationToken token)
    {
        _marks.SetActive(false);
        return _view.SetGashaSynthesisItem(item, token);
    }

    public void Synthesis(int afterCount, int plusCount)
    {
        // The marks give way to the evolution: afterCount, the level reached, picks the colours,
        // and plusCount, the gain, is the number shown.
        _marks.SetActive(false);
        _view.ShowGashaEvolution(true);
        _view.SetGashaEvolutionApplyingColorSetIndex(afterCount);
        _view.SetGashaEvolutionTextNum(plusCount);
        _view.ShowMaskBase(true);
    }

    Task Show(CancellationToken token)
    {
        _shine.SetActive(CardModel.Rarity == CCardRarity.SSR);
        _gleam.SetActive(CardModel.Rarity == CCardRarity.SR);
        return _view.SetGashaCardView(CardModel, false, token);
    }
}
