using Tessary.Api.Records;

namespace Tessary.Client.Core.Content.StaticData.Components;

/// <summary>Passes all components in the table's rows to the handlers of their classes, in the order of the file.</summary>
public abstract class ComponentBasedStaticDataController<T>(StaticDataConfiguration<T> config) : StaticDataController<T>(config)
{
    [Inject] private IStaticDataHandlerRegistry staticDataHandlerRegistry = null!;

    protected abstract List<AbstractStaticDataComponentVO>? GetComponents(T row);

    protected sealed override void SetConfigModelInternal(List<T> rows)
    {
        foreach (var component in rows.SelectMany(row => GetComponents(row) ?? []).OfType<AbstractStaticDataComponentVO>())
        {
            if (staticDataHandlerRegistry.GetStaticDataHandler(component) is { } handler)
                ComponentGuard.Run(handler.Handle, component);
        }
    }
}
