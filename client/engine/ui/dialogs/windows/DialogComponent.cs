namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>Describes the frame and the tabs of a window.</summary>
public sealed class DialogComponent : Component
{
    private const int InitialSortingOrder = 4000;

    private Tab[] tabs = [];

    /// <summary>The key of the translated title. Empty if the window has no title.</summary>
    public string TitleKey { get; set; } = DialogHelper.EDITOR_DEFAULT_TEXT_VALUE;

    public string? HelpScreenKey { get; set; }

    public DialogBannerStyle BannerStyle { get; set; }

    public string BannerText { get; set; } = "";

    /// <summary>The name of the frame's template in the folder "Dialogs/Style/".</summary>
    public string StyleName { get; set; } = "NormalWindow";

    /// <summary>
    /// Whether the window has a close button. Without the button, the back key closes the window only if the content handles the
    /// key, for example with a <see cref="BackButtonCloseMediator"/>.
    /// </summary>
    public bool ShowCloseButton { get; set; } = true;

    /// <summary>
    /// Whether the frame adapts to the size of the content. In that case, the content must define its own size.
    /// </summary>
    public bool FitToContent { get; set; }

    /// <summary>The name of the content, for a window without tabs.</summary>
    public string Content { get; set; } = "";

    /// <summary>The tabs of the window, at least one. If none were set, the only tab shows <see cref="Content"/>.</summary>
    public Tab[] Tabs
    {
        get => tabs.Length > 0 ? tabs : tabs = [new Tab { Content = Content }];
        set => tabs = value;
    }

    public override string ToString() =>
        $"{Node.Name}, TitleKey: {TitleKey}, HelpScreenKey: {HelpScreenKey}, StyleName: {StyleName}";

    protected override void OnWake() => Node.Get<Canvas>()?.SortingOrder = InitialSortingOrder;
}
