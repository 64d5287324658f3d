using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.World;

namespace Tessary.Client.Tests.Content;

/// <summary>
/// The windows that ship with the game, opened with the <see cref="SampleAttribute">samples</see> of their features.
/// </summary>
public static class EveryWindow
{
    public static IEnumerable<string> Names() => DialogHelper.WindowsWithTemplates().Concat(PlainWindows.Shipped.Keys);

    /// <summary>
    /// The event with a board that the window is named after, if any. The board is empty, and its pictures are not there, while
    /// another event is on.
    /// </summary>
    public static string? BoardOf(string name) => WorldOptions.CurrencyEvents.FirstOrDefault(subType =>
        (subType.StartsWith("tile_") || subType.StartsWith("shuffle_"))
        && name.StartsWith(subType.Replace("_", ""), StringComparison.OrdinalIgnoreCase));

    public static OpenedDialogData Open(TestClient client, string name)
    {
        var dialog = DialogConstants.GetDialogByName(name) ?? throw new InvalidOperationException($"No dialog is named {name}.");
        var parameter = dialog.GetType().GenericTypeArguments is [var type] ? SampleAttribute.Make(type, name, client) : null;
        SampleAttribute.Prepare(client, name);
        OpenedDialogData? window = null;
        client.Get<OpenDialogCommand>().Execute(new DialogData(dialog, parameter), opened => window = opened);
        return window!;
    }
}
