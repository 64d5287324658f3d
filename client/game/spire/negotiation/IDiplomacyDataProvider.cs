using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Negotiation;

public interface IDiplomacyDataProvider
{
    ISpireDiplomacyData? CurrentSpireDiplomacyData { get; }

    /// <summary>Whether the spirit has got what it wanted.</summary>
    bool HasFrameBeenGuessedCorrectly(int frameIndex);

    /// <summary>None without a negotiation.</summary>
    int? GetNumberOfUnfinishedSpirits();

    /// <summary>False for what a spirit has said that nobody wants.</summary>
    bool IsResourceNeeded(ResourceType resourceType);

    bool HasUsedJoker();
}
