/*
 * Holds the table that gives a building kind its colour and icons; a kind may be missing.
 */
namespace Tessary.Client.Game.City.Views.Flat;

public sealed class FlatViewSettings
{
    public Dictionary<FlatViewDisplayType, FlatViewDisplay> Entries { get; init; } = [];
}
