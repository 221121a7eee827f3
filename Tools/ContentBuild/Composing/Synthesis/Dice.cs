namespace Pelso.ContentBuild.Composing.Synthesis;

/// <summary>Chance that falls the same way on every machine.</summary>
public struct Dice(int seed)
{
    uint _state = (uint)seed * 2654435761u + 0x9E3779B9u | 1;

    /// <summary>From 0 to 1.</summary>
    public double Next() => Roll() / 4294967296.0;

    /// <summary>From -1 to 1.</summary>
    public float Noise() => (int)Roll() / 2147483648f;

    uint Roll()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        return _state ^= _state << 5;
    }
}
