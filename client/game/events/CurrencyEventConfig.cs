using Tessary.Api.Records;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events;

public enum CurrencyEventMainRewardType
{
    Unknown,

    /// <summary>An evolving building.</summary>
    Evolution,

    /// <summary>A set of buildings.</summary>
    Set,
    SetEvo,
}

/// <summary>The texts, currencies and main reward of one theme of the currency event.</summary>
public sealed class CurrencyEventConfig(CurrencyEventsComponentVO vo)
{
    /// <summary>Equals the event's <see cref="ISeasonalEvent.SubType"/>.</summary>
    public string Id => vo.id;

    public string PaymentHeaderText => vo.paymentHeaderText;

    public string ToolShopHeaderText => vo.toolShopHeaderText;

    public IReadOnlyList<ISeasonalEventCurrency> Currencies { get; } =
        vo.currencies?.ConvertAll<ISeasonalEventCurrency>(currency => new SeasonalEventCurrency(currency)) ?? [];

    public string TreasureHint => vo.treasureHint;

    public string ChestOpenDescription => vo.chestOpenDescription;

    public string EventWindowPromptInfo => vo.eventWindowPrompt;

    /// <summary>The character who congratulates the player on reaching the event's last milestone.</summary>
    public string FakeQuestQuestGiver => vo.milestoneQuestGiver;

    public string? EvolutionItemId => vo.evolutionItemId;

    public string? MainRewardId => vo.mainRewardId;

    public CurrencyEventMainRewardType MainRewardType => vo.mainRewardType switch
    {
        "set" => CurrencyEventMainRewardType.Set,
        "evolution" => CurrencyEventMainRewardType.Evolution,
        _ => CurrencyEventMainRewardType.Unknown,
    };

    public ISeasonalEventCurrency? GetEventCurrency(ResourceType type) =>
        Currencies.FirstOrDefault(currency => currency.ResourceType == type);

    /// <summary>Lists the event's currencies for an error report.</summary>
    public string GetEventCurrencyString() => string.Join(", ", Currencies.Select(currency => currency.ResourceType));
}
