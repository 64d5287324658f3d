namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>The windows that need no class and no template of their own, from <c>settings/PlainWindows.xml</c>.</summary>
public sealed class PlainWindows
{
    public const string TemplatePath = "Dialogs/PlainWindow";

    /// <summary>By dialog name.</summary>
    public Dictionary<string, Window> Windows { get; set; } = [];

    public static PlainWindows? Shipped => Stage.Current.Assets.LoadSettings<PlainWindows>(nameof(PlainWindows));

    public static Window? Find(string name) => Shipped?.Windows.GetValueOrDefault(name);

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
}
