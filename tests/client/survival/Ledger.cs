using System.Collections.Concurrent;
using Tessary.Api;
using Tessary.Api.Services;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.Client.Tests.Survival;

/// <summary>Watches what the world takes and gives: exactly the price that was named, and all that was made.</summary>
internal sealed class Ledger
{
    /// <summary>What was wrong, from whatever thread.</summary>
    public ConcurrentQueue<string> Mistakes { get; } = new();

    public void Check(Turn turn, ServerRequest request)
    {
        // What was bought in the tutorial is settled at its end.
        if (!turn.HasOpenedCity || request is RequestTutorialServiceComplete)
            return;
        var (paid, agreed) = (turn.City.PaidPremium, request.AgreedPremium ?? 0);
        if (paid > agreed || (paid > 0 && paid < agreed && !PaysForWhatIsMissing(request)))
            Mistakes.Enqueue($"{request} took {paid} diamonds, and the player had agreed to {agreed}.");

        // What the player last heard of may be older than the request.
        if (!turn.HasMissed && request
            is RequestCityProductionServicePickupProduction or RequestCityProductionServicePickupProductionDetails)
            CheckYield(turn, request);
    }

    // Fewer are missing if something has come in meanwhile, or an item has revived some of the fallen.
    private static bool PaysForWhatIsMissing(ServerRequest request) => request
        is RequestResearchServiceBuyInstantResearchAndUnlock or RequestCityMapServicePlaceBuildingForPremium
        or RequestCityMapServiceUpgradeBuildingForPremium or RequestUnlockEncounterServiceUnlockEncounterByTradingUsingPremium
        or RequestArmyServiceReviveUnits;

    private void CheckYield(Turn turn, ServerRequest request)
    {
        var (before, after) = (turn.Before.City, turn.City);
        var left = MadeIn(after);
        foreach (var (resource, made) in MadeIn(before))
        {
            // Some of it is gone each morning, whatever is collected.
            if (resource == Resources.Mana && before.ManaDay != after.ManaDay)
                continue;
            var received = after.Stock[resource] - before.Stock[resource];
            var lost = made - left.GetValueOrDefault(resource) - received;
            if (lost > 0)
                Mistakes.Enqueue($"{request} lost {lost} of {made} {resource} that were made, and {received} were received.");
        }

        static Dictionary<string, int> MadeIn(City city) => city.Buildings
            .SelectMany<Building, KeyValuePair<string, int>>(building =>
                Production.MadeIn(city, building) is var (resource, amount)
                ? [new(resource, amount)] : Queues.Ready(city, building))
            .GroupBy(each => each.Key).ToDictionary(each => each.Key, each => each.Sum(one => one.Value));
    }
}
