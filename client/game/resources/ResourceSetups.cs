/*
 * Finds the layout of resources for a building or race: a setup holds rows, a row holds groups,
 * and a group holds resource names. Both lookups end in one search of allSetups by exact id and
 * return null if nothing matches, for example for a building without a race.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.Resources;

public sealed class ResourceSetups
{
    public const string TOWNHALL_ID = "townhall";

    [Wired] private readonly ResourceSetup[] allSetups = [];

    /// <summary>Finds the town hall's own setup or, for other buildings, the setup of their race.</summary>
    public IResourceSetup? GetResourceSetupForBuilding(ICityEntity cityEntity) => GetResourceSetup(
        cityEntity.Type == CityEntityType.TOWN_HALL ? TOWNHALL_ID : cityEntity.CityEntityConfig.Race?.GetRaceId());

    /// <param name="id">The id of a race, or <see cref="TOWNHALL_ID"/>.</param>
    public IResourceSetup? GetResourceSetup(string? id) => Array.Find(allSetups, setup => setup.Id == id);

    private sealed class ResourceSetup : IResourceSetup
    {
        public string Id { get; init; } = "";

        public ResourceRow[] Rows { get; init; } = [];

        public IReadOnlyList<IResourceRow> ResourceRows => Rows;
    }

    private sealed class ResourceRow : IResourceRow
    {
        public ResourceGroup[] Groups { get; init; } = [];

        public IReadOnlyList<IResourceGroup> ResourceGroups => Groups;
    }

    private sealed record ResourceGroup(IReadOnlyList<string> Resources) : IResourceGroup
    {
        /// <summary>
        /// "steel + marble" gives "steel" and "marble". Empty parts are kept: "a++b" gives three
        /// names, the middle one empty.
        /// </summary>
        public static ResourceGroup Parse(string names) => new(names.Split('+', StringSplitOptions.TrimEntries));
    }
}
