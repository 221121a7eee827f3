using System.Collections.Immutable;
using Pelso.Scene.Dialog;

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

    public bool IsSame(BaseLineUp other) => IsPrivate == other.IsPrivate && Slots.SequenceEqual(other.Slots);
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
}
