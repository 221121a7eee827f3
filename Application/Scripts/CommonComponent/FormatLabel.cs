namespace Pelso.CommonComponent;

/// <summary>Stands beside a label whose caption has places to fill.</summary>
public sealed class FormatLabel : Component
{
    [Field] Text _target = null!;

    string? _format;

    public void Set(params ReadOnlySpan<object?> values) => _target.Value = string.Format(_format ??= _target.Value, values);
}
