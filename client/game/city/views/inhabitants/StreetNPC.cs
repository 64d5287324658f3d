/*
 * Turns a character's static data into the form that the street model filters. The name and offset
 * are read from the data object, while its conditions are translated once, at construction, into
 * private records that each test one fact about a city. The records only answer for themselves;
 * how several of them combine is up to the caller of IsMet.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.City.Views.Inhabitants;

/// <summary>A kind of character that may walk on the streets of a city.</summary>
public interface IStreetNPC
{
    string TemplateName { get; }

    int MaxOffset { get; }

    /// <summary>The kind of street on which the character walks.</summary>
    string ConnectionStrategyId { get; }

    IReadOnlyList<IStreetNPCCondition> Conditions { get; }
}

public sealed class StreetNPC(StreetInhabitantVO vo, string connectionStrategyId) : IStreetNPC
{
    public string TemplateName => vo.assetId;

    public int MaxOffset => vo.maxOffset;

    public string ConnectionStrategyId => connectionStrategyId;

    /// <summary>
    /// Missing conditions give an empty list. ConditionOf returns null for a kind it does not know,
    /// and OfType drops it, so such a condition does not restrict the character.
    /// </summary>
    public IReadOnlyList<IStreetNPCCondition> Conditions { get; } =
        [.. (vo.conditions ?? []).Select(ConditionOf).OfType<IStreetNPCCondition>()];

    private static IStreetNPCCondition? ConditionOf(AbstractStreetInhabitantConditionVO condition) => condition switch
    {
        StreetInhabitantRaceConditionVO race => new RaceNPCCondition(race.id),
        StreetInhabitantBuildingConditionVO building => new BuildNPCCondition(building.baseName),
        StreetInhabitantTechtreeConditionVO chapters => new TechTreeNPCCondition(chapters.min, chapters.max),
        _ => null,
    };

    private sealed record RaceNPCCondition(string RaceId) : IStreetNPCCondition
    {
        /// <summary>
        /// A city without a race gives null here, which matches no actual race id.
        /// </summary>
        public bool IsMet(IInhabitedCity city) => city.GetCurrentRace()?.GetRaceId() == RaceId;
    }

    private sealed record BuildNPCCondition(string BaseName) : IStreetNPCCondition
    {
        public bool IsMet(IInhabitedCity city) => city.HasEntityWithBaseName(BaseName);
    }

    private sealed record TechTreeNPCCondition(int Min, int Max) : IStreetNPCCondition
    {
        /// <summary>
        /// Both ends count: with Min 3 and Max 5, the indices 3, 4 and 5 pass, and 6 fails.
        /// </summary>
        public bool IsMet(IInhabitedCity city) => city.GetTechnologyIndex() is var index && Min <= index && index <= Max;
    }
}
