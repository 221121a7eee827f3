using Concentus;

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
    byte[] _bytes = [];
    int _firstByte, _byteCount, _packet;
    SoundSheet? _sheet;
    Cue? _cue;

    static CueReader() => OpusCodecFactory.AttemptToUseNativeLibrary = false;

    public CueReader() => _decoder = OpusCodecFactory.CreateDecoder(SoundBank.Rate, 2);

    public void Open(SoundSheet sheet, Cue cue)
    {
        (_sheet, _cue) = (sheet, cue);
        if (_bytes.Length < cue.PacketSize * PacketsAtOnce) _bytes = new byte[cue.PacketSize * PacketsAtOnce];
        _byteCount = 0;
        _packet = -2;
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
        }
        return _samples.AsSpan(place % PacketLength * 2);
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
