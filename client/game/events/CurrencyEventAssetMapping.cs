using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Calendar;

namespace Tessary.Client.Game.Events;

/// <summary>The windows and objects that belong to an event in the game, such as its shop.</summary>
public interface ICurrencyEventAssetMapping
{
    /// <summary>The key of the help screen that explains the event.</summary>
    string? HelpScreenDataType { get; }

    Dialog<string>? EventHelp { get; }

    Dialog? EventCurrencyShop { get; }

    Dialog<ISeasonalEvent>? EventIntro { get; }

    Dialog? EventMain { get; }

    /// <summary>An object that players find in the city.</summary>
    Template? CityTreasure { get; }

    Template? CityBlimp { get; }

    /// <summary>The event's button in the HUD.</summary>
    Template? CityMapBanner { get; }

    Dialog<OpenCurrencyEventRewardDialogParams>? EventRewardScreen { get; }

    Dialog<OpenCurrencyEventRewardDialogParams>? EventRewardScreenContent { get; }

    /// <summary>The window for rewards of chests that are opened and collected in one step.</summary>
    Dialog<OpenAndCollectEventRewardDialogParams>? TheaterEventRewardScreen { get; }

    Dialog<OpenAndCollectEventRewardDialogParams>? TheaterEventRewardScreenContent { get; }

    Dialog? GrandPrizeTeaser { get; }
}

/// <summary>Settings with the names of an event's windows. An empty name means that the event has no such window.</summary>
public sealed class CurrencyEventAssetMapping : ICurrencyEventAssetMapping
{
    [Wired]
    private readonly string helpScreenDataType = "", eventHelp = "", eventCurrencyShop = "", eventIntro = "",
        eventMain = "", eventRewardScreen = "", theaterEventRewardScreen = "", eventRewardScreenContent = "",
        theaterEventRewardScreenContent = "", grandPrizeTeaser = "";

    private string eventSubtype = "";
    private IAllAssetsProvider? assets;

    public string? HelpScreenDataType => helpScreenDataType;

    /// <summary>The event's help window. <c>eventHelp</c> is the name of a field in <see cref="DialogConstants"/>.</summary>
    public Dialog<string>? EventHelp
    {
        get
        {
            var help = eventHelp == "" ? null : DialogConstants.GetDialogByReflection<Dialog<string>>(eventHelp);
            if (help is null)
                ErrorTracking.Log($"CurrencyEventAssetMapping: Dialog Help Screen not defined for string {eventHelp}");
            return help;
        }
    }

    public Dialog? EventCurrencyShop => Named<Dialog>(eventCurrencyShop);

    public Dialog<ISeasonalEvent>? EventIntro => Named<Dialog<ISeasonalEvent>>(eventIntro);

    public Dialog? EventMain => Named<Dialog>(eventMain);

    public Template? CityTreasure => Asset("event_Citycollect");

    public Template? CityBlimp => Asset("CityTreasureBlimpCanvas");

    public Template? CityMapBanner => Asset("EventHUDBanner");

    public Dialog<OpenCurrencyEventRewardDialogParams>? EventRewardScreen =>
        Named<Dialog<OpenCurrencyEventRewardDialogParams>>(eventRewardScreen);

    public Dialog<OpenCurrencyEventRewardDialogParams>? EventRewardScreenContent =>
        Named<Dialog<OpenCurrencyEventRewardDialogParams>>(eventRewardScreenContent);

    public Dialog<OpenAndCollectEventRewardDialogParams>? TheaterEventRewardScreen =>
        Named<Dialog<OpenAndCollectEventRewardDialogParams>>(theaterEventRewardScreen);

    public Dialog<OpenAndCollectEventRewardDialogParams>? TheaterEventRewardScreenContent =>
        Named<Dialog<OpenAndCollectEventRewardDialogParams>>(theaterEventRewardScreenContent);

    public Dialog? GrandPrizeTeaser => Named<Dialog>(grandPrizeTeaser);

    /// <summary>Selects the event whose windows and objects this class provides.</summary>
    public void Setup(string subType, IAllAssetsProvider provider)
    {
        eventSubtype = subType;
        assets = provider;
    }

    private static T? Named<T>(string name) where T : DialogBase
    {
        if (name == "")
            return null;
        var dialog = DialogConstants.GetDialogByName(name) as T;
        if (dialog is null)
            ErrorTracking.RecordException("DialogNotFound", $"The requested dialog {name} was not found.");
        return dialog;
    }

    private Template? Asset(string name) => assets?.GetAsset<Template>(name, "eventimages", eventSubtype);
}
