using Tessary.Client.Engine.Ui.Buttons;

namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>
/// The frame of a window, with its title, buttons and tabs. A template must have a <see cref="WindowContainer"/> and a
/// <see cref="ContentContainer"/>. All other parts are optional.
/// </summary>
public sealed class DialogDefaultStyle : Component
{
    [Wired] private readonly Node? paperBackground, woodBackground, titleContainer, buildingLevelContainer;
    [Wired] private readonly Text? buildingLevel;
    [Wired] private readonly Button? leftArrow, rightArrow;
    [Wired] private readonly Sprite? highlightedSprite, disabledSprite;

    // The part of the frame's width that the title cannot use, because of the ends of its ribbon and the close button.
    private const float WidthBesideTitle = 400;

    // Font sizes, as shares of the title's usual size: the smallest for any title, and the largest for a title in two lines.
    private const float SmallestTitle = 0.6f, TwoLines = 0.7f;

    // A frame can shrink to this share of its full height. A smaller frame would look squashed.
    private const float SmallestHeight = 0.55f;

    private DialogComponent windowData = null!;
    private (float Height, float Place)? whole;
    private float? titleFontSize;
    private Tween? tabFade, titleTween;

    /// <summary>Contains all other parts of the frame. The size of this node is the size of the frame.</summary>
    [Wired]
    public Node WindowContainer { get; private set; } = null!;

    /// <summary>Holds the content. In a window with tabs, each tab has its own child with a canvas group.</summary>
    [Wired]
    public Node ContentContainer { get; private set; } = null!;

    /// <summary>Holds one button for each tab. The first child of each button is its label.</summary>
    [Wired]
    public Node? TabContainer { get; private set; }

    [Wired]
    public Button? CloseButton { get; private set; }

    [Wired]
    public Button? HelpButton { get; private set; }

    [Wired]
    public Node? HelpButtonContainer { get; private set; }

    [Wired]
    public Text? TitleText { get; private set; }

    [Wired]
    public Text? BannerText { get; private set; }

    [Wired]
    public Node? BannerContainer { get; private set; }

    [Wired]
    public Node? CountdownObject { get; private set; }

    [Wired]
    public Node? FavouriteFlag { get; private set; }

    [Wired]
    public BlockingSpinner? LoadingBlocker { get; private set; }

    [Wired]
    public AbstractSearchFieldComponent? AbstractSearchField { get; private set; }

    [Wired]
    public SortPanelComponent? SortPanel { get; private set; }

    /// <summary>The duration of a tab's fade-out, in seconds. A tab's fade-in and the title's pulse take equally long.</summary>
    public float TabFadeDuration { get; set; } = 0.25f;

    public float TitleTargetPunchScale { get; set; } = 0.1f;

    public bool UsesTabs => TabContainer is not null;

    public int MaxNumberOfTabs => TabContainer?.Children.Count ?? 0;

    public bool IsTabFadeActive => tabFade is not null;

    public void SetComponentData(DialogComponent component) => windowData = component;

    public void OnTabChanged(int index)
    {
        if (windowData.Tabs.ElementAtOrDefault(index) is not { } tab)
        {
            ErrorTracking.RecordException(
                "TabIndexNotFound",
                $"Could not get tab index ({index}) from Dialog: {windowData}. Only {windowData.Tabs.Length} tabs available.");
            return;
        }

        if (whole is { } full)
            SetHeight(full.Height);
        paperBackground?.SetActive(tab.ShowPaperBackground);
        woodBackground?.SetActive(!tab.ShowPaperBackground);
        Slot(index)?.Alpha = 1;
        foreach (var (place, button) in (TabContainer?.Children ?? []).Index())
            button.Get<Image>()?.Sprite = place == index ? highlightedSprite : disabledSprite;
    }

    /// <summary>
    /// Changes the frame's height by <paramref name="missing"/> units, but never beyond the height in the template. The tabs stay
    /// in their place.
    /// </summary>
    public void FitHeight(float missing)
    {
        var (fullHeight, _) = whole ??= (WindowContainer.Size.Y, WindowContainer.AnchoredPosition.Y);
        var height = Math.Clamp(WindowContainer.Size.Y + missing, fullHeight * SmallestHeight, fullHeight);
        if (Math.Abs(height - WindowContainer.Size.Y) >= 0.5f)
            SetHeight(height);
    }

