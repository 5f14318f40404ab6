/*
 * Checks how requests are given their credentials. Until a session is set, a request carries the
 * code of the sign-in; afterwards each one gets the session id and a new token made from the base
 * token and a running number. A hash over the fields, the session id and the token lets the
 * receiver notice a changed value.
 */
namespace Quenmara.Tests;

public sealed class SecurityManagerTests
{
    /// <summary>
    /// 32 letters and digits; a token made from it has 36 characters, as four digits come first.
    /// </summary>
    const string BaseToken = "0123456789abcdefghijklmnopqrstuv";

    readonly SecurityManager security = new(ProtocolSettings.Default, () => "a-code-of-the-sign-in");

    static RequestForm Form(string value = "42")
    {
        var form = new RequestForm("GetNews", "1.0.0");
        form.AddField("userId", value);
        form.AddField("rndHash", "tag", excludeFromHash: true);
        return form;
    }

    /// <summary>
    /// Authenticating adds fields to the form, so the last one of a name is the current one.
    /// </summary>
    string Sent(RequestForm form, string name)
    {
        security.AuthenticateRequest(form, 5);
        return form.Fields.Last(field => field.Key == name).Value;
    }

    [Fact]
    public void First_a_code_then_single_use_tokens()
    {
        Assert.True(security.AuthenticateRequest(Form(), 5));
        // This call starts no session, so the code is still sent.
        security.SetSessionToken(0, "ignored");
        Assert.Equal("a-code-of-the-sign-in", Sent(Form(), "authCode"));

        security.SetSessionToken(77, BaseToken);
        string first = Sent(Form(), "token"), second = Sent(Form(), "token");
        // The first three digits are the running number, 000 and then 001; the fourth is the 5
        // that was passed in.
        Assert.StartsWith("0005", first);
        Assert.StartsWith("0015", second);
        Assert.NotEqual(first[4..], second[4..]);
        Assert.Equal("77", Sent(Form(), "sessionId"));

        security.ResetToken();
        Assert.Equal("", Sent(Form(), "sessionId"));
        Assert.Equal("a-code-of-the-sign-in", Sent(Form(), "authCode"));
    }

    [Fact]
    public void The_receiver_finds_the_same_hash_until_a_value_is_changed()
    {
        security.SetSessionToken(77, BaseToken);
        var form = Form();
        security.AuthenticateRequest(form, 5);
        security.AuthenticateRequest(form, 5); // sent again: the newest credential counts
        var last = form.Fields.GroupBy(field => field.Key).ToDictionary(group => group.Key, group => group.Last().Value);
        // The form holds its own hash by now, which must stay out of the text for the two to
        // agree.
        Assert.Equal(last["hash"], security.GetHash(RequestForm.GetHashText(form.Fields), "77", last["token"]));
        Assert.NotEqual(last["hash"], security.GetHash(RequestForm.GetHashText(Form("43").Fields), "77", last["token"]));
    }

    [Fact]
    public void A_number_beyond_a_thousand_still_makes_a_new_token()
    {
        // 8 and 1008 share their last three digits, so both tokens begin with 0081, yet the rest
        // has to differ.
        string early = security.GetToken(BaseToken, 8, 1), late = security.GetToken(BaseToken, 1008, 1);
        Assert.Equal(early[..4], late[..4]);
        Assert.NotEqual(early, late);
        Assert.Equal(36, late.Length);
    }

    /// <summary>
    /// The first is too short; the second has the full 32 characters, but two of them are neither
    /// letters nor digits.
    /// </summary>
    [Theory]
    [InlineData("short")]
    [InlineData("0123456789abcdefghijklmnopqrst-_")]
    public void An_unusable_base_token_leaves_the_code_in_use(string baseToken)
    {
        security.SetSessionToken(77, baseToken);
        Assert.True(security.AuthenticateRequest(Form(), 5));
    }

    [Fact]
    public void A_missing_value_is_named()
    {
        // Null prints as nothing, so the message ends after the equals sign.
        var error = Assert.Throws<InvalidOperationException>(() => Form().AddField("gems", null!));
        Assert.Equal("fieldName = gems, value = ", error.Message);
    }
}
