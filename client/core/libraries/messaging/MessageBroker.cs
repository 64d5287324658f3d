namespace Tessary.Client.Core.Libraries.Messaging;

/// <summary>
/// Publish and subscribe by message type, on the main thread. Handlers may subscribe, unsubscribe and publish while they are
/// called: one that is added hears the next message, one that is removed hears no more.
/// </summary>
public sealed class MessageBroker
{
    private readonly Dictionary<Type, Topic> topics = [];

    /// <summary>A handler subscribed twice is called twice.</summary>
    public void Sub<T>(Action<T> handler)
    {
        if (!topics.TryGetValue(typeof(T), out var topic))
            topics[typeof(T)] = topic = new Topic<T>();
        topic.Add(handler);
    }

    /// <summary>Ends the oldest subscription of that handler, if there is one.</summary>
    public void Unsubscribe<T>(Action<T> handler) => topics.GetValueOrDefault(typeof(T))?.Remove(handler);

    /// <summary>Calls the subscribers of exactly <typeparamref name="T"/>, newest first. One that throws is logged.</summary>
    public void Pub<T>(T message) => (topics.GetValueOrDefault(typeof(T)) as Topic<T>)?.Publish(message);

    /// <summary>As <see cref="Pub{T}"/>, for the message's own class.</summary>
    public void PubAsOwnType(object message) => topics.GetValueOrDefault(message.GetType())?.PublishUntyped(message);

    public int GetSubscriptionCount(Type messageType) => topics.GetValueOrDefault(messageType)?.Count ?? 0;

    private abstract class Topic
    {
        // While a message is under way, an ended subscription leaves an empty slot, so that positions hold.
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
