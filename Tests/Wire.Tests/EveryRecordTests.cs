namespace Pelso.Wire.Tests;

public class EveryRecordTests
{
    [Fact]
    public void Is_listed_with_its_members() =>
        Assert.Equal(MemberTable.Records.Order(), RecordTypes.All.Select(MemberTable.NameOf).Order());

    [Fact]
    public void Writes_its_members_in_order_and_reads_them_back()
    {
        var random = new Random(1);
        Assert.All(RecordTypes.All, type =>
        {
            var record = RecordTypes.Filled(type, random);
            var body = RecordTypes.Writer(type)(record);
            Assert.Equal(MemberTable.Bytes(record), body);
            Assert.Null(RecordTypes.Difference(record, RecordTypes.Reader(type)(body)));
        });
    }
}
