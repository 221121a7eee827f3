/*
 * Stores an int? in eight fixed bytes, a four-byte flag and then the number: 5 is written as 1 and
 * 5, none as 0 and 0.
 */
namespace Api.Serialization;

// A nullable's own memory form may carry stray bytes beside its flag.
sealed class OptionalIntAttribute : MemoryPackCustomFormatterAttribute<OptionalIntFormatter, int?>
{
    static readonly OptionalIntFormatter Formatter = new();

    public override OptionalIntFormatter GetFormatter() => Formatter;
}

sealed class OptionalIntFormatter : MemoryPackFormatter<int?>
{
    public override void Serialize<TBufferWriter>(ref MemoryPackWriter<TBufferWriter> writer, scoped ref int? value) =>
        writer.WriteUnmanaged(value.HasValue ? 1 : 0, value.GetValueOrDefault());

    public override void Deserialize(ref MemoryPackReader reader, scoped ref int? value)
    {
        // Only the first byte of the flag decides; the three after it are read just to reach the
        // number.
        reader.ReadUnmanaged(out byte present, out byte _, out short _, out int number);
        value = present != 0 ? number : null;
    }
}
