using Pelso.Engine.Rigs;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Keeps a fire round the feet of the hero who burns: its low flames before that one, but behind whoever stands nearer.</summary>
public sealed class FlamesRoundFeet : Component
{
    /// <summary>Not every fire has some before the feet.</summary>
    [Field(Optional = true)] BattleFlames? _licks;

    [Field] Figure _figure = null!;

    protected override void OnUpdate()
    {
        _licks?.SortingOrder = _figure.SortingOrder;
        if (_figure.Player is { } hero && hero.Rig.FindNode("center") is >= 0 and var body)
            Transform.LocalPosition = new(hero.Place(body).X * _figure.Transform.LocalScale.X, 0, 0);
    }
}
