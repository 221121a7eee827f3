using System.Buffers;
using System.Runtime.InteropServices;

namespace Pelso.Engine.Assets;

/// <summary>
/// The bytes of a file while objects are made of it. As arrays, the hundreds of them that a screen needs would each stay until the runtime
/// looks through all that it holds, for which every thread has to stand still.
/// </summary>
public sealed unsafe class PassingFile : MemoryManager<byte>
{
    readonly int _length;
    byte* _start;

    public PassingFile(string path)
    {
        using var file = File.OpenHandle(path, options: FileOptions.SequentialScan);
        _length = checked((int)RandomAccess.GetLength(file));
        _start = (byte*)NativeMemory.Alloc((nuint)Math.Max(1, _length));
        for (var read = 0; read < _length;)
        {
            var more = RandomAccess.Read(file, GetSpan()[read..], read);
            if (more == 0) throw new EndOfStreamException($"{path} has become shorter");
            read += more;
        }
    }

    ~PassingFile() => Dispose(false);

    public override Span<byte> GetSpan() => new(_start, _length);
    public override MemoryHandle Pin(int elementIndex = 0) => new(_start + elementIndex);
    public override void Unpin() { }

    protected override void Dispose(bool disposing)
    {
        NativeMemory.Free(_start);
        _start = null;
    }
}
