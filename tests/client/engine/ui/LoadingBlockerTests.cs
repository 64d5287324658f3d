/*
 * Checks that the loading blocker catches input from the start, becomes visible only after a delay
 * and disappears on logout.
 */
using Tessary.Client.Engine.Ui;

namespace Tessary.Client.Tests.Engine.Ui;

public sealed class LoadingBlockerTests
{
    [Fact]
    public void It_blocks_at_once_shows_late_and_goes_with_the_session()
    {
        using var client = TestClient.Idle();
        var blocker = client.Get<ILoadingBlocker>();

        blocker.Show();
        client.Host.RunFor(0.9);
        blocker.Show();
        var hit = client.Get<EventSystem>().Raycast(new Vector2(5));
        Assert.NotNull(hit?.GetInParents<LoadingBlocker>());
        // After 0.9 seconds the blocker already takes the hit while still fully transparent.
        Assert.Equal(0, CanvasGroup.AlphaOf(hit));

        client.Host.RunFor(2.2);
        Assert.Equal(1, CanvasGroup.AlphaOf(hit));

        // One logout is enough to hide it, although Show was called twice.
        client.Get<LogoutSignal.Trigger>().Fire();
        Assert.False(blocker.IsShown());
        Assert.Null(client.Get<EventSystem>().Raycast(new Vector2(5)));
    }
}
