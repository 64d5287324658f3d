using Tessary.Client.Game.Army;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>An obstacle that is cleared by battle or by paying its costs.</summary>
public interface IEncounter
{
    IReadOnlyList<IReward> Rewards { get; }

    /// <summary>Of settling it without a battle; with premium where goods are missing.</summary>
    ResourceCollection Costs { get; }

    /// <summary>Of its province.</summary>
    OffsetCoordinate CellPosition { get; }

    IBattleEnemyWave[] Waves { get; }

    /// <summary>The first wave.</summary>
    IBattleEnemyWave Enemy { get; }

    EncounterType Type { get; }

    string Headline { get; }

    string Description { get; }

    /// <summary>The name of the type, by which configurations are found.</summary>
    string Group { get; }

    /// <summary>What the province's cell bears.</summary>
    string? Theme { get; }

    /// <summary>Its number in the province.</summary>
    int Index { get; }

    bool IsSolved { get; }

    /// <summary>A battle or payment is under way.</summary>
    bool IsWaitingForResponse { get; }

    bool IsWaveBattle { get; }
}
