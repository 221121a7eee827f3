using System.Numerics;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>Treasures stand large in a row of their own, and the other cards of their draw in one below.</summary>
public sealed class GashaCardGrid : GridLayoutGroup
{
    /// <summary>With more of them, or none, all cards are of one size.</summary>
    public const int MostTreasures = 5;

    static readonly (float Scale, float Middle) Above = (1.6f, 108), Below = (.84f, 334);

    /// <summary>How large a treasure is beside a better one.</summary>
    const float SecondShare = .68f;

    readonly List<(RectTransform Card, Vector2 Middle)> _places = [];

    public bool IsStaged => _places.Count > 0;

    public void Stage(IReadOnlyList<GashaLinkItem> cards)
    {
        var treasures = cards.Where(static card => card.IsTreasure).ToList();
        if (treasures.Count is 0 or > MostTreasures || treasures.Count == cards.Count) return;
        Line(treasures, Above);
        treasures.ForEach(static card => card.Celebrate());
        Line([.. cards.Except(treasures)], Below);
        SetDirty();
    }

    public override void Place(int axis)
    {
        if (!IsStaged) base.Place(axis);
        foreach (var (card, middle) in _places) PlaceChild(card, axis, middle[axis] - CellSize[axis] / 2, CellSize[axis]);
    }

    void Line(List<GashaLinkItem> cards, (float Scale, float Middle) row)
    {
        var step = Math.Min(CellSize.X * row.Scale + Spacing.X / 2, Rect.Size.X / cards.Count);
        var scale = Math.Min(row.Scale, (step - Spacing.X / 4) / CellSize.X);
        var best = cards.Max(static card => card.CardModel.Rarity);
        float ShareOf(GashaLinkItem card) => card.CardModel.Rarity < best ? SecondShare : 1;
        var left = (Rect.Size.X - cards.Sum(ShareOf) * step) / 2;
        foreach (var card in cards)
        {
            var share = ShareOf(card);
            card.SetScale(scale * share);
            _places.Add(((RectTransform)card.Transform, new(left + share * step / 2, row.Middle)));
            left += share * step;
        }
    }
}
