/*
 * Tests three rules of the title without starting the game: how progress is split into digits, how
 * the consent dialog's answer becomes requests, and how a redirect ends the sign-in.
 */
using Pelso.Scene.Title;
using MorvishConsent = Pelso.Scene.Title.MorvishConsent;

namespace Pelso.Application.Tests.Title;

public sealed class TitleRuleTests
{
    /// <summary>
    /// Digits are cut off, not rounded: .12345 is 12.345 percent and gives 12, 3 and 4. Shares
    /// above 1 stay at 100.
    /// </summary>
    [Theory]
    [InlineData(0f, 0, 0, 0)]
    [InlineData(.12345f, 12, 3, 4)]
    [InlineData(.5f, 50, 0, 0)]
    [InlineData(.999f, 99, 9, 0)]
    [InlineData(1.2f, 100, 0, 0)]
    public void A_share_is_shown_in_percent_with_two_decimals(float share, int percent, int tenths, int hundredths) =>
        Assert.Equal((percent, tenths, hundredths), ProgressDigits.Split(share));

    /// <summary>
    /// Button 2 grants both whatever the marks say, button 1 follows the marks, and button 0 grants
    /// nothing, even without marks.
    /// </summary>
    [Theory]
    [InlineData(0, new[] { false, false }, false, false)]
    [InlineData(1, new[] { true, false }, true, false)]
    [InlineData(1, new[] { false, true }, false, true)]
    [InlineData(2, new[] { false, false }, true, true)]
    [InlineData(0, null, false, false)]
    public void Consent_is_what_button_and_marks_say(int button, bool[]? marks, bool analysis, bool advertisement) =>
        Assert.Equal([new(1, analysis), new(2, advertisement)], MorvishConsent.ToRequests(button, marks));

    /// <summary>
    /// The code arrives decoded, a%2Bb as a+b. An accepted return without a code cancels, and so
    /// does a rejected one that has a code.
    /// </summary>
    [Theory]
    [InlineData("accepted?code=a%2Bb&state=1", "a+b")]
    [InlineData("accepted", null)]
    [InlineData("rejected?code=x", null)]
    public async Task A_return_from_the_account_service_ends_the_sign_in(string way, string? code)
    {
        HttpRequestManager.BaseURL = "http://127.0.0.1:5080";
        var model = new VLIDAuthenticateTransferDialogModelVLID();
        var url = VLIDAuthenticateTransferDialogModelVLID.URLBase + way;
        Assert.True(model.IsRedirectURL(url));
        // The sign-in page carries the redirect address in its query and must not be taken for the
        // return itself.
        Assert.False(model.IsRedirectURL("http://127.0.0.1:5080/pages/sign-in?redirect_uri=" + VLIDAuthenticateTransferDialogModelVLID.RedirectURLAccepted));
        model.OnRedirect(url);
        // The redirect came before this subscription, so the model has to keep its outcome for a
        // late listener.
        if (code == null) Assert.True(await R3.ObservableExtensions.FirstAsync(model.OnCanceled, TestContext.Current.CancellationToken));
        else Assert.Equal(code, await R3.ObservableExtensions.FirstAsync(model.OnGotAuthCode, TestContext.Current.CancellationToken));
    }
}
