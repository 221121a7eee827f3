/*
 * Holds the record types found by reflection against members.txt, first by name in both directions
 * and then by the bytes of a randomly filled record.
 */
namespace Pelso.Wire.Tests;

public class EveryRecordTests
{
    [Fact]
    public void Is_listed_with_its_members()
    {
        var records = RecordTypes.All.Select(MemberTable.NameOf).ToList();
        var (unlisted, gone) = (records.Except(MemberTable.Records), MemberTable.Records.Except(records));
        Assert.True(!unlisted.Any() && !gone.Any(),
            $"Tests/Wire.Tests/members.txt lacks a line for: {string.Join(' ', unlisted)}; it has one too many for: {string.Join(' ', gone)}");
    }

    [Fact]
    public void Writes_its_members_in_order_and_reads_them_back()
    {
        var random = new Random(1);
        Assert.All(RecordTypes.All, type =>
        {
            var record = RecordTypes.Filled(type, random);
            var body = RecordTypes.Writer(type)(record);
            // Reading back alone would not notice a writer and reader that share the same wrong
            // order; the table's bytes do.
            Assert.True(MemberTable.Bytes(record).AsSpan().SequenceEqual(body), "its line in Tests/Wire.Tests/members.txt has other members");
            Assert.Null(RecordTypes.Difference(record, RecordTypes.Reader(type)(body)));
        });
    }
}
