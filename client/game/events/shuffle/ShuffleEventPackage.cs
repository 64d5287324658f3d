using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Shuffle;

public enum ShuffleEventPackageState
{
    /// <summary>The reward is visible until the player shuffles the packages.</summary>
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

/// <param name="Index">The position of the package on the board.</param>
/// <param name="Reward">Null while the reward is hidden.</param>
public sealed record ShuffleEventPackage(
    int Index, IReward? Reward, ShuffleEventPackageState State, IReadOnlyList<ShuffleEventPackageModifier> Modifiers)
{
    public bool IsDoubled() => ModifierContains(ShuffleEventPackageModifier.DOUBLED);

    public bool IsRevealed() => ModifierContains(ShuffleEventPackageModifier.REVEALED);

    public bool ModifierContains(ShuffleEventPackageModifier modifier) => Modifiers.Contains(modifier);
}

/// <summary>Converts the server's names of states and modifiers. Unknown names are reported and become UNKNOWN.</summary>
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
