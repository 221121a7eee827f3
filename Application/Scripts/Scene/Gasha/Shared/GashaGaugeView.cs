/*
 * Shows the count towards the limit, or a text of its own and a full bar once the next SSR is
 * certain.
 */
namespace Pelso.Scene.Gasha;

/// <summary>How near the certain SSR is; hidden for a gacha that has none.</summary>
public sealed class GashaGaugeView : Component
{
    [Field] Text _rareDefinitionText = null!, _rareDefinitionMaxText = null!;
    [Field] OskorImage _filling = null!;

    public void Show(GashaModel gasha)
    {
        Object.SetActive(gasha.HasGauge());
        _rareDefinitionText.Value = StringCategory.UIGasha.Text("Num_RareDefinition", gasha.SSRGauge, CGashaSSRLimit.GashaSSRLimit);
        _rareDefinitionText.Object.SetActive(!gasha.IsNextSSR);
        _rareDefinitionMaxText.Object.SetActive(gasha.IsNextSSR);
        // The cast comes before the division, so that fractions survive: half the limit fills .5.
        _filling.FillAmount = gasha.IsNextSSR ? 1 : (float)gasha.SSRGauge / CGashaSSRLimit.GashaSSRLimit;
    }
}
