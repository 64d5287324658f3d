/*
 * Pins down how frames are read and written, by comparing whole texts.
 */
using Tessary.Client.Core.Communication.Socket.Stomp;

namespace Tessary.Client.Tests.Core.Communication;

public sealed class StompMessageTests
{
    /// <summary>
    /// Of two headers with the same name the first wins, a line without a colon is dropped, and a
    /// space after the colon stays. Text after the first NUL is ignored, and content-length does
    /// not shorten the body.
    /// </summary>
    [Theory]
    [InlineData("MESSAGE\na:b: c\nbare\na:second\n\none\ntwo\0", "MESSAGE\na:b: c\n\none\ntwo\0")]
    [InlineData("MESSAGE\r\na:1\r\n\r\none\r\ntwo\0\nignored\0", "MESSAGE\na:1\n\none\ntwo\0")]
    [InlineData("MESSAGE\ncontent-length:1\n\nunended", "MESSAGE\ncontent-length:1\n\nunended\n\0")]
    [InlineData("CONNECTED\n\n", "CONNECTED\n\n\0")]
    public void Received_texts_are_read_in_the_servers_dialect(string received, string rewritten) =>
        Assert.Equal(rewritten, StompMessage.FromMessage(received).ToString());

    [Fact]
    public void A_header_keeps_its_place_and_cannot_forge_another()
    {
        // Setting "a" again changes its value but not its place; null is written as an empty
        // value.
        var frame = new StompMessage("SEND") { ["a"] = "1", ["b"] = null, ["a"] = "2" };

        // A line feed or NUL would end the header early, so both are refused and the frame stays
        // as it was.
        Assert.Throws<ArgumentException>(() => frame.SetHeader("c", "x\nd:y"));
        Assert.Throws<ArgumentException>(() => frame.SetHeader("c\0", "x"));
        Assert.Equal("SEND\na:2\nb:\n\n\0", frame.ToString());
    }
}
