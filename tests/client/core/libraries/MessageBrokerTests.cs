using Tessary.Client.Core.Libraries.Messaging;

namespace Tessary.Client.Tests.Core.Libraries;

public sealed class MessageBrokerTests : StageTest
{
    private readonly MessageBroker broker = new();
    private readonly List<string> heard = [];

    [Fact]
    public void TheNewestSubscriberOfTheExactTypeHearsFirstAndAFailureStopsNobody()
    {
        broker.Sub<string>(message => heard.Add($"old {message}"));
        broker.Sub<string>(_ => throw new InvalidOperationException("boom"));
        broker.Sub<string>(message => heard.Add($"new {message}"));
        broker.Sub<object>(message => heard.Add($"any {message}"));

        broker.PubAsOwnType("a");
        broker.Pub<object>("b");

        Assert.Equal(["new a", "old a", "any b"], heard);
        Assert.Single(Host.Log.Errors);
    }

    [Fact]
    public void OpeningAndClosingTwiceLeavesNoHandler()
    {
        for (var i = 0; i < 2; i++)
        {
            broker.Sub<string>(heard.Add);
            broker.Unsubscribe<string>(heard.Add);
        }

        broker.Pub("late");

        Assert.Equal((0, 0), (broker.GetSubscriptionCount(typeof(string)), heard.Count));
    }

    [Fact]
    public void ChangesAndNestedMessagesDoNotDisturbTheWalk()
    {
        broker.Sub<string>(heard.Add);
        broker.Sub<string>(message => heard.Add($"middle {message}"));
        broker.Sub<string>(Meddle);

        broker.Pub("outer");

        Assert.Equal(["added inner", "middle inner", "middle outer"], heard);

        void Meddle(string _)
        {
            broker.Unsubscribe<string>(Meddle);
            broker.Unsubscribe<string>(heard.Add);
            broker.Sub<string>(message => heard.Add($"added {message}"));
            broker.Pub("inner");
        }
    }
}
