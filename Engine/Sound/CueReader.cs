using Concentus;
using Concentus.Structs;

namespace Pelso.Engine.Sound;

/// <summary>Decodes a cue from any place on, always as stereo. Kept and used again for other cues.</summary>
sealed class CueReader
{
    const int PacketLength = SoundBank.PacketLength;

    /// <summary>After a jump the decoder needs some packets until it sounds as if it had played all along.</summary>
    const int Approach = 8;

    const int PacketsAtOnce = 32;

    readonly IOpusDecoder _decoder;
    readonly float[] _samples = new float[PacketLength * 2];
    readonly float[] _overhang = new float[Cue.Overhang * 2];
    bool _hasLooped;
    byte[] _bytes = [];
    int _firstByte, _byteCount, _packet;
    SoundSheet? _sheet;
    Cue? _cue;

    // The factory would look for a library of the system, which only the content build gains from.
#pragma warning disable CS0618
    public CueReader() => _decoder = new OpusDecoder(SoundBank.Rate, 2);
#pragma warning restore CS0618

    /// <summary>Decodes some noise, so that the decoder is not compiled in the middle of the first sound.</summary>
    public static void WarmUp()
    {
        const byte fullStereo = 0xFC;
        var (reader, packet, dice) = (new CueReader(), new byte[240], new Random(1));
        for (var i = 0; i < Approach; i++)
        {
            dice.NextBytes(packet);
            packet[0] = fullStereo;
            reader._decoder.Decode(packet, reader._samples, PacketLength, false);
        }
    }

    public void Open(SoundSheet sheet, Cue cue)
    {
        (_sheet, _cue) = (sheet, cue);
        if (_bytes.Length < cue.PacketSize * PacketsAtOnce) _bytes = new byte[cue.PacketSize * PacketsAtOnce];
        _byteCount = 0;
        _packet = -2;
        _hasLooped = false;
    }

    /// <summary>
    /// The loop's end has been read. The coder's errors there are others than at its beginning, which soft music would show
    /// as a tick; so the one fades into the other.
    /// </summary>
    public void CloseLoop()
    {
        for (var i = 0; i < Cue.Overhang; i++) Read(_cue!.Length + i)[..2].CopyTo(_overhang.AsSpan(i * 2));
        _packet = -2;
        _hasLooped = true;
    }

    /// <summary>Samples from <paramref name="position"/> on, as many as lie in one packet.</summary>
    public ReadOnlySpan<float> Read(int position)
    {
        var place = _cue!.Lead + position;
        var packet = place / PacketLength;
        if (packet != _packet)
        {
            var from = packet;
            if (packet != _packet + 1)
            {
                _decoder.ResetState();
                from = Math.Max(0, packet - Approach);
            }
            for (var i = from; i <= packet; i++) Decode(i);
            _packet = packet;
            if (_hasLooped) Blend(_cue.Lead + _cue.LoopStart - packet * PacketLength);
        }
        return _samples.AsSpan(place % PacketLength * 2);
    }

    /// <param name="start">where the loop begins, counted from the packet's first sample</param>
    void Blend(int start)
    {
        for (var i = Math.Max(0, -start) * 2; i < Math.Min(Cue.Overhang, PacketLength - start) * 2; i++)
            _samples[start * 2 + i] = float.Lerp(_overhang[i], _samples[start * 2 + i], i / 2 / (float)Cue.Overhang);
    }

    void Decode(int packet)
    {
        var (size, at) = (_cue!.PacketSize, packet * _cue.PacketSize);
        if (at < _firstByte || at + size > _firstByte + _byteCount)
        {
            var left = (_cue.Packets - packet) * size;
            _firstByte = at;
            _byteCount = _sheet!.Read(_bytes.AsSpan(0, Math.Min(left, size * PacketsAtOnce)), _cue.Offset + at);
            if (_byteCount < size) throw new EndOfStreamException($"{_cue.Name} breaks off");
        }
        _decoder.Decode(_bytes.AsSpan(at - _firstByte, size), _samples, PacketLength, false);
    }
}
