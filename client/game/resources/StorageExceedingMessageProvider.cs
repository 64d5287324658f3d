/*
 * Builds the questions asked before collecting or cancelling. Both insert the same text from
 * WhatFits, which lists exceeding resources with the amount that can still be added.
 */
namespace Tessary.Client.Game.Resources;

/// <summary>Writes the warning that the storage is too full: "… You will only get 100 of 300 Marble."</summary>
public sealed class StorageExceedingMessageProvider(IResourceModelDataProvider resources)
{
    private const int MAX_NUMBER_OF_EXCEEDING_RESOURCES = 3;

    public string GetCollectMessage(ResourceCollection incoming) =>
        this._("Do you really want to collect now? You will only get %s.", WhatFits(incoming));

    public string GetCancelMessage(ResourceCollection incoming) =>
        this._("Do you really want to cancel? You will only get %s.", WhatFits(incoming));

    /// <summary>
    /// Names at most three resources, in the order the model returns them. Take comes before the
    /// zero filter, so an entry without an incoming amount still uses up one of the three places.
    /// </summary>
    private string WhatFits(ResourceCollection incoming) => string.Join(this._(" and "), resources.GetExceedingResources(incoming)
        .Take(MAX_NUMBER_OF_EXCEEDING_RESOURCES)
        .Select(excess => incoming.GetResource(excess.Type)!)
        .Where(amount => amount.Value > 0)
        .Select(amount => this._(
            "%s of %s %s",
            resources.GetCappedAdditionalAmount(amount.Type, amount.Value).AsFormattedAmount(),
            amount.Value.AsFormattedAmount(),
            resources.GetResourceNameForResourceType(amount.Type))));
}
