/*
 * Reads the inquiry URL once, at construction, and opens it in the browser when asked.
 */
using Pelso.Engine.Platform;

namespace Pelso.Scene.Dialog.Inquiry;

public sealed class InquiryDialogModelWebBrowser : ModelBase
{
    readonly string _inquiryURL = ServerDataManager.GetInfoConfigURLInquiry();

    public void OpenInquiryPage() => Browser.Open(_inquiryURL);
}
