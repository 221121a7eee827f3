namespace Api.Serialization;

// DateTimeOffset's own memory form differs between runtimes in the width of its offset.
sealed class RawDateAttribute : MemoryPackCustomFormatterAttribute<RawDateFormatter, DateTimeOffset>
{
    static readonly RawDateFormatter Formatter = new();

    public override RawDateFormatter GetFormatter() => Formatter;
}

sealed class RawDateFormatter : MemoryPackFormatter<DateTimeOffset>
{
    public override void Serialize<TBufferWriter>(ref MemoryPackWriter<TBufferWriter> writer, scoped ref DateTimeOffset value) =>
        writer.WriteUnmanaged(value.UtcTicks, (short)value.TotalOffsetMinutes, 0, (short)0);

    // The date text that follows is what counts.
    public override void Deserialize(ref MemoryPackReader reader, scoped ref DateTimeOffset value) =>
        reader.ReadUnmanaged<long, long>(out _, out _);
}
