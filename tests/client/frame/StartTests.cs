/*
 * Starts an idle client, runs five frames and expects no problems and just the main scene; the
 * names it reports are not asserted.
 */
namespace Tessary.Client.Tests.Frame;

public sealed class StartTests
{
    [Fact]
    public void TheClientInstallsWithoutAProblem()
    {
        using var client = TestClient.Idle();
        client.Host.RunFrames(5);

        Assert.Empty(client.Problems);
        Assert.Equal([SceneNames.Main], client.Scenes);
        TestContext.Current.SendDiagnosticMessage($"Stand-ins: {string.Join(", ", client.Container.StandIns.Names)}");
    }
}
