namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>What a window's template says about its frame and its tabs.</summary>
public sealed class DialogComponent : Component
{
    private const int InitialSortingOrder = 4000;

    private Tab[] tabs = [];

    /// <summary>Empty for a window without title.</summary>
    public string TitleKey { get; set; } = DialogHelper.EDITOR_DEFAULT_TEXT_VALUE;

    public string? HelpScreenKey { get; set; }

    public DialogBannerStyle BannerStyle { get; set; }

    public string BannerText { get; set; } = "";

    /// <summary>A template in "Dialogs/Style/".</summary>
    public string StyleName { get; set; } = "NormalWindow";

    /// <summary>Without one, the back key does not close the window either.</summary>
    public bool ShowCloseButton { get; set; } = true;

    /// <summary>Whether the frame takes the size of its content, which then needs a size of its own.</summary>
    public bool FitToContent { get; set; }

    /// <summary>The content of a window that names no <see cref="Tabs"/>.</summary>
    public string Content { get; set; } = "";

    /// <summary>Never empty.</summary>
    public Tab[] Tabs
    {
        get => tabs.Length > 0 ? tabs : tabs = [new Tab { Content = Content }];
        set => tabs = value;
    }

    public override string ToString() =>
        $"{Node.Name}, TitleKey: {TitleKey}, HelpScreenKey: {HelpScreenKey}, StyleName: {StyleName}";

    protected override void OnWake() => Node.Get<Canvas>()?.SortingOrder = InitialSortingOrder;
}
