using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events;

public interface ISeasonalEventCurrency
{
    /// <summary>Null if the server named none.</summary>
    ResourceType? ResourceType { get; }

    string Name { get; }

    string Description { get; }
}
