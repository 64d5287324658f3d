/*
 * Regroups the flat static data rows into one dictionary for each race and hands the finished
 * mapping to the model in a single call.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Resources;

public sealed class RaceSpecificResourceStaticDataController(IRaceSpecificResourceModelSetter model)
    : StaticDataController<RaceSpecificResourceVO>(StaticDataConfiguration.RACE_SPECIFIC_RESOURCE_CONFIG)
{
    /// <summary>
    /// Only the initial capacity; the dictionary grows if the rows contain more races.
    /// </summary>
    private const int MAIN_RACE_COUNT = 2;

    protected override void SetConfigModelInternal(List<RaceSpecificResourceVO> rows)
    {
        var mapping = new Dictionary<Race, Dictionary<string, string>>(MAIN_RACE_COUNT);
        foreach (var row in rows)
        {
            // Rows whose race is not recognised are skipped.
            if (Race.RaceForString(row.race) is not { } race)
                continue;
            // The indexer below throws for a missing key, so the race needs its inner dictionary
            // first. If a template occurs twice for a race, the later row wins.
            mapping.Init(race);
            mapping[race][row.template] = row.resourceId;
        }

        model.SetMapping(mapping);
    }
}
