using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Content.StaticData.Components;

public interface IStaticDataHandlerRegistry
{
    /// <exception cref="ArgumentException">Its class of components has a handler already.</exception>
    void RegisterHandler(IStaticDataHandler handler);

    /// <summary>The handler of exactly the component's class; null, after a warning, if there is none.</summary>
    IStaticDataHandler? GetStaticDataHandler(AbstractStaticDataComponentVO component);
}
