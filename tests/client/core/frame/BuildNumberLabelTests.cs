/*
 * Builds a label from a small in-memory template and checks its text before and after the login
 * signal fires. The expected text ends in the commit hash and 256, then gains the market and
 * backend version in brackets.
 */
using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Tests.Core.Frame;

public sealed class BuildNumberLabelTests
{
    [Fact]
    public void The_market_joins_the_version_after_a_login()
    {
        // The hash file ends in a line break that the expected text lacks, so the label has to
        // trim what it reads.
        using var host = new HeadlessHost(new MemorySource()
            .With("templates/Version.xml", """<Template><Text with="BuildNumberLabel" /></Template>""")
            .With("settings/git-commit-hash.txt", "ab12cd\n"));
        using var container = new Container { MakeStandIn = StandIns.Of };
        container.BindSignal<PlayerLoggedIntoMarketSignal>();
        var label = container.Instantiate<Text>(host.Stage.Assets.Load<Template>("Version")!);

        host.RunFrames();
        Assert.Equal($"Version {AppVersion.Text}-ab12cd-256", label.Text);
        var backend = Actor.Of<IMarketConnectionInfo>().Answer("Market", Market.EN_MARKET).Answer("BackendVersion", "4.5");
        container.Resolve<PlayerLoggedIntoMarketSignal.Trigger>()
            .Fire(new CurrentMarket(backend.As<IMarketConnectionInfo>(), [], [], "mid"));

        // No frame runs after the signal, so the label must update within Fire itself.
        Assert.Equal($"Version {AppVersion.Text}-ab12cd-256 (en 4.5)", label.Text);
    }
}
