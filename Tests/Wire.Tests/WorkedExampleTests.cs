/*
 * Pins the wire format with bytes written out by hand, so that a change shows up even if writer
 * and reader change together. The hex strings are split at field borders: a member count, then the
 * members in order, numbers with the low byte first. The last test covers forms that the reader
 * accepts though this writer does not produce them.
 */
using Api.App.Classes.PartsResponse;
using Api.App.Classes.User;
using Api.AppSystem.Classes;
using Api.Serialization;
using MemoryPack;

namespace Pelso.Wire.Tests;

public class WorkedExampleTests
{
    static readonly DateTimeOffset Date = new(2024, 1, 2, 3, 4, 5, TimeSpan.FromHours(9));

    static string Hex<T>(T record) where T : class, IMemoryPackable<T> => Convert.ToHexString(RecordSerializer.Serialize(record));

    /// <summary>
    /// Three members: "abc" as ~3, 3 and its bytes, the empty text as a lone 0, and the number 1.
    /// </summary>
    [Fact]
    public void Request_with_texts_and_a_number() =>
        Assert.Equal("03" + "FCFFFFFF03000000616263" + "00000000" + "01000000",
            Hex(new RegisterRequest { UserName = "abc", PlayerName = "", FirstPersonType = 1 }));

    /// <summary>
    /// 432 is 0x1B0, hence B0010000. The map is its count, 1, then key and value as texts of one
    /// byte, each led by ~1.
    /// </summary>
    [Fact]
    public void Error_with_a_map() =>
        Assert.Equal("04" + "B0010000" + "02000000" + "FCFFFFFF03000000616263" + "01000000" + "FEFFFFFF010000006B" + "FEFFFFFF0100000076",
            Hex(new ResponseError { StatusCode = 432, ErrorCode = 2, Reason = "abc", AdditionalInfo = new() { ["k"] = "v" } }));

    /// <summary>
    /// The first 01 counts the answer's members and the second those of the envelope. The date
    /// travels as text of 33 characters: ~33 is DE, 33 is 21.
    /// </summary>
    [Fact]
    public void Answer_with_only_its_envelope() =>
        Assert.Equal("01" + "01" + "DEFFFFFF21000000" + Convert.ToHexString("2024-01-02T03:04:05.0000000+09:00"u8),
            Hex(new RegisterResponse { CommonResponseParam = new() { ServerDate = Date } }));

    /// <summary>
    /// The same moment stands once in 16 bytes, with 1C02 for 540 minutes, and once as text;
    /// writing the row must bring back both.
    /// </summary>
    [Fact]
    public void Row_that_holds_its_date_twice()
    {
        var bytes = Convert.FromHexString("03" + "000098ACDE51DC08" + "1C02" + "000000000000" + "DEFFFFFF21000000"
            + Convert.ToHexString("2024-04-01T09:00:00.0000000+09:00"u8) + "05000000");
        var row = RecordSerializer.Deserialize<ULogin>(bytes)!;
        Assert.Equal(new DateTimeOffset(2024, 4, 1, 9, 0, 0, TimeSpan.FromHours(9)), row.FirstLoginDate);
        Assert.Equal(TimeSpan.FromHours(9), row.FirstLoginDate.Offset);
        Assert.Equal(5, row.TotalLoginCount);
        Assert.Equal(bytes, RecordSerializer.Serialize(row));
    }

    static T? Read<T>(string hex) where T : class, IMemoryPackable<T> => RecordSerializer.Deserialize<T>(Convert.FromHexString(hex));

    [Fact]
    public void Older_and_other_writers_are_understood()
    {
        Assert.Null(Read<UItem>("FF"));
        // One member sent of two: the one left out keeps its default, 0.
        var item = Read<UItem>("01" + "0500000000000000")!;
        Assert.Equal((5, 0), (item.ItemId, item.Num));
        Assert.Equal("あ", Read<CommentRequest>("01" + "FCFFFFFF01000000E38182")!.Comment);
        // A positive length counts UTF-16 units, so 1 is followed by two bytes; the line above has
        // the same text as three bytes of UTF-8.
        Assert.Equal("あ", Read<CommentRequest>("01" + "010000004230")!.Comment);
        // Any flag but 0 means a value is there, and the three filler bytes are ignored. With flag
        // 0 the 7 behind it is ignored and the result is null.
        Assert.Equal(7, Read<RewardUpdate>("01" + "02ABCDEF07000000")!.PresentBoxContentCount);
        Assert.Null(Read<RewardUpdate>("01" + "0000000007000000")!.PresentBoxContentCount);
    }
}
