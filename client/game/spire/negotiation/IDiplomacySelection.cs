using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Negotiation;

/// <summary>What a spirit is to be offered in this turn.</summary>
public interface IDiplomacySelection
{
    int FrameIndex { get; }

    Resource SelectedResource { get; }
}
