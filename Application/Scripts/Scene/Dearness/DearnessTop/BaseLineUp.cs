using System.Collections.Immutable;
using Pelso.Scene.Dialog;
using Pelso.SystemManager.HttpRequest.Deck;

namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>Who stands where in the base, and in what. A slot holds a costume, which names its hero.</summary>
public sealed record BaseLineUp(ImmutableArray<CostumeSDModel?> Slots, bool IsPrivate)
{
    const int PublicVariation = 3;

    public static BaseLineUp Stored
    {
        get
        {
            var deck = DomainModelManager.GetDearnessDeckModel();
            CharaModel?[] heroes = [deck.CharaModel1, deck.CharaModel2, deck.CharaModel3, deck.CharaModel4];
            return new([.. heroes.Select(static hero => hero?.CostumeSDModel)], deck.IsPrivate);
        }
    }

    public List<CharaModel> Heroes => [.. Slots.OfType<CostumeSDModel>().Select(static costume => costume.CharaModel)];

    public int SlotOf(long charaId) => Slots.ToList().FindIndex(costume => costume?.CharaId == charaId);
    public BaseLineUp Wear(int slot, CostumeSDModel? costume) => this with { Slots = Slots.SetItem(slot, costume) };

    public string? FigurePath(int slot) => Slots[slot] is not { } costume ? null
        : IsPrivate ? costume.GetSD01Path() : PelsoPathGetter.GetSpineSd01Path(costume.CharaId, PublicVariation);

    /// <summary>The slot's own hero leaves, one from another slot changes places, and a newcomer drives the other form of the same person out.</summary>
    public BaseLineUp Place(int slot, CharaModel hero)
    {
        var from = SlotOf(hero.CharaId);
        if (from == slot) return Wear(slot, null);
        if (from >= 0) return Wear(slot, Slots[from]).Wear(from, Slots[slot]);
        var others = this with { Slots = [.. Slots.Select(costume => costume?.CharaModel.CharaGroupId == hero.CharaGroupId ? null : costume)] };
        return others.Wear(slot, IsPrivate ? hero.CostumeSDModel : hero.DefaultCostumeSDModel);
    }

    /// <summary>Going public takes the costumes off, so the player is asked first.</summary>
    public async Task<BaseLineUp> ChangeAccess(CancellationToken token)
    {
        if (!IsPrivate) return this with { IsPrivate = true };
        BotButton[] buttons = [BotButton.Gray(NormalDialog.Button(5)), BotButton.Pink(NormalDialog.Button(3))];
        return await NormalDialog.Ask(NormalDialog.Title(21), NormalDialog.Body(27), buttons, token) == 0
            ? this
            : new([.. Slots.Select(static costume => costume?.CharaModel.DefaultCostumeSDModel)], false);
    }

    /// <summary>Sends nothing when the server has the same.</summary>
    public Task Save(CancellationToken token)
    {
        var stored = Stored;
        if (!CheckChangeCostume(stored) && !CheckPrivateChange(stored)) return Task.CompletedTask;
        var charaIdList = Slots.Select(static costume => costume?.CharaId ?? -1).ToList();
        var sdCostumeIdList = Slots.Select(static costume => costume?.CostumeSDId ?? -1).ToList();
        return APIDeckDearness.Request(charaIdList[0], charaIdList[1], charaIdList[2], charaIdList[3],
            sdCostumeIdList[0], sdCostumeIdList[1], sdCostumeIdList[2], sdCostumeIdList[3], IsPrivate, token);
    }

    bool CheckChangeCostume(BaseLineUp stored) => !Slots.SequenceEqual(stored.Slots);
    bool CheckPrivateChange(BaseLineUp stored) => IsPrivate != stored.IsPrivate;
}
