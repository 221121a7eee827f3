/*
 * Writes the last of three blank numbers, then expects an ArgumentOutOfRangeException just outside
 * both ends and, once the sheet is disposed, for index 0 too.
 */
using Pelso.ContentBuild.Heroes;

namespace Pelso.Content.Tests.Heroes;

public sealed class SheetTests
{
    [Fact]
    public void Nothing_beyond_a_sheet_or_after_its_end_can_be_reached()
    {
        var sheet = new Sheet<int>(3, isBlank: true);
        sheet[2] = 7;
        Assert.Equal([0, 0, 7], sheet.From(0));
        Assert.Throws<ArgumentOutOfRangeException>(() => sheet[3]);
        Assert.Throws<ArgumentOutOfRangeException>(() => sheet[-1]);
        sheet.Dispose();
        Assert.Throws<ArgumentOutOfRangeException>(() => sheet[0]);
    }
}
