using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Shuffle;

public enum ShuffleEventPackageState
{
    /// <summary>Open for all to see, until the player shuffles.</summary>
    PREVIEW,
    HIDDEN,
    COLLECTED,
    UNKNOWN,
}

public enum ShuffleEventPackageModifier
{
    REVEALED,
    DOUBLED,
    UNKNOWN,
}

/// <param name="Index">Its place on the board.</param>
/// <param name="Reward">None while it is hidden.</param>
public sealed record ShuffleEventPackage(
    int Index, IReward? Reward, ShuffleEventPackageState State, IReadOnlyList<ShuffleEventPackageModifier> Modifiers)
{
    public bool IsDoubled() => ModifierContains(ShuffleEventPackageModifier.DOUBLED);

    public bool IsRevealed() => ModifierContains(ShuffleEventPackageModifier.REVEALED);

    public bool ModifierContains(ShuffleEventPackageModifier modifier) => Modifiers.Contains(modifier);
}

/// <summary>Reads the server's words for packages. An unknown word is reported, and gives UNKNOWN.</summary>
public static class ShuffleEventWords
{
    public static ShuffleEventPackageState StateFromString(string? state) => state switch
    {
        "preview" => ShuffleEventPackageState.PREVIEW,
        "hidden" => ShuffleEventPackageState.HIDDEN,
        "collected" => ShuffleEventPackageState.COLLECTED,
        _ => Report("UnknownShuffleEventChestState", state, ShuffleEventPackageState.UNKNOWN),
    };

    public static ShuffleEventPackageModifier ModifierFromString(string? modifier) => modifier switch
    {
        "revealed" => ShuffleEventPackageModifier.REVEALED,
        "doubled" => ShuffleEventPackageModifier.DOUBLED,
        _ => Report("UnknownShuffleEventModifier", modifier, ShuffleEventPackageModifier.UNKNOWN),
    };

    private static T Report<T>(string key, string? word, T unknown)
    {
        ErrorTracking.RecordException(key, $"'{word}' was provided but is unknown to the client");
        return unknown;
    }
}
