/*
 * Loads the flat view's table of colours and icons from the settings under the key "FlatView". The
 * result can be null, so callers must cope without a table.
 */
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.City.Views.Flat;

public sealed class FlatViewSettings
{
    public Dictionary<FlatViewDisplayType, FlatViewDisplay> Entries { get; init; } = [];
}

public static class FlatViewSettingsExtensions
{
    public static FlatViewSettings? GetFlatViewSettings(this ISettings settings) => settings.Load<FlatViewSettings>("FlatView");
}
