using Pelso.Engine.Rigs;
using Pelso.SystemManager.HttpRequest.Deck;

namespace Pelso.CommonComponent.BattleDeck;

/// <summary>A deck while it is being edited, with the figures that follow from its stones. Slots count from 1.</summary>
public sealed partial class BattleDeckData
{
    List<BattleDeckChaostone> _slots = [];
    BattleLinkSkillModelCollection _linkSkills = [];
    BattleDeckResourceHandler _resourceHandler = null!;
    Func<IReadOnlyList<BattleDeckChaostone>, int> _totalPower = null!, _confirmedSkill = null!, _confirmedSkillCount = null!;

    public BattleDeckModel BattleDeckModel { get; private set; } = null!;
    public int DeckNo => BattleDeckModel.DeckNo;
    public string DeckName { get; set; } = "";
    public int TotalValue { get; private set; }
    public int ChaosSkillCount { get; private set; }
    public int SkillValue { get; private set; }
    public int LinkSkillCount => _linkSkills.Count;
    public ClassEventValue? ClassEvent { get; init; }

    /// <summary>The stones have changed, and no panel has shown it yet.</summary>
    public bool IsPlaySkillEffect { get; private set; }

    /// <summary>Counts the changes of the stones.</summary>
    public int Revision { get; private set; }

    /// <summary>For each slot, whether a hero stands on it.</summary>
    public List<bool> TorixPoseList { get; private set; } = [];

    public long RentalChaostoneId => Borrowed?.RentalChaostoneId ?? -1;
    public long FriendChaostoneNo => Borrowed?.FriendChaostoneNo ?? -1;
    public long FriendId => Borrowed?.FriendId ?? -1;

    /// <summary>Also true of an empty deck.</summary>
    public bool IsExistOtherDataOnly => _slots.TrueForAll(static slot => slot.SelfChaostoneModel == null);

    BattleDeckChaostone? Borrowed => _slots.Find(static slot => !slot.IsSelfData);

    public void SetGetChaostoneTotalPower(Func<IReadOnlyList<BattleDeckChaostone>, int> calculator) => _totalPower = calculator;
    public void SetGetChaostoneConfirmedSkill(Func<IReadOnlyList<BattleDeckChaostone>, int> calculator) => _confirmedSkill = calculator;
    public void SetGetChaostoneConfirmedSkillCount(Func<IReadOnlyList<BattleDeckChaostone>, int> calculator) => _confirmedSkillCount = calculator;

    /// <summary>The three calculators have to be there.</summary>
    public void Initialize(BattleDeckModel deck, BattleDeckResourceHandler resourceHandler)
    {
        (BattleDeckModel, DeckName, _resourceHandler) = (deck, deck.DeckName, resourceHandler);
        SetChaostone(BattleDeckChaostone.SlotsOf(deck));
        DataSetEnd();
    }

    public void DataSetEnd() => IsPlaySkillEffect = false;
    public void SetSpriteResource() => _slots.ForEach(slot => slot.Sprite = _resourceHandler.GetSprite(slot.IconPath));
    public Rig? GetSkeletonDataAsset(int col) => GetCharaModel(col) is { } chara ? _resourceHandler.GetSpineSkeletonDataAsset(chara.GetSpineSd02Path()) : null;
    public BattleLinkSkillModelCollection GetBattleLinkSkillModels() => _linkSkills;
    public CharaModelCollection GetAllCharaModel() => [.. _slots.Where(static slot => !slot.IsBlank).Select(static slot => slot.CharaModel)];
    public int GetCharaId(int col) => (int?)GetCharaModel(col)?.Chara ?? -1;
    public List<BattleDeckChaostone> GetAllChaostoneModel() => _slots;
    public BattleDeckChaostone GetChaostoneModel(int col) => _slots[col - 1];
    public long GetChaostoneNo(int col) => GetChaostoneModel(col).ChaostoneNo;

    /// <summary>Of a slot's three numbers at most one is not -1.</summary>
    public long GetRequestNo(int col) =>
        GetChaostoneModel(col) is var slot && slot.IsSelfData ? slot.ChaostoneNo : Math.Max(slot.FriendChaostoneNo, slot.RentalChaostoneId);

    public int GetRentalPositionIndex() => Borrowed is { } borrowed ? _slots.IndexOf(borrowed) + 1 : -1;
    public bool IsRentalDataWithOutTargetCol(int col) => Others(col).Any(static slot => !slot.IsSelfData);
    public List<long> GetAllChaostoneCardId(int skippedCol) => [.. Others(skippedCol).Select(static slot => slot.CardId)];

    /// <summary>The hero who stands on a slot. One person stands only once, on the earlier slot.</summary>
    public CharaModel? GetCharaModel(int col) => GetChaostoneModel(col) is { IsBlank: false, CharaModel: var chara }
        && !_slots.Take(col - 1).Any(earlier => !earlier.IsBlank && earlier.CharaModel.CharaGroupId == chara.CharaGroupId) ? chara : null;

    /// <summary>Slots that are missing stay blank.</summary>
    public void SetChaostone(IEnumerable<BattleDeckChaostone> slots)
    {
        _slots = [.. slots];
        while (_slots.Count < BattleDeckDefines.DECK_COL_MAX_COUNT) _slots.Add(new(null));
        DeckDataUpdate();
    }

    /// <summary>The slot's own stone is taken out, one of another slot changes places with it, and any other is put in.</summary>
    /// <returns>whether the stone is new to the deck</returns>
    public bool Choose(int col, BattleDeckChaostone stone)
    {
        var (at, held) = (col - 1, _slots.IndexOf(stone));
        if (held < 0) _slots[at] = stone;
        else if (held != at) (_slots[at], _slots[held]) = (_slots[held], _slots[at]);
        else if (col != 1) _slots[at] = new(null);
        DeckDataUpdate();
        return held < 0;
    }

    /// <summary>A borrowed stone is not saved.</summary>
    public Task TaskUpdateDeck(CancellationToken cancellationToken) =>
        APIDeckBattle.Request([new(DeckNo, DeckName, GetChaostoneNo(1), GetChaostoneNo(2), GetChaostoneNo(3), GetChaostoneNo(4))], cancellationToken);

    IEnumerable<BattleDeckChaostone> Others(int col) => _slots.Where((slot, i) => i != col - 1 && !slot.IsBlank);

    void DeckDataUpdate()
    {
        _linkSkills = DomainModelManager.GetBattleLinkSkillModelCollection(GetAllCharaModel().Select(static chara => chara.CharaId).ToList());
        (ChaosSkillCount, SkillValue, TotalValue) = (_confirmedSkillCount(_slots), _confirmedSkill(_slots), _totalPower(_slots));
        TorixPoseList = [.. _slots.Select((_, at) => GetCharaModel(at + 1) != null)];
        (IsPlaySkillEffect, Revision) = (true, Revision + 1);
        ClassEvent?.Update(this);
    }
}
