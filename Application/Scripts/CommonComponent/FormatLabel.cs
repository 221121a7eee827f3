namespace Pelso.CommonComponent;

/// <summary>Stands beside a label whose caption has places to fill.</summary>
public sealed class FormatLabel : Component
{
    [Field] Text _text = null!;

    string? _format;

    public void Set(params ReadOnlySpan<object?> values) => _text.Value = string.Format(_format ??= _text.Value, values);
}
