/*
 * Chooses the wording of the merge game's tooltips and decline dialog. The subtype of the active
 * event selects a set of texts, and the entry type then selects one text within it. A subtype that
 * has no set here gives an empty text, just as a missing event does.
 */
namespace Tessary.Client.Game.Events.Merge;

public interface IMergeLocalizationProvider
{
    /// <summary>The text in the wording of the running event. Empty without a running event.</summary>
    string GetLocalizedText(MergeLocalizationProvider.EntryType type);
}

public sealed class MergeLocalizationProvider(ICurrencyEventDataProvider currencyEvent) : IMergeLocalizationProvider
{
    /// <summary>
    /// A new value needs its own arm in each inner switch below. Without one it falls into the
    /// discard arm and shows the question about declining an offer.
    /// </summary>
    public enum EntryType
    {
        ToolTip_EmptySupplyChest,
        ToolTip_EmptyInfo,
        ToolTip_TrashCan,
        DeclineOffer_Headline,
        DeclineOffer_Body,
    }

    /// <summary>
    /// The discard arm of each inner switch serves DeclineOffer_Body. The part of a key before the
    /// bar differs between texts even within one event: the dwarven game takes two of its tooltips
    /// from the general MERGEEVENT texts and the others from its own.
    /// </summary>
    public string GetLocalizedText(EntryType type) => currencyEvent.GetActiveEvent()?.SubType switch
    {
        "merge_dwarvengame" => type switch
        {
            EntryType.ToolTip_EmptySupplyChest =>
                this._(
                    "MERGE_DWARVENGAME|Only the luckiest Dwarves get to have a Lucky Draw card. Look for them among the rewards the Dwarves offer!"),
            EntryType.ToolTip_EmptyInfo =>
                this._("MERGEEVENT|Tap on a game piece on the board to see more information about it here."),
            EntryType.ToolTip_TrashCan =>
                this._(
                    "MERGEEVENT|Drag a game piece from the board and drop it here in order to discard it. Be careful, this cannot be undone!"),
            EntryType.DeclineOffer_Headline => this._("MERGE_DWARVENGAME|Decline offer"),
            _ => this._("MERGE_DWARVENGAME|Are you sure you want to decline this trade offer? A new one will appear shortly."),
        },
        "merge_kitchen" => type switch
        {
            EntryType.ToolTip_EmptySupplyChest =>
                this._("MERGE_KITCHEN|Sometimes, a special customer may deliver a Flavor Loot to you!"),
            EntryType.ToolTip_EmptyInfo =>
                this._("MERGE_KITCHEN|Tap on a dish on the preparation table to see more information about it here."),
            EntryType.ToolTip_TrashCan =>
                this._(
                    "MERGE_KITCHEN|To discard a dish, drag it here from the preparation table. Be careful, this cannot be undone!"),
            EntryType.DeclineOffer_Headline => this._("MERGE_KITCHEN|Decline order"),
            _ => this._("MERGE_KITCHEN|Are you sure you want to decline this order? A new customer will visit shortly."),
        },
        _ => "",
    };
}
