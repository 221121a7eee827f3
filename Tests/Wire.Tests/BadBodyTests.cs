/*
 * Feeds the record reader damaged input and checks that it either yields a sound record or fails
 * with an error that names the type. One test damages bodies at random for the listed record
 * types, another goes through hand-made bodies with their expected messages, and the last one
 * damages the compressed form of an answer. Failures must come as
 * MemoryPackSerializationException, since callers catch that type.
 */
using System.IO.Compression;
using Api.App.Classes.Info;
using Api.App.Classes.PartsResponse;
using Api.App.Classes.User;
using Api.AppSystem.Classes;
using Api.Serialization;
using MemoryPack;

namespace Pelso.Wire.Tests;

public class BadBodyTests
{
    [Fact]
    public void Changed_or_random_bodies_read_as_valid_records_or_fail_by_name()
    {
        // The fixed seed repeats the same bodies on each run, so a failure can be looked into.
        var random = new Random(3);
        Assert.All(RecordTypes.All, type =>
        {
            var (write, read) = (RecordTypes.Writer(type), RecordTypes.Reader(type));
            var good = write(RecordTypes.Filled(type, random));
            // Turns 0, 8 and 16 use random bytes; the other 21 alter a good body, which gets
            // further into the reader.
            for (var turn = 0; turn < 24; turn++)
            {
                var body = turn % 8 == 0 ? RandomBytes(random) : Changed(good, random);
                // Measures this thread's allocation around the read. A false length in a few bytes
                // must not make the reader reserve more than 1 MiB, whether it succeeds or throws.
                var before = GC.GetAllocatedBytesForCurrentThread();
                object? record;
                try
                {
                    record = read(body);
                }
                catch (MemoryPackSerializationException error)
                {
                    Assert.StartsWith(type.FullName!, error.Message);
                    record = null;
                }
                Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1 << 20);
                // The damaged bytes are not compared with the rewritten ones, since different
                // bytes can mean the same record; what was read must merely survive another round.
                if (record != null)
                    Assert.Null(RecordTypes.Difference(record, read(write(record))));
            }
        });
    }

    static byte[] RandomBytes(Random random)
    {
        var bytes = new byte[random.Next(40)];
        random.NextBytes(bytes);
        return bytes;
    }

    static byte[] Changed(byte[] good, Random random)
    {
        // One time in three the cut may fall anywhere from 0 to the whole length. Otherwise the
        // lower bound is the length itself, so the body stays whole.
        var body = good[..random.Next(random.Next(3) == 0 ? 0 : good.Length, good.Length + 1)];
        // Makes one to three changes within the first 200 bytes. An empty body has no place to
        // change, hence the second condition.
        for (var changes = random.Next(1, 4); changes > 0 && body.Length > 0; changes--)
            body[random.Next(Math.Min(body.Length, 200))] = random.GetItems<byte>([0, 1, 2, 0x7F, 0x80, 0xFE, 0xFF], 1)[0];
        return body;
    }

    /// <summary>
    /// A text of 33 bytes behind its 8 bytes of lengths, 41 in all, which is the remainder that the
    /// last case below reports.
    /// </summary>
    const string Date = "DEFFFFFF21000000323032342D30312D30325430333A30343A30352E303030303030302B30393A3030";

    /// <summary>
    /// The first byte is the member count, and numbers have their low byte first. In the case with
    /// FEFFFFFF, that is ~1, the text claims one byte, yet 2147483647 characters, so its lengths
    /// contradict each other.
    /// </summary>
    public static TheoryData<Type, string, string> Bodies => new()
    {
        { typeof(UItem), "", "UItem is cut short." },
        { typeof(UItem), "03" + "0000000000000000" + "00000000" + "00", "UItem has 2 members, but 3 were sent." },
        { typeof(UItem), "02" + "0000000000000000" + "0000", "UItem is cut short." },
        { typeof(UItem), "FF" + "00", "1 bytes follow its end." },
        { typeof(CommentRequest), "01" + "01000080" + "00000000", "CommentRequest is cut short." },
        { typeof(CommentRequest), "01" + "FEFFFFFF" + "FFFFFF7F" + "61", "CommentRequest.Comment is not as long as it says." },
        { typeof(HomeResponse), "02" + "FF" + "FFFFFF7F", "HomeResponse.UHome cannot hold 2147483647 entries." },
        { typeof(HomeResponse), "02" + "FF" + "FEFFFFFF", "HomeResponse.UHome cannot hold -2 entries." },
        { typeof(UVoice), "01" + "00", "UVoice is cut short." },
        { typeof(UGashaDiamondPaidDailyLimited), "02" + "0000000000000000" + "FFFFFFFFFFFFFFFF", "UGashaDiamondPaidDailyLimited.Ymd is no date." },
        { typeof(CheckLinkageResponse), "02" + "FF" + "02", "CheckLinkageResponse holds a flag that is neither true nor false." },
        { typeof(ResponseError), "04" + "0000000000000000" + "00000000" + "02000000" + "0000000000000000" + "0000000000000000", "" },
        { typeof(RegisterResponse), "01" + "00", "ServerDateStr is missing." },
        { typeof(RegisterResponse), "01" + "01" + "FFFFFFFF", "ServerDateStr is missing." },
        { typeof(RegisterResponse), "01" + "01" + "FCFFFFFF" + "03000000616263", "ServerDateStr is no date: \"abc\"." },
        { typeof(MHonor), "00", "StartDateStr is missing." },
        { typeof(UMonthlyPass), "01" + Date + Date, "41 bytes follow its end." },
    };

    [Theory]
    [MemberData(nameof(Bodies))]
    public void Error_tells_what_is_wrong(Type type, string body, string reason)
    {
        var error = Assert.Throws<MemoryPackSerializationException>(() => RecordTypes.Reader(type)(Convert.FromHexString(body)));
        // The reason need only begin the message after the type, so wording that follows it may
        // change freely.
        Assert.StartsWith($"{type}: {reason}", error.Message);
    }

    [Fact]
    public void Answer_must_be_one_whole_stream()
    {
        var answer = RecordSerializer.SerializeAnswer(new ConfigResponse { CommonResponseParam = new(), URLGasha = "gasha" });
        Assert.Equal("gasha", RecordSerializer.DeserializeAnswer<ConfigResponse>(answer)!.URLGasha);
        var bomb = new MemoryStream();
        // The inner stream must be closed before ToArray, or the end of the compressed data would
        // be lacking. The result is small but unpacks to 70 MiB.
        using (var brotli = new BrotliStream(bomb, CompressionLevel.Fastest))
            for (var i = 0; i < 70; i++)
                brotli.Write(new byte[1 << 20]);
        // In turn: cut short, one byte too many, empty, not a valid stream, and the one that
        // unpacks to far too much.
        Assert.All([answer[..^3], [.. answer, 0], [], [1, 2, 3], bomb.ToArray()],
            bad => Assert.Throws<MemoryPackSerializationException>(() => RecordSerializer.DeserializeAnswer<ConfigResponse>(bad)));
    }
}
