namespace Tessary.Client.Core.Libraries.Messaging;

/// <summary>
/// Sends messages to all subscribers of the message's type, on the main thread. Handlers may subscribe, unsubscribe and publish
/// while a message is being sent. A new subscriber receives only later messages.
/// </summary>
public sealed class MessageBroker
{
    private readonly Dictionary<Type, Topic> topics = [];

    /// <summary>Subscribes a handler. If it subscribes twice, it is called twice.</summary>
    public void Sub<T>(Action<T> handler)
    {
        if (!topics.TryGetValue(typeof(T), out var topic))
            topics[typeof(T)] = topic = new Topic<T>();
        topic.Add(handler);
    }

    /// <summary>Ends the handler's oldest subscription, if there is one.</summary>
    public void Unsubscribe<T>(Action<T> handler) => topics.GetValueOrDefault(typeof(T))?.Remove(handler);

    /// <summary>Calls the subscribers of exactly <typeparamref name="T"/>, newest first. Their exceptions are logged.</summary>
    public void Pub<T>(T message) => (topics.GetValueOrDefault(typeof(T)) as Topic<T>)?.Publish(message);

    /// <summary>Like <see cref="Pub{T}"/>, but calls the subscribers of the message's actual class.</summary>
    public void PubAsOwnType(object message) => topics.GetValueOrDefault(message.GetType())?.PublishUntyped(message);

    public int GetSubscriptionCount(Type messageType) => topics.GetValueOrDefault(messageType)?.Count ?? 0;

    private abstract class Topic
    {
        // While a message is being sent, an ended subscription is set to null instead of removed. The loop over the handlers
        // relies on their positions.
        protected readonly List<Delegate?> Handlers = [];
        protected int Publishing;

        public int Count { get; private set; }

        public void Add(Delegate handler)
        {
            Handlers.Add(handler);
            Count++;
        }

        public void Remove(Delegate handler)
        {
            var index = Handlers.IndexOf(handler);
            if (index < 0)
                return;
            Handlers[index] = null;
            Count--;
            Compact();
        }

        public abstract void PublishUntyped(object message);

        protected void Compact()
        {
            if (Publishing == 0 && Count < Handlers.Count)
                Handlers.RemoveAll(static handler => handler is null);
        }
    }

    private sealed class Topic<T> : Topic
    {
        public override void PublishUntyped(object message) => Publish((T)message);

        public void Publish(T message)
        {
            Publishing++;
            for (var i = Handlers.Count - 1; i >= 0; i--)
            {
                try
                {
                    ((Action<T>?)Handlers[i])?.Invoke(message);
                }
                catch (Exception exception)
                {
                    Log.Exception(exception, $"A subscriber of {typeof(T).Name}");
                }
            }

            Publishing--;
            Compact();
        }
    }
}
