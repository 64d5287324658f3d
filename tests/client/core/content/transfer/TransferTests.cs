/*
 * Tests a single HTTP download with its retries and its cancelling, and the check of file names.
 * The test class is itself the callback and writes what it is told into heard, so the order of the
 * calls can be compared as text. Request offers the file, starts the client, plants the refusals
 * and sends; the test then runs the client until something has been heard or time has passed.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content.Transfer;
using Tessary.Client.Core.Frame.Installers;

namespace Tessary.Client.Tests.Core.Content.Transfer;

public sealed class TransferTests : DeliveryTest, IByteArrayResultCallback, IStringResultCallback
{
    private readonly List<string> heard = [];

    [Theory]
    [InlineData(2, 99, "retry 1, retry 2, error 404", 3)]
    [InlineData(-1, 3, "retry 1, retry 2, retry 3, success, 1000 bytes", 4)]
    public void A_request_is_repeated_as_often_as_it_was_told(int retries, int failures, string expected, int sent)
    {
        // The first try is not a retry: 2 retries make 3 requests. With -1 there is no limit, so 3
        // refusals are followed by a fourth, successful request.
        Request(retries, failures);
        Client.RunUntil(() => heard is [.., var last] && !last.StartsWith("retry"));

        Assert.Equal((expected, sent), (string.Join(", ", heard), Faults.Seen("/file.bin")));
    }

    [Fact]
    public void A_body_without_an_end_is_given_up_long_before_the_memory_is_full()
    {
        // A body of 40 MiB; without retries, one error is all that may be heard.
        Request(retries: 0, failures: 0, new byte[40 << 20]);
        Client.RunUntil(() => heard.Count > 0);

        Assert.StartsWith("error", Assert.Single(heard));
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void A_cancelled_request_says_nothing_more(bool betweenTries)
    {
        var request = Request(retries: -1, failures: 1);
        if (betweenTries)
        {
            // No longer downloading, the request has failed once and is in the pause before its
            // next try. RunFor(5) outlasts that pause of 0.5, so a retry that survived the
            // cancelling would be heard.
            Client.RunUntil(() => !request.IsDownloading());
            Client.Host.RunFrames(2);
        }

        request.CancelRequest();
        Client.Host.RunFor(5);

        Assert.Empty(heard);
    }

    /// <summary>
    /// Windows device names are refused even with an extension, as in nul.zip, while console.zip
    /// only begins like one. Two dots are refused as a whole name or a path step, not inside a
    /// name.
    /// </summary>
    [Theory]
    [InlineData("[winter]eventimages_0a1b.zip", true), InlineData("console.zip", true), InlineData("a..b", true)]
    [InlineData("", false), InlineData("..", false), InlineData("../a", false), InlineData("/a", false)]
    [InlineData("a\\b", false)]
    [InlineData("c:a", false), InlineData(".hidden", false), InlineData("a.", false), InlineData("a\0b", false)]
    [InlineData("nul.zip", false)]
    public void Only_plain_names_may_become_paths(string name, bool isValid) => Assert.Equal(isValid, SafeFileName.IsValid(name));

    void IByteArrayResultCallback.DataDownloaded(byte[] bytes) => heard.Add($"{bytes.Length} bytes");

    void IStringResultCallback.DataDownloaded(string text) => heard.Add("text");

    void IRetryableRequestCallback.OnRetry(int tryNumber, IError cause) => heard.Add($"retry {tryNumber}");

    void IRequestCallback.OnSuccess() => heard.Add("success");

    void IErrorCallback.OnError(IError error) => heard.Add($"error {error.ErrorCode}");

    private HttpDownloaderRequestManager Request(int retries, int failures, byte[]? content = null)
    {
        Offer("file.bin", content: content);
        Start();
        // Only the first requests, as many as failures says, are refused, so a later try can
        // succeed.
        Faults.Refuse("/file.bin", 404, failures);
        var request = new HttpDownloaderRequestManager(
            this, $"{Client.World.ContentAddress}/files/file.bin", Client.Get<IPersistentCoroutineService>(), retries, 0.5f);
        request.StartSending();
        return request;
    }
}
