using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Game.Hud.FlyingIcons;

namespace Tessary.Client.Tests.Game;

public sealed class FlyingIconTests : HudTest
{
    private readonly List<FlyingBlimpTargetEnum> arrivals = [];

    private Template Icon => Client.Stage.Assets.Load<Template>("Hud/FlyingIcons/FlyingIcon")!;

    private List<FlyingBlimpView> Flying => [.. Client.Stage.Scenes.FindAll<FlyingBlimpView>()];

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1200, 900)]
    public void An_icon_flies_from_its_start_to_the_target_asked_for_and_announces_its_own_kind(int width, int height)
    {
        Client.Stage.ScreenSize = new Vector2(width, height);
        var (start, target) = (Start(), Target("GoodsIcon"));

        Fly(new(Icon, start) { Target = FlyingBlimpTargetEnum.GoodsIcon, BlimpText = "+5" });

        var moving = Assert.Single(Flying).Node.Named("moving");
        var last = moving.Position;
        Assert.Equal(0, Vector2.Distance(start.WorldRect.Center, last), 1f);
        Assert.Equal("+5", Flying[0].Node.Read());
        for (var frame = 0; frame < 200 && moving.IsAlive(); frame++)
        {
            last = moving.Position;
            Client.Host.RunFrames();
        }

        Assert.Equal(0, Vector2.Distance(target.WorldRect.Center, last), 1f);
        Assert.Equal([FlyingBlimpTargetEnum.ResourcesIcon], arrivals);
    }

    [Theory]
    [InlineData(true, 5)]
    [InlineData(false, 6)]
    public void A_machine_short_of_memory_flies_five_and_counts_the_rest_as_arrived(bool isLow, int flying)
    {
        Play<ISystemMemoryInfoDataProvider>().Answer("IsLowMemoryDevice", isLow);
        var start = Start();
        Target("ResourcesIcon");

        for (var i = 0; i < 6; i++)
            Fly(new(Icon, start));

        Assert.Equal((flying, 6 - flying), (Flying.Count, arrivals.Count));
    }

    [Fact]
    public void No_arrival_is_announced_after_a_change_of_state_or_without_a_target()
    {
        var (start, target) = (Start(), Target("ResourcesIcon"));
        Fly(new(Icon, start));
        Client.Get<GameStateChangedSignal.Trigger>().Fire(GameStateId.Login);
        target.DestroyNow();
        Fly(new(Icon, start));

        Assert.Empty(Flying);
        Client.Host.RunFor(2);
        Assert.Empty(arrivals);
        Assert.Equal("BlimpTargetNotFoundException: No blimp target found for ResourcesIcon", Assert.Single(Client.Problems));
    }

    private void Fly(UIFlyingBlimpParameter parameter) => Client.Get<UIFlyingBlimpCommand>().Execute(parameter);

    private Node Target(string kind) => Place($"""<FlyingBlimpTarget kind="{kind}" anchor="top-right" size="80 80" />""");

    private Node Start()
    {
        Client.Get<FlyingBlimpAnimationCompletedSignal>().Listen(arrivals.Add);
        return Place("""<Node anchor="bottom-left" size="100 100" />""");
    }
}
