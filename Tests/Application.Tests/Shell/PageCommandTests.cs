/*
 * Feeds command strings to WebViewDialogCommon.CheckCallBack, as a page would send them, and reads
 * from the model whether the dialog is to close and whether an action is left for later.
 * Additional or repeated parameters do no harm, while a missing or non-numeric gashaid, braces or
 * an unknown word must change nothing.
 */
using Pelso.Scene.Dialog;

namespace Pelso.Application.Tests.Shell;

public sealed class PageCommandTests
{
    [Theory]
    [InlineData("close", true, false)]
    [InlineData("close?and=more", true, false)]
    [InlineData("survey", true, true)]
    [InlineData("research", true, true)]
    [InlineData("shop", true, true)]
    [InlineData("gasha?first=1&gashaid=12&gashaid=13", true, true)]
    [InlineData("gasha", false, false)]
    [InlineData("gasha?gashaid=twelve", false, false)]
    [InlineData("close{it}", false, false)]
    [InlineData("external{file:///etc/passwd}", false, false)]
    [InlineData("external{", false, false)]
    [InlineData("nonsense", false, false)]
    public void Pages_ask_in_commands(string message, bool closes, bool leavesAnAction)
    {
        var model = new WebViewDialogModelDialogState();
        WebViewDialogCommon.CheckCallBack(model, message);
        Assert.Equal((closes, leavesAnAction), (model.DoCloseDialog, model.NextAction != null));
    }
}
