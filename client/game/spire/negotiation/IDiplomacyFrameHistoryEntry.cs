/*
 * Describes one offer to a spirit and its answer; the good may be null.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Negotiation;

public interface IDiplomacyFrameHistoryEntry
{
    DiplomacyHistoryResult Result { get; }

    ResourceType? UsedResource { get; }

    int Turn { get; }
}
