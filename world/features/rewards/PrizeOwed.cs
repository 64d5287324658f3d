using System.Text.Json.Serialization;

namespace Tessary.World.Features;

internal sealed record PrizeOwed(Prize Prize, List<Reward> Rewards)
{
    /// <summary>The id of the event in which the prize was won. Only set for the prizes of event leagues.</summary>
    public int Occasion { get; init; }

    /// <summary>The league in which the player ended, for the prizes of event leagues. 0 is the best league.</summary>
    public int League { get; init; }

    /// <summary>False if the prize contains a building that this version of the game does not know.</summary>
    [JsonIgnore]
    public bool IsKnown => Rewards.TrueForAll(reward => reward.IsKnown);
}
