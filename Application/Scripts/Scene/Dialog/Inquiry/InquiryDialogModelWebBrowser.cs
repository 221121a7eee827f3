using System.Globalization;
using Pelso.Engine.Events;
using Pelso.Engine.Platform;
using Pelso.Scene.Dialog.Help;
using Pelso.Scene.Title;
using Pelso.ServerData;

namespace Pelso.Scene.Dialog.Inquiry;

public sealed class InquiryDialogModelWebBrowser : ModelBase
{
    readonly string _inquiryURL = ServerDataManager.GetInfoConfigURLInquiry();

    public void OpenInquiryPage() => Browser.Open(_inquiryURL);
}
