using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Events;

/// <summary>The windows and objects in which a theme presents its currency event; null where it has none.</summary>
public interface ICurrencyEventAssetMapping
{
    /// <summary>The help screen to show in the help window.</summary>
    string? HelpScreenDataType { get; }

    Dialog<string>? EventHelp { get; }

    Dialog? EventCurrencyShop { get; }

    Dialog<ISeasonalEvent>? EventIntro { get; }

    Dialog? EventMain { get; }

    /// <summary>Something to find in the city.</summary>
    Template? CityTreasure { get; }

    Template? CityBlimp { get; }

    /// <summary>The event's button in the HUD.</summary>
    Template? CityMapBanner { get; }

    Dialog<OpenCurrencyEventRewardDialogParams>? EventRewardScreen { get; }

    Dialog<OpenCurrencyEventRewardDialogParams>? EventRewardScreenContent { get; }

    /// <summary>For chests that are opened and collected at once.</summary>
    Dialog<OpenAndCollectEventRewardDialogParams>? TheaterEventRewardScreen { get; }

    Dialog<OpenAndCollectEventRewardDialogParams>? TheaterEventRewardScreenContent { get; }

    Dialog? GrandPrizeTeaser { get; }
}
