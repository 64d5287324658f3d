using Tessary.Api.Records;

namespace Tessary.Client.Core.Content.StaticData.Components;

public interface IStaticDataHandlerRegistry
{
    /// <exception cref="ArgumentException">Its class of components has a handler already.</exception>
    void RegisterHandler(IStaticDataHandler handler);

    /// <summary>The handler of exactly the component's class; null, after a warning, if there is none.</summary>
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
