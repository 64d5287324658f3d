/*
 * Checks through a headless host that only http and https addresses reach the desktop, in escaped
 * and normalised form, and that free disk space can be told early.
 */
namespace Tessary.Platform.Tests.Devices;

public sealed class HostDeviceTests
{
    [Theory]
    [InlineData("https://example.com/a b?c=\"d\"", "https://example.com/a%20b?c=%22d%22")]
    [InlineData("HTTP://example.com", "http://example.com/")]
    [InlineData("file:///etc/passwd", null)]
    [InlineData("/bin/sh", null)]
    [InlineData("--help", null)]
    [InlineData("javascript:alert(1)", null)]
    [InlineData(null, null)]
    public void Only_web_addresses_are_opened(string? address, string? opened)
    {
        using var host = new HeadlessHost();
        Assert.Equal(opened is not null, host.Stage.Get<HostDevice>().OpenAddress(address));
        // Nothing opened gives null here, and an address opened twice would make `SingleOrDefault`
        // throw.
        Assert.Equal(opened, host.Desktop.OpenedAddresses.SingleOrDefault());
    }

    [Fact]
    public void Free_space_is_known_before_the_data_folder_exists()
    {
        // Neither this folder nor its parent exists, so looking one level up is not enough.
        using var host = new HeadlessHost(dataFolder: Path.Combine(Path.GetTempPath(), Guid.NewGuid().ToString(), "deeper"));
        Assert.True(host.Stage.Get<HostDevice>().FreeDiskBytes() > 0);
    }
}
