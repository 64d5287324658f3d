namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>The windows of a feature that need no class and no template of their own: a file in <c>settings/windows</c>.</summary>
public sealed class PlainWindows
{
    public const string TemplatePath = "Dialogs/PlainWindow";

    /// <summary>Those of all features, by dialog name.</summary>
    public static IReadOnlyDictionary<string, Window> Shipped => Stage.Current.Get<Table>().Windows;

    public Dictionary<string, Window> Windows { get; set; } = [];

    /// <summary>The values of a <see cref="DialogComponent"/>; <see cref="Content"/> is short for a single tab.</summary>
    public sealed class Window
    {
        public string TitleKey { get; set; } = "";

        public string? HelpScreenKey { get; set; }

        public string StyleName { get; set; } = "NormalPopup";

        public bool ShowCloseButton { get; set; } = true;

        public bool FitToContent { get; set; }

        public string Content { get; set; } = "";

        public Tab[] Tabs { get; set; } = [];

        public void ApplyTo(DialogComponent window)
        {
            (window.TitleKey, window.HelpScreenKey, window.StyleName) = (TitleKey, HelpScreenKey, StyleName);
            (window.ShowCloseButton, window.FitToContent, window.Content) = (ShowCloseButton, FitToContent, Content);
            window.Tabs = [.. Tabs.Select(tab => tab with { })];
        }
    }

    private sealed class Table
    {
        public Dictionary<string, Window> Windows { get; } = new(
            from file in Stage.Current.Assets.Source.List("settings/windows")
            from window in Stage.Current.Assets.LoadSettings<PlainWindows>(file["settings/".Length..^".xml".Length])?.Windows ?? []
            select window);
    }
}
