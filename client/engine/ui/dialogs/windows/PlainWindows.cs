namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>
/// The content of a file in <c>settings/windows</c>. In such a file, a feature describes windows that need no class and no
/// template of their own. The file can also add tabs to windows of other features, and give buildings windows of their own.
/// </summary>
public sealed class PlainWindows
{
    public const string TemplatePath = "Dialogs/PlainWindow";

    /// <summary>The windows of all features, by dialog name.</summary>
    public static IReadOnlyDictionary<string, Window> Shipped => Stage.Current.Get<Table>().Windows;

    public Dictionary<string, Window> Windows { get; set; } = [];

    public AddedTab[] Tabs { get; set; } = [];

    /// <summary>
    /// The buildings that have their own window. A key is the base name of a building. Its value is the name of the
    /// <see cref="DialogConstants"/> field with the window.
    /// </summary>
    public Dictionary<string, string> Buildings { get; set; } = [];

    /// <summary>
    /// Returns the name of the <see cref="DialogConstants"/> field with the building's own window. Returns null if the building
    /// uses the common window of its type.
    /// </summary>
    public static string? FindDialogField(string baseName) => Stage.Current.Get<Table>().Buildings.GetValueOrDefault(baseName);

    /// <summary>Adds the tabs that features define for this window.</summary>
    public static void AddTabs(string name, DialogComponent window)
    {
        if (!Stage.Current.Get<Table>().Tabs.Contains(name))
            return;
        var tabs = window.Tabs.ToList();
        foreach (var added in Stage.Current.Get<Table>().Tabs[name])
        {
            var place = tabs.FindIndex(tab => tab.Content == added.Before);
            tabs.Insert(place < 0 ? tabs.Count : place, added with { });
        }

        window.Tabs = [.. tabs];
    }

    /// <summary>The settings of one window, which are copied to its <see cref="DialogComponent"/>.</summary>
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
            window.TitleKey = TitleKey;
            window.HelpScreenKey = HelpScreenKey;
            window.StyleName = StyleName;
            window.ShowCloseButton = ShowCloseButton;
            window.FitToContent = FitToContent;
            window.Content = Content;
            window.Tabs = [.. Tabs.Select(tab => tab with { })];
        }
    }

    public sealed record AddedTab : Tab
    {
        /// <summary>The dialog name of the window that gets the tab.</summary>
        public string Window { get; set; } = "";

        /// <summary>
        /// The new tab is inserted before the tab with this content. If there is no such tab, the new tab becomes the last one.
        /// </summary>
        public string Before { get; set; } = "";
    }

    private sealed class Table
    {
        public Table()
        {
            var files = Stage.Current.Assets.Source.List("settings/windows")
                .Select(file => Stage.Current.Assets.LoadSettings<PlainWindows>(file["settings/".Length..^".xml".Length]))
                .OfType<PlainWindows>().ToList();
            Windows = new(files.SelectMany(file => file.Windows));
            Tabs = files.SelectMany(file => file.Tabs).ToLookup(tab => tab.Window);
            Buildings = new(files.SelectMany(file => file.Buildings));
        }

        public Dictionary<string, Window> Windows { get; }

        public ILookup<string, AddedTab> Tabs { get; }

        public Dictionary<string, string> Buildings { get; }
    }
}
