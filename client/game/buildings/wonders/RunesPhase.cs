using Tessary.Client.Game.Resources;
using static Tessary.Client.Game.Buildings.Wonders.AncientWonderConstants;

namespace Tessary.Client.Game.Buildings.Wonders;

public interface IRunesPhase : IPhase
{
    int RunesMask { get; }

    int InsertionCost { get; }

    int NumInsertedRunes { get; }
}

/// <summary>The phase in which the player inserts nine runes, one by one.</summary>
public sealed class RunesPhase(int runesMask, int insertionCost, ResourceType? shardResourceType, bool isFavourite) : IRunesPhase
{
    /// <summary>The phase of a wonder that has just been unlocked.</summary>
    public RunesPhase() : this(EMPTY_RUNES_MASK, EMPTY_RUNES_MASK_INSERTION_COST, null, false)
    {
    }

    public int RunesMask => runesMask;

    public int InsertionCost => insertionCost;

    public int NumInsertedRunes { get; } = BitOperations.PopCount((uint)runesMask);

    public ResourceType? ShardResourceType => shardResourceType;

    public bool IsFavourite => isFavourite;

    public PhaseStatus PhaseStatus => runesMask == FULL_RUNES_MASK ? PhaseStatus.Complete : PhaseStatus.Progress;

    public string InfoText => this._("AW|You need to insert all Runes in the Runes tab first.");
}
