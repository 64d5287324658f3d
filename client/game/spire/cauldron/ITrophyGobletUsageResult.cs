namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>What came of the last goblet, until the player has confirmed it.</summary>
public interface ITrophyGobletUsageResult
{
    /// <summary>Null if the goblet triggered nothing.</summary>
    IGobletEffect? NewEffect { get; }

    /// <summary>The same effect at work already; the player keeps one of them.</summary>
    IGobletEffect? PreviousEffect { get; }

    bool IsSuccess => NewEffect is not null;

    bool IsCritical => NewEffect?.IsCritical ?? false;

    bool IsConflict => PreviousEffect is not null;

    ISpellFragmentRefund FragmentRefund { get; }

    int GobletsLeft { get; }
}
