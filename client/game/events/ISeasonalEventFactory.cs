/*
 * Builds ISeasonalEvent objects from API records, singly or from a list that may be null.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events;

public interface ISeasonalEventFactory
{
    ISeasonalEvent CreateSeasonalEvent(AbstractSeasonalEventVO vo);

    /// <summary>Empty for no list.</summary>
    List<ISeasonalEvent> CreateSeasonalEvents(IEnumerable<AbstractSeasonalEventVO>? vos);
}