    public void RegisterCloseButtonClickListener(Action action) => CloseButton?.Clicked += action;

    public void UpdateCloseButton(bool shown) => CloseButton?.Node.SetActive(shown);

    public void UpdateSearchField(bool shown) => AbstractSearchField?.Node.SetActive(shown);

    public void UpdateSortPanel(bool shown) => SortPanel?.Node.SetActive(shown);

    public void ShowLeftRightArrows(bool shown)
    {
        leftArrow?.Node.SetActive(shown);
        rightArrow?.Node.SetActive(shown);
    }

    public void SetLeftRightArrowInteractableState(bool interactable)
    {
        foreach (var arrow in new[] { leftArrow, rightArrow }.OfType<Button>())
        {
            arrow.Interactable = interactable;
            arrow.Node.Get<ButtonSpriteSwapper>()?.UpdateSprite(arrow);
        }
    }

    public void RegisterLeftRightArrowListeners(Action leftAction, Action rightAction)
    {
        leftArrow?.RemoveAllListeners();
        rightArrow?.RemoveAllListeners();
        leftArrow?.Clicked += leftAction;
        rightArrow?.Clicked += rightAction;
    }

    /// <summary>Fades the old tab out, calls back, and fades the new tab in.</summary>
    public void FadeTabContentFromTo(int from, int to, Action callback)
    {
        CancelTabFade();
        var (leaving, coming) = (Slot(from)!, Slot(to)!);
        leaving.Interactable = false;
        tabFade = leaving.TweenAlpha(0, TabFadeDuration).OnComplete(() =>
        {
            leaving.Interactable = true;
            var thisFade = tabFade;
            callback();
            if (tabFade != thisFade)
                return;
            coming.Alpha = 0;
            tabFade = coming.TweenAlpha(1, TabFadeDuration).OnComplete(() => tabFade = null);
        });
    }

    /// <summary>Stops a fade between tabs without calling its callback. All tabs can be used again.</summary>
    public void CancelTabFade()
    {
        tabFade?.Kill();
        tabFade = null;
        for (var i = 0; i < MaxNumberOfTabs; i++)
            Slot(i)?.Interactable = true;
    }

    /// <summary>
    /// Shows a title, and the level of a building in a star. An empty title hides the ribbon. The star is hidden if the level is
    /// empty or "0".
    /// </summary>
    public void SetTitle(string buildingName, string? level)
    {
        if (TitleText is { } title)
        {
            title.Text = buildingName;
            title.FontSize = titleFontSize ??= title.FontSize;
            var room = WindowContainer.Size.X - WidthBesideTitle;
            var largest = 1f;
            if (title.PreferredWidth * SmallestTitle > room)
            {
                title.Text = InTwoLines(buildingName);
                largest = TwoLines;
            }

            title.FontSize *= Math.Clamp(room / Math.Max(title.PreferredWidth, 1), SmallestTitle, largest);
        }

        titleContainer?.SetActive(!string.IsNullOrEmpty(buildingName));
        buildingLevel?.Text = level ?? "";
        buildingLevelContainer?.SetActive(level is not (null or "" or "0"));
    }

    public void AnimateTitle()
    {
        titleTween?.Kill();
        titleContainer?.LocalScale = Vector2.One;
        titleTween = titleContainer?.PunchScale(new Vector2(TitleTargetPunchScale), TabFadeDuration);
    }

    private static string InTwoLines(string text)
    {
        var middle = text.Length / 2;
        var (before, after) = (text.LastIndexOf(' ', middle), text.IndexOf(' ', middle));
        var end = after < 0 || (before >= 0 && middle - before < after - middle) ? before : after;
        return end < 0 ? text : $"{text[..end]}\n{text[(end + 1)..]}";
    }

    private void SetHeight(float height)
    {
        var (fullHeight, middle) = whole!.Value;
        WindowContainer.SetSize(Axis.Vertical, height);
        WindowContainer.AnchoredPosition = WindowContainer.AnchoredPosition with
        {
            Y = middle + (windowData.Tabs.Length > 1 ? (fullHeight - height) / 2 : 0),
        };
    }

    private CanvasGroup? Slot(int index) =>
        UsesTabs ? ContentContainer.Children.ElementAtOrDefault(index)?.Get<CanvasGroup>() : null;
}
