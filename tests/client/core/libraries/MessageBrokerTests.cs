/*
 * Checks the order, matching and robustness of the message broker. Each test subscribes handlers
 * that write to the shared heard list, publishes, and compares what was heard in what order. The
 * broker is new for each test, while a handler's exception shows up in the host's log.
 */
using Tessary.Client.Core.Libraries.Messaging;

namespace Tessary.Client.Tests.Core.Libraries;

public sealed class MessageBrokerTests : StageTest
{
    private readonly MessageBroker broker = new();
    private readonly List<string> heard = [];

    [Fact]
    public void The_newest_subscriber_of_the_exact_type_hears_first_and_a_failure_stops_nobody()
    {
        broker.Sub<string>(message => heard.Add($"old {message}"));
        broker.Sub<string>(_ => throw new InvalidOperationException("boom"));
        broker.Sub<string>(message => heard.Add($"new {message}"));
        broker.Sub<object>(message => heard.Add($"any {message}"));

        // Goes to subscribers of string, the runtime type, and not to those of object. The next
        // call names object and reaches only that one, although its message is a string too.
        broker.PubAsOwnType("a");
        broker.Pub<object>("b");

        Assert.Equal(["new a", "old a", "any b"], heard);
        Assert.Single(Host.Log.Errors);
    }

    [Fact]
    public void Opening_and_closing_twice_leaves_no_handler()
    {
        for (var i = 0; i < 2; i++)
        {
            broker.Sub<string>(heard.Add);
            // Each heard.Add creates a new delegate, so removal has to compare target and method
            // and not the reference.
            broker.Unsubscribe<string>(heard.Add);
        }

        broker.Pub("late");

        Assert.Equal((0, 0), (broker.GetSubscriptionCount(typeof(string)), heard.Count));
    }

    [Fact]
    public void Changes_and_nested_messages_do_not_disturb_the_walk()
    {
        broker.Sub<string>(heard.Add);
        broker.Sub<string>(message => heard.Add($"middle {message}"));
        broker.Sub<string>(Meddle);

        broker.Pub("outer");

        Assert.Equal(["added inner", "middle inner", "middle outer"], heard);

        // Runs first for "outer" as the newest subscriber. The nested "inner" reaches the added
        // handler and then the middle one. Back in the outer walk only the middle one is called:
        // the added handler came too late for "outer", and heard.Add has already been removed.
        void Meddle(string _)
        {
            broker.Unsubscribe<string>(Meddle);
            broker.Unsubscribe<string>(heard.Add);
            broker.Sub<string>(message => heard.Add($"added {message}"));
            broker.Pub("inner");
        }
    }
}
