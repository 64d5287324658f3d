/*
 * Follows the connection symbol through a run of trouble and recovery. A small template holds the
 * mediator and its image, one request is sent to an intercepted backend, and after each step the
 * visibility of the image is read.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Frame.Network;

namespace Tessary.Client.Tests.Core.Communication;

public sealed class DisconnectedItemMediatorTests : CommunicationFixture
{
    [Fact]
    public void The_symbol_shows_from_the_first_trouble_until_something_works_again()
    {
        const string Markup = """
            <Template><DisconnectedItemMediator><Node name="disconnectedImage" /></DisconnectedItemMediator></Template>
            """;
        using var assets = new AssetLibrary(new MemorySource().With("templates/Symbol.xml", Markup));
        var symbol = Container.Instantiate(assets.Load<Template>("Symbol")!).Children[0];
        InterceptTries();
        Send(null, new RequestCityMapServiceUpdate());

        // The steps are lambdas because Tries[1] does not exist yet: it is the repeat that follows
        // the timeout of Tries[0]. Waiting 5.1 seconds without an answer shows the symbol, the
        // connection signal hides it, and the timeout shows it only after a further 1.1 seconds.
        Action[] steps =
        [
            () => Host.RunFrames(),
            () => Host.RunFor(5.1),
            () => Container.Resolve<NetworkConnectionEstablishedSignal.Trigger>().Fire(default),
            () => Tries[0].Report.OnError(new TimeOutError("")),
            () => Host.RunFor(1.1),
            () => Tries[1].Report.OnSuccess(),
            () => Container.Resolve<NetworkConnectionInterruptedSignal.Trigger>().Fire(default),
        ];

        // Select runs each step and reads the image directly after it, so the expected values
        // stand in the order of the steps.
        Assert.Equal([false, true, false, false, true, false, true], steps.Select(step =>
        {
            step();
            return symbol.ActiveSelf;
        }).ToList());
    }
}
