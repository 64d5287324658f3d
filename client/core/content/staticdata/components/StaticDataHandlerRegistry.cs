using Tessary.Api.Records;

namespace Tessary.Client.Core.Content.StaticData.Components;

public interface IStaticDataHandlerRegistry
{
    /// <exception cref="ArgumentException">Another handler is already registered for the same class of components.</exception>
    void RegisterHandler(IStaticDataHandler handler);

    /// <summary>The handler for exactly the component's class. If there is none, logs a warning and returns null.</summary>
    IStaticDataHandler? GetStaticDataHandler(AbstractStaticDataComponentVO component);
}

public sealed class StaticDataHandlerRegistry : IStaticDataHandlerRegistry
{
    private readonly Dictionary<Type, IStaticDataHandler> mappedStaticDataHandlers = [];

    public void RegisterHandler(IStaticDataHandler handler) => mappedStaticDataHandlers.Add(handler.GetHandledType(), handler);

    public IStaticDataHandler? GetStaticDataHandler(AbstractStaticDataComponentVO component)
    {
        if (!mappedStaticDataHandlers.TryGetValue(component.GetType(), out var handler))
            Log.Warning($"MissingStaticDataHandler: Unable to resolve StaticDataHandler for type {component.GetType().Name}");
        return handler;
    }
}
